/*
 * Draws a pressable box with a text and a down arrow, and a row of two such boxes side by side.
 * Neither keeps state: the texts come in as props and a press only calls the handler passed in, so
 * a new choice shows once the parent renders with the new text.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';
import { ImageAssets } from '#/ui/images';
import { fontFamily, Palette } from '#/ui/theme';

interface ChoiceBoxProps {
  text: string;
  onPress: () => void;
  /**
   * Applied after the box's own style, so it wins where both set a value.
   */
  style?: StyleProp<ViewStyle>;
}

/** Shows what is chosen, and opens the choice. */
export function ChoiceBox({ text, onPress, style }: ChoiceBoxProps) {
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={[styles.box, style]}>
      <Text numberOfLines={1} style={styles.text}>
        {text}
      </Text>
      <Image source={ImageAssets.btn_arrow_down} resizeMode="contain" style={styles.arrow} />
    </TouchableOpacity>
  );
}

interface RegionBoxesProps {
  address1: string;
  address2: string;
  chooseAddress1: () => void;
  chooseAddress2: () => void;
}

/**
 * Both halves have `flex: 1` and share what the gap leaves: 160 each in a row 330 wide.
 */
export function RegionBoxes({ address1, address2, chooseAddress1, chooseAddress2 }: RegionBoxesProps) {
  return (
    <View style={styles.pair}>
      <ChoiceBox text={address1} onPress={chooseAddress1} style={styles.half} />
      <ChoiceBox text={address2} onPress={chooseAddress2} style={styles.half} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 20,
    paddingRight: 10,
    borderWidth: 1,
    borderColor: Palette.lightPeriwinkle,
    borderRadius: 3,
    backgroundColor: Palette.white,
  },
  text: { flex: 1, fontFamily, fontSize: 15, color: Palette.dark },
  arrow: { width: 20, height: 20 },
  pair: { flexDirection: 'row', gap: 10 },
  half: { flex: 1 },
});
