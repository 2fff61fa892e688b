/*
 * Shows a remote picture in the middle of the room it is given and tells the zoom area where the
 * picture lies in it. Two measurements feed this: the layout gives the size of the room, and the
 * loaded picture reports its own.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Size } from '#/ui/pictures/pinchZoom';
import { ZoomArea } from '#/ui/pictures/ZoomArea';
import { ScaledRemoteImage } from './ScaledRemoteImage';

/** Fills its place with one picture of the web to zoom into. */
export function ZoomableImageView({ uri }: { uri: string }) {
  const window = useWindowDimensions();
  const [measured, setMeasured] = useState<Size>();
  const [picture, setPicture] = useState<Size>({ width: 0, height: 0 });
  // Until the first layout the size of the window stands in for that of the room.
  const { width, height } = measured ?? window;
  // Half of the free room goes to each side: a picture of 400 by 300 in a room of 400 by 800 lies
  // at left 0 and top 250.
  const place = { ...picture, left: (width - picture.width) / 2, top: (height - picture.height) / 2 };
  return (
    <View style={styles.fill} onLayout={({ nativeEvent }) => setMeasured(nativeEvent.layout)}>
      <ZoomArea size={{ width, height }} picture={place}>
        <View style={styles.middle}>
          <ScaledRemoteImage
            uri={uri}
            maxWidth={width}
            maxHeight={height}
            onLoadEnd={({ imageSize }) => setPicture(imageSize)}
          />
        </View>
      </ZoomArea>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
