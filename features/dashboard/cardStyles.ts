import { StyleSheet } from 'react-native';
import { Palette, Typography } from '#/ui/theme';

/** What the cards of the home have in common. */
export const cardStyles = StyleSheet.create({
  box: {
    marginHorizontal: 12,
    borderWidth: 1,
    borderColor: Palette.lightPeriwinkle,
    borderRadius: 3,
    backgroundColor: Palette.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16 },
  title: { ...Typography.subtitle2, color: Palette.dark },
  line: { ...Typography['font-13'], lineHeight: 19, color: Palette.metallicBlue },
});
