/*
 * Draws one kind of clock-in device as a selectable card with its picture, two star ratings, a
 * description and, where there is one, a warning. The card holds no state: the parent says whether
 * it is selected and reacts to the press.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';
import { Palette, Typography } from '#/ui/theme';
import { deviceLabels } from '../deviceKinds';
import { mostStars, type DeviceChoice } from './deviceChoices';

interface DeviceCardProps {
  choice: DeviceChoice;
  isSelected: boolean;
  onPress: () => void;
}

export function DeviceCard({ choice, isSelected, onPress }: DeviceCardProps) {
  // One colour serves both the border and the tint of the picture, so the two change together on
  // selection.
  const color = isSelected ? Palette.deepSkyBlue : Palette.whiteGrey;
  // The radio role with `aria-checked` tells a screen reader of the selection, which is otherwise
  // shown by colour alone.
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.card, { borderColor: color }]}
    >
      <View style={styles.top}>
        <Image source={ImageAssets[choice.image]} tintColor={color} style={styles.picture} />
        <View style={styles.facts}>
          <Text style={styles.label}>{strings[deviceLabels[choice.kind]]}</Text>
          <View style={styles.ratings}>
            <StarRating label={strings.deviceReliability} stars={choice.reliability} />
            <StarRating label={strings.deviceConvenience} stars={choice.convenience} />
          </View>
        </View>
      </View>
      <Text style={styles.description}>{strings[choice.description]}</Text>
      {choice.warning && <Text style={styles.warning}>{strings[choice.warning]}</Text>}
    </Pressable>
  );
}

/**
 * The row is labelled as one image, such as the label followed by "2/3", since the stars
 * themselves carry no text. With `stars` at 2, indexes 0 and 1 are lit and index 2 is not.
 */
function StarRating({ label, stars }: { label: string; stars: number }) {
  return (
    <View accessibilityRole="image" accessibilityLabel={`${label} ${stars}/${mostStars}`} style={styles.rating}>
      <Text style={styles.ratingLabel}>{label}</Text>
      {Array.from({ length: mostStars }, (_, index) => (
        <Image key={index} source={index < stars ? ImageAssets.icStarOn : ImageAssets.icStarOff} style={styles.star} />
      ))}
    </View>
  );
}

/**
 * `card` sets a border width but no colour, which the component adds according to the selection.
 */
const styles = StyleSheet.create({
  card: { gap: 10, padding: 16, borderWidth: 1, borderRadius: 8 },
  top: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  picture: { width: 56, height: 56 },
  facts: { flex: 1, gap: 6 },
  label: { ...Typography['font-18-bold'], color: Palette.dark },
  ratings: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 14 },
  rating: { flexDirection: 'row', alignItems: 'center' },
  ratingLabel: { ...Typography.caption1, marginRight: 4, color: Palette.battleshipGrey },
  star: { width: 15, height: 15 },
  description: { ...Typography.body2, color: Palette.brownishGrey },
  warning: { ...Typography.caption1, color: '#f31313' },
});
