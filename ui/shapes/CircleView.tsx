/*
 * Draws a circle as a square view whose corner radius is half its side, with any children inside
 * it.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Palette } from '#/ui/theme';

interface CircleViewProps {
  radius?: number;
  color?: string;
  borderColor?: string;
  children?: ReactNode;
}

/** A filled dot, as in legends and page marks. */
export function CircleView({ radius = 10, color = Palette.white, borderColor, children }: CircleViewProps) {
  // The border lies within the size, so a bordered dot is no larger than a plain one.
  const border = borderColor ? { borderWidth: 1, borderColor } : undefined;
  const size = { width: 2 * radius, height: 2 * radius, borderRadius: radius };
  return <View style={[size, { backgroundColor: color }, border]}>{children}</View>;
}
