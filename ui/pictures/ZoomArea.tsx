import { useEffect, useState, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ZoomAreaProps } from './ZoomingArea';

type Area = ComponentType<ZoomAreaProps>;

/** The code of the gestures is large, so it comes with the first picture that can be zoomed. */
const loadArea = (): Promise<Area> =>
  import('./ZoomingArea').then(
    ({ ZoomingArea }) => ZoomingArea,
    () => StillArea,
  );

/**
 * Fills its place. What it holds can be zoomed with two fingers, a double tap or a mouse wheel, and then moved about.
 * Without a network to fetch the code for that, the picture shows all the same.
 */
export function ZoomArea(properties: ZoomAreaProps) {
  const [Area, setArea] = useState<Area>();
  useEffect(() => {
    void loadArea().then((loaded) => setArea(() => loaded));
  }, []);
  return Area && <Area {...properties} />;
}

function StillArea({ above = 1, below = 1, children }: ZoomAreaProps) {
  return (
    <View style={styles.area}>
      <View style={{ flex: above }} />
      {children}
      <View style={{ flex: below }} />
    </View>
  );
}

const styles = StyleSheet.create({ area: { flex: 1, alignItems: 'center', overflow: 'hidden' } });
