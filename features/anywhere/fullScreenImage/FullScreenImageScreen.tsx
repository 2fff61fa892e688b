import { useEffect, useState } from 'react';
import { Image, StyleSheet, TouchableOpacity } from 'react-native';
import { useOwnScene } from '#/core/ownScene';
import type { SceneProps } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { savePicture } from '#/platform/gallery';
import { ImageAssets } from '#/ui/images';
import { Screen } from '#/ui/layout/Screen';
import { Palette } from '#/ui/theme';
import { showToast } from '#/ui/toast/showToast';
import { pictureFileName } from './pictureFileName';
import { ZoomableImageView } from './ZoomableImageView';

declare module '#/core/scenes' {
  interface SceneProps {
    fullScreenImage: { uri: string; title?: string };
  }
}

async function save(uri: string): Promise<void> {
  try {
    showToast((await savePicture(uri, pictureFileName(uri))) ? 'Saved' : 'Failed');
  } catch {
    // Not allowed, or lost on the way: the picture stays on the screen, and the button too.
  }
}

/** A picture to zoom into and to save. */
export function FullScreenImageScreen({ uri }: SceneProps['fullScreenImage']) {
  const scene = useOwnScene();
  useEffect(() => scene.refresh({ right: uri ? <SaveButton uri={uri} /> : null }), [scene, uri]);
  return (
    <Screen>
      <ZoomableImageView uri={uri} />
    </Screen>
  );
}

function SaveButton({ uri }: { uri: string }) {
  const [isSaving, setIsSaving] = useState(false);
  const press = async () => {
    setIsSaving(true);
    await save(uri);
    setIsSaving(false);
  };
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={strings.save}
      disabled={isSaving}
      onPress={press}
      style={styles.save}
    >
      <Image source={ImageAssets.livechatPhoto} style={styles.icon} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  // As large as the bar's other buttons, whose pictures bring their margin with them.
  save: { width: 44, height: 44, marginHorizontal: 5, alignItems: 'center', justifyContent: 'center' },
  icon: { tintColor: Palette.black },
});
