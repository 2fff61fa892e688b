import { useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { ignoreFailure } from '#/core/failures';
import { popScene } from '#/core/scenes';
import { ImageAssets } from '#/ui/images';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { Screen } from '#/ui/layout/Screen';
import { usePictureChoice } from '#/ui/pictures/usePictureChoice';
import { BottomConfirmButton } from '../../partners/form/BottomConfirmButton';
import { FactSheet } from '../../partners/form/FactSheet';
import { recognitionExplanation } from '../../partners/form/LicencePhotoBox';
import { PhotoBox } from '../../partners/form/PhotoBox';
import { wizardStyles } from '../wizard/wizardStyles';
import { paperInvoiceBlocks, photoOf, samplePaperInvoice, type PaperPhoto } from './paperInvoice';

/** The form for an invoice that came on paper. So far a mock-up: it shows a sample, and reads and saves nothing. */
export function PaperReceiptScreen() {
  const [invoice] = useState(samplePaperInvoice);
  const [imageResource, setImageResource] = useState<PaperPhoto>();
  const { choosePicture, sourceSheet } = usePictureChoice();

  async function onPressChangePhoto(): Promise<void> {
    const picture = await choosePicture({ within: { width: 1000, height: 1000 }, quality: 0.95 }).catch(ignoreFailure);
    if (picture) setImageResource(photoOf(picture));
  }

  return (
    <Screen header={<CloseTitleHeader title="종이세금계산서 업로드" />}>
      <ScrollView contentContainerStyle={styles.form}>
        <View style={styles.upload}>
          <Text accessibilityRole="header" style={wizardStyles.name}>
            1. (필수) 종이세금계산서 이미지 업로드
          </Text>
          <PhotoBox
            invitation="종이세금계산서 사진 올리기"
            explanation={recognitionExplanation}
            uri={imageResource?.uri}
            onPress={() => void onPressChangePhoto()}
          />
        </View>
        {paperInvoiceBlocks(invoice).map((block) => (
          <FactSheet
            key={block.heading}
            {...block}
            ruleWidth={2}
            mark={<Image source={ImageAssets.icCreate} style={styles.edit} />}
          />
        ))}
      </ScrollView>
      <BottomConfirmButton isConfirm confirmTitle="저장" onPress={() => popScene()} />
      {sourceSheet}
    </Screen>
  );
}

const styles = StyleSheet.create({
  form: { padding: 20, paddingBottom: 40 },
  upload: { gap: 12 },
  edit: { width: 24, height: 24 },
});
