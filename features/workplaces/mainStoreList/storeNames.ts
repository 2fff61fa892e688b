import type { StoreListItem } from '#/state/storeGroups';

/** A module that has no workplace yet goes by its company's name. */
export const storeNameOf = ({ store_name, fakeStoreName }: StoreListItem): string => store_name || fakeStoreName || '';
