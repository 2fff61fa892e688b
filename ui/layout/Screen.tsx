import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Palette } from '#/ui/theme';

interface ScreenProps {
  /** The scene has no navigation bar: the screen reaches up to the edge and draws its own header. */
  isHeadless?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The white ground of a scene, kept clear of the phone's rounded corners and bars. */
export function Screen({ isHeadless = false, style, children }: ScreenProps) {
  return (
    <SafeAreaView edges={isHeadless ? ['top', ...belowBar] : belowBar} style={[styles.screen, style]}>
      {children}
    </SafeAreaView>
  );
}

const belowBar = ['left', 'right', 'bottom'] as const;

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Palette.background } });
