import { byGroupId, type StoreGroupRecord } from '#/state/storeGroups';
import { storeNameOf } from './storeNames';

/**
 * The companies whose registration number has the text in it, with all their workplaces; of all others the workplaces
 * whose name has it.
 */
export function searchStores(groups: readonly StoreGroupRecord[], text: string): StoreGroupRecord[] {
  const foundByNumber = groups.filter(({ companyRegNumber }) => companyRegNumber?.includes(text));
  const foundNumbers = new Set(foundByNumber.map(({ companyRegNumber }) => companyRegNumber));
  const foundByName = groups
    .filter(({ companyRegNumber }) => !foundNumbers.has(companyRegNumber))
    .map((group) => ({ ...group, storeList: group.storeList.filter((store) => storeNameOf(store).includes(text)) }))
    .filter(({ storeList }) => storeList.length > 0);
  return [...foundByNumber, ...foundByName].sort(byGroupId);
}
