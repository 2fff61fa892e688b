/*
 * Shows a workplace on a map that fills the room between a title bar and a strip with a closing
 * button. The coordinates from the scene's properties go through readPoint first, and its result
 * decides between the map and a text for no results. The button takes the scene away with popScene
 * and hands nothing back.
 */
import { StyleSheet, View } from 'react-native';
import { popScene, type SceneProps } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { FButton } from '#/ui/buttons/FButton';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { EmptyList } from '#/ui/layout/EmptyList';
import { Screen } from '#/ui/layout/Screen';
import { readPoint } from '#/ui/map/mapPoint';
import { MapView } from '#/ui/map/MapView';
import { Palette, Typography } from '#/ui/theme';

declare module '#/core/scenes' {
  interface SceneProps {
    /** As the workplace's record has them. */
    bigMap: { lat: number | string; lng: number | string };
  }
}

/** Where a workplace is. */
export function BigMapScreen({ lat, lng }: SceneProps['bigMap']) {
  // A falsy result means that the pair gives no point. Otherwise the result is spread into MapView
  // as its properties, so its field names have to match the ones MapView takes.
  const place = readPoint(lat, lng);
  return (
    <Screen isHeadless>
      <CloseTitleHeader title="맵 정보" titleStyle={Typography['font-18-500']} />
      {place ? (
        <MapView {...place} style={styles.map} />
      ) : (
        <View style={styles.map}>
          <EmptyList text={strings.noResults} />
        </View>
      )}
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
