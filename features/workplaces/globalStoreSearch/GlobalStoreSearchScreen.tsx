/*
 * Draws the search for a business as a single list: the city and name fields are its header, the
 * found places its rows, and the attribution its footer. All state comes from `usePlaceSearch`,
 * and the name field appears only while the city field stands for an area. Before a search has
 * been answered the header shows a hint, and afterwards a link for those who do not find their
 * business. Pressing a card starts the registration of that place, with the screen busy meanwhile.
 */
import { FlatList, Image, StyleSheet, Text, View } from 'react-native';
import { navigateByAccount } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';
import { Screen } from '#/ui/layout/Screen';
import { fontFamily, Palette } from '#/ui/theme';
import { NameSearchInput, NoResult, NotFoundLink, ResultCard, searchLayout } from '../registration/searchParts';
import { InlineCitySearch } from './InlineCitySearch';
import { usePlaceSearch } from './usePlaceSearch';

/**
 * Declaration merging adds this scene to the shared map of scenes and their props. `Record<string,
 * never>` says that it takes none.
 */
declare module '#/core/scenes' {
  interface SceneProps {
    'storeSearch@Global': Record<string, never>;
  }
}

/**
 * Serves both the link above the results and the button shown when there are none.
 * `navigateByAccount` returns a function, hence the second call; both happen at the press, not
 * when the module loads.
 */
const openCreation = () => navigateByAccount('storeCreation')();

/** An owner abroad finds their business among the places of a city. */
export function GlobalStoreSearchScreen() {
  const search = usePlaceSearch();
  return (
    <Screen isBusy={search.isSpinnerShow}>
      <FlatList
        data={search.places}
        keyExtractor={(place, index) => `${place.place_id}-${index}`}
        ListHeaderComponent={
          <View style={searchLayout.header}>
            <InlineCitySearch search={search.city} />
            {search.city.area && (
              <>
                <NameSearchInput
                  autoFocus
                  text={search.text}
                  onChangeText={search.setText}
                  onSearch={search.onPressButton}
                />
                {search.searched ? (
                  <NotFoundLink onPress={openCreation} />
                ) : (
                  <Text style={styles.notice}>{strings.noticeSearchStore}</Text>
                )}
              </>
            )}
          </View>
        }
        renderItem={({ item }) => (
          <ResultCard
            name={item.name}
            address={item.formatted_address}
            isHighlighted={item.place_id === search.pressedId}
            onPress={() => search.onPressStoreCard(item)}
          />
        )}
        ListEmptyComponent={search.hasNoResult ? <NoResult onCreate={openCreation} /> : null}
        ListFooterComponent={
          search.places.length > 0 ? (
            <Image source={ImageAssets.powered_by_google_on_white} style={styles.attribution} />
          ) : null
        }
        keyboardShouldPersistTaps="handled"
        windowSize={5}
        contentContainerStyle={searchLayout.list}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  notice: { marginTop: 40, fontFamily, fontSize: 15, lineHeight: 23, color: Palette.metallicBlue, textAlign: 'center' },
  attribution: { alignSelf: 'flex-end' },
});
