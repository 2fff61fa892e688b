/*
 * Tests the city search hook against a fake `fetch` whose answers each test gives by hand, in the
 * order it likes.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useCitySearch } from './useCitySearch';

interface Search {
  name: string;
  signal: AbortSignal;
  answer: (...cities: string[]) => Promise<void>;
}

let searches: Search[] = [];

// Each call of the fake is recorded in `searches` and stays open until its `answer` is called. It
// does not reject on abort, so a late answer really arrives and has to be ignored.
beforeEach(() => {
  searches = [];
  global.fetch = jest.fn((_address, { body, signal }: RequestInit = {}) => {
    const { region_name } = JSON.parse(body as string) as { region_name: string };
    return new Promise<Response>((resolve) => {
      const answer = (...cities: string[]) => {
        const text = JSON.stringify({ success: true, cityInfoList: cities.map((city) => ({ region_name: city })) });
        return act(async () => resolve({ ok: true, status: 200, text: async () => text } as Response));
      };
      searches.push({ name: region_name, signal: signal!, answer });
    });
  });
});

/**
 * Types each text in turn and waits 10 ms after it, so that its search can reach `fetch` before
 * the next one aborts it.
 */
async function searchFor(...texts: string[]) {
  const { result } = renderHook(() => useCitySearch());
  const type = (text: string) =>
    act(async () => {
      result.current.changeText(text);
      await new Promise((resolve) => setTimeout(resolve, 10));
    });
  for (const text of texts) await type(text);
  return { type, shown: () => result.current.cities?.map(({ region_name }) => region_name) };
}

test('an answer that comes after a newer search never shows', async () => {
  const { shown } = await searchFor('se', 'seo');
  const [first, second] = searches;
  expect([first!.signal.aborted, second!.signal.aborted]).toEqual([true, false]);
  await second!.answer('Seoul');
  // The older search is answered last, when it could overwrite the newer list.
  await first!.answer('Seattle');
  expect(shown()).toEqual(['Seoul']);
});

test('one letter asks for nothing and shows no list; a blank counts as a letter', async () => {
  const { type, shown } = await searchFor('s', ' s');
  // Only ' s' is two long; it is trimmed after the length check, so 's' is sent.
  expect(searches.map(({ name }) => name)).toEqual(['s']);
  await searches[0]!.answer('Seoul');
  expect(shown()).toEqual(['Seoul']);
  await type('s');
  expect(shown()).toBeUndefined();
});
