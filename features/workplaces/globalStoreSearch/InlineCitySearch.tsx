/*
 * Draws the city field, the position button and the cities below them from the state that
 * `useSearchArea` holds, and keeps none itself. What the user types, chooses or asks for goes back
 * through the functions of `search`, and the next render shows the outcome. While the position is
 * awaited the button is disabled and a spinner replaces its icon.
 */
import { ActivityIndicator, Image, Pressable, StyleSheet, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { CityRow, NoCities } from '#/domain/cities/CityRow';
import { chosenState } from '#/ui/buttons/chosenState';
import { ImageAssets } from '#/ui/images';
import { TextInputWithButton } from '#/ui/inputs/TextInputWithButton';
import { buttonRadius, Palette } from '#/ui/theme';
import type { useSearchArea } from './useSearchArea';

/** The city field with its button for the device's position, and the cities that fit what is typed. */
export function InlineCitySearch({ search }: { search: ReturnType<typeof useSearchArea> }) {
  // `resultList` has three cases. Undefined, as after an area was taken, draws nothing; an empty
  // list draws the notice that no city fits; a filled one draws its rows. The comparison with 0
  // below keeps the first two apart, where a plain test for a missing length would show the notice
  // in both.
  const { resultList, isPositionUsed } = search;
  return (
    <View>
      <View style={styles.row}>
        <TextInputWithButton
          searchIconFile
          autoFocus
          placeholder={strings.selectCity}
          value={search.text}
          onChangeText={search.type}
          onFocus={search.focus}
          boxStyle={styles.field}
        />
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={strings.currentLocation}
          {...chosenState(isPositionUsed)}
          disabled={search.isLocating}
          onPress={search.locate}
          style={styles.position}
        >
          {search.isLocating ? (
            <ActivityIndicator size="small" color={Palette.deepSkyBlue} />
          ) : (
            <Image
              source={isPositionUsed ? ImageAssets.btn_mylocation_on : ImageAssets.btn_mylocation_off}
              resizeMode="contain"
              style={styles.icon}
            />
          )}
        </Pressable>
      </View>
      {resultList?.map((city, index) => (
        <CityRow key={index} city={city} onPress={() => search.choose(city)} />
      ))}
      {resultList?.length === 0 && <NoCities />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  field: { flex: 1 },
  position: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Palette.gray3,
    borderRadius: buttonRadius,
  },
  icon: { width: 28, height: 28 },
});
