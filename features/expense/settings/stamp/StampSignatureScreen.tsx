/*
 * Lets the user choose between stamp and signature, put up a picture for it, remove it and save
 * it. The state and the server calls come from useStampImage, and this component only decides
 * which part to draw from uri and onRetry.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { Screen } from '#/ui/layout/Screen';
import { TipBox } from '../../documents/wizard/TipBox';
import { BottomConfirmButton } from '../../partners/form/BottomConfirmButton';
import { PhotoBox } from '../../partners/form/PhotoBox';
import { TwoOptionSelector } from '../../partners/form/TwoOptionSelector';
import type { WayBack } from '../../sources/linkFlow';
import { ShownStamp } from './ShownStamp';
import { useStampImage } from './useStampImage';

/**
 * Makes the scene's name and parameters known to the shared SceneProps type.
 */
declare module '#/core/scenes' {
  interface SceneProps {
    electronicSignature: WayBack;
  }
}

/** The stamp or signature that goes on the workplace's documents. */
export function StampSignatureScreen(wayBack: SceneProps['electronicSignature']) {
  const { kindIndex, chooseKind, uri, canSave, onRetry, isBusy, pick, remove, save } = useStampImage(wayBack);
  // The 40 is the page's padding of 20 on both sides, so a window 390 wide gives 350.
  const side = useWindowDimensions().width - 40;
  // The invitation to pick appears only with no picture and no failed load. A picture picked
  // before a failed reload stands together with the retry.
  return (
    <Screen header={<CloseTitleHeader title="전자 서명 이미지 설정" />} isBusy={isBusy}>
      <ScrollView contentContainerStyle={styles.page}>
        <View>
          <TwoOptionSelector
            title="1. (필수) 전자서명 종류를 선택해주세요."
            options={['도장', '서명']}
            selectedIndex={kindIndex}
            onPress={chooseKind}
          />
          <TipBox
            subject="전자서명 이미지"
            lines={['- 법인 : 법인 사업자 도장 이미지', '- 개인 : 사업자 도장, 혹은 서명 이미지']}
          />
        </View>
        {uri !== undefined && <ShownStamp uri={uri} side={side} onRemove={remove} />}
        {onRetry && <LoadFailed onRetry={onRetry} />}
        {uri === undefined && !onRetry && (
          <PhotoBox
            uri={undefined}
            height={side}
            invitation="전자서명 사진 올리기"
            explanation={'문서 작성에 사용될\n전자 서명 이미지를 등록해주세요.'}
            onPress={pick}
          />
        )}
      </ScrollView>
      <BottomConfirmButton isConfirm={canSave} confirmTitle="저장" onPress={save} />
    </Screen>
  );
}

/**
 * The padding and the 40 taken off in side belong together.
 */
const styles = StyleSheet.create({ page: { padding: 20, gap: 20 } });
