/*
 * Stacks a header, the given children and a tab bar, and hands one selectIndex to both bars so
 * that they agree on the tab.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Screen } from '#/ui/layout/Screen';
import { ExpenseHeader } from './ExpenseHeader';
import { ExpenseTabBar } from './ExpenseTabBar';

/** The frame of the five tab screens: 0 home, 1 documents, 2 writing, 3 clients, 4 products. */
export function ExpenseTabScreen({ selectIndex, children }: { selectIndex: number; children?: ReactNode }) {
  return (
    <Screen isHeadless>
      <ExpenseHeader selectIndex={selectIndex} />
      <View style={styles.content}>{children}</View>
      <ExpenseTabBar selectIndex={selectIndex} />
    </Screen>
  );
}

/**
 * Takes the height that is left, which keeps the tab bar at the bottom.
 */
const styles = StyleSheet.create({ content: { flex: 1 } });
