/*
 * Puts a page's content into a scrolling column under a line of welcome, with a close button that
 * lies over the column and does not scroll with it. Where closing leads is left to the page,
 * through `onClose`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useBackKey } from '#/core/ownScene';
import { KeyboardAwareScrollView } from '#/platform/KeyboardAwareScrollView';
import { Screen } from '#/ui/layout/Screen';
import { NavCloseButton } from '#/ui/navigation/navButtons';
import { Palette, Typography } from '#/ui/theme';

interface LeadPageProps {
  /** For the close button and the back key alike. */
  onClose: () => void;
  children: ReactNode;
}

/** The frame of all eight pages. */
export function LeadPage({ onClose, children }: LeadPageProps) {
  useBackKey(() => {
    onClose();
    // As with React Native's own back handler, true says that the press was dealt with, so that no
    // other going back follows `onClose`.
    return true;
  });
  return (
    <Screen isHeadless>
      <View style={styles.page}>
        <KeyboardAwareScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.column}>
          <LeadWelcomeTitle />
          {children}
        </KeyboardAwareScrollView>
        <View style={styles.close}>
          <NavCloseButton onPress={() => onClose()} />
        </View>
      </View>
    </Screen>
  );
}

function LeadWelcomeTitle() {
  return <Text style={styles.welcome}>{' 본트렐에 오신걸 환영합니다. '}</Text>;
}

/**
 * `flexGrow` lets a short column fill the screen while a long one still scrolls. A radius of half
 * the 44 points makes the close button round.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  column: { flexGrow: 1, alignItems: 'center', gap: 24, paddingTop: 16, paddingBottom: 32 },
  welcome: { ...Typography.body1, textAlign: 'center', color: Palette.black },
  close: {
    position: 'absolute',
    top: 6,
    left: 16,
    borderRadius: 22,
    backgroundColor: Palette.white,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
