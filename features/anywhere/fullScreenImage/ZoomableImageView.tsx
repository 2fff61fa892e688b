/*
 * Measures its own place and hands the size to the picture as the box to fit into, inside an area
 * that zooms.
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
  // Until the first layout is reported the window's size stands in, so the picture has a whole box
  // from the first render.
  const { width, height } = measured ?? window;
  return (
    <View style={styles.fill} onLayout={({ nativeEvent }) => setMeasured(nativeEvent.layout)}>
      <ZoomArea>
        <ScaledRemoteImage uri={uri} maxWidth={width} maxHeight={height} />
      </ZoomArea>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
