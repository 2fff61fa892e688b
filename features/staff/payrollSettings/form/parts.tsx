/*
 * Gives the sections of the form a common look: a bold title, announced as a header to screen
 * readers, with the content below it at even gaps.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Palette, Typography } from '#/ui/theme';

export function SettingTitle({ children }: { children: ReactNode }) {
  return (
    <Text accessibilityRole="header" style={styles.title}>
      {children}
    </Text>
  );
}

export function SettingSection({ title, children }: { title: ReactNode; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <SettingTitle>{title}</SettingTitle>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 10, marginBottom: 28 },
  title: { ...Typography['font-15-bold'], color: Palette.dark },
});
