/*
 * Offers two answers as a radio group in which the parent holds the choice. A press reports the
 * position of the option, and the highlight moves only when the parent passes that position back.
 * The selector for business types is the same control with its two labels fixed.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { nanumSquare, Palette } from '#/ui/theme';
import { expenseColors } from '../../frame/expenseColors';
import { formStyles } from './formStyles';

interface SelectorProps {
  title: string;
  /** Neither is chosen without one. */
  selectedIndex?: number | null;
  /** Also told of a press on the option that is chosen already. */
  onPress: (index: number) => void;
}

/** A question with two answers side by side. */
export function TwoOptionSelector({
  title,
  options,
  selectedIndex,
  onPress,
}: SelectorProps & { options: readonly [string, string] }) {
  // The options double as keys, so the two labels must differ.
  return (
    <View>
      <Text style={formStyles.title}>{title}</Text>
      <View accessibilityRole="radiogroup" accessibilityLabel={title} style={styles.row}>
        {options.map((option, index) => {
          // Strict comparison keeps null and undefined from matching position 0, so an unanswered
          // question does not look like a choice of the first option.
          const isChosen = index === selectedIndex;
          return (
            <Pressable
              key={option}
              accessibilityRole="radio"
              aria-checked={isChosen}
              onPress={() => onPress(index)}
              style={[styles.option, index > 0 && styles.second, isChosen && styles.chosen]}
            >
              <Text style={[styles.text, isChosen && styles.chosenText]}>{option}</Text>
            </Pressable>
          );
        })}
      </View>
    </View>
  );
}

/** 0 is a sole proprietor, 1 a corporation. */
export function BusinessTypeSelector(props: SelectorProps) {
  // The options come after the spread props, and their order gives the reported numbers their
  // meaning: swapping the labels would swap what the parent stores.
  return <TwoOptionSelector {...props} options={['개인사업자', '법인사업자']} />;
}

const styles = StyleSheet.create({
  row: { height: 50, flexDirection: 'row', borderWidth: 1, borderColor: expenseColors.grey },
  option: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Palette.white },
  second: { borderLeftWidth: 1, borderLeftColor: expenseColors.grey },
  chosen: { backgroundColor: Palette.deepSkyBlue },
  text: { fontFamily: nanumSquare.regular, fontSize: 16, color: expenseColors.formText },
  chosenText: { color: Palette.white },
});
