/*
 * Checks the addresses, parameters and refusals of the sales client against a mocked salesAPI.
 * Reads must turn a refusal into an empty list or null, while changes must show an alert and
 * reject once it is answered. Calls about a transcript must first pass the test of affiliation.
 */
import { salesAPI } from '#/api/request';
import { AuthService } from '#/core/storage/AuthService';
import { alerts, settle } from '#/testing/scene';
import { notAffiliated, SalesService as service } from './SalesService';

// Only salesAPI is replaced; the rest of the module stays real, so the client judges replies with
// the true isSuccess.
jest.mock('#/api/request', () => ({ ...jest.requireActual<object>('#/api/request'), salesAPI: jest.fn() }));
const api = jest.mocked(salesAPI);
const base = '/v1/sales/sales-stores/9';
const transcript = `${base}/stores/3/leads/1/histories/2/record/4/transcript`;

beforeEach(async () => {
  api.mockReset();
  // Workplace 9 is the current one and appears in the base path, while 3 is the affiliated one
  // whose call the transcript tests use.
  await AuthService.getInstance().setStoreId(9);
  await AuthService.getInstance().setSalesAffiliatedStoreList([3, 9]);
});

const label = { key: 'spk_1', userId: null };
const correction = { startTime: 0, index: 0, transcript: '네' };

it.each<[string, string, object | undefined, unknown, () => Promise<unknown>]>([
  ['get', `${base}/trend`, undefined, [], service.getContactTrend],
  ['get', `${base}/activities`, { size: 3, page: 0 }, [], () => service.getRecentHistory()],
  ['get', `${base}/calls`, undefined, null, service.getCalls],
  [
    'get',
    `${base}/schedules`,
    { searchStartDate: '1', searchEndDate: '2' },
    [],
    () => service.getCallBackList('1', '2'),
  ],
  ['get', `${base}/contacts?size=50&page=0&keyword=`, undefined, [], () => service.getContactList()],
  ['get', `${base}/contacts/5`, undefined, null, () => service.getContactDetail(3, 5)],
  [
    'get',
    `${base}/sales-leads?size=50&page=2&keyword=a%20%26%27%EA%B9%80`,
    undefined,
    [],
    () => service.getLeadList(2, "a &'김"),
  ],
  ['get', transcript, undefined, [], () => service.fetchTranscriptInfo(3, 1, 2, 4)],
])('%s %s counts as refused without the mark of success', async (method, path, params, fallback, operation) => {
  // The reply has the code 200 and filled lists but no success field. A read that trusted the code
  // alone would return these entries instead of the fallback.
  api.mockResolvedValue({ return_code: 200, response: { leads: [{}], contacts: [{}], trends: [{}] } } as never);
  expect(await operation()).toEqual(fallback);
  expect(api).toHaveBeenCalledWith(path, method, params);
});

it.each<[string, string, object | undefined, () => Promise<unknown>]>([
  ['post', `${base}/sales-leads/1/assigning`, { userIds: [] }, () => service.postLeadAssign(1, [])],
  ['patch', `${base}/sales-leads/1`, { tagIds: [] }, () => service.patchLead(1, { tagIds: [] })],
  ['post', `${base}/tags`, { tagName: ' ', color: '#007dff' }, () => service.postLeadTag(' ')],
  ['delete', `${base}/tags/7`, undefined, () => service.deleteLeadTag(7)],
  ['post', `${transcript}/label`, label, () => service.saveSpeakerLabel(3, 1, 2, 4, label)],
  ['put', transcript, correction, () => service.changeTranscript(3, 1, 2, 4, correction)],
])('a refused %s %s is told, and rejects', async (method, path, params, operation) => {
  api.mockResolvedValueOnce({ success: false, return_code: 200, return_message: 'Not you' });
  // The expectation is attached before the alert is answered, so the rejection has a handler when
  // it comes. Awaiting the operation first would hang, since it waits for the answer.
  const refused = expect(operation()).rejects.toBe('Not you');
  await settle();
  await alerts.answer();
  await refused;
  expect(api).toHaveBeenCalledWith(path, method, params);
  // A change needs no mark of success: with the code 200 it fails only when success is false, so
  // this reply resolves.
  api.mockResolvedValueOnce({ return_code: 200 });
  await operation();
});

it('sends nothing about a transcript of another company', async () => {
  // 33 is not in the stored list of 3 and 9, so the client must alert and reject before it sends
  // anything.
  const refused = expect(service.fetchTranscriptInfo(33, 1, 2, 4)).rejects.toBe(notAffiliated);
  await settle();
  await alerts.answer();
  await refused;
  expect(api).not.toHaveBeenCalled();
});
