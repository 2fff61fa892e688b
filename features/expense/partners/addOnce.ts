/** Keeps a second press from making a second record, also when the first got through and only its answer was lost. */
import { createOrder } from '#/api/order';

export const unclearAddition =
  '앞서 보낸 요청이 처리되었는지 확인할 수 없습니다. 목록을 확인한 뒤 없는 경우에만 다시 추가해주세요.';

/** They come one after the other, before the call that saves. */
const mostPages = 20;

interface Operations<Body> {
  /** Sends `body` itself and no copy, as every order. */
  add(body: Body): Promise<number>;
  modify(id: number, body: Body): Promise<unknown>;
  /** One page of the ids that a search for the body's name finds. */
  search(body: Body, after?: number, isSilent?: boolean): Promise<number[]>;
  isAsSent(id: number, body: Body): Promise<boolean>;
}

/**
 * Gives a save that adds the record the first time, and changes it from then on. It settles with the record's id, or with
 * `unclear` where nobody can tell whether the one whose answer was lost is there: one like it may be somebody else's, or
 * there are too many to look through.
 */
export function addOnce<Body extends object>({ add, modify, search, isAsSent }: Operations<Body>, storedId?: number) {
  let id = storedId;

  /** Nothing when there are more than can be waited for. */
  async function namesakesOf(body: Body, isSilent = false): Promise<number[] | undefined> {
    const ids: number[] = [];
    for (let pages = 0; pages < mostPages; pages++) {
      const page = await search(body, ids.at(-1), isSilent);
      if (page.every((one) => ids.includes(one))) return ids;
      ids.push(...page);
    }
    return undefined;
  }

  const place = createOrder<Body, number, number[] | undefined>({
    about: () => 'the record of this form',
    survey: (body) => namesakesOf(body, true),
    send: add,
    async look(body, { before }) {
      const namesakes = await namesakesOf(body);
      if (!namesakes) return 'unclear';
      for (const found of namesakes) {
        if (!before?.includes(found) && (await isAsSent(found, body))) return before ? { arrived: found } : 'unclear';
      }
      return 'absent';
    },
  });

  return async (body: Body): Promise<number | 'unclear'> => {
    if (id === undefined) {
      const placed = await place(body);
      if (typeof placed === 'string') return 'unclear';
      id = placed.arrived;
      // Otherwise an earlier try has arrived, and may say something else.
      if (placed.contents === body) return id;
    }
    await modify(id, body);
    return id;
  };
}
