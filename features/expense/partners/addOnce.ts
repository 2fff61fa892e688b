/** Keeps a second press from making a second record, also when the first got through and only its answer was lost. */
import { createOrder } from '#/api/order';

export const unclearAddition =
  '앞서 보낸 요청이 처리되었는지 확인할 수 없습니다. 목록을 확인한 뒤 없는 경우에만 다시 추가해주세요.';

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
 * `unclear`: then a record like the one whose answer was lost is there, but may be somebody else's.
 */
export function addOnce<Body extends object>({ add, modify, search, isAsSent }: Operations<Body>, storedId?: number) {
  let id = storedId;

  async function namesakesOf(body: Body, isSilent = false): Promise<number[]> {
    const ids: number[] = [];
    const next = () => search(body, ids.at(-1), isSilent);
    for (let page = await next(); page.some((one) => !ids.includes(one)); page = await next()) ids.push(...page);
    return ids;
  }

  const place = createOrder<Body, number, number[]>({
    about: () => 'the record of this form',
    survey: (body) => namesakesOf(body, true),
    send: add,
    async look(body, { before }) {
      for (const found of await namesakesOf(body)) {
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
