/*
 * Connects the searched loading of contacts to the list that shows them, under the tab at position
 * 3. useSearchedList holds the rows and the loading state, and this screen only passes them on.
 */
import { SalesTabScreen } from '../frame/SalesTabScreen';
import { SearchedList } from '../frame/SearchedList';
import { useSearchedList } from '../frame/useSearchedList';
import { getContactList } from '../service/SalesService';
import { SalesContactRow } from './SalesContactRow';

/** The people whom the sales staff have called or saved. */
export function SalesContactScreen() {
  // The hook takes the id as it is, while keyExtractor below turns the same id into text, which
  // list keys have to be.
  const list = useSearchedList(getContactList, ({ salesStoreContactId }) => salesStoreContactId);
  return (
    <SalesTabScreen selectIndex={3}>
      <SearchedList
        list={list}
        showsFirstPageSpinner={list.isLoading}
        data={list.rows}
        keyExtractor={({ salesStoreContactId }) => String(salesStoreContactId)}
        renderItem={({ item }) => <SalesContactRow contact={item} />}
      />
    </SalesTabScreen>
  );
}
