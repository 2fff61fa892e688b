/** Sign-in belongs to the host; a browser page holds no Google session of the app. */
export async function leaveGoogle(): Promise<void> {}
