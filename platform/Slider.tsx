import NativeSlider from '@react-native-community/slider';
import type { ImageRequireSource, ImageURISource } from 'react-native';

export interface SliderProps {
  minimum?: number;
  maximum: number;
  /** Without one it takes every value. */
  step?: number;
  value: number;
  color: string;
  /** With it only this picture is drawn: the owner draws the track below it. */
  thumb?: { image: ImageRequireSource; size: number };
  accessibilityLabel: string;
  /** Again and again while it is dragged. */
  onChange: (value: number) => void;
  onRelease?: (value: number) => void;
}

export function Slider({
  minimum = 0,
  maximum,
  step,
  value,
  color,
  thumb,
  accessibilityLabel,
  onChange,
  onRelease,
}: SliderProps) {
  const look = thumb
    ? {
        // The library takes packaged pictures too, whatever its types say.
        thumbImage: thumb.image as ImageURISource,
        thumbSize: thumb.size,
        minimumTrackTintColor: 'transparent',
        maximumTrackTintColor: 'transparent',
      }
    : { minimumTrackTintColor: color, thumbTintColor: color };
  return (
    <NativeSlider
      accessibilityLabel={accessibilityLabel}
      minimumValue={minimum}
      maximumValue={maximum}
      step={step}
      value={value}
      {...look}
      tapToSeek
      onValueChange={onChange}
      onSlidingComplete={onRelease}
    />
  );
}
