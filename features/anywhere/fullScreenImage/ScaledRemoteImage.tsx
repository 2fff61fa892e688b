import { Image } from 'expo-image';
import { useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import type { Size } from '#/ui/pictures/pinchZoom';
import { LineIcon } from '#/ui/shapes/LineIcon';
import { spokenName } from '#/ui/spokenNames';
import { fittedSize } from './fittedSize';

interface ScaledRemoteImageProps {
  /** Read once, when the picture first shows. */
  uri: string;
  maxWidth?: number;
  maxHeight?: number;
  onLoadEnd?: (end: { imageSize: Size }) => void;
  onPressImage?: () => void;
}

/** Phones load no picture into a place without width or height. */
const sizeAtStart: Size = { width: 1, height: 1 };

/** A picture of the web that lies whole in a box. When it does not load, a tap tries again. */
export function ScaledRemoteImage({ uri, maxWidth, maxHeight, onLoadEnd, onPressImage }: ScaledRemoteImageProps) {
  const [address] = useState(uri);
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>(address ? 'loading' : 'failed');
  const [size, setSize] = useState(sizeAtStart);

  const end = (newState: 'shown' | 'failed', imageSize: Size) => {
    setState(newState);
    setSize(imageSize);
    onLoadEnd?.({ imageSize });
  };

  if (state === 'failed') {
    return (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={spokenName('refresh')}
        hitSlop={12}
        disabled={!address}
        onPress={() => setState('loading')}
      >
        <LineIcon name="progress-download" size={20} color="#9BADC1" />
      </Pressable>
    );
  }
  return (
    <Pressable
      accessibilityRole={onPressImage ? 'button' : 'image'}
      accessibilityLabel={spokenName('picture')}
      disabled={!onPressImage}
      onPress={onPressImage}
    >
      {state === 'loading' && (
        <View style={styles.spinner}>
          <ActivityIndicator size="small" color="#9BADC1" />
        </View>
      )}
      <View style={styles.picture}>
        <Image
          source={{ uri: address }}
          accessibilityLabel=""
          // The place gets the picture's own shape. With "contain" Android would report the size shrunk to the place.
          contentFit="fill"
          onLoad={({ source }) => end('shown', fittedSize(source, { maxWidth, maxHeight }))}
          onError={() => end('failed', sizeAtStart)}
          style={size}
        />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  spinner: { alignItems: 'center' },
  // Otherwise a browser drags the picture out of the page.
  picture: { pointerEvents: 'none' },
});
