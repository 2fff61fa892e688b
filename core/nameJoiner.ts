const beginsWithCjk = /^[\u1100-\u11ff\u2e80-\u9fff\uac00-\ud7af\uf900-\ufaff]/;
const endsWithCjk = /[\u1100-\u11ff\u2e80-\u9fff\uac00-\ud7af\uf900-\ufaff]$/;

/** A person's name as it is written: 김민준 in one word with the family name first, Ana Silva in two. */
export function joinName(givenName: string | null | undefined, familyName: string | null | undefined): string {
  if (!givenName || !familyName) return givenName || familyName || '';
  if (beginsWithCjk.test(familyName)) return familyName + givenName;
  return endsWithCjk.test(givenName) ? givenName + familyName : `${givenName} ${familyName}`;
}
