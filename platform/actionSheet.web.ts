/** Browsers have none: the app draws it. */
export const showActionSheet = undefined;
