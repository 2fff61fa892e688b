/*
 * Builds an editor's screen from slots that the caller fills. The top bar spans the full width;
 * below it the days and the grid are stacked and take the width that the panel leaves. The
 * children come last in the same view, so they are drawn over the bar, the grid and the panel.
 */
import { useEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Screen } from '#/ui/layout/Screen';
import { useOrientation } from '#/ui/layout/useOrientation';
import { WheelPicker } from '#/ui/wheelPicker/WheelPicker';
import { ScheduleSpinnerOverlay } from '../../ScheduleSpinnerOverlay';

interface EditorFrameProps {
  topBar: ReactNode;
  /** The days above the grid. */
  days: ReactNode;
  grid: ReactNode;
  panel: ReactNode;
  isBusy?: boolean;
  /** What floats over it all. */
  children?: ReactNode;
}

/** The sideways screen that all editors share, clear of the notch. */
export function EditorFrame({ topBar, days, grid, panel, isBusy = false, children }: EditorFrameProps) {
  useOrientation('landscape', { hidesStatusBar: true });
  // The effect does nothing on mount: it returns hide as its cleanup, so a wheel picker that is
  // still open goes away with the editor.
  useEffect(() => WheelPicker.hide, []);
  return (
    <Screen isHeadless>
      <View style={styles.fill}>
        {topBar}
        <View style={styles.body}>
          <View style={styles.fill}>
            {days}
            {grid}
          </View>
          {panel}
        </View>
        {children}
      </View>
      <ScheduleSpinnerOverlay visible={isBusy} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  body: { flex: 1, flexDirection: 'row' },
});
