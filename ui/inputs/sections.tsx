import { StyleSheet, Text, View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';
import type { ReactNode } from 'react';
import { fontFamily, Palette } from '#/ui/theme';

interface SectionProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A white box with a border around a line of a form. */
export function FilledInputSection({ style, children }: SectionProps) {
  return <View style={[styles.filled, style]}>{children}</View>;
}

/** A white row with a line under it. */
export function UnderLinedInputSection({ style, children }: SectionProps) {
  return <View style={[styles.underlined, style]}>{children}</View>;
}

export function UnderlinedView({ style, ...others }: ViewProps) {
  return <View {...others} style={[styles.line, style]} />;
}

/** A line that warns of what is wrong with a form. */
export function AlertText({ alertText }: { alertText?: string }) {
  return (
    <Text accessibilityRole="alert" style={styles.alert}>
      {alertText}
    </Text>
  );
}

const line = { borderBottomWidth: 1, borderBottomColor: Palette.lightPeriwinkle } as const;

const styles = StyleSheet.create({
  filled: {
    height: 50,
    backgroundColor: Palette.white,
    borderWidth: 1,
    borderStyle: 'solid',
    borderColor: Palette.lightPeriwinkle,
    borderRadius: 3,
    paddingHorizontal: 15,
    justifyContent: 'center',
  },
  underlined: {
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: Palette.white,
    ...line,
  },
  line,
  alert: { textAlign: 'center', color: Palette.sch6, fontFamily, fontSize: 13, marginBottom: 10 },
});
