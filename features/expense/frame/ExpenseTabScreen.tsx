/*
 * Puts the header above a screen's content and the tab bar below it. One selectIndex goes to both,
 * so the highlighted tab and the meaning of going back cannot disagree.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Screen } from '#/ui/layout/Screen';
import { ExpenseHeader } from './ExpenseHeader';
import { ExpenseTabBar } from './ExpenseTabBar';

interface ExpenseTabScreenProps {
  /** 0 home, 1 documents, 2 writing, 3 clients, 4 products. */
  selectIndex: number;
  isBusy?: boolean;
  children?: ReactNode;
}

/** The frame of the five tab screens. */
export function ExpenseTabScreen({ selectIndex, isBusy, children }: ExpenseTabScreenProps) {
  return (
    <Screen header={<ExpenseHeader selectIndex={selectIndex} />} isBusy={isBusy}>
      <View style={styles.content}>{children}</View>
      <ExpenseTabBar selectIndex={selectIndex} />
    </Screen>
  );
}

/**
 * Fills the height that is left, which keeps the bar at the bottom even without children.
 */
const styles = StyleSheet.create({ content: { flex: 1 } });
