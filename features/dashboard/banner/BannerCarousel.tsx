/*
 * Draws banners of one given size in a looping carousel that turns by itself, with optional dots
 * on top. The active slide belongs to the parent: the carousel reports each snap through
 * onSnapToItem, and the dots follow the activeSlide that comes back.
 */
import { Image } from 'expo-image';
import { Pressable, StyleSheet, View } from 'react-native';
import { textOf } from '#/core/serverValues';
import { Carousel } from '#/ui/carousel/Carousel';
import { DEVICE_WINDOW } from '#/ui/deviceSize';
import { spokenName } from '#/ui/spokenNames';
import { Palette } from '#/ui/theme';
import type { BannerItem } from './BannerClient';

interface BannerCarouselProps {
  data: readonly BannerItem[];
  width: number;
  height: number;
  activeSlide: number;
  onSnapToItem: (index: number) => void;
  onPressItem: (banner: BannerItem) => void;
  pagination: boolean;
}

/**
 * Without pagination no snap is reported, so the parent has nothing to update at each turn. The
 * button speaks the position counted from one, so index 0 of 3 reads 1/3. An empty image address
 * becomes a null source.
 */
export function BannerCarousel(props: BannerCarouselProps) {
  const { data, width, height, activeSlide, onSnapToItem, onPressItem, pagination } = props;
  return (
    <View style={{ width, height }}>
      <Carousel
        data={data}
        width={width}
        itemWidth={width}
        isLooping
        autoplayInterval={5000}
        onSnapToItem={pagination ? onSnapToItem : undefined}
        renderItem={(banner, index) => (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={`${spokenName('banner')} ${index + 1}/${data.length}`}
            onPress={() => onPressItem(banner)}
          >
            <Image
              accessibilityLabel=""
              loading="eager"
              source={textOf(banner.img_url) || null}
              contentFit="fill"
              style={{ width, height }}
            />
          </Pressable>
        )}
      />
      {pagination && data.length > 1 && (
        <View style={styles.dots}>
          {data.map((_banner, index) => (
            <View key={index} style={[styles.dot, index === activeSlide && styles.activeDot]} />
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * Worked out once, when the module loads. A window 750 wide gives 2, which puts the dots 56 from
 * the left and 60 from the top.
 */
const scale = DEVICE_WINDOW.PORTRAIT.width / 375;

/**
 * The dots lie over the banner, and pointerEvents none lets a press on them reach it.
 */
const styles = StyleSheet.create({
  dots: {
    position: 'absolute',
    left: 28 * scale,
    top: 30 * scale,
    flexDirection: 'row',
    gap: 5,
    pointerEvents: 'none',
  },
  dot: { width: 5, height: 5, borderRadius: 2.5, opacity: 0.5, backgroundColor: Palette.veryLightPink },
  activeDot: { width: 16, opacity: 1 },
});
