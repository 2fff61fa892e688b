/*
 * Sets a heading with an optional action beside it above the content, within the app's usual side
 * margins.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { containerML, containerMR, fontFamily, Palette } from '#/ui/theme';

interface SectionProps {
  title: string;
  /** At the right of the title. */
  action?: ReactNode;
  /**
   * Applied after the section's own style, so a margin given here replaces the usual one.
   */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A titled part of a screen. */
export function Section({ title, action, style, children }: SectionProps) {
  return (
    <View style={[styles.section, style]}>
      <View style={styles.head}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        {action}
      </View>
      {children}
    </View>
  );
}

/**
 * `flexShrink` makes a long title wrap instead of pushing the action out of the row.
 */
const styles = StyleSheet.create({
  section: { marginTop: 24, marginLeft: containerML, marginRight: containerMR },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 10 },
  title: { flexShrink: 1, fontFamily, fontSize: 16, fontWeight: '600', lineHeight: 24, color: Palette.dark },
});
