/** Creates a company's module workplaces. */
import type { Id } from '#/api/clients/endpoint';
import { makeStore } from '#/api/clients/workplaceCreation';
import { failWithAlert } from '#/api/failure';
import { strings } from '#/core/texts/strings';
import type { StoreGroupRecord } from '#/state/storeGroups';
import { workplaceCreator } from './workplaceCreator';

export interface NewModule {
  moduleType: 'HR' | 'EXPENSE' | 'SALES';
  /**
   * Null or left out where no company is named; the creator gets null in both cases.
   */
  groupId?: Id | null;
  storeName: string;
}

const creatorOf = (moduleType: NewModule['moduleType']) =>
  workplaceCreator<{ groupId: Id | null; storeName: string }>({
    // Gives "7" for group 7, and the store name where the group is null.
    about: ({ groupId, storeName }) => String(groupId ?? storeName),
    // An answer without an id goes to failWithAlert and so never counts as a created workplace.
    send: async (record) => (await makeStore(moduleType, record)).data || failWithAlert(strings.invalidAttempt),
    // Ids are compared as strings, so 7 matches "7", and names without the spaces around them. A
    // row of type QUENDRIX counts as SALES.
    isMadeBy: ({ groupId, storeName }, { storeGroupId, store_name, module_type }) =>
      // Where no company was named, the server chooses.
      (!groupId || String(storeGroupId) === String(groupId)) &&
      store_name.trim() === storeName.trim() &&
      (module_type === 'QUENDRIX' ? 'SALES' : module_type) === moduleType,
  });

/** Gives the function that creates a module and answers with its workplace's id. */
export function moduleCreator() {
  // Kept in the closure, so repeated calls of one returned function reach the same creator for a
  // type. A caller must hold on to that function, as useWorkplaceChoice does in its state.
  const creators = { HR: creatorOf('HR'), EXPENSE: creatorOf('EXPENSE'), SALES: creatorOf('SALES') };
  return ({ moduleType, groupId = null, storeName }: NewModule, shown: readonly StoreGroupRecord[]) =>
    creators[moduleType]({ groupId, storeName }, shown);
}
