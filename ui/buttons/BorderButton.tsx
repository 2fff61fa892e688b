import { StyleSheet, Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { fontFamily, Palette } from '#/ui/theme';

interface BorderButtonProps {
  text: string;
  style?: StyleProp<ViewStyle>;
  txtStyle?: StyleProp<TextStyle>;
}

/** The look of a small action such as "approve". It takes no presses: put it into a pressable. */
export function BorderButton({ text, style, txtStyle }: BorderButtonProps) {
  return (
    <View style={[styles.box, style]}>
      <Text style={[styles.text, txtStyle]}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: 60,
    height: 37,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Palette.deepSkyBlue,
    borderRadius: 3,
    backgroundColor: Palette.white,
  },
  text: { fontFamily, fontSize: 16, color: Palette.deepSkyBlue },
});
