import { Image, StyleSheet, Text, View } from 'react-native';
import { Carousel } from '#/ui/carousel/Carousel';
import { DEVICE_SCREEN } from '#/ui/deviceSize';
import { ImageAssets } from '#/ui/images';
import { Palette, Typography } from '#/ui/theme';
import { BM_DATA, firstItemIndex, type Level } from './levels';

export const cardWidth = DEVICE_SCREEN.PORTRAIT.width - 174;

interface LevelCarouselProps {
  activeSlide: number;
  onSnapToItem: (index: number) => void;
}

export function LevelCarousel({ activeSlide, onSnapToItem }: LevelCarouselProps) {
  return (
    <Carousel
      data={BM_DATA}
      width={DEVICE_SCREEN.PORTRAIT.width}
      itemWidth={cardWidth + 20}
      firstIndex={firstItemIndex}
      onSnapToItem={onSnapToItem}
      renderItem={(level, index) => <LevelCard level={level} isActive={index === activeSlide} />}
    />
  );
}

function LevelCard({ level, isActive }: { level: Level; isActive: boolean }) {
  return (
    <View
      accessible
      accessibilityRole="radio"
      accessibilityLabel={`${level.name} ${level.title}`}
      aria-checked={isActive}
      style={[styles.card, isActive && styles.active]}
    >
      <Image source={ImageAssets[level.image]} resizeMode="contain" style={styles.picture} />
      <Text style={styles.name}>{level.name}</Text>
      {isActive && <Image source={ImageAssets.icCheckCircle} style={styles.check} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: cardWidth,
    height: 257,
    alignItems: 'center',
    paddingTop: 28,
    borderWidth: 1,
    borderColor: Palette.deepSkyBlue,
    borderRadius: 16,
  },
  active: { backgroundColor: Palette.paleGreyTwo },
  picture: { width: 148, height: 177 },
  name: { ...Typography['font-20-bold'], marginTop: 6, color: Palette.dark },
  check: { position: 'absolute', top: 10, right: 10, width: 28, height: 28 },
});
