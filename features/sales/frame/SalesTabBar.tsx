/*
 * Draws the tabs from one table and marks the one whose position equals selectIndex. The marked
 * tab gets its other image and a blue label, and it is disabled, so a press cannot open the
 * present scene over itself. The marking follows the prop alone, and a press changes nothing here
 * but opens a scene.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { openScene } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';
import { fontFamily, Palette } from '#/ui/theme';

/**
 * The order carries meaning: the call-back screen passes 2 and the contact screen 3, and
 * SalesHeader treats 0 as the home. Moving an entry means changing those numbers too. The labels
 * and images are keys of strings and ImageAssets, looked up at each render.
 */
const tabs = [
  { scene: 'salesHome', label: 'home', image: 'tabbarIconHome', currentImage: 'tabbarIconHomeSelected' },
  { scene: 'salesHistory', label: 'history', image: 'history', currentImage: 'selectHistory' },
  { scene: 'salesCallBack', label: 'callBack', image: 'unSelectedCallback', currentImage: 'selectedCallback' },
  { scene: 'salesContact', label: 'contactInfo', image: 'contact', currentImage: 'selectContact' },
  {
    scene: 'salesTeamManageMent',
    label: 'teamManagement',
    image: 'unselectedWorkFlow',
    currentImage: 'selectedWorkFlow',
  },
] as const;

/** The five tabs of the sales module. Each opens its scene over the present one. */
export function SalesTabBar({ selectIndex }: { selectIndex: number }) {
  return (
    <View accessibilityRole="tablist" style={styles.bar}>
      {tabs.map(({ scene, label, image, currentImage }, index) => {
        // An index outside 0 to 4, such as -1, marks no tab and leaves all five pressable.
        const isCurrent = index === selectIndex;
        return (
          <TouchableOpacity
            key={scene}
            accessibilityRole="tab"
            aria-selected={isCurrent}
            disabled={isCurrent}
            onPress={() => openScene(scene)}
            style={styles.tab}
          >
            <Image source={ImageAssets[isCurrent ? currentImage : image]} />
            <Text numberOfLines={1} style={[styles.label, isCurrent && styles.currentLabel]}>
              {strings[label]}
            </Text>
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

/**
 * flex 1 gives the tabs equal widths whatever their labels. currentLabel holds only a colour and
 * wins because it comes after label in the style list.
 */
const styles = StyleSheet.create({
  bar: {
    height: 60,
    flexDirection: 'row',
    borderTopWidth: 1,
    borderTopColor: Palette.whiteGrey,
    backgroundColor: Palette.white,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 5 },
  label: { fontFamily, fontSize: 11, color: Palette.metallicBlue },
  currentLabel: { color: Palette.deepSkyBlue },
});
