/*
 * Checks that a sent wage ignores its account's state and that an unsent one follows it, with 9
 * taking the fallback.
 */
import type { TransferStaffItem } from '#/api/clients/payrollTransfer';
import { transferState } from './transfer';

test.each([
  [true, 7, '이체완료'],
  [false, 0, '미등록'],
  [false, 6, '지급대기'],
  [false, 7, '연동실패'],
  [false, 9, '지급전'],
])('a wage that has been sent (%s) to an account in state %i reads %s', (send_status, account, text) => {
  const person = { send_status, zorvel_account_regist_status: account } as TransferStaffItem;
  expect(transferState(person).text).toBe(text);
});
