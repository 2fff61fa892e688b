import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { LineIcon } from '#/ui/shapes/LineIcon';
import { Palette, Typography } from '#/ui/theme';

export function SettingTitle({ children }: { children: ReactNode }) {
  return (
    <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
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

interface OptionRowProps {
  role: 'radio' | 'checkbox';
  label: string;
  isSelected: boolean;
  onPress: () => void;
}

export function OptionRow({ role, label, isSelected, onPress }: OptionRowProps) {
  return (
    <Pressable
      accessibilityRole={role}
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.option, isSelected && styles.selected]}
    >
      <LineIcon name="check" size={21} color={isSelected ? Palette.themeColor : Palette.veryLightPink} />
      <Text style={styles.label}>{label}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  section: { gap: 10, marginBottom: 28 },
  title: { ...Typography['font-15-bold'], color: Palette.dark },
  option: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: Palette.lightPeriwinkle,
    borderRadius: 4,
    backgroundColor: Palette.white,
  },
  selected: { borderColor: Palette.themeColor, backgroundColor: 'rgba(0, 125, 255, 0.1)' },
  label: { ...Typography.body1, color: Palette.dark },
});
