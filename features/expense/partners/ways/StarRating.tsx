/*
 * Draws a label and a row of three stars, lit from the left up to `count`. The row is a single
 * accessible element, so a screen reader gets one text such as "2/3" and not three separate
 * pictures.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { ImageAssets } from '#/ui/images';
import { nanumSquare, Palette } from '#/ui/theme';

/**
 * Each number is both a key and a threshold: with a `count` of 2, stars 1 and 2 are on and 3 is
 * off.
 */
const stars = [1, 2, 3];

export function StarRating({ label, count }: { label: string; count: number }) {
  return (
    <View style={styles.rating}>
      <Text style={styles.label}>{label}</Text>
      <View accessible accessibilityRole="image" accessibilityLabel={`${count}/${stars.length}`} style={styles.stars}>
        {stars.map((star) => (
          <Image key={star} source={star <= count ? ImageAssets.icStarOn : ImageAssets.icStarOff} style={styles.star} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  rating: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  label: { fontFamily: nanumSquare.bold, fontSize: 14, color: Palette.black },
  stars: { flexDirection: 'row', gap: 1 },
  star: { width: 15, height: 15 },
});
