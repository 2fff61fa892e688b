/*
 * Draws a label, the value in words and a slider over a two-coloured track made of plain views.
 * The track and the thumb both follow `value`, which the parent holds: a move is only reported
 * through `onValueChange`, and the coloured part changes when the new value comes back.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Slider } from '#/platform/Slider';
import { ImageAssets } from '#/ui/images';
import { Palette, Typography } from '#/ui/theme';

interface LeadSliderProps {
  label: string;
  /** The value in words. */
  valueText: string;
  value: number;
  /**
   * Must be above 1, or the share below would divide by zero.
   */
  maximum: number;
  onValueChange: (value: number) => void;
}

const minimum = 1;
const thumbSize = 30;

/** Chooses a whole number from 1 on. The phones' sliders have no track of this height, so it is drawn behind them. */
export function LeadSlider({ label, valueText, value, maximum, onValueChange }: LeadSliderProps) {
  // The filled part of the way, from 0 to 1: value 2 of 5 gives 1 / 4. Both parts of the track
  // start at half a thumb, 15, and divide the remaining width by this share, so their border stays
  // under the middle of the thumb even at the ends. On a track 230 wide that is 15 + 200 / 4 = 65.
  const share = (value - minimum) / (maximum - minimum);
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <Text style={styles.label}>{label}</Text>
        <Text style={styles.value}>{valueText}</Text>
      </View>
      <View style={styles.slider}>
        <View style={styles.track}>
          <View style={[styles.filled, { flexGrow: share }]} />
          <View style={[styles.rest, { flexGrow: 1 - share }]} />
        </View>
        <Slider
          accessibilityLabel={label}
          minimum={minimum}
          maximum={maximum}
          step={1}
          value={value}
          color={Palette.deepSkyBlue}
          thumb={{ image: ImageAssets.slideThumb, size: thumbSize }}
          onChange={onValueChange}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8, marginHorizontal: 20 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  label: { ...Typography.body1, color: Palette.dark },
  value: { ...Typography.subtitle2, color: Palette.dark },
  slider: { justifyContent: 'center' },
  track: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: 8,
    flexDirection: 'row',
    borderRadius: 4,
    overflow: 'hidden',
  },
  filled: { flexBasis: thumbSize / 2, backgroundColor: Palette.deepSkyBlue },
  rest: { flexBasis: thumbSize / 2, backgroundColor: Palette.lightBlueGrey },
});
