/*
 * Gives text, boxes and a divider line one font family and one set of colours. The accent and
 * chosenBox entries hold colours only, so each has to follow a text style or box in a style array;
 * chosenBox alone draws no border.
 */
import { StyleSheet } from 'react-native';
import { nanumSquare, Palette } from '#/ui/theme';
import { expenseColors } from '../../frame/expenseColors';

export const wizardStyles = StyleSheet.create({
  fill: { flex: 1, minWidth: 0 },
  name: { fontFamily: nanumSquare.bold, fontSize: 16, lineHeight: 22, color: Palette.black },
  text: { fontFamily: nanumSquare.regular, fontSize: 15, lineHeight: 22, color: Palette.black },
  smallText: { fontFamily: nanumSquare.regular, fontSize: 12, lineHeight: 18, color: Palette.battleshipGrey },
  accent: { color: Palette.deepSkyBlue },
  box: { borderWidth: 1, borderRadius: 3, borderColor: expenseColors.grey, backgroundColor: Palette.white },
  chosenBox: { borderColor: Palette.deepSkyBlue, backgroundColor: expenseColors.chosenGround },
  line: { height: 1, backgroundColor: Palette.whiteGrey },
});
