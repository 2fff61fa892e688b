import NativeSlider from '@react-native-community/slider';

export interface SliderProps {
  /** It runs from 0 to this. */
  maximum: number;
  value: number;
  color: string;
  accessibilityLabel: string;
  /** Again and again while it is dragged. */
  onChange: (value: number) => void;
  onRelease: (value: number) => void;
}

export function Slider({ maximum, value, color, accessibilityLabel, onChange, onRelease }: SliderProps) {
  return (
    <NativeSlider
      accessibilityLabel={accessibilityLabel}
      minimumValue={0}
      maximumValue={maximum}
      value={value}
      minimumTrackTintColor={color}
      thumbTintColor={color}
      tapToSeek
      onValueChange={onChange}
      onSlidingComplete={onRelease}
    />
  );
}
