import type { StoreGroupRecord } from '#/state/storeGroups';

/** A line of a company's workplaces: the unit in which the list is drawn, so that a large company is none too many. */
export interface StoreSection {
  group: StoreGroupRecord;
  /** Where in the company's list the line begins. The first line has the company's title above it. */
  start: number;
}

const storesPerLine = 2;

/** Thousands of lines are listed before the first one shows, so this does no more than it must. */
export function sectionsOf(groups: readonly StoreGroupRecord[]): StoreSection[] {
  const sections: StoreSection[] = [];
  for (const group of groups) {
    for (let start = 0; start < group.storeList.length; start += storesPerLine) sections.push({ group, start });
  }
  return sections;
}

export const storesIn = ({ group, start }: StoreSection) => group.storeList.slice(start, start + storesPerLine);
