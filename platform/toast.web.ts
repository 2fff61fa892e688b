/** Browsers have no toast: the app draws it. */
export const showPlatformToast: ((message: string) => void) | undefined = undefined;
