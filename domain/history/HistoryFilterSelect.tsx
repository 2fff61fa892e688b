/*
 * A bordered box with a text and a down arrow that works as a button; it holds no choice and opens
 * no list itself.
 */
import { Image, StyleSheet, Text, TouchableOpacity } from 'react-native';
import { ImageAssets } from '#/ui/images';
import { Palette, Typography } from '#/ui/theme';

interface HistoryFilterSelectProps {
  /**
   * Shown as it is, on one line. The box is 151 wide, and its padding, borders and arrow leave 103
   * for the text, so a longer one is cut.
   */
  selectedPickerOptions: string;
  onPressSelectHistory: () => void;
}

/** Names the filter that a history is shown with; a press lets the user pick another. */
export function HistoryFilterSelect({ selectedPickerOptions, onPressSelectHistory }: HistoryFilterSelectProps) {
  // The callback is wrapped so that it does not receive the press event.
  return (
    <TouchableOpacity accessibilityRole="button" onPress={() => onPressSelectHistory()} style={styles.box}>
      <Text numberOfLines={1} style={styles.text}>
        {selectedPickerOptions}
      </Text>
      <Image source={ImageAssets.btn_arrow_down} resizeMode="contain" style={styles.arrow} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  box: {
    width: 151,
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 15,
    borderWidth: 1,
    borderColor: Palette.lightPeriwinkle,
    borderRadius: 3,
  },
  text: { ...Typography['font-15'], flex: 1, color: Palette.dark },
  arrow: { width: 16, height: 16 },
});
