import { StyleSheet } from 'react-native';
import { DEVICE_SCREEN } from '#/ui/deviceSize';
import { nanumSquare, Palette } from '#/ui/theme';
import { expenseColors } from '../../frame/expenseColors';

const row = { marginHorizontal: 20, paddingHorizontal: 15, borderWidth: 1 };
const oval = {
  minHeight: 27,
  alignItems: 'center',
  justifyContent: 'center',
  // Less on a narrow phone, where the fullest row of chips would reach over the page's margins.
  paddingHorizontal: DEVICE_SCREEN.PORTRAIT.width < 380 ? 6 : 9,
  borderWidth: 1,
  borderRadius: 14,
} as const;
const text = { fontFamily: nanumSquare.regular, fontSize: 16 };
const flagWidth = 33.5;

/** Shared by the document lists, their filters and their tabs. */
export const documentListStyles = StyleSheet.create({
  selectedItem: { ...row, borderColor: Palette.deepSkyBlue, backgroundColor: expenseColors.chosenGround },
  notSelectedItem: { ...row, borderColor: expenseColors.grey, backgroundColor: Palette.white },
  itemMiddleText: { ...text, color: Palette.black },
  sectionTitle: {
    marginTop: 30,
    marginBottom: 11,
    marginHorizontal: 21,
    fontFamily: nanumSquare.bold,
    fontSize: 14,
    color: '#545459',
  },
  emptyDescription: { ...text, lineHeight: 24, textAlign: 'center', color: Palette.black },
  emptyLink: { textDecorationLine: 'underline', color: Palette.deepSkyBlue },

  docContainer: {
    alignSelf: 'flex-start',
    marginTop: 13,
    marginRight: 10,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 3,
  },
  docText: { ...text, fontSize: 14 },

  flag: { marginRight: 15 },
  flagTop: { width: flagWidth, height: 31, justifyContent: 'center', backgroundColor: Palette.deepSkyBlue },
  flagText: { ...text, fontSize: 12, lineHeight: 14, textAlign: 'center', color: Palette.white },
  // The bottom border is see-through, and so cuts the notch between the two others.
  flagBottom: {
    width: flagWidth,
    borderLeftWidth: flagWidth / 2,
    borderRightWidth: flagWidth / 2,
    borderBottomWidth: 12,
    borderColor: Palette.deepSkyBlue,
    borderBottomColor: 'transparent',
  },

  ovalTabSelectContainer: { ...oval, borderColor: Palette.deepSkyBlue, backgroundColor: '#e6f2ff' },
  ovalTabSelectText: { ...text, color: Palette.deepSkyBlue },
  ovalTabContainer: { ...oval, borderColor: expenseColors.grey, backgroundColor: Palette.white },
  ovalTabText: { ...text, color: '#9ca5bf' },

  tabItemText: { ...text, fontSize: 17 },
  pages: { backgroundColor: expenseColors.listGround },

  dateTouchBodyStyle: { height: 24 },
  dateInputStyle: { height: 24, paddingHorizontal: 0, borderWidth: 0 },
  dateIconStyle: { width: 24, height: 24, marginLeft: 2, marginRight: 0 },
  dateTextStyle: { ...text, letterSpacing: -0.5, color: '#2e3d4d' },
  placeholderTextStyle: { ...text, color: '#d9dbdf' },
  disabledStyle: { backgroundColor: 'transparent' },
});
