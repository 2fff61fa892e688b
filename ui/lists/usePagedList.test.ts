import { act, renderHook } from '@testing-library/react-native';
import { useChosenRow } from './useChosenRow';
import { searchDelay, usePagedList, type Page } from './usePagedList';

interface Asked {
  query: string;
  from?: number;
  resolve(page: Page<string, number>): void;
  reject(reason: unknown): void;
}

function openList() {
  const asked: Asked[] = [];
  const loadPage = (query: string, from?: number) =>
    new Promise<Page<string, number>>((resolve, reject) => asked.push({ query, from, resolve, reject }));
  const { result } = renderHook(() => usePagedList(loadPage, '', (row) => row));
  const answer = (index: number, rows: string[], next?: number) =>
    act(async () => asked[index]!.resolve({ rows, next }));
  const fail = (index: number) => act(async () => asked[index]!.reject('refused'));
  const questions = () => asked.map(({ query, from }) => `${query}/${from ?? 'first'}`);
  return { list: result, answer, fail, questions };
}

it('asks for each page once, and again for one that failed', async () => {
  const { list, answer, fail, questions } = openList();
  act(() => void list.current.loadMore());
  await answer(0, ['a'], 2);
  act(() => {
    void list.current.loadMore();
    void list.current.loadMore();
  });
  await fail(1);
  expect(list.current).toMatchObject({ rows: ['a'], hasFailed: true, isComplete: false });
  act(() => void list.current.loadMore());
  await answer(2, ['b']);
  act(() => void list.current.loadMore());
  expect(list.current).toMatchObject({ rows: ['a', 'b'], isComplete: true });
  expect(questions()).toEqual(['/first', '/2', '/2']);
});

it('drops pages of what is no longer asked for, and goes on with the search of the rows shown', async () => {
  const { list, answer, questions } = openList();
  await answer(0, ['a'], 2);
  act(() => void list.current.loadMore());
  act(() => void list.current.reload('kim'));
  await answer(1, ['b'], 3);
  expect(list.current.rows).toEqual(['a']);
  act(() => void list.current.reload('lee'));
  await answer(3, ['lee 1'], 2);
  await answer(2, ['kim 1'], 2);
  expect(list.current).toMatchObject({ rows: ['lee 1'], query: 'lee', isLoaded: true });
  act(() => void list.current.loadMore());
  await answer(4, ['lee 2']);
  expect(list.current.rows).toEqual(['lee 1', 'lee 2']);
  expect(questions()).toEqual(['/first', '/2', 'kim/first', 'lee/first', 'lee/2']);
});

it('changes nothing when a reload or a search fails, and goes on with the rows shown', async () => {
  const { list, answer, fail, questions } = openList();
  await answer(0, ['a'], 2);
  act(() => void list.current.reload('b'));
  act(() => void list.current.loadMore());
  await fail(1);
  expect(list.current).toMatchObject({ rows: ['a'], query: '', hasFailed: true, isLoaded: false, isComplete: false });
  act(() => void list.current.loadMore());
  await answer(2, ['b'], 3);
  expect(list.current.rows).toEqual(['a', 'b']);
  act(() => {
    list.current.search('c');
    void list.current.loadMore();
  });
  expect(questions()).toEqual(['/first', 'b/first', '/2']);
});

it('keeps each row once when pages overlap, and passes over a page that brings nothing new', async () => {
  const { list, answer, questions } = openList();
  await answer(0, ['a', 'b', 'c'], 2);
  act(() => list.current.setRows((rows) => ['new', ...rows.filter((row) => row !== 'a')]));
  act(() => void list.current.loadMore());
  await answer(1, ['b', 'c'], 3);
  expect(list.current.isLoadingMore).toBe(true);
  await answer(2, ['c', 'd', 'new'], 4);
  expect(list.current).toMatchObject({ rows: ['new', 'b', 'c', 'd'], isLoadingMore: false, isComplete: false });
  expect(questions()).toEqual(['/first', '/2', '/3']);
});

it('ends where the server only repeats itself, and asks no further for a list that was left for a search', async () => {
  const { list, answer, questions } = openList();
  await answer(0, ['a'], 2);
  act(() => void list.current.loadMore());
  await answer(1, ['a'], 3);
  await answer(2, ['a'], 4);
  expect(list.current).toMatchObject({ rows: ['a'], isComplete: true });
  act(() => void list.current.reload());
  await answer(3, ['a'], 2);
  act(() => void list.current.loadMore());
  act(() => void list.current.reload('kim'));
  await answer(4, ['a'], 3);
  expect(questions()).toEqual(['/first', '/2', '/3', '/first', '/2', 'kim/first']);
});

it('makes what the user has changed meanwhile in a first page that does not know of it', async () => {
  const { list, answer } = openList();
  act(() => list.current.setRows((rows) => ['new', ...rows]));
  await answer(0, ['a', 'b']);
  expect(list.current.rows).toEqual(['new', 'a', 'b']);
  act(() => void list.current.reload());
  act(() => list.current.setRows((rows) => rows.filter((row) => row !== 'a')));
  await answer(1, ['new', 'a', 'b']);
  expect(list.current.rows).toEqual(['new', 'b']);
  act(() => void list.current.reload());
  await answer(2, ['a', 'b']);
  expect(list.current.rows).toEqual(['a', 'b']);
});

it('searches when the typing pauses, unless the list is pulled first', () => {
  jest.useFakeTimers();
  const { list, questions } = openList();
  const type = (text: string, pause: number) => {
    list.current.search(text);
    act(() => jest.advanceTimersByTime(pause));
  };
  type('k', searchDelay - 1);
  type('ki', searchDelay);
  type('kim', 100);
  act(() => list.current.refresh(''));
  act(() => jest.advanceTimersByTime(searchDelay));
  expect(questions()).toEqual(['/first', 'ki/first', '/first']);
  jest.useRealTimers();
});

it('keeps a choice by its id, and has none while that row is not shown', () => {
  const { result, rerender } = renderHook((rows: string[]) => useChosenRow(rows, (row) => row), {
    initialProps: ['kim', 'lee'],
  });
  act(() => result.current.choose('lee'));
  rerender(['park', 'choi']);
  expect(result.current.chosen).toBeUndefined();
  rerender(['lee', 'lim']);
  expect(result.current.chosen).toBe('lee');
});
