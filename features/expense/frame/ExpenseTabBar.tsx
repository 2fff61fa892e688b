/*
 * Draws the five tabs and opens the scene of the one that is pressed. The caller says by
 * selectIndex which tab is current; the bar keeps no state of its own. One tab is raised above the
 * bar inside a circle, built from an outlined disc and a white cover over its lower part.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { openScene } from '#/core/scenes';
import { ImageAssets } from '#/ui/images';
import { nanumSquare, Palette } from '#/ui/theme';

/**
 * The order matters: a tab's position is the number that screens pass as selectIndex, and
 * raisedTab counts the same way. Both chosen and icon name pictures in ImageAssets; the writing
 * tab uses one picture for both states.
 */
const tabs = [
  { label: '홈', scene: 'costHome', chosen: 'tabbarIconHomeSelected', icon: 'costHome', width: 28, height: 24 },
  {
    label: '상세내역',
    scene: 'costProcessDetail',
    chosen: 'selectCostProcessTab',
    icon: 'costProcessTab',
    width: 24,
    height: 24,
  },
  { label: '서류작성', scene: 'costWriteDocuments', chosen: 'costLogo', icon: 'costLogo', width: 50, height: 50 },
  { label: '거래처', scene: 'costClient', chosen: 'selectCostClientTab', icon: 'costClientTab', width: 24, height: 22 },
  {
    label: '상품/품목',
    scene: 'costProduct',
    chosen: 'selectCostProductTab',
    icon: 'costProductTab',
    width: 24,
    height: 24,
  },
] as const;

const raisedTab = 2;

/** The bottom bar of the five tab screens. A tab opens its screen over the one that is shown. */
export function ExpenseTabBar({ selectIndex }: { selectIndex: number }) {
  return (
    <View accessibilityRole="tablist" style={styles.bar}>
      {tabs.map(({ label, scene, chosen, icon, width, height }, index) => {
        // The current tab is disabled as well as highlighted, so a press cannot open a second copy
        // of the shown screen over itself.
        const isCurrent = index === selectIndex;
        const isRaised = index === raisedTab;
        return (
          <Pressable
            key={scene}
            accessibilityRole="tab"
            accessibilityLabel={label}
            aria-selected={isCurrent}
            disabled={isCurrent}
            onPress={() => openScene(scene)}
            style={[styles.tab, isRaised && styles.raisedTab]}
          >
            {isRaised && <View style={styles.circle} />}
            {isRaised && <View style={styles.circleCover} />}
            <View style={!isRaised && styles.iconPlace}>
              <Image source={ImageAssets[isCurrent ? chosen : icon]} resizeMode="contain" style={{ width, height }} />
            </View>
            <Text style={[styles.label, isCurrent && styles.currentLabel]}>{label}</Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const outline = 0.7;
/**
 * Used twice: the raised tab moves up by it, and the cover starts that far down inside the tab,
 * which is exactly the top of the bar.
 */
const rise = 20;

/**
 * The labels line up because both kinds of tab reach the same height: 13 + 24 + 5 = 42 below the
 * top for a plain tab, and -20 + 7 + 50 + 5 = 42 for the raised one. A change to the rise, a
 * padding or the large icon has to keep that sum. The cover is 60 wide against the circle's 58, so
 * it hides the side outlines too.
 */
const styles = StyleSheet.create({
  bar: {
    height: 60,
    flexDirection: 'row',
    borderTopWidth: outline,
    borderTopColor: Palette.lightPeriwinkle,
    backgroundColor: Palette.white,
  },
  tab: { flex: 1, alignItems: 'center', paddingTop: 13 },
  raisedTab: { marginTop: -rise, paddingTop: 7 },
  circle: {
    position: 'absolute',
    top: 0,
    width: 58,
    height: 58,
    borderWidth: outline,
    borderColor: Palette.lightPeriwinkle,
    borderRadius: 29,
    backgroundColor: Palette.white,
  },
  // Only the part of the circle that rises above the bar has an outline.
  circleCover: { position: 'absolute', top: rise, bottom: 0, width: 60, backgroundColor: Palette.white },
  iconPlace: { height: 24, justifyContent: 'center' },
  label: { marginTop: 5, fontFamily: nanumSquare.bold, fontSize: 8, color: Palette.metallicBlue },
  currentLabel: { color: Palette.deepSkyBlue },
});
