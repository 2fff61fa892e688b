import { useState, type ReactNode } from 'react';
import { Animated, SectionList, StyleSheet, View, type SectionListProps } from 'react-native';
import { isIOS } from '#/platform/device';
import { Palette } from '#/ui/theme';

interface ShadowBoxProps {
  color?: string;
  offsetY?: number;
  radius?: number;
  /** Of the shadow alone. */
  opacity?: number | Animated.AnimatedInterpolation<number>;
  children: ReactNode;
}

function ShadowBox({
  color = Palette.black10,
  offsetY = 1,
  radius = isIOS ? 15 : 10,
  opacity = isIOS ? 1 : 0.1,
  children,
}: ShadowBoxProps) {
  return (
    <View>
      <Animated.View style={[StyleSheet.absoluteFill, { boxShadow: `0 ${offsetY}px ${radius}px ${color}`, opacity }]} />
      {children}
    </View>
  );
}

const fullShadow = isIOS ? 1 : 0.2;

type ShadowHeaderListProps<Row, Section> = SectionListProps<Row, Section> & {
  header: ReactNode;
  headerHeight?: number;
};

/** A list under a header that lies flat until the list scrolls, and then casts a shadow on it. */
export function ShadowHeaderList<Row, Section>({
  header,
  headerHeight = 70,
  ...list
}: ShadowHeaderListProps<Row, Section>) {
  const [offset] = useState(() => new Animated.Value(0));
  const range = [0, fullShadow];
  const opacity = offset.interpolate({ inputRange: range, outputRange: range, extrapolate: 'clamp' });
  return (
    <View style={styles.frame}>
      <View style={styles.headerFrame}>
        <ShadowBox offsetY={2} radius={4} opacity={opacity}>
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
