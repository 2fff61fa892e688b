/*
 * Lays a fixed header over a section list and fades in a shadow below it as the list scrolls. The
 * scroll handler writes the vertical offset into one animated value, an interpolation turns that
 * into an opacity, and ShadowBox applies it to a layer behind the header.
 */
import { useState, type ReactNode } from 'react';
import { Animated, SectionList, StyleSheet, View, type SectionListProps, type ViewStyle } from 'react-native';
import { isIOS } from '#/platform/device';
import { Palette } from '#/ui/theme';

interface ShadowBoxProps {
  color?: string;
  isAnimated?: boolean;
  /** Laid over the shadow alone: the children do not fade with it. */
  animateStyle?: Animated.WithAnimatedValue<ViewStyle>;
  children: ReactNode;
}

/**
 * The shadow is a separate layer that fills the box behind the children. animateStyle comes last
 * in the style array, so its boxShadow and opacity replace the plain ones.
 */
function ShadowBox({ color = Palette.black10, isAnimated = false, animateStyle, children }: ShadowBoxProps) {
  const shadow = { boxShadow: `0 1px ${isIOS ? 15 : 10}px ${color}`, opacity: isIOS ? 1 : 0.1 };
  return (
    <View>
      <Animated.View style={[StyleSheet.absoluteFill, shadow, isAnimated && animateStyle]} />
      {children}
    </View>
  );
}

const fullShadow = isIOS ? 1 : 0.2;

/**
 * The list props are spread last onto SectionList, so a caller's own onScroll or style replaces
 * the one set here. With another onScroll the shadow would stop following the list.
 */
type ShadowHeaderListProps<Row, Section> = SectionListProps<Row, Section> & {
  header: ReactNode;
  /**
   * Also the list's top margin, so that the first rows start below the header.
   */
  headerHeight?: number;
};

/** A list under a header that lies flat until the list scrolls, and then casts a shadow on it. */
export function ShadowHeaderList<Row, Section>({
  header,
  headerHeight = 70,
  ...list
}: ShadowHeaderListProps<Row, Section>) {
  // Created once through the state initialiser; a new value on each render would forget the
  // offset.
  const [offset] = useState(() => new Animated.Value(0));
  const range = [0, fullShadow];
  // Input and output share one range, so the offset is itself the opacity until it is clamped. On
  // iOS an offset of 0.5 gives 0.5 and 40 gives 1; elsewhere 40 gives 0.2. Negative offsets give
  // 0.
  const opacity = offset.interpolate({ inputRange: range, outputRange: range, extrapolate: 'clamp' });
  return (
    <View style={styles.frame}>
      <View style={styles.headerFrame}>
        <ShadowBox isAnimated animateStyle={{ boxShadow: `0 2px 4px ${Palette.black10}`, opacity }}>
          <View style={[styles.header, { height: headerHeight }]}>{header}</View>
        </ShadowBox>
      </View>
      <SectionList
        bounces={false}
        indicatorStyle="black"
        scrollEventThrottle={1}
        onScroll={({ nativeEvent }) => offset.setValue(nativeEvent.contentOffset.y)}
        style={{ marginTop: headerHeight }}
        {...list}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  headerFrame: {
    position: 'absolute',
    zIndex: 1,
    width: '100%',
    paddingBottom: 30,
    overflow: 'hidden',
    pointerEvents: 'box-none',
  },
  header: { flexDirection: 'row', alignItems: 'center', backgroundColor: Palette.white },
});
