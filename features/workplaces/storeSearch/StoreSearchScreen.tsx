/*
 * Shows the workplaces that a search by region and name has found, with the search controls in the
 * list's header so that they scroll with the results. All state lives in the hook, which also
 * decides whether a pressed card registers at once or first opens the dialog about existing
 * owners. Until a search has brought a result, `stores` is unset and the empty list shows no
 * notice; an empty result offers to create the workplace instead.
 */
import { FlatList, View } from 'react-native';
import { openScene, type SceneProps } from '#/core/scenes';
import { RegionBoxes } from '#/domain/address/ChoiceBox';
import { Screen } from '#/ui/layout/Screen';
import { NameSearchInput, NoResult, NotFoundLink, ResultCard, searchLayout } from '../registration/searchParts';
import { DuplicateOwnerDialog } from './DuplicateOwnerDialog';
import { useStoreSearch } from './useStoreSearch';

declare module '#/core/scenes' {
  interface SceneProps {
    /**
     * Has the parameters of the creation scene, to which this one leads on.
     */
    storeSearch: SceneProps['storeCreation'];
  }
}

/** An owner in Korea finds their workplace among those that the service knows. */
export function StoreSearchScreen({ groupId, haveStore }: SceneProps['storeSearch']) {
  const search = useStoreSearch(groupId);
  return (
    <Screen isBusy={search.isSpinnerShow}>
      <FlatList
        data={search.stores}
        keyExtractor={(store, index) => `${store.store_db_id}-${index}`}
        ListHeaderComponent={
          <View style={searchLayout.header}>
            <NameSearchInput text={search.text} onChangeText={search.setText} onSearch={search.onPressButton} />
            <RegionBoxes {...search} />
            <NotFoundLink hasIcon onPress={() => openScene('storeCreation', { haveStore, groupId })} />
          </View>
        }
        renderItem={({ item }) => (
          <ResultCard name={item.name} address={item.address} onPress={() => search.chooseStore(item)} />
        )}
        ListEmptyComponent={search.stores && <NoResult onCreate={() => openScene('storeCreation', { haveStore })} />}
        keyboardShouldPersistTaps="handled"
        windowSize={5}
        contentContainerStyle={searchLayout.list}
      />
      <DuplicateOwnerDialog
        isVisible={search.isModalVisible}
        store={search.duplicate}
        onClose={search.closeModal}
        onRegister={search.registerDuplicate}
      />
    </Screen>
  );
}
