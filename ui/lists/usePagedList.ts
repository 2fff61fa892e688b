import { useEffect, useEffectEvent, useRef, useState } from 'react';

export interface Page<Row, Cursor> {
  rows: Row[];
  /** Where the next page begins; nothing after the last one. */
  next?: Cursor;
}

interface Shown<Row, Cursor, Query> extends Page<Row, Cursor> {
  /** What the rows were asked for with. */
  query: Query;
}

export interface PagedList<Row, Query> {
  rows: Row[];
  query: Query;
  /** The first page is under way. */
  isLoading: boolean;
  isLoadingMore: boolean;
  /** The newest first page has come. */
  isLoaded: boolean;
  hasFailed: boolean;
  /** There is nothing after these rows. */
  isComplete: boolean;
  /** Starts again from the first page, with the query given or the one in force. */
  reload(query?: Query): Promise<void>;
  /** For the end of the list: asks for the next page, once. A page that failed is asked for again by the next call. */
  loadMore(): Promise<void>;
  /** For rows that the user has changed or removed. */
  setRows(rows: Row[]): void;
}

/**
 * A list that comes in pages. Each page is asked for once; it continues the search that the rows on screen came from,
 * and replies to what has been asked anew since are dropped.
 */
export function usePagedList<Row, Cursor, Query = string>(
  loadPage: (query: Query, from?: Cursor) => Promise<Page<Row, Cursor>>,
  firstQuery: NoInfer<Query>,
): PagedList<Row, Query> {
  const list = useRef<Shown<Row, Cursor, Query>>({ rows: [], query: firstQuery });
  const [shown, setShown] = useState<Shown<Row, Cursor, Query>>({ rows: [], query: firstQuery });
  const [status, setStatus] = useState<'loading' | 'loadingMore' | 'loaded' | 'failed'>('loading');
  const [isLoaded, setIsLoaded] = useState(false);
  const wanted = useRef(firstQuery);
  const running = useRef<object>(undefined);

  function show(next: Shown<Row, Cursor, Query>) {
    // The list is read by the next call, which may come before the screen is drawn again.
    list.current = next;
    setShown(next);
  }

  /** Only the newest request may end with a page. */
  function ask(query: Query, from: Cursor | undefined, take: (page: Page<Row, Cursor>) => void): Promise<void> {
    const request = {};
    running.current = request;
    const end = (answer: () => void) => {
      if (running.current !== request) return;
      running.current = undefined;
      answer();
    };
    return loadPage(query, from).then(
      (page) =>
        end(() => {
          take(page);
          setStatus('loaded');
        }),
      () => end(() => setStatus('failed')),
    );
  }

  function loadFirstPage(query: Query): Promise<void> {
    return ask(query, undefined, (page) => {
      show({ ...page, query });
      setIsLoaded(true);
    });
  }

  const loadOnOpening = useEffectEvent(() => void loadFirstPage(firstQuery));
  useEffect(() => loadOnOpening(), []);

  function reload(query = wanted.current): Promise<void> {
    wanted.current = query;
    setStatus('loading');
    setIsLoaded(false);
    return loadFirstPage(query);
  }

  async function loadMore(): Promise<void> {
    const { next, query } = list.current;
    if (running.current || next === undefined) return;
    setStatus('loadingMore');
    await ask(query, next, (page) => show({ ...page, rows: [...list.current.rows, ...page.rows], query }));
  }

  return {
    rows: shown.rows,
    query: shown.query,
    isLoading: status === 'loading',
    isLoadingMore: status === 'loadingMore',
    isLoaded,
    hasFailed: status === 'failed',
    isComplete: isLoaded && shown.next === undefined,
    reload,
    loadMore,
    setRows: (rows) => show({ ...list.current, rows }),
  };
}
