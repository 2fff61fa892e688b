/*
 * Draws one row of the policy overview in the form that its viewType asks for. Rows with text
 * share the same title and content, while the others are a plain space or nothing. A box can span
 * several rows: each draws its own piece of the background, and only the first and the last add
 * rounded corners and outer margins.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { isIOS } from '#/platform/device';
import { ImageAssets } from '#/ui/images';
import { Palette, Typography } from '#/ui/theme';
import { VIEW_TYPE, type PolicyRow } from './policySections';

export function PolicyRowView({ row: { viewType, title, content, onPress } }: { row: PolicyRow }) {
  const texts = (
    <>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.content}>{content}</Text>
    </>
  );
  switch (viewType) {
    case VIEW_TYPE.HIDDEN:
      return null;
    case VIEW_TYPE.SEPARATOR:
    case VIEW_TYPE.SPACER:
    case VIEW_TYPE.EMPTY:
      // The view type is itself the key of the style, so the values of these three constants have
      // to stay equal to style names below.
      return <View style={styles[viewType]} />;
    case VIEW_TYPE.GO_TO:
      // A row that can be pressed is a complete box, so it takes both ends. Its own background
      // comes last in the array and replaces that of the row style.
      return (
        <TouchableOpacity
          accessibilityRole="button"
          onPress={onPress}
          style={[styles.row, styles.top, styles.bottom, styles.goTo]}
        >
          {texts}
          <Image source={ImageAssets.btn_arrow_gray} style={styles.arrow} />
        </TouchableOpacity>
      );
    // BOX has both ends in one row. A taller box is made of BOX_START, rows in between and
    // BOX_END; a row in between gets neither end, so it has no outer margin or round corners and
    // joins its neighbours without a gap.
    default: {
      const opensBox = viewType === VIEW_TYPE.BOX || viewType === VIEW_TYPE.BOX_START;
      const closesBox = viewType === VIEW_TYPE.BOX || viewType === VIEW_TYPE.BOX_END;
      return <View style={[styles.row, opensBox && styles.top, closesBox && styles.bottom]}>{texts}</View>;
    }
  }
}

/**
 * One value for all four corners, so the top and the bottom of a box match.
 */
const radius = 6;

/**
 * The title takes at most 55 percent of the row, and the content fills the rest, aligned to the
 * right. A long title therefore wraps and leaves room for its value.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 4,
    backgroundColor: Palette.whiteTwo,
  },
  top: { marginTop: isIOS ? 4 : 10, paddingTop: 16, borderTopLeftRadius: radius, borderTopRightRadius: radius },
  bottom: { marginBottom: 10, paddingBottom: 16, borderBottomLeftRadius: radius, borderBottomRightRadius: radius },
  goTo: { backgroundColor: Palette.paleGreyFive },
  separator: { marginVertical: 5 },
  spacer: { height: 10, backgroundColor: Palette.whiteTwo },
  empty: { height: 40 },
  title: { ...Typography.body2, maxWidth: '55%', color: Palette.metallicBlue },
  content: { ...Typography.subtitle3, flex: 1, textAlign: 'right', color: Palette.dark },
  arrow: { width: 16, height: 16 },
});
