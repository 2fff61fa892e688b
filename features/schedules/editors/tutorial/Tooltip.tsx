import { Image, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { ImageAssets } from '#/ui/images';
import { Palette, Typography } from '#/ui/theme';

export interface TooltipPlace {
  text: string;
  /** The edge from which the arrow points. */
  arrow: 'top' | 'right' | 'bottom' | 'left';
  /** An area in whose middle the box stands, unless the area aligns it otherwise. */
  area: ViewStyle;
  /** How far the arrow is from the box's right end; without it, it is in the middle of its edge. */
  arrowFromRight?: number;
}

export const tooltipWidth = 240;

const arrows = {
  top: ['toolTip_arrowTop', 'column'],
  right: ['toolTip_arrowRight', 'row-reverse'],
  bottom: ['toolTip_arrowBottom', 'column-reverse'],
  left: ['toolTip_arrowLeft', 'row'],
} as const;

/** What to do next, beside the control for it. It takes no touches. */
export function Tooltip({ text, arrow, area, arrowFromRight, isShown }: TooltipPlace & { isShown: boolean }) {
  const [image, flexDirection] = arrows[arrow];
  return (
    <View aria-hidden={!isShown} style={[styles.area, area, !isShown && styles.hidden]}>
      <View style={{ flexDirection, alignItems: arrowFromRight === undefined ? 'center' : 'flex-end' }}>
        <Image source={ImageAssets[image]} style={{ marginRight: arrowFromRight }} />
        <View style={styles.box}>
          <Text accessibilityLiveRegion="polite" style={styles.text}>
            {text}
          </Text>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { position: 'absolute', alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  hidden: { opacity: 0 },
  box: {
    minWidth: 194,
    maxWidth: tooltipWidth,
    padding: 6,
    borderRadius: 2,
    backgroundColor: Palette.deepSkyBlue,
    boxShadow: '0 2px 8px rgba(0, 125, 255, 0.4)',
  },
  text: { ...Typography['font-12'], lineHeight: 20, letterSpacing: -0.3, color: Palette.white, textAlign: 'center' },
});
