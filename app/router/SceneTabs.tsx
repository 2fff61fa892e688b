/*
 * Draws a row of tabs and, below it, the screens of those tabs that have been shown so far. The
 * choice is not held here: a press goes out through `onChoose` and comes back as `chosen`. Screens
 * not chosen are put out of sight but stay mounted, so they keep their state. All of them receive
 * the container's properties.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { sceneTable, tabsOf } from '#/app/scenes/sceneTable';
import type { AnyProperties, SceneKey } from '#/core/scenes';
import { outOfSight } from '#/platform/outOfSight';
import { Palette, Typography } from '#/ui/theme';
import { SceneScreen } from './SceneScreen';

interface SceneTabsProps {
  container: SceneKey;
  chosen: SceneKey;
  /**
   * Called on a press of the chosen tab as well.
   */
  onChoose: (tab: SceneKey) => void;
  properties: AnyProperties;
}

/** The tabs of a container. A tab's screen is made when it is first shown, and stays as long as the container. */
export function SceneTabs({ container, chosen, onChoose, properties }: SceneTabsProps) {
  const [shown, setShown] = useState([chosen]);
  // Set while rendering, so React renders again before it draws the children, and the new tab's
  // screen is there at once. The check ends the repetition: with A shown and B chosen the list
  // becomes A, B, and a return to A leaves it as it is.
  if (!shown.includes(chosen)) setShown([...shown, chosen]);
  // Gives the order of both the row and the screens, whatever order the tabs were visited in.
  const tabs = tabsOf(container);
  return (
    <View style={styles.fill}>
      <View accessibilityRole="tablist" style={styles.row}>
        {tabs.map((tab) => (
          <Tab
            key={tab}
            label={sceneTable[tab].label?.() ?? ''}
            isChosen={tab === chosen}
            onPress={() => onChoose(tab)}
          />
        ))}
      </View>
      {tabs
        .filter((tab) => shown.includes(tab))
        .map((tab) => (
          <View
            key={tab}
            collapsable={false}
            aria-hidden={tab !== chosen}
            style={tab === chosen ? styles.fill : outOfSight}
          >
            <SceneScreen sceneKey={tab} properties={properties} />
          </View>
        ))}
    </View>
  );
}

function Tab({ label, isChosen, onPress }: { label: string; isChosen: boolean; onPress: () => void }) {
  return (
    <Pressable
      accessibilityRole="tab"
      accessibilityState={{ selected: isChosen }}
      aria-selected={isChosen}
      onPress={onPress}
      style={styles.tab}
    >
      <Text numberOfLines={2} style={[styles.label, isChosen && styles.chosenLabel]}>
        {label}
      </Text>
      {isChosen && <View style={styles.indicator} />}
    </Pressable>
  );
}

/**
 * The indicator is 2 high and reaches 1 below its tab, so it covers the row's bottom border under
 * the chosen tab.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: {
    flexDirection: 'row',
    minHeight: 50,
    borderBottomWidth: 1,
    borderBottomColor: Palette.lightPeriwinkle,
    backgroundColor: Palette.white,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4 },
  label: { ...Typography['font-16'], textAlign: 'center', color: '#5c7899' },
  chosenLabel: { color: Palette.deepSkyBlue },
  indicator: { position: 'absolute', left: 0, right: 0, bottom: -1, height: 2, backgroundColor: Palette.deepSkyBlue },
});
