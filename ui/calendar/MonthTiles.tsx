/*
 * Lays out the months as buttons and leaves to the owner both which are lit and what a tap does.
 * It knows no year: owners combine the month number they receive with the year they show. The
 * names come from the same list as the calendar's short month names, looked up in the display
 * language at each render.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { fontFamily, Palette } from '#/ui/theme';
import { monthNamesShort } from './CalendarLocale';
import { chosenState } from '#/ui/buttons/chosenState';

interface MonthTilesProps {
  /** Months from 1 to 12. */
  isHighlighted: (month: number) => boolean;
  onPress: (month: number) => void;
}

/**
 * Goes together with `rowStarts`, whose entries must lie this far apart; otherwise months would be
 * missing or appear twice.
 */
const monthsInRow = 4;
const rowStarts = [0, 4, 8];

/** The twelve months of a year in three rows. */
export function MonthTiles({ isHighlighted, onPress }: MonthTilesProps) {
  return (
    <View style={styles.rows}>
      {rowStarts.map((start) => (
        <View key={start} style={styles.row}>
          {monthNamesShort.slice(start, start + monthsInRow).map((name, column) => {
            // `column` counts within the row, so the row's start is added, and 1 because months
            // count from 1 here. In the row that starts at 4, column 2 is 4 + 2 + 1 = 7, July.
            const month = start + column + 1;
            const isOn = isHighlighted(month);
            return (
              <Pressable
                key={name}
                style={[styles.tile, isOn && styles.highlighted]}
                accessibilityRole="button"
                {...chosenState(isOn)}
                onPress={() => onPress(month)}
              >
                <Text style={styles.title}>{strings[name]}</Text>
              </Pressable>
            );
          })}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: 8 },
  row: { flexDirection: 'row', gap: 8 },
  tile: {
    flex: 1,
    height: 69,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 3,
    borderColor: '#eff1f3',
    backgroundColor: '#eff1f3',
  },
  highlighted: { borderColor: Palette.deepSkyBlue, backgroundColor: '#e5f2ff' },
  title: { fontFamily, fontSize: 18, color: '#2d4150' },
});
