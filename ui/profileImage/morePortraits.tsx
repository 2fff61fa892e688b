import { Image as CachedImage } from 'expo-image';
import { useState } from 'react';
import { Image, ImageBackground, PixelRatio, Pressable, StyleSheet } from 'react-native';
import { IMAGE_RESIZE_HOST } from '#/core/configuration';
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';
import { Portrait } from './Portrait';
import { resizeAddress } from './resizeAddress';

interface PortraitNewProps {
  /** A storage path or an address: either way the picture comes at the size it is drawn at. */
  source: string;
  width: number;
  height: number;
}

export function PortraitNew({ source, width, height }: PortraitNewProps) {
  const [isLoaded, setIsLoaded] = useState(false);
  const size = { width, height };
  return (
    <ImageBackground
      source={ImageAssets.placeholder_profile}
      style={[styles.clipped, size, { borderRadius: Math.floor(width / 2) }]}
    >
      <CachedImage
        source={{ uri: resizeAddress(IMAGE_RESIZE_HOST, source, width, height, PixelRatio.get()) }}
        onLoad={() => setIsLoaded(true)}
        onError={() => setIsLoaded(false)}
        style={[size, !isLoaded && styles.unseen]}
      />
    </ImageBackground>
  );
}

/** A portrait with the badge that invites to change it. */
export function EditablePortrait({ source, onPress }: { source: string; onPress?: () => void }) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={strings.profile}
      onPress={onPress}
      style={styles.editable}
    >
      <Portrait source={{ uri: source }} widthStyle={80} heightStyle={80} />
      <Image source={ImageAssets.icon_edit_photo} resizeMode="contain" style={styles.badge} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  clipped: { overflow: 'hidden' },
  // It keeps its size: phones load no picture into a place without one.
  unseen: { opacity: 0 },
  editable: { width: 80, height: 80 },
  badge: { position: 'absolute', right: 0, bottom: 0, width: 28, height: 28 },
});
