/**
 * The app's own entry on top of the browser's history: leaving it is what a press of Back looks like to the page. Its
 * state is the number of entries since the one the app was opened with. The address never changes.
 */
let openedAt: number | undefined;
let ownEntry: unknown;

export const isOnOwnEntry = () => history.state === ownEntry;

/** Keeps the entry that is there, as after a reload, or else makes one. */
export function putOwnEntry(): void {
  if (openedAt === undefined && typeof history.state === 'number') {
    openedAt = history.length - 1 - history.state;
    ownEntry = history.state;
  } else if (openedAt === undefined || !isOnOwnEntry()) {
    pushOwnEntry();
  }
}

function pushOwnEntry(): void {
  history.pushState(undefined, '');
  openedAt ??= history.length - 2;
  ownEntry = Math.max(history.length - 1 - openedAt, 1);
  history.replaceState(ownEntry, '');
}

/**
 * A frame that closes leaves the pages in the history to which its links have led, and Back would go through them
 * without any effect. The app's entry moves above them.
 */
export function passFramePages(): void {
  if (openedAt !== undefined && history.length - 1 - openedAt > Number(ownEntry)) pushOwnEntry();
}

/** Leaves the app, after a press of Back has left the app's entry. */
export function leaveApp(): void {
  history.go(-Number(ownEntry));
}
