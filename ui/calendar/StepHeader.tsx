/*
 * Draws a title with an arrow on each side and reports a tap as a step of -1 or 1. What a step
 * means is the owner's matter: the year header moves by a year with it, the month calendar by a
 * month. The owner also supplies the titles of both neighbours, since the arrows are pictures
 * without text.
 */
import { Image, Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { ImageAssets } from '#/ui/images';
import { fontFamily, fontWeight, Palette } from '#/ui/theme';

interface StepHeaderProps {
  title: string;
  /** Where the arrows lead: their names for screen readers. */
  previousTitle: string;
  nextTitle: string;
  /**
   * The header does not change its title on a step; that takes a new `title` from the owner.
   */
  onStep: (step: -1 | 1) => void;
  /**
   * Applied after the header's own style, so it wins where both set the same property.
   */
  style?: StyleProp<ViewStyle>;
}

/** A title between two arrows. */
export function StepHeader({ title, previousTitle, nextTitle, onStep, style }: StepHeaderProps) {
  return (
    <View style={[styles.header, style]}>
      <Pressable
        style={styles.arrow}
        accessibilityRole="button"
        accessibilityLabel={previousTitle}
        onPress={() => onStep(-1)}
      >
        <Image source={ImageAssets.calendar_arrow} style={[styles.picture, styles.turned]} />
      </Pressable>
      <Text style={styles.title} accessibilityRole="header" aria-live="polite">
        {title}
      </Text>
      <Pressable
        style={styles.arrow}
        accessibilityRole="button"
        accessibilityLabel={nextTitle}
        onPress={() => onStep(1)}
      >
        <Image source={ImageAssets.calendar_arrow} style={styles.picture} />
      </Pressable>
    </View>
  );
}

/**
 * The arrows' boxes are far larger than their pictures of 16, to be easy to hit. The title's
 * `minWidth` keeps the arrows from moving between titles that are narrower than 110. One picture
 * serves both arrows, turned by half a circle for the left one.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  title: {
    minWidth: 110,
    fontFamily,
    fontSize: 16,
    fontWeight: fontWeight('600'),
    color: Palette.dark,
    textAlign: 'center',
  },
  arrow: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 16, height: 16, tintColor: '#ababaf', resizeMode: 'contain' },
  turned: { transform: [{ rotate: '180deg' }] },
});
