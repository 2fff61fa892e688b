/*
 * Puts a title over a bordered panel that holds a spinner during a load and the children
 * afterwards.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { LoadingSpinner } from '#/ui/loading/LoadingSpinner';
import { nanumSquare, Palette } from '#/ui/theme';

interface TitledCardProps {
  title: string;
  isLoading: boolean;
  /** Drawn anew after each load. Without any, the title stands alone. */
  children?: ReactNode;
}

/**
 * The children are unmounted while isLoading is true, so any state inside them starts afresh after
 * a load. Only undefined leaves the panel out; null would draw an empty one.
 */
export function TitledCard({ title, isLoading, children }: TitledCardProps) {
  return (
    <View>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {isLoading && (
        <View style={[styles.panel, styles.loading]}>
          <LoadingSpinner height={298} />
        </View>
      )}
      {!isLoading && children !== undefined && <View style={styles.panel}>{children}</View>}
    </View>
  );
}

/**
 * The spinner's 298 and the two borders of 1 add up to the loading panel's 300.
 */
const styles = StyleSheet.create({
  title: { marginBottom: 12, fontFamily: nanumSquare.bold, fontSize: 20, color: Palette.black },
  panel: { overflow: 'hidden', borderWidth: 1, borderColor: Palette.lightPeriwinkle, backgroundColor: Palette.white },
  loading: { minHeight: 300 },
});
