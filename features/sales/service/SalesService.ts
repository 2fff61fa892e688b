/**
 * The sales module's client. This back end refuses with an ordinary reply. Where something is read that gives an empty
 * list or null; a refused change rejects once the user has read why.
 */
import type { Id } from '#/api/clients/endpoint';
import { getAffiliatedStoreIdList, salesStorePath } from '#/api/clients/sales';
import { failWithAlert } from '#/api/failure';
import { noteRefusal } from '#/api/refusals';
import type { RequestMethod } from '#/api/reply';
import { isSuccess, request, salesAPI } from '#/api/request';
import { listOf, textOf } from '#/core/serverValues';
import { AuthService } from '#/core/storage/AuthService';
import { currentStoreId } from '#/core/storage/currentIds';
import { Palette } from '#/ui/theme';
import type {
  CallBackScheduleMap,
  CallTranscript,
  SalesActivityRecord,
  SalesCallCounts,
  SalesContactRecord,
  SalesHistoryEntry,
  SalesLeadRecord,
  SalesLeadTag,
  SalesTrendPoint,
  SalesUserRecord,
  SpeakerLabel,
} from './records';

/** Leads, contacts and a lead's history come in pages of this many; a shorter page is the last. */
export const SALES_PAGE_SIZE = 50;

const storage = AuthService.getInstance();

/** A path below the sales workplace that is the current one. */
export const currentSalesPath = async (path: string) => salesStorePath(await currentStoreId()) + path;

async function call<Response = unknown>(method: RequestMethod, path: string, params?: object) {
  return salesAPI<{ response?: Response | null }>(await currentSalesPath(path), method, params);
}

/** What the reply carries; null for a refusal. */
async function responseOf<Response>(method: RequestMethod, path: string, params?: object): Promise<Response | null> {
  const reply = await call<Response>(method, path, params);
  return (reply.success === true && reply.response) || null;
}

async function change<Response = unknown>(
  method: RequestMethod,
  path: string,
  body?: object,
): Promise<Response | null> {
  const reply = await call<Response>(method, path, body);
  // With the code 200 the server may still say no.
  const saysNo = reply.success === false;
  if (saysNo) noteRefusal(body);
  if (saysNo || !isSuccess(reply)) await failWithAlert(textOf(reply.return_message));
  return reply.response ?? null;
}

/** An apostrophe is encoded too: browsers would do it on the way, after the address was signed. */
const queryValue = (text: string) => encodeURIComponent(text).replaceAll("'", '%27');
const pageQuery = (page: number) => `size=${SALES_PAGE_SIZE}&page=${page}`;
const searchQuery = (page: number, keyword: string) => `${pageQuery(page)}&keyword=${queryValue(keyword)}`;

// Figures of the home

/** One point a day, today last. */
export async function getContactTrend() {
  return listOf((await responseOf<{ trends?: SalesTrendPoint[] }>('get', '/trend'))?.trends);
}

export async function getRecentHistory(size = 3, page = 0) {
  return listOf(await responseOf<SalesActivityRecord[]>('get', '/activities', { size, page }));
}

export const getCalls = () => responseOf<SalesCallCounts>('get', '/calls');

// Call-backs and contacts

/** Both days as "YYYYMMDD". */
export async function getCallBackList(searchStartDate: string, searchEndDate: string) {
  type Schedules = { memberInfo?: { scheduleMap?: CallBackScheduleMap } };
  const response = await responseOf<Schedules>('get', '/schedules', { searchStartDate, searchEndDate });
  return response?.memberInfo?.scheduleMap ?? ([] as never[] & CallBackScheduleMap);
}

export async function getContactList(page = 0, keyword = '') {
  const path = `/contacts?${searchQuery(page, keyword)}`;
  return listOf((await responseOf<{ contacts?: SalesContactRecord[] }>('get', path))?.contacts);
}

/** The server looks for the contact from the current workplace, whichever the contact belongs to. */
export const getContactDetail = (_contactStoreId: Id, contactId: Id) =>
  responseOf<SalesContactRecord>('get', `/contacts/${contactId}`);

// Leads

export async function getLeadList(page = 0, keyword = '') {
  const path = `/sales-leads?${searchQuery(page, keyword)}`;
  return listOf((await responseOf<{ leads?: SalesLeadRecord[] }>('get', path))?.leads);
}

export const getLeadDetail = (salesLeadId: Id) => responseOf<SalesLeadRecord>('get', `/sales-leads/${salesLeadId}`);

