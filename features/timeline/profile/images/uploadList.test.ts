/*
 * Checks the list that the image editor sends, starting from one stored profile picture and two
 * stored thumbnails. The edits are chained as a user would make them and compared in a short text
 * form. The last table checks what traceOf concludes from the ids found on the server after an
 * unanswered save.
 */
import type { ProfileImageEntry } from '#/api/clients/profile';
import { profileImageOf, thumbnailsOf } from '../preview/profileView';
import { traceOf, uploadListOf, withoutThumbnail, withProfileImage, withThumbnail } from './uploadList';

/**
 * Gives face, a and b the ids 10, 11 and 12 and the sequences 0, 1 and 2, with the first as the
 * profile picture. uploadListOf marks all three enabled.
 */
const stored = uploadListOf(
  ['face', 'a', 'b'].map((imageUrl, imageSequence) => ({
    storeProfileImageId: imageSequence + 10,
    imageUrl,
    imageSequence,
    imageType: imageSequence === 0 ? 'profile' : 'thumbnail',
  })),
);

/**
 * Writes an entry as its picture and sequence, such as "a1", or as "a off" once it is switched
 * off.
 */
const inShort = (entries: ProfileImageEntry[]) =>
  entries.map(
    ({ image, imageUrl, imageSequence, enabled }) => `${image ?? imageUrl}${enabled ? imageSequence : ' off'}`,
  );
/**
 * The place counts among the thumbnails still shown, not in the whole list, so switched-off
 * entries are passed over.
 */
const removeAt = (entries: ProfileImageEntry[], place: number) =>
  withoutThumbnail(entries, thumbnailsOf(entries)[place]!);

test('of two profile images picked only the last is sent, and the stored one is switched off', () => {
  const entries = withProfileImage(withProfileImage(stored, 'first'), 'second');
  expect(inShort(entries)).toEqual(['face off', 'a1', 'b2', 'second0']);
  expect(profileImageOf(entries)).toBe('second');
});

// Removing a turns b2, c3 and d4 into b1, c2 and d3. Place 1 is then c, which has no id and so
// vanishes from the list, and d moves on to 2.
test('later thumbnails move down by one; a removed new one is never sent, a removed stored one always', () => {
  const four = withThumbnail(withThumbnail(stored, 'c'), 'd');
  expect(withThumbnail(four, 'fifth')).toEqual(four);
  const three = removeAt(four, 0);
  expect(inShort(three)).toEqual(['face0', 'a off', 'b1', 'c2', 'd3']);
  expect(inShort(removeAt(three, 1))).toEqual(['face0', 'a off', 'b1', 'd2']);
});

// With b off, c gets sequence 2, the one b still carries. Removing c must leave b switched off.
test('a new thumbnail that took the place of a stored one goes without bringing it back', () => {
  const replaced = withThumbnail(removeAt(stored, 1), 'c');
  expect(inShort(removeAt(replaced, 1))).toEqual(['face0', 'a1', 'b off']);
});

// The first removal replaced the entry with a switched-off copy, so the old object is no longer in
// the list and b is not moved down twice.
test('a second press on the same remove button changes nothing more', () => {
  const once = removeAt(stored, 0);
  expect(withoutThumbnail(once, stored[1]!)).toEqual(once);
});

const arrived = { arrived: undefined };
// Each row has the list sent, the ids stored now and the verdict. In the third, 10 was switched
// off and is gone, 11 and 12 remain, and 13 makes three stored for three enabled, so the save has
// arrived.
test.each([
  ['not arrived', withThumbnail(stored, 'c'), [10, 11, 12], 'absent'],
  ['arrived', withThumbnail(stored, 'c'), [10, 11, 12, 13], arrived],
  ['arrived, with one that takes the place of another', withProfileImage(stored, 'new'), [11, 12, 13], arrived],
  ['arrived, and removed one', removeAt(stored, 0), [10, 12], arrived],
  ['perhaps arrived, since somebody else has changed the pictures', removeAt(stored, 0), [10, 11], 'unclear'],
  ['perhaps arrived before somebody else removed one', withThumbnail(stored, 'c'), [10, 11], 'unclear'],
])('a list whose save was not answered has %s', (_case, sent, ids, trace) => {
  // Every stored entry can be a copy of the first, since traceOf looks only at the ids and the
  // number of stored entries.
  const now = ids.map((storeProfileImageId) => ({ ...stored[0]!, storeProfileImageId }));
  expect(traceOf(sent, now)).toEqual(trace);
});
