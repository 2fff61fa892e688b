/** Publishes posts and comments, and none of them twice because an answer got lost. */
import { createOrder } from '#/api/order';

export const maybePublished = '이미 등록되었을 수 있습니다. 목록을 확인해주세요.';

interface Calls<Body, Entry> {
  /** The body must itself be sent. */
  send(body: Body): Promise<Entry>;
  loadNewest(): Promise<readonly Entry[]>;
  idOf(entry: Entry): number;
  /** The entry is the user's own and says the same. */
  isMadeBy(body: Body, entry: Entry): boolean;
}

/** `shownIds` are the entries on the screen, if they have been loaded: the same words may have been written before. */
export function entryCreator<Body extends object, Entry>({ send, loadNewest, idOf, isMadeBy }: Calls<Body, Entry>) {
  type Writing = { body: Body; shownIds?: readonly number[] };
  return createOrder<Writing, Entry, ReadonlySet<number> | undefined>({
    // The writer may change the words before the next try.
    about: () => 'entry',
    survey: async ({ shownIds }) => shownIds && new Set(shownIds),
    send: ({ body }, empty) => send(Object.assign(empty, body)),
    async look({ body }, { before }) {
      const made = (await loadNewest()).find((entry) => !before?.has(idOf(entry)) && isMadeBy(body, entry));
      if (!made) return 'absent';
      return before ? { arrived: made } : 'unclear';
    },
  });
}
