/*
 * Centres an optional picture, a text and whatever the caller adds below in one column.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View, type ImageSourcePropType } from 'react-native';
import { fontFamily, Palette } from '#/ui/theme';

interface EmptyListProps {
  text: string;
  image?: ImageSourcePropType;
  /** A button that leads on from here. */
  children?: ReactNode;
}

/** Stands where a list has no rows. */
export function EmptyList({ text, image, children }: EmptyListProps) {
  return (
    <View style={styles.box}>
      {image && <Image source={image} />}
      <Text style={styles.text}>{text}</Text>
      {children}
    </View>
  );
}

/**
 * The `gap` falls only between parts that are drawn, so a missing picture or button leaves no
 * hole.
 */
const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 16, paddingHorizontal: 24, paddingVertical: 60 },
  text: { fontFamily, fontSize: 16, lineHeight: 24, color: Palette.brownGreyThree, textAlign: 'center' },
});
