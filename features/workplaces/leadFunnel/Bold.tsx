import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';

/** A run of words inside a text. */
export function Bold({ children }: { children: ReactNode }) {
  return <Text style={styles.bold}>{children}</Text>;
}

const styles = StyleSheet.create({ bold: { fontWeight: 'bold' } });
