/*
 * Shows one picture under a title bar with a closing button, inside an area that zooms. Both the
 * title and the address come from the scene's properties, and nothing is kept in state here.
 */
import { StyleSheet, View } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { DEVICE_SCREEN } from '#/ui/deviceSize';
import { AutoHeightImage } from '#/ui/layout/AutoHeightImage';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { Screen } from '#/ui/layout/Screen';
import { ZoomArea } from '#/ui/pictures/ZoomArea';
import { Typography } from '#/ui/theme';

declare module '#/core/scenes' {
  interface SceneProps {
    /**
     * The title is also the picture's accessibility label, so it should make sense when read
     * aloud.
     */
    imagePopup: { navigationTitle: string; profileImageUrl: string };
  }
}

/** A picture of a person or of a post, to zoom into. */
export function ImagePopupScreen({ navigationTitle, profileImageUrl }: SceneProps['imagePopup']) {
  // The picture's width is the device's portrait width, whatever way the device is held.
  return (
    <Screen isHeadless>
      <CloseTitleHeader title={navigationTitle} titleStyle={Typography['font-18-500']} />
      <View style={styles.ground}>
        <ZoomArea above={1} below={2}>
          <View style={styles.picture}>
            <AutoHeightImage
              source={{ uri: profileImageUrl }}
              width={DEVICE_SCREEN.PORTRAIT.width}
              accessibilityLabel={navigationTitle}
            />
          </View>
        </ZoomArea>
      </View>
    </Screen>
  );
}

/**
 * The ground takes all the height that the title bar leaves.
 */
const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: '#282929' },
  // Otherwise a browser drags the picture out of the page.
  picture: { pointerEvents: 'none' },
});
