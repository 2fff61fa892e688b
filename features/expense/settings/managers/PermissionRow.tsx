/*
 * Draws one line of a role's permissions: a tick and its text, both paler when the role lacks the
 * permission. It only shows a state and takes no presses.
 */
import { StyleSheet, Text, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { nanumSquare, Palette } from '#/ui/theme';
import { expenseColors } from '../../frame/expenseColors';

/** Something that a role may do, or may not. */
export function PermissionRow({ text, isIncluded }: { text: string; isIncluded: boolean }) {
  const tickColor = isIncluded ? Palette.deepSkyBlue : Palette.veryLightThree;
  // `accessible` joins tick and text into one element, and `aria-checked` says what is otherwise
  // told by colour alone. `aria-disabled` says that it cannot be switched.
  return (
    <View accessible accessibilityRole="checkbox" aria-checked={isIncluded} aria-disabled style={styles.row}>
      <Svg width={30} height={30} viewBox="0 0 30 30">
        <Path d="M8 15.5l5 5 9-10" fill="none" stroke={tickColor} strokeWidth={2.5} strokeLinecap="round" />
      </Svg>
      <Text style={[styles.text, !isIncluded && styles.excluded]}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { flex: 1, fontFamily: nanumSquare.regular, fontSize: 14, color: Palette.black },
  excluded: { color: expenseColors.hint },
});
