import { StyleSheet } from 'react-native';
import { nanumSquare, Palette } from '#/ui/theme';
import { expenseColors } from '../../frame/expenseColors';

/** The look of the expense forms. Their pieces fill the width they are given: the screen keeps them from its edges. */
export const formStyles = StyleSheet.create({
  /** For what holds the rows of a form. */
  rows: { gap: 40 },
  title: { marginBottom: 10, fontFamily: nanumSquare.bold, fontSize: 15, lineHeight: 22, color: Palette.black },
  field: {
    minHeight: 44,
    paddingHorizontal: 0,
    paddingVertical: 10,
    fontFamily: nanumSquare.regular,
    fontSize: 16,
    color: expenseColors.formText,
  },
  underline: { borderBottomWidth: 2, borderBottomColor: Palette.deepSkyBlue },
});
