/** The measures and looks that the editors' parts must agree on. */
import { StyleSheet } from 'react-native';
import { Palette, Typography } from '#/ui/theme';

export const nameWidth = 60;
export const panelWidth = 90;
export const rowHeight = 50;
export const panelGrey = '#f8f8f8';

export const ScheduleEditorStyles = StyleSheet.create({
  headerRow: {
    height: rowHeight,
    flexDirection: 'row',
    borderBottomWidth: 1,
    borderBottomColor: Palette.lightPeriwinkle,
    backgroundColor: panelGrey,
  },
  // A long press would otherwise mark the words in a browser.
  centred: { alignItems: 'center', justifyContent: 'center', userSelect: 'none' },
  title: { ...Typography['font-18'], color: Palette.dark, textAlign: 'center' },
});
