/*
 * Draws the three staff lists as tabs side by side and opens the scene of the one pressed. It
 * keeps no state: the marked tab is simply the one at the position that the caller passes.
 */
import { Fragment } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { openScene } from '#/core/scenes';
import { fontFamily, Palette } from '#/ui/theme';

/**
 * The order is the meaning of `selectIndex`: moving an entry marks the wrong tab. `as const` keeps
 * the scene names as literals for `openScene`.
 */
const tabs = [
  { text: '재직중', scene: 'notifyJoiningStaffWork' },
  { text: '진행중', scene: 'notifyJoiningStaffOnGoing' },
  { text: '퇴직자', scene: 'notifyJoiningRetirement' },
] as const;

interface StaffStatusTabBarProps {
  /** 0 in employment, 1 joining, 2 retired. */
  selectIndex: 0 | 1 | 2;
}

/** Leads from each staff list to the other two. */
export function StaffStatusTabBar({ selectIndex }: StaffStatusTabBarProps) {
  return (
    <View accessibilityRole="tablist" style={styles.bar}>
      {tabs.map(({ text, scene }, index) => {
        // With `selectIndex` 1 the middle tab is coloured and its press does nothing, so a list
        // does not open itself again.
        const isSelected = index === selectIndex;
        return (
          <Fragment key={scene}>
            {index > 0 && <View style={styles.line} />}
            <TouchableOpacity
              accessibilityRole="tab"
              accessibilityState={{ selected: isSelected }}
              aria-selected={isSelected}
              style={styles.tab}
              onPress={() => !isSelected && openScene(scene)}
            >
              <Text maxFontSizeMultiplier={1.6} style={[styles.text, isSelected && styles.selected]}>
                {text}
              </Text>
            </TouchableOpacity>
          </Fragment>
        );
      })}
    </View>
  );
}

/**
 * The bar centres its children, so a tab needs `stretch` to be pressable over the full height.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 54,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Palette.whiteGrey,
    backgroundColor: Palette.white,
  },
  tab: { flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  line: { width: 1, height: 20, backgroundColor: Palette.lightPeriwinkle },
  text: { fontFamily, fontSize: 17, color: Palette.black },
  selected: { color: Palette.deepSkyBlue },
});
