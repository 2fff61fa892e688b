import { View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';
import Svg, { Line } from 'react-native-svg';

interface DashedLineProps {
  /** The length of each dash, and of each gap. */
  dash: number;
  color: ColorValue;
  style?: StyleProp<ViewStyle>;
}

/** A level line. Phones draw a dashed border only all around a box, and with dashes of their own choice. */
export function DashedLine({ dash, color, style }: DashedLineProps) {
  return (
    <View aria-hidden style={[{ pointerEvents: 'none' }, style]}>
      <Svg width="100%" height={1}>
        <Line x1={0} x2="100%" y1={0.5} y2={0.5} stroke={color} strokeDasharray={[dash, dash]} />
      </Svg>
    </View>
  );
}
