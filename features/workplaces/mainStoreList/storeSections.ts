import type { StoreGroupRecord, StoreListItem } from '#/state/storeGroups';

/** A line of a company's workplaces, the unit in which a long list is drawn. */
export interface StoreSection {
  group: StoreGroupRecord;
  stores: StoreListItem[];
  /** The company's first line, which has its title above it. */
  isFirst: boolean;
}

const storesPerLine = 2;

export function sectionsOf(groups: readonly StoreGroupRecord[]): StoreSection[] {
  const sections: StoreSection[] = [];
  for (const group of groups) {
    for (let start = 0; start < group.storeList.length; start += storesPerLine) {
      const stores = group.storeList.slice(start, start + storesPerLine);
      sections.push({ group, stores, isFirst: start === 0 });
    }
  }
  return sections;
}
