/*
 * Plays out a lost answer: the first send rejects, and a second publish with changed words must
 * tell from the stored entries whether the first one arrived.
 */
import { entryCreator } from './entryCreator';

const send = jest.fn<Promise<number>, [object]>();
let stored: number[] = [];

/** An entry is its id alone, and all say the same. */
const open = () =>
  entryCreator<{ text: string }, number>({
    send,
    loadNewest: async () => stored,
    idOf: (id) => id,
    // True only for the words of the first try, so the search must use the body that was sent and
    // not "hello, all".
    isMadeBy: ({ text }) => text === 'hello',
  });

// With 1 shown and [2, 1] found, 2 is new and has arrived, after one send. With only 1 found, a
// second send brings 3.
test.each([
  ['has arrived is taken for published', [1], [2, 1], { arrived: 2 }, 1],
  ['has not, though the same was written before, is sent again', [1], [1], { arrived: 3 }, 2],
  ['may have arrived over a list that nobody has seen is not sent again', undefined, [2, 1], 'unclear', 1],
])('an entry whose answer was lost and that %s', async (_case, shownIds, found, outcome, sent) => {
  send.mockReset().mockRejectedValueOnce('connection lost').mockResolvedValueOnce(3);
  const publish = open();
  await expect(publish({ body: { text: 'hello' }, shownIds })).rejects.toBe('connection lost');
  stored = found;
  const next = await publish({ body: { text: 'hello, all' }, shownIds });
  expect(next).toEqual(typeof outcome === 'string' ? outcome : expect.objectContaining(outcome));
  expect(send).toHaveBeenCalledTimes(sent);
});
