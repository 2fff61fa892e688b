/*
 * Lays out a row of left side, title and right side under the device's top inset. Each side takes
 * the first thing given by the scene's properties, then by its table entry, and else a standard
 * button. The title is made by the table entry from `properties.title`, and is mounted anew
 * whenever `refreshes` changes.
 */
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { SceneBar as Bar } from '#/app/scenes/sceneRow';
import type { BarProperties } from '#/core/scenes';
import { NavBackButton, NavSupportButton } from '#/ui/navigation/navButtons';
import { navBarHeightForSafeAreaView, Palette } from '#/ui/theme';

interface SceneBarProps {
  bar: Bar;
  properties: BarProperties;
  refreshes: number;
}

/** The navigation bar. What a screen has given by a refresh comes before what the scene table says. */
export function SceneBar({ bar, properties, refreshes }: SceneBarProps) {
  // The inset is added to both height and padding, so the row itself keeps its height.
  const { top } = useSafeAreaInsets();
  const left = firstGiven(properties.left, bar.left, <NavBackButton />);
  // With `properties.right` undefined and `bar.right` null the side stays empty; with both
  // undefined the support button shows.
  const right = firstGiven(properties.right, bar.right, <NavSupportButton />);
  return (
    <View
      style={[
        styles.bar,
        { height: navBarHeightForSafeAreaView + top, paddingTop: top },
        properties.navigationBarStyle,
      ]}
    >
      <View style={styles.side}>{left}</View>
      <Fragment key={refreshes}>{bar.title?.(properties.title)}</Fragment>
      <View style={[styles.side, styles.right]}>{right}</View>
    </View>
  );
}

/** `null` counts as given: it leaves the place empty. */
function firstGiven(...choices: ReactNode[]): ReactNode {
  return choices.find((choice) => choice !== undefined);
}

/**
 * Both sides start at 54 and grow alike, which keeps the title centred.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: Palette.navBarBackgroundColor,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Palette.navBarBorderBottomColor,
  },
  side: { flexGrow: 1, flexBasis: 54, flexDirection: 'row' },
  right: { justifyContent: 'flex-end' },
});
