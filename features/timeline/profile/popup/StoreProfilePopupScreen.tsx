/*
 * Shows the one picture whose address it is opened with, scaled to fit whole, so bands stay free
 * where its proportions differ from the screen's.
 */
import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { Screen } from '#/ui/layout/Screen';
import { profilePictureTitle } from '../../posts/postLinks';

declare module '#/core/scenes' {
  interface SceneProps {
    storeProfilePopup: { profileImageUrl: string };
  }
}

/** One picture of the public page, as large as the screen. */
export function StoreProfilePopupScreen({ profileImageUrl }: SceneProps['storeProfilePopup']) {
  return (
    <Screen header={<CloseTitleHeader title={profilePictureTitle} />}>
      <Image
        source={{ uri: profileImageUrl }}
        contentFit="contain"
        accessibilityLabel={profilePictureTitle}
        style={styles.picture}
      />
    </Screen>
  );
}

/**
 * A remote picture brings no size to the layout, so without flex it would have no height.
 */
const styles = StyleSheet.create({ picture: { flex: 1 } });
