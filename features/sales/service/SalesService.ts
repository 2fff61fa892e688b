/**
 * The sales module's client. This back end refuses with an ordinary reply, which is no failure here: a refusal gives an
 * empty list, null or false, and callers must not take that for done.
 */
import type { Id } from '#/api/clients/endpoint';
import { getAffiliatedStoreIdList, salesStorePath } from '#/api/clients/sales';
import type { RequestMethod } from '#/api/reply';
import { request, salesAPI } from '#/api/request';
import { popScene } from '#/core/scenes';
import { listOf } from '#/core/serverValues';
import { AuthService } from '#/core/storage/AuthService';
import { currentStoreId } from '#/core/storage/currentIds';
import { tell } from '#/ui/alerts';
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

async function isDone(method: RequestMethod, path: string, body?: object): Promise<boolean> {
  return (await call(method, path, body)).success === true;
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
  isDone('patch', `/sales-leads/${salesLeadId}`, body);

export async function postLeadTag(tagName: string, color: string = Palette.deepSkyBlue): Promise<SalesLeadTag | []> {
  return (await responseOf<SalesLeadTag>('post', '/tags', { tagName, color })) ?? [];
}

export const deleteLeadTag = (tagId: Id) => isDone('delete', `/tags/${tagId}`);

/** Null for a refusal: an empty list would pass for "nobody", and be saved as that. */
export async function getAssigningList(salesLeadId: Id) {
  type Assigning = { salesLeadAssignStaffs?: { userId: number }[] };
  const { success, response } = await call<Assigning>('get', `/sales-leads/${salesLeadId}/assigning`);
  return success === true ? listOf(response?.salesLeadAssignStaffs) : null;
}

/** An empty list leaves the lead without an assignee. */
export const postLeadAssign = (salesLeadId: Id, userIds: number[]) =>
  isDone('post', `/sales-leads/${salesLeadId}/assigning`, { userIds });

/** Clears the count that the list of workplaces shows for the current one. */
export const postCSNotifyCountReset = async () =>
  request(`/api/v3/store-notifies/${await storage.getStoreId()}/reset`, 'put');

// The team. All but the staff list give the whole reply, also one that refuses.

export const getSalesStaffList = async () => listOf(await responseOf<SalesUserRecord[]>('get', '/users'));
export const getSalesUsers = () => call<SalesUserRecord[]>('get', '/users');
export const inviteSalesUsers = (body: { email: string }) => call('post', '/invitation', body);
export const deleteSalesUser = (userId: Id) => call('delete', `/users/${userId}`);
export const deleteSalesInvite = (invitationId: Id) => call('delete', `/invitation/${invitationId}`);

// Transcripts. For a call of a workplace that is not affiliated nothing is sent, and the result is undefined.

export const recordPath = (storeId: Id, leadId: Id, historyId: Id, recordId: Id) =>
  `/stores/${storeId}/leads/${leadId}/histories/${historyId}/record/${recordId}`;

async function mayOpenRecordsOf(storeId: Id): Promise<boolean> {
  if ((await storage.getSalesAffiliatedStoreList())?.includes(String(storeId))) return true;
  void tell('요청하신 스토어에 대한 권한이 없습니다.').then(() => popScene());
  return false;
}

export async function fetchTranscriptInfo(storeId: Id, leadId: Id, historyId: Id, recordId: Id) {
  if (!(await mayOpenRecordsOf(storeId))) return undefined;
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
  if (!(await mayOpenRecordsOf(storeId))) return undefined;
  return responseOf<SpeakerLabel>('post', `${recordPath(storeId, leadId, historyId, recordId)}/transcript/label`, body);
}

/** `index` is that of the chosen alternative, and left out for a typed text. */
export async function changeTranscript(
  storeId: Id,
  leadId: Id,
  historyId: Id,
  recordId: Id,
  body: { startTime: number; index?: number; transcript: string },
) {
  if (!(await mayOpenRecordsOf(storeId))) return undefined;
  return responseOf<object>('put', `${recordPath(storeId, leadId, historyId, recordId)}/transcript`, body);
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
