import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { nanumSquare, Palette } from '#/ui/theme';
import { expenseColors } from '../../frame/expenseColors';

interface BottomConfirmButtonProps {
  /** Without it the button is grey and takes no press. */
  isConfirm: boolean;
  confirmTitle: string;
  onPress: () => void;
}

/** The bar with the one button that ends a form. */
export function BottomConfirmButton({ isConfirm, confirmTitle, onPress }: BottomConfirmButtonProps) {
  return (
    <View style={styles.bar}>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.8}
        disabled={!isConfirm}
        onPress={() => onPress()}
        style={[styles.button, !isConfirm && styles.disabled]}
      >
        <Text style={styles.text}>{confirmTitle}</Text>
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
  text: { fontFamily: nanumSquare.bold, fontSize: 16, color: Palette.white },
});
