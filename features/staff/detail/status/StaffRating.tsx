import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { ImageAssets } from '#/ui/images';
import { Palette, Typography } from '#/ui/theme';

interface StaffRatingProps {
  title: string;
  /** 0 until rated. */
  count?: number;
  onPress: (rating: number) => void;
}

export function StaffRating({ title, count = 0, onPress }: StaffRatingProps) {
  return (
    <View accessibilityRole="radiogroup" accessibilityLabel={title} style={styles.row}>
      <Text style={styles.title}>{title}</Text>
      {[1, 2, 3, 4, 5].map((rating) => (
        <Pressable
          key={rating}
          accessibilityRole="radio"
          accessibilityLabel={`${title} ${rating}`}
          aria-checked={rating === count}
          onPress={() => onPress(rating)}
          style={styles.place}
        >
          <Image source={rating <= count ? ImageAssets.icStarOn : ImageAssets.icStarOff} style={styles.star} />
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { ...Typography.body2, width: 96, color: Palette.metallicBlue },
  place: { flex: 1, height: 44, alignItems: 'center', justifyContent: 'center' },
  star: { width: 28, height: 28 },
});
