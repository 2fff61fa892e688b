/*
 * Shows the countries handed over in globalInfo and narrows them as the user types. The text is
 * the one piece of state; the visible list is worked out from it at each render, so it cannot
 * drift from the countries given. A pressed row goes to onPressItem, and this screen does not
 * close itself. Rows are keyed by country_code, so each code may appear just once in globalInfo.
 */
import { useState } from 'react';
import { FlatList, Pressable, StyleSheet, Text } from 'react-native';
import type { CountryInfo } from '#/core/country';
import type { SceneProps } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { TextInputWithButton } from '#/ui/inputs/TextInputWithButton';
import { Screen } from '#/ui/layout/Screen';
import { fontFamily, Palette } from '#/ui/theme';

declare module '#/core/scenes' {
  interface SceneProps {
    selectCountry: {
      globalInfo?: CountryInfo[];
      /** Takes the choice, and closes the scene. Without it the list stays open. */
      onPressItem?: (country: CountryInfo) => void;
    };
  }
}

/**
 * Matches any part of the name, the calling code or the country code, ignoring case. The line
 * break between the three keeps a match from running across two of them: with "82" and "KR",
 * typing "2k" finds nothing, though "82kr" joined directly would contain it.
 */
function findCountries(countries: CountryInfo[], text: string): CountryInfo[] {
  // Blank text becomes an empty string, which every string includes, so the whole list is shown
  // before anything is typed.
  const wanted = text.trim().toLowerCase();
  return countries.filter(({ country_name, country_phone_code, country_code }) =>
    [country_name, country_phone_code, country_code].join('\n').toLowerCase().includes(wanted),
  );
}

/** The countries with their calling codes, to search by either. */
export function CountrySelectScreen({ globalInfo = [], onPressItem }: SceneProps['selectCountry']) {
  const [text, setText] = useState('');
  const countries = findCountries(globalInfo, text);
  return (
    <Screen style={styles.screen}>
      <TextInputWithButton autoFocus placeholder={strings.countryNameGuide} onChangeText={setText} />
      {countries.length === 0 ? (
        <Text style={styles.empty}>{strings.noResults}</Text>
      ) : (
        <FlatList
          data={countries}
          keyExtractor={(country) => country.country_code}
          keyboardShouldPersistTaps="handled"
          renderItem={({ item, index }) => (
            <Pressable
              accessibilityRole="button"
              onPress={() => onPressItem?.(item)}
              style={[styles.row, index === 0 && styles.firstRow]}
            >
              <Text style={styles.name}>{item.country_name}</Text>
              <Text style={styles.code}>+{item.country_phone_code}</Text>
            </Pressable>
          )}
          style={styles.list}
        />
      )}
    </Screen>
  );
}

const line = Palette.whiteGrey;

/**
 * Each row draws its lower line, and the first one adds the upper line, so neighbours never double
 * up. The screen has no bottom padding, which lets the list scroll right down to its edge.
 */
const styles = StyleSheet.create({
  screen: { padding: 16, paddingBottom: 0 },
  list: { marginTop: 16 },
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderColor: line,
  },
  firstRow: { borderTopWidth: 1 },
  name: { flex: 1, fontFamily, fontSize: 15, lineHeight: 22, color: Palette.dark },
  code: { fontFamily, fontSize: 15, lineHeight: 22, color: Palette.gray6 },
  empty: { marginTop: 32, fontFamily, fontSize: 14, lineHeight: 20, color: Palette.gray6, textAlign: 'center' },
});
