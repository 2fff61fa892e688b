import type { StoreGroupRecord, StoreListItem } from '#/state/storeGroups';

/** A company's workplaces, or as many of them as are drawn in one go. */
export interface StoreSection extends StoreGroupRecord {
  /** The company's title stands above an earlier section. */
  isContinued?: boolean;
}

const storesPerSection = 4;
const storesPerLine = 2;

function piecesOf(stores: readonly StoreListItem[], size: number): StoreListItem[][] {
  const count = Math.ceil(stores.length / size);
  return Array.from({ length: count }, (_, index) => stores.slice(index * size, (index + 1) * size));
}

/** Only large companies are divided: of thousands of small ones the list takes each as it is. */
export function sectionsOf(groups: readonly StoreGroupRecord[]): readonly StoreSection[] {
  const isLarge = ({ storeList }: StoreGroupRecord) => storeList.length > storesPerSection;
  if (!groups.some(isLarge)) return groups;
  return groups.flatMap((group) =>
    piecesOf(group.storeList, storesPerSection).map((storeList, index) => ({
      ...group,
      storeList,
      isContinued: index > 0,
    })),
  );
}

export const linesOf = ({ storeList }: StoreSection) => piecesOf(storeList, storesPerLine);
