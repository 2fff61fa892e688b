/*
 * Shows one month's ledger in landscape, under a bar with a back button, a title and, if the
 * caller wants it, a confirm button. The caller loads the ledger and passes in the state of that
 * load, from which the busy sign, the retry notice and the web view follow. The only state kept
 * here is whether the page may still be drawn. The back button and the back key share one way out,
 * which removes the page and then closes the scene.
 */
import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { useBackKey, useOwnScene } from '#/core/ownScene';
import { seoulTime } from '#/core/time';
import { WebView } from '#/platform/WebView';
import { CommonStatusBar } from '#/ui/layout/CommonStatusBar';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { Screen } from '#/ui/layout/Screen';
import { useOrientation } from '#/ui/layout/useOrientation';
import type { Load } from '#/ui/loading/useLoad';
import { Palette, Typography } from '#/ui/theme';
import { NavBarBackButton } from '../frame/NavBarButtons';
import { monthFormat } from '../frame/payTexts';

interface LedgerFrameProps {
  month: string;
  /**
   * Only what the frame reads is asked for, so a load whose value holds more than the HTML, such
   * as a step's status, fits as well.
   */
  ledger: Pick<Load<{ html: string }>, 'value' | 'isLoading' | 'hasFailed' | 'reload'>;
  isBusy?: boolean;
  /** Without it there is no button to confirm the ledger. */
  onConfirm?: () => void;
}

/** A ledger on the phone held sideways, in a page that runs no scripts. */
export function LedgerFrame({ month, ledger, isBusy = false, onConfirm }: LedgerFrameProps) {
  useOrientation('landscape');
  // A web view would still be drawn while the scene slides out and the phone turns.
  const [hasPage, setHasPage] = useState(true);
  const scene = useOwnScene();
  const leave = () => {
    // Nothing sets this back to true: once the owner leaves, the page stays away for the rest of
    // the scene's life.
    setHasPage(false);
    scene.close();
  };
  useBackKey(() => {
    leave();
    return true;
  });

  const time = seoulTime(month, monthFormat);
  // `month()` counts from 0, so January gives 0 + 1 and the title "1월 급여대장". A month that cannot
  // be parsed gets the title without a number.
  const title = time.isValid() ? `${time.month() + 1}월 급여대장` : '급여대장';
  return (
    <Screen isHeadless isBusy={isBusy || ledger.isLoading}>
      <CommonStatusBar.Dark />
      <View style={styles.bar}>
        <View style={styles.side}>
          <NavBarBackButton onPress={leave} />
        </View>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <View style={[styles.side, styles.right]}>
          {onConfirm && (
            <TouchableOpacity accessibilityRole="button" onPress={onConfirm} style={styles.confirm}>
              <Text style={styles.confirmText}>확인</Text>
            </TouchableOpacity>
          )}
        </View>
      </View>
      {ledger.hasFailed && <LoadFailed onRetry={ledger.reload} />}
      {hasPage && ledger.value && <WebView page={{ html: ledger.value.html }} label={title} />}
    </Screen>
  );
}

/**
 * Both sides take 2 parts of the width and the title 5. The right side is drawn even when it has
 * no button, which keeps the title in the middle.
 */
const styles = StyleSheet.create({
  bar: { height: 70, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12 },
  side: { flex: 2 },
  right: { alignItems: 'flex-end' },
  title: { ...Typography.subtitle2, flex: 5, textAlign: 'center', color: Palette.black },
  confirm: { minWidth: 44, height: 70, alignItems: 'center', justifyContent: 'center' },
  confirmText: { ...Typography.subtitle2, color: Palette.deepSkyBlue },
});
