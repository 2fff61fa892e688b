import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useIsOnTop } from '#/core/ownScene';
import { CoverableView } from '#/ui/layers/CoverableView';
import { useMouseDrag } from './useMouseDrag';

interface CarouselProps<Item> {
  data: readonly Item[];
  renderItem: (item: Item, index: number) => ReactNode;
  /** Of the carousel. */
  width: number;
  /** Of one slide. Where it is less, the neighbours show at both sides. */
  itemWidth: number;
  firstIndex?: number;
  /** After the last slide comes the first again. */
  isLooping?: boolean;
  /** Turns by itself after so many milliseconds. */
  autoplayInterval?: number;
  /** A slide has come to rest in the middle. */
  onSnapToItem?: (index: number) => void;
}

/** So long without movement means at rest; browsers do not tell. */
const restTime = 120;

/** Slides side by side, of which one always comes to rest in the middle. */
export function Carousel<Item>({
  data,
  renderItem,
  width,
  itemWidth,
  firstIndex = 0,
  isLooping = false,
  autoplayInterval,
  onSnapToItem,
}: CarouselProps<Item>) {
  const count = data.length;
  // A loop shows the slides three times and stays among those in the middle.
  const copies = isLooping && count > 1 ? 3 : 1;
  const firstOwn = copies === 3 ? count : 0;

  const scroller = useRef<ScrollView>(null);
  const restTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isTouched = useRef(false);
  const [position, setPosition] = useState(firstOwn + firstIndex);
  const startPosition = firstOwn + firstIndex;
  useMouseDrag(scroller, itemWidth);

  const goTo = (slide: number, animated: boolean) => scroller.current?.scrollTo({ x: slide * itemWidth, animated });

  const start = useEffectEvent(() => goTo(startPosition, false));
  useEffect(() => {
    start();
    return () => clearTimeout(restTimer.current);
  }, [startPosition, itemWidth]);

  const turn = useEffectEvent(() => {
    if (!isTouched.current) goTo(position + 1 < count * copies ? position + 1 : 0, true);
  });
  const isPlaying = useIsOnTop() && Boolean(autoplayInterval) && count > 1;
  useEffect(() => {
    if (!isPlaying) return;
    const timer = setInterval(() => turn(), autoplayInterval);
    return () => clearInterval(timer);
  }, [isPlaying, autoplayInterval, position]);

  function comeToRest(offset: number) {
    const slide = Math.round(offset / itemWidth);
    const index = slide % count;
    if (slide !== firstOwn + index) goTo(firstOwn + index, false);
    if (firstOwn + index === position) return;
    setPosition(firstOwn + index);
    onSnapToItem?.(index);
  }

  const slides = Array.from({ length: copies }, () => data).flat();
  return (
    <ScrollView
      ref={scroller}
      horizontal
      showsHorizontalScrollIndicator={false}
      snapToInterval={itemWidth}
      disableIntervalMomentum
      decelerationRate="fast"
      contentOffset={{ x: startPosition * itemWidth, y: 0 }}
      onTouchStart={() => (isTouched.current = true)}
      onTouchEnd={() => (isTouched.current = false)}
      onTouchCancel={() => (isTouched.current = false)}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => {
        clearTimeout(restTimer.current);
        const offset = nativeEvent.contentOffset.x;
        restTimer.current = setTimeout(() => comeToRest(offset), restTime);
      }}
      style={[styles.scroller, { width }]}
      contentContainerStyle={{ paddingHorizontal: (width - itemWidth) / 2 }}
    >
      {slides.map((item, slide) => (
        <CoverableView
          key={slide}
          isCovered={slide < firstOwn || slide >= firstOwn + count}
          style={[styles.slide, { width: itemWidth }]}
        >
          {renderItem(item, slide % count)}
        </CoverableView>
      ))}
    </ScrollView>
  );
}

// Browsers snap by style.
const snapping = { scrollSnapType: 'x mandatory' };
const snapped = { scrollSnapAlign: 'center', scrollSnapStop: 'always' };

const styles = StyleSheet.create({
  scroller: { flexGrow: 0, ...snapping },
  slide: { alignItems: 'center', ...snapped },
});
