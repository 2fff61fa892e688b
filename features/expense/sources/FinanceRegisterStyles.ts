import { StyleSheet } from 'react-native';
import { nanumSquare, Palette } from '#/ui/theme';
import { expenseColors } from '../frame/expenseColors';

/** Shared by the screens that link and list banks, cards and the tax portal. */
export const FinanceRegisterStyles = StyleSheet.create({
  list: { padding: 20, gap: 20 },
  pageTitle: { marginTop: 6, fontFamily: nanumSquare.bold, fontSize: 18, color: Palette.black },
  frame: { borderWidth: 1, borderColor: expenseColors.grey, backgroundColor: Palette.white },
  chosenFrame: { borderColor: Palette.deepSkyBlue, backgroundColor: expenseColors.chosenGround },
  name: { fontFamily: nanumSquare.regular, fontSize: 16, textAlign: 'center', color: Palette.black },
  modal: { paddingTop: 44, paddingBottom: 26, paddingHorizontal: 26, gap: 10 },
  modalTitle: {
    marginBottom: 10,
    fontFamily: nanumSquare.bold,
    fontSize: 15,
    textAlign: 'center',
    color: Palette.black,
  },
});
