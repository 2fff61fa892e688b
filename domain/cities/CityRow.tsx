/*
 * The parts of a city list: a pressable row for one city, and the text that takes the list's place
 * when nothing is found.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import type { City } from '#/api/clients/cities';
import { strings } from '#/core/texts/strings';
import { fontFamily, Palette } from '#/ui/theme';
import { cityName } from './cityName';

/**
 * The row does not pass the city to `onPress`, so the owner binds it for each row. A long name
 * wraps and the row grows from its least height of 48.
 */
export function CityRow({ city, onPress }: { city: City; onPress: () => void }) {
  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={styles.row}>
      <Text style={styles.text}>{cityName(city)}</Text>
    </Pressable>
  );
}

export function NoCities() {
  return <Text style={styles.empty}>{strings.noResults}</Text>;
}

const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    justifyContent: 'center',
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: Palette.whiteGrey,
  },
  text: { fontFamily, fontSize: 15, lineHeight: 22, color: Palette.dark },
  empty: { marginTop: 32, fontFamily, fontSize: 14, lineHeight: 20, color: Palette.gray6, textAlign: 'center' },
});
