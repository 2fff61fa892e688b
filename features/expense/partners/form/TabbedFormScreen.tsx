/*
 * Frames a form of several swiped pages with one footer shared by them all. Each page gets a
 * scroll view of its own, while the footer stands outside these but inside the keyboard-avoiding
 * area, so it does not scroll away with the answers. The parent holds the index of the open page.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { KeyboardAvoidingView } from '#/platform/KeyboardAvoidingView';
import { KeyboardAwareScrollView } from '#/platform/KeyboardAwareScrollView';
import { Screen, type ScreenProps } from '#/ui/layout/Screen';
import { SwipedTabs, type SwipedTab } from '#/ui/tabs/SwipedTabs';

interface TabbedFormScreenProps extends Pick<ScreenProps, 'header' | 'isBusy' | 'children'> {
  tabs: readonly SwipedTab[];
  index: number;
  onIndexChange: (index: number) => void;
  /** The same below every page. */
  footer: ReactNode;
}

/** The frame of a form on several pages, each of which scrolls clear of the keyboard. Its children are popups. */
export function TabbedFormScreen({ tabs, index, onIndexChange, footer, children, ...screen }: TabbedFormScreenProps) {
  // Only the label and the page are carried over into the wrapped tabs; the bottom padding leaves
  // room after the last question.
  const scrollingTabs = tabs.map(({ label, page }) => ({
    label,
    page: (
      <KeyboardAwareScrollView bounces={false} contentContainerStyle={styles.page}>
        {page}
      </KeyboardAwareScrollView>
    ),
  }));
  return (
    <Screen {...screen}>
      <KeyboardAvoidingView style={styles.fill}>
        <SwipedTabs tabs={scrollingTabs} index={index} onIndexChange={onIndexChange} />
        {footer}
      </KeyboardAvoidingView>
      {children}
    </Screen>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, page: { padding: 20, paddingBottom: 40 } });
