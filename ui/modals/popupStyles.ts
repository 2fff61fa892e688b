/*
 * Defines two style sheets, built once when the module loads and shared by whoever imports them.
 * The first frames the popup: TwoButtonModal takes its content padding and gives button and
 * buttonRow to both FButtons. The second dresses what stands inside, such as titles, descriptions,
 * boxes and dates, so a change to an entry reaches each screen that uses it.
 */
import { StyleSheet } from 'react-native';
import { buttonHeight, fontFamily, fontWeight } from '#/ui/theme';

/** The frame of the popups with one or two buttons. */
export const popupStyles = StyleSheet.create({
  content: { padding: 16 },
  button: { height: buttonHeight },
  /** Beside another button each takes its share of the width. */
  buttonRow: { flexGrow: 1 },
});

/**
 * Spread first in the two description styles, so keys written after it add to it or win:
 * twoButtonModalDesc keeps size 18 and adds a line height of 26.
 */
const text = { fontFamily, fontSize: 18 } as const;

/** Looks for what screens put into those popups. */
export const ModalTextStyles = StyleSheet.create({
  oneButtonModalContent: { alignItems: 'center', marginTop: 20, marginBottom: 30 },
  oneButtonModalTitle: { fontFamily, fontSize: 22, fontWeight: fontWeight('600'), lineHeight: 25, color: '#2e3d4d' },
  twoButtonBox: {
    width: '100%',
    borderWidth: 1,
    borderColor: '#dfdfdf',
    paddingVertical: 12,
    paddingHorizontal: 15,
    marginTop: 20,
    marginBottom: 10,
  },
  twoButtonBoxItem: { flexDirection: 'row', flexWrap: 'wrap' },
  twoButtonAddressTitle: {
    fontFamily,
    fontSize: 13,
    fontWeight: 'bold',
    lineHeight: 19,
    color: '#00adf7',
    marginRight: 10,
  },
  twoButtonAddressContent: { fontFamily, fontSize: 13, lineHeight: 19, color: '#475f78' },
  oneButtonModalDesc: { ...text, fontWeight: '300', color: '#2e3d4d' },
  twoButtonModalDesc: { ...text, lineHeight: 26, textAlign: 'center', color: '#486079' },
  twoButtonModalDateContainer: { marginTop: 10, marginBottom: 24 },
  twoButtonModalDate: {
    fontFamily,
    fontSize: 22,
    fontWeight: fontWeight('600'),
    lineHeight: 25,
    textAlign: 'center',
    color: '#03a9f5',
  },
  twoButtonModalInfo: {
    fontFamily,
    fontSize: 13,
    lineHeight: 23,
    textAlign: 'center',
    color: '#7f7f7f',
    marginTop: 14,
  },
});
