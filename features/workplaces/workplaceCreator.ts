/** Creates workplaces, and none of them twice because an answer got lost. */
import { newStoreList } from '#/api/clients/store';
import { failWithAlert } from '#/api/failure';
import { createOrder } from '#/api/order';
import { strings } from '#/core/texts/strings';
import { buildStoreGroups, type StoreGroupRecord, type StoreListItem } from '#/state/storeGroups';

export const maybeThere = '이미 생성되었을 수 있습니다. 사업장 목록을 새로고침해 확인해주세요.';

export async function loadGroups(isSilent = false): Promise<StoreGroupRecord[]> {
  const { store_module_list } = await newStoreList(isSilent);
  try {
    return buildStoreGroups(store_module_list);
  } catch {
    if (isSilent) throw strings.invalidAttempt;
    return failWithAlert(strings.invalidAttempt);
  }
}

export const isSame = (one: object, other: object) => JSON.stringify(one) === JSON.stringify(other);

const idsIn = (groups: readonly StoreGroupRecord[]) =>
  new Set(groups.flatMap(({ storeList }) => storeList.map(({ store_id }) => store_id)));

/** A workplace that the user has got since the call was sent. */
type GainedWorkplace = StoreListItem & Pick<StoreGroupRecord, 'storeGroupId'> & { store_id: number };

interface Calls<Contents> {
  /** Names the workplace that is meant: another try may say something else of it. */
  about(contents: Contents): string;
  /** Answers with the id of the new workplace. The contents must themselves be sent. */
  send(contents: Contents): Promise<number>;
  /** Whether that workplace is the one that a call with these contents makes. */
  isMadeBy(contents: Contents, workplace: GainedWorkplace): boolean | Promise<boolean>;
}

/**
 * Gives the function that creates a workplace and answers with its id. `shown` is the list on the screen. When that is
 * empty, the list is loaded first; if this fails, the workplace is created all the same.
 */
export function workplaceCreator<Contents extends object>({ about, send, isMadeBy }: Calls<Contents>) {
  type Creation = { record: Contents; shown: readonly StoreGroupRecord[] };
  const place = createOrder<Creation, number, ReturnType<typeof idsIn>>({
    about: ({ record }) => about(record),
    survey: async ({ shown }) => idsIn(shown.length > 0 ? shown : await loadGroups(true)),
    send: ({ record }, empty) => send(Object.assign(empty, record)),
    async look({ record }, { before }) {
      const gained = (await loadGroups()).flatMap(({ storeGroupId, storeList }) =>
        storeList
          .filter((row): row is StoreListItem & { store_id: number } => !!row.store_id && !before?.has(row.store_id))
          .map((row) => ({ ...row, storeGroupId })),
      );
      const areMade = await Promise.all(gained.map((workplace) => isMadeBy(record, workplace)));
      const [made, another] = gained.filter((_, index) => areMade[index]);
      if (!made) return 'absent';
      return another || !before ? 'unclear' : { arrived: made.store_id };
    },
  });

  return async (record: Contents, shown: readonly StoreGroupRecord[]): Promise<number> => {
    const outcome = await place({ record, shown });
    // One that was made as it was first described is for the user to look at.
    if (typeof outcome === 'string' || !isSame(outcome.contents.record, record)) return failWithAlert(maybeThere);
    return outcome.arrived;
  };
}
