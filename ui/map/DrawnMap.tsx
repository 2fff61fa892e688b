import {
  Pressable,
  StyleSheet,
  Text,
  View,
  type GestureResponderEvent,
  type LayoutRectangle,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useId, useState } from 'react';
import Svg, { Circle, Defs, Path, Pattern, Rect } from 'react-native-svg';
import { strings } from '#/core/texts/strings';
import { fontFamily, Palette } from '#/ui/theme';
import { pointBeside, type MapPoint } from './mapPoint';

export interface MapViewProps extends MapPoint {
  /** The point of the map that was pressed. */
  onPress?: (point: MapPoint) => void;
  style?: StyleProp<ViewStyle>;
}

/** In place of the map service: the ground is a plain grid, and the coordinates say where the place is. */
export function DrawnMap({ latitude, longitude, onPress, style }: MapViewProps) {
  const [layout, setLayout] = useState<LayoutRectangle>();
  // Of two grids with one name a browser draws neither while the first lies in a covered scene.
  const gridId = useId();
  const coordinates = `${latitude.toFixed(5)}, ${longitude.toFixed(5)}`;
  const reportPoint = ({ nativeEvent: { locationX, locationY } }: GestureResponderEvent) => {
    const { width = 0, height = 0 } = layout ?? {};
    onPress?.(pointBeside({ latitude, longitude }, { right: locationX - width / 2, down: locationY - height / 2 }));
  };
  return (
    <Pressable
      accessibilityRole={onPress ? 'button' : 'image'}
      accessibilityLabel={`${strings.map} ${coordinates}`}
      disabled={!onPress}
      onLayout={({ nativeEvent }) => setLayout(nativeEvent.layout)}
      onPress={reportPoint}
      style={[styles.map, style]}
    >
      <View style={[StyleSheet.absoluteFill, styles.drawing]}>
        <Svg width="100%" height="100%">
          <Defs>
            <Pattern id={gridId} width={64} height={64} patternUnits="userSpaceOnUse">
              <Path d="M0 0H64M0 0V64" stroke={Palette.white} strokeWidth={6} />
            </Pattern>
          </Defs>
          <Rect width="100%" height="100%" fill={`url(#${gridId})`} />
        </Svg>
      </View>
      <View style={[styles.drawing, styles.place]}>
        <Marker />
        <Text style={styles.coordinates}>{coordinates}</Text>
      </View>
    </Pressable>
  );
}

export const markerSize = { width: 28, height: 40 };

function Marker() {
  return (
    <Svg {...markerSize} viewBox="0 0 28 40">
      <Path d="M14 0a14 14 0 0 1 14 14c0 10-14 26-14 26S0 24 0 14A14 14 0 0 1 14 0z" fill={Palette.deepSkyBlue} />
      <Circle cx={14} cy={14} r={5} fill={Palette.white} />
    </Svg>
  );
}

const labelHeight = 24;

const styles = StyleSheet.create({
  map: { overflow: 'hidden', alignItems: 'center', justifyContent: 'center', backgroundColor: '#e9eef2' },
  // Presses then count from the map's own corner.
  drawing: { pointerEvents: 'none' },
  // The marker's tip stands on the point, the label below it.
  place: { position: 'absolute', top: '50%', marginTop: -markerSize.height, alignItems: 'center' },
  coordinates: {
    height: labelHeight,
    marginTop: 4,
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: 'rgba(255, 255, 255, 0.85)',
    fontFamily,
    fontSize: 12,
    lineHeight: labelHeight,
    color: Palette.gray6,
  },
});