export async function getHistoryList(salesLeadId: Id, page = 0) {
  const path = `/sales-leads/${salesLeadId}/histories?${pageQuery(page)}`;
  return listOf((await responseOf<{ histories?: SalesHistoryEntry[] }>('get', path))?.histories);
}

/** `tagIds` is the whole new list. */
export const patchLead = (salesLeadId: Id, body: { tagIds: number[] }) =>
  change('patch', `/sales-leads/${salesLeadId}`, body);

export const postLeadTag = (tagName: string, color: string = Palette.deepSkyBlue) =>
  change<SalesLeadTag>('post', '/tags', { tagName, color });

export const deleteLeadTag = (tagId: Id) => change('delete', `/tags/${tagId}`);

/** Null for a refusal: an empty list would pass for "nobody", and be saved as that. */
export async function getAssigningList(salesLeadId: Id) {
  type Assigning = { salesLeadAssignStaffs?: { userId: number }[] };
  const { success, response } = await call<Assigning>('get', `/sales-leads/${salesLeadId}/assigning`);
  return success === true ? listOf(response?.salesLeadAssignStaffs) : null;
}

/** An empty list leaves the lead without an assignee. */
export const postLeadAssign = (salesLeadId: Id, userIds: number[]) =>
  change('post', `/sales-leads/${salesLeadId}/assigning`, { userIds });

/** Clears the count that the list of workplaces shows for the current one. */
export const postCSNotifyCountReset = async () =>
  request(`/api/v3/store-notifies/${await storage.getStoreId()}/reset`, 'put');

// The team

export const getSalesStaffList = async () => listOf(await responseOf<SalesUserRecord[]>('get', '/users'));
/** Gives the whole reply, also one that refuses. */
export const getSalesUsers = () => call<SalesUserRecord[]>('get', '/users');
export const inviteSalesUsers = (body: { email: string }) => change('post', '/invitation', body);
export const deleteSalesUser = (userId: Id) => change('delete', `/users/${userId}`);
export const deleteSalesInvite = (invitationId: Id) => change('delete', `/invitation/${invitationId}`);

// Transcripts. For a call of a workplace that is not affiliated nothing is sent.

export const recordPath = (storeId: Id, leadId: Id, historyId: Id, recordId: Id) =>
  `/stores/${storeId}/leads/${leadId}/histories/${historyId}/record/${recordId}`;

/** What a call about such a workplace is rejected with, once the user has read it. */
export const notAffiliated = '요청하신 스토어에 대한 권한이 없습니다.';

async function demandAffiliated(storeId: Id): Promise<void> {
  const affiliated = await storage.getSalesAffiliatedStoreList();
  if (!affiliated?.includes(String(storeId))) await failWithAlert(notAffiliated);
}

export async function fetchTranscriptInfo(storeId: Id, leadId: Id, historyId: Id, recordId: Id) {
  await demandAffiliated(storeId);
  const path = `${recordPath(storeId, leadId, historyId, recordId)}/transcript`;
  return (await responseOf<CallTranscript>('get', path)) ?? ([] as never[] & CallTranscript);
}

/** `userId` is null for the customer. */
export async function saveSpeakerLabel(
  storeId: Id,
  leadId: Id,
  historyId: Id,
  recordId: Id,
  body: { key: string; userId: number | null },
) {
  await demandAffiliated(storeId);
  return change<SpeakerLabel>('post', `${recordPath(storeId, leadId, historyId, recordId)}/transcript/label`, body);
}

/** `index` is that of the chosen alternative, and left out for a typed text. */
export async function changeTranscript(
  storeId: Id,
  leadId: Id,
  historyId: Id,
  recordId: Id,
  body: { startTime: number; index?: number; transcript: string },
) {
  await demandAffiliated(storeId);
  return change('put', `${recordPath(storeId, leadId, historyId, recordId)}/transcript`, body);
}

export const SalesService = {
  getAffiliatedStoreIdList,
  getContactTrend,
  getRecentHistory,
  getCalls,
  getCallBackList,
  getContactList,
  getContactDetail,
  getLeadList,
  getLeadDetail,
  getHistoryList,
  patchLead,
  postLeadTag,
  deleteLeadTag,
  getAssigningList,
  postLeadAssign,
  postCSNotifyCountReset,
  getSalesStaffList,
  getSalesUsers,
  inviteSalesUsers,
  deleteSalesUser,
  deleteSalesInvite,
  fetchTranscriptInfo,
  saveSpeakerLabel,
  changeTranscript,
};
