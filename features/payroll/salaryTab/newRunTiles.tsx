/** The two choices that make a new run. */
import { ImageBackground, Pressable, StyleSheet, Text, View, type ImageRequireSource } from 'react-native';
import { strings } from '#/core/texts/strings';
import type { Dayjs } from '#/core/time';
import { ImageAssets } from '#/ui/images';
import { LineIcon, type IconName } from '#/ui/shapes/LineIcon';
import { Palette, Typography } from '#/ui/theme';
import { payMonthOf, payMonths, payTypes } from './useRunCreation';

interface Choice {
  /**
   * Compared with a tile's value, not with its position: the retirement tile stands second but has
   * the value 3. With a value that no tile has, none is checked.
   */
  chosen: number;
  onChoose: (value: number) => void;
}

interface Tile {
  /**
   * Also the tile's key, so it must be unique within its group.
   */
  value: number;
  label: string;
  /**
   * The order counts: Tiles takes the first picture for the chosen state and the second otherwise.
   */
  pictures: [chosen: ImageRequireSource, other: ImageRequireSource];
  /**
   * Drawn on top of the picture; the pay type tiles do without.
   */
  icon?: IconName;
}

export function PayTypeTiles(choice: Choice) {
  const { selectedRegular, notSelectedRegular, selectedRetire, notSelectedRetire } = ImageAssets;
  const tiles: Tile[] = [
    { value: payTypes.regular, label: '정기급여', pictures: [selectedRegular, notSelectedRegular] },
    { value: payTypes.retirement, label: '퇴직급여', pictures: [selectedRetire, notSelectedRetire] },
  ];
  return <Tiles tiles={tiles} {...choice} />;
}

/**
 * Both labels are worked out from the same asOf, so they stay a month apart: on 2026-12-31 they
 * name November and December of 2026.
 */
export function MonthTiles({ asOf, ...choice }: Choice & { asOf: Dayjs }) {
  // The two tiles share their pictures, so the label and the icon tell them apart.
  const tile = (value: number, note: string, icon: IconName): Tile => ({
    value,
    label: `${payMonthOf(value, asOf).format(strings.YYYY_M)}\n${note}`,
    pictures: [ImageAssets.selectedRectangle, ImageAssets.defaultRectangle],
    icon,
  });
  const tiles = [tile(payMonths.last, '(지난달)', 'backward'), tile(payMonths.current, '(이번달)', 'forward')];
  return <Tiles tiles={tiles} {...choice} />;
}

/**
 * Keeps no state: a press reports the value, and the mark moves when the owner passes it back as
 * chosen. Pressing the chosen tile reports it again.
 */
function Tiles({ tiles, chosen, onChoose }: Choice & { tiles: Tile[] }) {
  return (
    <View accessibilityRole="radiogroup" style={styles.tiles}>
      {tiles.map(({ value, label, pictures, icon }) => {
        const isChosen = value === chosen;
        const color = isChosen ? Palette.deepSkyBlue : Palette.brownGreyFive;
        return (
          <Pressable
            key={value}
            accessibilityRole="radio"
            aria-checked={isChosen}
            onPress={() => onChoose(value)}
            style={styles.tile}
          >
            <ImageBackground source={pictures[isChosen ? 0 : 1]} imageStyle={styles.picture} style={styles.square}>
              {icon && <LineIcon name={icon} size={48} color={color} />}
            </ImageBackground>
            <Text style={[styles.label, { color }]}>{label}</Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', justifyContent: 'center', gap: 12 },
  tile: { flex: 1, maxWidth: 140, gap: 8 },
  square: { aspectRatio: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: '100%', height: '100%' },
  label: { ...Typography.subtitle3, textAlign: 'center' },
});
