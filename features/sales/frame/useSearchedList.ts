import { useState } from 'react';
import { usePagedList } from '#/ui/lists/usePagedList';
import { salesPage } from '../service/salesPage';

/** A list in pages that the server searches once the user has stopped typing. A refresh ends the search. */
export function useSearchedList<Row>(
  loadRows: (page: number, keyword: string) => Promise<Row[]>,
  idOf: (row: Row) => number,
) {
  const loadPage = (keyword: string, page = 0) => loadRows(page, keyword).then((rows) => salesPage(rows, page));
  const { search, refresh, ...list } = usePagedList<Row, number>(loadPage, '', idOf);
  const [searchText, setSearchText] = useState('');

  function type(text: string) {
    setSearchText(text);
    search(text);
  }

  function startOver() {
    setSearchText('');
    refresh('');
  }

  return { ...list, searchText, search: type, refresh: startOver };
}

export type SearchedPages<Row> = ReturnType<typeof useSearchedList<Row>>;
