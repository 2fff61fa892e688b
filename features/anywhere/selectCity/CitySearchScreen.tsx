/*
 * Lets the user pick a place by typing a city's name or, where the caller allows it, by asking for
 * the device's position. Typed text goes to useCitySearch, whose cities fill the list, and either
 * kind of choice leaves through scene.close as cityInfo. The scene that receives it must therefore
 * handle both shapes of CityInfo. The list is drawn only when there are cities to speak of:
 * undefined shows nothing, while an empty array shows NoCities.
 */
import { useState } from 'react';
import { ActivityIndicator, FlatList, Image, Pressable, StyleSheet, Text } from 'react-native';
import type { City } from '#/api/clients/cities';
import { EventTracker } from '#/core/analytics';
import { useOwnScene } from '#/core/ownScene';
import type { SceneProps } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { CityRow, NoCities } from '#/domain/cities/CityRow';
import { findPosition } from '#/domain/cities/findPosition';
import { useCitySearch } from '#/domain/cities/useCitySearch';
import type { Coordinates } from '#/platform/position';
import { ImageAssets } from '#/ui/images';
import { TextInputWithButton } from '#/ui/inputs/TextInputWithButton';
import { Screen } from '#/ui/layout/Screen';
import { fontFamily, Palette } from '#/ui/theme';

/** What the scene below is refreshed with, as `cityInfo`: a city, or where the device is. */
export type CityInfo = City | { region_name: string; coords: Coordinates };

interface InterfaceProps {
  /** Offers the device's position too. */
  currentLocation?: boolean;
  /** The screen that asks, for the usage log. */
  prevSceneName?: string;
}

declare module '#/core/scenes' {
  interface SceneRefresh {
    cityInfo: CityInfo;
  }
  interface SceneProps {
    selectCity: InterfaceProps & {
      /** Shown until the first search has an answer. */
      globalInfo?: City[];
    };
  }
}

/** Finds a city by its name. */
export function CitySearchScreen({
  currentLocation = false,
  prevSceneName = '',
  globalInfo,
}: SceneProps['selectCity']) {
  const scene = useOwnScene();
  const { cities, changeText } = useCitySearch(globalInfo);

  // The usage log is written before the scene closes, and only when the store search opened this
  // screen. Other callers get the same result unlogged.
  const chooseCity = (city: City) => {
    if (prevSceneName === 'searchStore') EventTracker.track('searchStore_location_select');
    scene.close({ cityInfo: city });
  };

  return (
    <Screen style={styles.screen}>
      <TextInputWithButton searchIconFile autoFocus placeholder={strings.cityName} onChangeText={changeText} />
      {currentLocation && <CurrentPositionButton />}
      {cities && (
        <FlatList
          data={cities}
          keyExtractor={(_, index) => String(index)}
          keyboardShouldPersistTaps="handled"
          renderItem={({ item }) => <CityRow city={item} onPress={() => chooseCity(item)} />}
          ListEmptyComponent={<NoCities />}
        />
      )}
    </Screen>
  );
}

/**
 * Keeps its own busy state, so waiting for a position redraws this button and leaves the list and
 * the input usable. That is why a city can be chosen while the search still runs.
 */
function CurrentPositionButton() {
  const [isSearching, setIsSearching] = useState(false);
  const scene = useOwnScene();

  const choosePosition = async () => {
    // Disables the button until the answer is in, so a second press cannot start another search
    // alongside.
    setIsSearching(true);
    // No coordinates means no choice: the button becomes usable again and the scene stays open.
    const coords = await findPosition();
    setIsSearching(false);
    // The user may have left, or chosen a city meanwhile.
    if (coords && scene.isOpen()) scene.close({ cityInfo: { coords, region_name: strings.currentLocation } });
  };

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityState={{ busy: isSearching }}
      disabled={isSearching}
      onPress={choosePosition}
      style={styles.position}
    >
      {isSearching ? <ActivityIndicator size="small" /> : <Image source={ImageAssets.ic_near_me} />}
      <Text style={styles.text}>{strings.currentLocation}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  screen: { padding: 16 },
  position: { height: 48, flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { fontFamily, fontSize: 15, lineHeight: 22, color: Palette.dark },
});
