/*
 * Checks the texts derived from a workplace or a company: the badge, the title and the status. The
 * objects are cast from just the fields that matter to the function under test.
 */
import type { StoreGroupRecord, StoreListItem } from '#/state/storeGroups';
import { inquiriesOf, statusOf, titleOf } from './storeLabels';

test('the badge counts new inquiries up to 99', () => {
  // 99 is the last count shown as it is, and 100 the first to become '99+'.
  const badges = [undefined, 0, 1, 99, 100].map((notify_count) => inquiriesOf({ notify_count } as StoreListItem));
  expect(badges).toEqual(['', '', '신규문의 : 1', '신규문의 : 99', '신규문의 : 99+']);
});

test('a company is titled with its number where it has one, and all others stand together', () => {
  // The name is filled in every time, so the last title shows that without a group id neither name
  // nor number is used.
  const title = (group: Partial<StoreGroupRecord>) =>
    titleOf({ entrepreneurName: '한빛', ...group } as StoreGroupRecord);
  expect(title({ storeGroupId: 7, companyRegNumber: '123-45-67890' })).toBe('한빛(123-45-67890)');
  expect(title({ storeGroupId: 7, companyRegNumber: '' })).toBe('한빛');
  expect(title({ storeGroupId: null, companyRegNumber: '123-45-67890' })).toBe('기타사업장');
});

// The last two cases take away the id and the invitation one at a time; either loss empties the
// text.
test.each([
  ['EXPENSE', 1, true, '초대코드 입력필요', true],
  ['SALES', 1, true, '초대코드 입력필요', false],
  ['QUENDRIX', 1, true, '초대코드 입력필요', false],
  ['HR', 1, true, '', false],
  ['EXPENSE', undefined, true, '', false],
  ['EXPENSE', 1, false, '', false],
])('%s with id %s, invited %s: "%s"', (module_type, store_id, isinvited, text, isUrgent) => {
  expect(statusOf({ module_type, store_id, isinvited } as StoreListItem)).toEqual({ text, isUrgent });
});
