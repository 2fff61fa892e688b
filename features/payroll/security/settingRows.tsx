/*
 * Supplies the building blocks of a settings list: a section header, a separator and two kinds of
 * row. SwitchRow and ArrowRow both wrap SettingRow, which puts the name on the left and leaves the
 * right side to its children. The rows hold no state; they draw what they are given and report
 * presses.
 */
import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { OnOffSwitch } from '#/ui/choices/OnOffSwitch';
import { ImageAssets } from '#/ui/images';
import { Palette, Typography } from '#/ui/theme';

export function SettingSectionHeader({ title }: { title: string }) {
  return (
    <Text accessibilityRole="header" style={styles.sectionTitle}>
      {title}
    </Text>
  );
}

export const SettingSeparator = () => <View style={styles.separator} />;

/**
 * The name takes the free width (flex: 1), which pushes the children to the right edge.
 */
function SettingRow({ name, children }: { name: string; children: ReactNode }) {
  return (
    <View style={styles.row}>
      <Text style={styles.name}>{name}</Text>
      {children}
    </View>
  );
}

interface SwitchRowProps {
  name: string;
  /**
   * Drawn as given. A press does not flip it here, so the switch moves only when the owner passes
   * a new value.
   */
  isOn: boolean;
  disabled: boolean;
  onPress: () => void;
}

const trackColor = { true: Palette.deepSkyBlue, false: Palette.veryLightPink };

/** The switch itself takes no touch: it would move before the sensor has agreed. */
export function SwitchRow({ name, isOn, disabled, onPress }: SwitchRowProps) {
  // Two layers share one place. The lower one shows the switch but is hidden from screen readers
  // and lets touches through; the Pressable above it fills the same 50 by 40 area, takes the press
  // and carries the role, label and checked state. Without these on the upper layer a screen
  // reader would find no switch.
  return (
    <SettingRow name={name}>
      <View style={styles.switchPlace}>
        <View aria-hidden style={styles.untouchable}>
          <OnOffSwitch accessibilityLabel={name} value={isOn} trackColor={trackColor} />
        </View>
        <Pressable
          accessibilityRole="switch"
          accessibilityLabel={name}
          aria-checked={isOn}
          disabled={disabled}
          onPress={onPress}
          style={StyleSheet.absoluteFill}
        />
      </View>
    </SettingRow>
  );
}

interface ArrowRowProps {
  name: string;
  rightText: string;
  onPress: () => void;
}

/**
 * The whole row is pressable here, whereas SwitchRow reacts only on the area of its switch.
 */
export function ArrowRow({ name, rightText, onPress }: ArrowRowProps) {
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress}>
      <SettingRow name={name}>
        <Text style={styles.rightText}>{rightText}</Text>
        <Image source={ImageAssets.iconArrowRight} style={styles.arrow} />
      </SettingRow>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  sectionTitle: {
    ...Typography['font-13'],
    paddingHorizontal: 30,
    paddingVertical: 10,
    color: Palette.blueGrey,
    backgroundColor: Palette.paleGrey,
  },
  separator: { height: 1, marginHorizontal: 30, backgroundColor: Palette.whiteGrey },
  row: { minHeight: 60, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 30 },
  name: { ...Typography.body1, flex: 1, color: Palette.black },
  switchPlace: { width: 50, height: 40, alignItems: 'flex-end', justifyContent: 'center' },
  untouchable: { pointerEvents: 'none' },
  rightText: { ...Typography['font-13-600'], color: Palette.deepSkyBlue },
  arrow: { width: 6, height: 10 },
});
