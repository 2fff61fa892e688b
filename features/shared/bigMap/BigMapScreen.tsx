/*
 * Shows one position on a map that fills the screen, under a header and above a strip with a
 * button that closes it. The coordinates come in as scene parameters and go straight to the map;
 * the screen keeps no state.
 */
import { StyleSheet, View } from 'react-native';
import { popScene, type SceneProps } from '#/core/scenes';
import { FButton } from '#/ui/buttons/FButton';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { Screen } from '#/ui/layout/Screen';
import { MapView } from '#/ui/map/MapView';
import { Palette, Typography } from '#/ui/theme';

/**
 * Adds the parameters of this scene to the shared interface by declaration merging, which is why
 * SceneProps['bigMap'] is typed below.
 */
declare module '#/core/scenes' {
  interface SceneProps {
    bigMap: { lat: number; lng: number };
  }
}

/** Where a workplace is. */
export function BigMapScreen({ lat, lng }: SceneProps['bigMap']) {
  return (
    <Screen isHeadless>
      <CloseTitleHeader title="맵 정보" titleStyle={Typography['font-18-500']} />
      <MapView latitude={lat} longitude={lng} style={styles.map} />
      <View style={styles.strip}>
        <FButton
          bgColor={Palette.deepSkyBlue}
          activeBgColor={Palette.deepSkyBlue}
          style={styles.button}
          onPress={() => popScene()}
        >
          <FButton.CommonText style={styles.buttonText}>닫기</FButton.CommonText>
        </FButton>
      </View>
    </Screen>
  );
}

/**
 * The map takes the height that is left. The strip needs 66 and a hairline: 50 for the button and
 * a padding of 8 above and below it.
 */
const styles = StyleSheet.create({
  map: { flex: 1 },
  strip: {
    padding: 8,
    backgroundColor: Palette.white,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Palette.border,
  },
  button: { height: 50 },
  buttonText: { fontWeight: 'bold' },
});
