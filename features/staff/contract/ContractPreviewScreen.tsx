/*
 * Lays out the preview of a contract: the page itself on a white sheet, and below it the choice of
 * how to sign and the button that does so. State and actions come from useContractPreview; this
 * screen only places them. A failed load shows a retry in the sheet, and while nothing has arrived
 * the sheet stays blank.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { popScene, type SceneProps } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { WebView } from '#/platform/WebView';
import { BottomButton } from '#/ui/buttons/BottomButton';
import { ImageAssets } from '#/ui/images';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { Palette, Typography } from '#/ui/theme';
import { DarkScreen } from '../signature/DarkScreen';
import { useContractPreview } from './useContractPreview';

/**
 * Serves both as the heading and as the label of the web view.
 */
const title = '근로계약서';

/** The labour contract as the server has made it, before the employer signs. */
export function ContractPreviewScreen(draft: SceneProps['contractHtml']) {
  // As long as way is undefined the field shows its invitation to choose and the button below is
  // disabled, so sign is not reached from here without a choice.
  const { html, hasFailed, reload, isBusy, way, choose, sign } = useContractPreview(draft);
  return (
    <DarkScreen header={<Header />} isBusy={isBusy}>
      <View style={styles.paper}>
        {hasFailed && <LoadFailed onRetry={reload} />}
        {html ? <WebView page={{ html }} label={title} /> : null}
      </View>
      <View style={styles.panel}>
        <TouchableOpacity accessibilityRole="button" onPress={choose} style={styles.choice}>
          <Text style={styles.choiceText}>{way ?? '선택해주세요(서명 or 도장)'}</Text>
          <Image source={ImageAssets.btn_arrow_down} style={styles.chevron} />
        </TouchableOpacity>
        <BottomButton text="서명하기" disabled={!way} onPress={sign} />
      </View>
    </DarkScreen>
  );
}

function Header() {
  return (
    <View style={styles.header}>
      <TouchableOpacity accessibilityRole="button" accessibilityLabel={strings.close} onPress={() => popScene()}>
        <Image source={ImageAssets.btn_navi_closed} style={styles.close} />
      </TouchableOpacity>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
    </View>
  );
}

/**
 * Width of the close button and also the padding on the other side of the header. With 52 on the
 * left and 52 on the right the title is centred on the screen; changing only one of them would
 * move it.
 */
const closeSize = 52;

/**
 * The arrow in the choice field is positioned absolutely, so it takes no room and the text beside
 * it stays centred.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', paddingRight: closeSize },
  close: { width: closeSize, height: closeSize, tintColor: Palette.white },
  title: { ...Typography['font-18'], flex: 1, textAlign: 'center', color: Palette.white },
  paper: { flex: 1, marginBottom: 1, backgroundColor: Palette.white },
  panel: { backgroundColor: Palette.white },
  choice: {
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    margin: 10,
    borderWidth: 1,
    borderColor: Palette.lightPeriwinkle,
    borderRadius: 8,
  },
  choiceText: { ...Typography.body1, color: Palette.dark },
  chevron: { position: 'absolute', right: 14, width: 16, height: 16, resizeMode: 'contain' },
});
