/*
 * Draws a fixed-height bar with a single button whose look and response both hang on one flag from
 * the parent. While the flag is false the button is disabled and a grey style is laid over the
 * blue one. The bar keeps no state, so the parent must work out again whether the form is complete
 * whenever an answer changes.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { nanumSquare, Palette } from '#/ui/theme';
import { expenseColors } from '../../frame/expenseColors';

interface BottomConfirmButtonProps {
  /** Without it the button is grey and takes no press. */
  isConfirm: boolean;
  /** The grey button is paler, with dark text. */
  isPale?: boolean;
  confirmTitle: string;
  onPress: () => void;
}

/** The bar with the one button that ends a form. */
export function BottomConfirmButton({ isConfirm, isPale = false, confirmTitle, onPress }: BottomConfirmButtonProps) {
  // The paler look counts only while the button is disabled: confirm true with pale true still
  // gives the blue button with white text. The press is wrapped so that the handler gets no event
  // object.
  return (
    <View style={styles.bar}>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.8}
        disabled={!isConfirm}
        onPress={() => onPress()}
        style={[styles.button, !isConfirm && (isPale ? styles.pale : styles.disabled)]}
      >
        <Text style={[styles.text, !isConfirm && isPale && styles.paleText]}>{confirmTitle}</Text>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 80,
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: expenseColors.grey,
    backgroundColor: Palette.white,
  },
  button: {
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 3,
    backgroundColor: Palette.deepSkyBlue,
  },
  disabled: { backgroundColor: expenseColors.grey },
  pale: { backgroundColor: Palette.greyGrey6 },
  paleText: { color: Palette.brownGreyFive },
  text: { fontFamily: nanumSquare.bold, fontSize: 16, color: Palette.white },
});
