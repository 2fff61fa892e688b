/**
 * The list that is saved, from which the pictures on the screen are read too. The server keeps a stored picture only
 * while it is sent back enabled.
 */
import type { ProfileImageEntry } from '#/api/clients/profile';
import { thumbnailsOf } from '../preview/profileView';

type Entries = readonly ProfileImageEntry[];

export const maxThumbnails = 4;

export const uploadListOf = (stored: Entries): ProfileImageEntry[] =>
  stored.map((entry) => ({ ...entry, enabled: true }));

const isKnown = ({ storeProfileImageId }: ProfileImageEntry) => (storeProfileImageId ?? null) !== null;

/** The server must hear that a stored picture goes; of one picked here it need never know. */
function dropping(entries: Entries, goes: (entry: ProfileImageEntry) => boolean): ProfileImageEntry[] {
  return entries.flatMap((entry) => {
    if (!goes(entry)) return entry;
    return isKnown(entry) ? { ...entry, enabled: false } : [];
  });
}

export function withProfileImage(entries: Entries, image: string): ProfileImageEntry[] {
  const others = dropping(entries, ({ imageType }) => imageType === 'profile');
  return [...others, { enabled: true, image, imageSequence: 0, imageType: 'profile' }];
}

export function withThumbnail(entries: Entries, image: string): ProfileImageEntry[] {
  const imageSequence = thumbnailsOf(entries).length + 1;
  if (imageSequence > maxThumbnails) return [...entries];
  return [...entries, { enabled: true, image, imageSequence, imageType: 'thumbnail' }];
}

export function withoutThumbnail(entries: Entries, removed: ProfileImageEntry): ProfileImageEntry[] {
  if (!entries.includes(removed)) return [...entries];
  return dropping(entries, (entry) => entry === removed).map((entry) =>
    entry.imageSequence > removed.imageSequence ? { ...entry, imageSequence: entry.imageSequence - 1 } : entry,
  );
}

/** What has become of a list whose save was not answered, by the pictures that the server has now. */
export function traceOf(sent: Entries, stored: Entries): 'absent' | 'unclear' | { arrived: undefined } {
  const storedIds = new Set(stored.map(({ storeProfileImageId }) => storeProfileImageId));
  const isThere = ({ storeProfileImageId }: ProfileImageEntry) => storedIds.has(storeProfileImageId);
  const known = sent.filter(isKnown);
  // So it stands also after a save that adds and removes nothing, which can simply be made again.
  if (known.every(isThere) && stored.length === known.length) return 'absent';
  const isDone = known.every((entry) => isThere(entry) === entry.enabled);
  return isDone && stored.length === sent.filter(({ enabled }) => enabled).length ? { arrived: undefined } : 'unclear';
}
