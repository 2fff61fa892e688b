/*
 * Shows a scrolling page of full-width pictures with a button at its end that opens the service's
 * address. The screen supplies the action and the view does the drawing.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { ZORVEL_APP_URL } from '#/core/configuration';
import { openURL } from '#/core/openUrl';
import { ZorvelBigButton } from '#/ui/buttons/buttonKit';
import { DEVICE_WINDOW } from '#/ui/deviceSize';
import { ImageAssets } from '#/ui/images';
import { AutoHeightImage } from '#/ui/layout/AutoHeightImage';
import { Screen } from '#/ui/layout/Screen';
import { Palette } from '#/ui/theme';

/**
 * Listed in the order in which they appear on the page. As literal names they are checked against
 * ImageAssets, and they serve as list keys, so none may occur twice.
 */
const artboards = ['artboard3X', 'artboardCopy3X', 'artboardCopy23X', 'artboardCopy33X', 'artboardCopy43X'] as const;

/** Presents the payroll-transfer service, and leads to its own app. */
export function ZorvelPromotionScreen() {
  return <ZorvelPromotionView onStart={() => void openURL(ZORVEL_APP_URL)} />;
}

function ZorvelPromotionView({ onStart }: { onStart: () => void }) {
  // The portrait width is handed to each picture so that it spans the page.
  const { width } = DEVICE_WINDOW.PORTRAIT;
  return (
    <Screen>
      <ScrollView bounces={false} style={styles.page}>
        <AutoHeightImage source={ImageAssets.group29} width={width} />
        <View style={styles.artboards}>
          {artboards.map((name) => (
            <AutoHeightImage key={name} source={ImageAssets[name]} width={width} />
          ))}
        </View>
        <View style={styles.foot}>
          <ZorvelBigButton text="조르벨 시작하기" onPress={onStart} btnStyle={styles.start} textStyle={styles.text} />
        </View>
      </ScrollView>
    </Screen>
  );
}

/**
 * The gap parts the artboards from one another; the margin above sets them off from the first
 * picture, which stands outside that group.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: '#f6f7fb' },
  artboards: { gap: 149, marginTop: 72 },
  foot: { padding: 30, paddingTop: 35 },
  start: { height: 55, backgroundColor: '#7930f4' },
  text: { fontSize: 18, color: Palette.white },
});
