/** Reports to the social insurances. A fax that cannot go out is told in the reply's data, not by a refusal. */
import { signed, type Call } from '../../endpoint';
import { managedStore, memberOf } from '../../lookups';
import type { StaffData } from './data';

/**
 * Shaped like the success reply, with the outcome in data.status.
 */
const failure = (errorCode: number, message: string) => ({ data: { status: 'FAIL', errorCode, message } });

/**
 * The caller's right to the workplace and the member are looked up before the fax number and
 * signature are checked. A failed fax leaves no entry in faxedReports.
 */
function fax(call: Call, kind: StaffData['faxedReports'][number]['kind'], date: string) {
  const { requestStoreId, targetUserId, faxNumber, signatureImg } = call.body;
  managedStore(call, requestStoreId);
  const { store_id, user_id } = memberOf(call, requestStoreId, targetUserId);
  // A zero and then 8 to 13 digits or hyphens, 9 to 14 characters in all: 02-1234-5678 has 12 and
  // passes.
  if (!/^0[\d-]{8,13}$/.test(faxNumber)) return failure(4001, '팩스 번호를 확인해주세요.');
  if (!String(signatureImg).startsWith('data:image/')) return failure(4002, '서명을 확인해주세요.');
  call.world.employment.faxedReports.push({ storeId: store_id, userId: user_id, kind, date });
  return { data: { status: 'SUCCESS' } };
}

const path = '/api/v3/report/major-insurance';

/**
 * The two routes differ in the kind they record and in the body field that holds the date.
 */
export const reportEndpoints = [
  signed('POST', `${path}/qualification`, (call) => fax(call, 'acquisition', call.body.qualificationDate)),
  signed('POST', `${path}/disqualification`, (call) => fax(call, 'loss', call.body.disqualificationDate)),
];
