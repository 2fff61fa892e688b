/** Creates workplaces, and none of them twice because an answer got lost. */
import { newStoreList } from '#/api/clients/store';
import { failWithAlert } from '#/api/failure';
import { createOrder } from '#/api/order';
import { ignoreFailure } from '#/core/failures';
import { strings } from '#/core/texts/strings';
import { buildStoreGroups, type StoreGroupRecord, type StoreListItem } from '#/state/storeGroups';

export const maybeThere = '이미 생성되었을 수 있습니다. 사업장 목록을 새로고침해 확인해주세요.';

async function loadGroups(): Promise<StoreGroupRecord[]> {
  const { store_module_list } = await newStoreList();
  try {
    return buildStoreGroups(store_module_list);
  } catch {
    return failWithAlert(strings.invalidAttempt);
  }
}

const idsIn = (groups: readonly StoreGroupRecord[]) =>
  new Set(groups.flatMap(({ storeList }) => storeList.map(({ store_id }) => store_id)));

/** A workplace that the user has got since the call was sent. */
type GainedWorkplace = StoreListItem & Pick<StoreGroupRecord, 'storeGroupId'> & { store_id: number };

interface Creation<Contents> {
  /** Answers with the id of the new workplace. */
  send(contents: Contents): Promise<number>;
  /** Whether that workplace is the one that a call with these contents makes. */
  isMadeBy(contents: Contents, workplace: GainedWorkplace): boolean | Promise<boolean>;
}

/**
 * Gives the function that creates a workplace and answers with its id. `shown` is the list on the screen. When that is
 * empty, the list is loaded first; if this fails, the workplace is created all the same.
 */
export function workplaceCreator<Contents extends object>({ send, isMadeBy }: Creation<Contents>) {
  let known: ReadonlySet<number | undefined> | undefined;
  let knownBefore = known;

  const place = createOrder<Contents, number>({
    send(contents) {
      knownBefore = known;
      return send(contents);
    },
    async look(contents) {
      const gained = (await loadGroups()).flatMap(({ storeGroupId, storeList }) =>
        storeList
          .filter(
            (row): row is StoreListItem & { store_id: number } => !!row.store_id && !knownBefore?.has(row.store_id),
          )
          .map((row) => ({ ...row, storeGroupId })),
      );
      const areMade = await Promise.all(gained.map((workplace) => isMadeBy(contents, workplace)));
      const [made, another] = gained.filter((_, index) => areMade[index]);
      if (!made) return 'absent';
      return another || !knownBefore ? 'unclear' : { arrived: made.store_id };
    },
  });

  return async (contents: Contents, shown: readonly StoreGroupRecord[]): Promise<number> => {
    known = shown.length > 0 ? idsIn(shown) : await loadGroups().then(idsIn, ignoreFailure);
    const outcome = await place(contents);
    if (typeof outcome === 'string') return failWithAlert(maybeThere);
    return outcome.arrived;
  };
}
