/** Leads with their tags and assignees, contacts and call-backs. */
import type { CallBackSchedule, SalesLeadRecord } from '#/features/sales/service/records';
import { hour } from '../../data/calendar';
import { refuse, signed, type Call } from '../../endpoint';
import { managedStore, storeOf } from '../../lookups';
import { nameOf, type Lead, type SalesBook } from './book';
import { bookOf, contactOf, leadOf, pageOf, salesPath } from './lookups';

/**
 * Shifts the time by nine hours and prints it as UTC, so the digits are those of a clock in Seoul
 * while the closing Z no longer holds. Use only slices of the date and time: 20:00 UTC on 1 March
 * reads as 05:00 on 2 March.
 */
const inSeoul = (time: number) => new Date(time + 9 * hour).toISOString();

function personOf(book: SalesBook, lead: Lead) {
  const contact = contactOf(book, lead);
  return contact ? { name: contact.name, profileImageUri: contact.profileImageUri } : null;
}

/**
 * Tags and assignees are looked up by id in the order the lead holds them, and an id without a
 * match drops out instead of leaving a gap. The summary takes the first call as the latest, so
 * histories have to stay sorted newest first.
 */
function leadRecord(book: SalesBook, lead: Lead): SalesLeadRecord {
  const { salesLeadId, subject, description, spam, isNew, inboundRoute, histories } = lead;
  const calls = histories.filter(({ type }) => type === 'TEL');
  return {
    salesLeadId,
    subject,
    description,
    spam,
    isNew,
    inboundRoute,
    contact: personOf(book, lead),
    tags: lead.tagIds.flatMap((id) => book.tags.filter(({ tagId }) => tagId === id)),
    callCount: calls.length,
    memoCount: histories.filter(({ type }) => type === 'MEMO').length,
    recordCount: calls.filter(({ record }) => record).length,
    leadAssignStaffs: lead.userIds
      .flatMap((id) => book.users.filter(({ userId }) => userId === id))
      .map((user) => ({ name: nameOf(user), profileImageUri: user.picture })),
    latestHistorySummary: calls[0]
      ? `${inSeoul(calls[0].createdAt).slice(0, 16).replace('T', ' ')} ${calls[0].createdUserName}`
      : null,
  };
}

/**
 * An empty or blank keyword is contained in every string and so finds each row that has a text. A
 * null or undefined text never matches. Upper and lower case count as different.
 */
function isFound({ query }: Call, ...texts: (string | null | undefined)[]): boolean {
  const keyword = (query.get('keyword') ?? '').trim();
  return texts.some((text) => text?.includes(keyword));
}

/** Ids that a call sent, each of which must be known. */
function knownIds(sent: unknown, known: number[]): number[] {
  // An empty list passes and so clears the tags or assignees. Anything but a list is refused, as
  // is a list with a single unknown id.
  const areKnown = Array.isArray(sent) && sent.every((id) => known.includes(id));
  // Repeated ids collapse into the first: [5, 5, 7] is stored as [5, 7].
  return areKnown ? [...new Set<number>(sent)] : refuse(4400, '요청 내용을 확인해주세요.');
}

/**
 * Groups the call-backs under days written like 20270302. Such keys have a fixed length, so
 * comparing them as text also orders them by date, and both ends of the searched span are
 * included.
 */
function scheduleMap(call: Call) {
  const book = bookOf(call);
  const days: Record<string, { scheduleList: CallBackSchedule[] }> = {};
  // Sorts a copy, which leaves the book's own order alone and puts each day's list in order of
  // start. The two ids are split off here so that the spread below does not send them under these
  // names.
  for (const { leadId, userId, ...callBack } of [...book.callBacks].sort((a, b) => a.startTime - b.startTime)) {
    const day = inSeoul(callBack.startTime).slice(0, 10).replaceAll('-', '');
    const lead = book.leads.find(({ salesLeadId }) => salesLeadId === leadId);
    // A call-back whose lead is no longer in the book is left out, since the contact and phone
    // come from the lead.
    if (!lead || day < call.query.get('searchStartDate')! || day > call.query.get('searchEndDate')!) continue;
    const user = book.users.find((one) => one.userId === userId);
    (days[day] ??= { scheduleList: [] }).scheduleList.push({
      ...callBack,
      contact: personOf(book, lead),
      leadPhone: lead.phone,
      profileImg: user?.picture,
      username: user && nameOf(user),
      salesStoreLeadId: leadId,
    });
  }
  return days;
}

const leadPath = `${salesPath}/sales-leads/:leadId`;

export const leadEndpoints = [
  signed('PUT', '/api/v3/store-notifies/:storeId/reset', (call) => {
    storeOf(call, call.ids.storeId).notify_count = 0;
  }),
  signed('GET', `${salesPath}/sales-leads`, (call) => {
    const book = bookOf(call);
    // Filters before paging, so page numbers count matches and not all leads. The company comes
    // from the contact and may be missing.
    const found = book.leads.filter((lead) => isFound(call, lead.subject, contactOf(book, lead)?.company));
    return { response: { leads: pageOf(found, call).map((lead) => leadRecord(book, lead)) } };
  }),
  signed('GET', leadPath, (call) => {
    const lead = leadOf(call);
    // Opening a lead is what ends its being new. This comes before the record is built, so the
    // first answer already says false.
    lead.isNew = false;
    return { response: leadRecord(bookOf(call), lead) };
  }),
  signed('PATCH', leadPath, (call) => {
    // The left side is evaluated first, so the lookup through managedStore comes before the ids
    // are checked. If they are refused, nothing is assigned and the old tags stay.
    leadOf(call, managedStore).tagIds = knownIds(
      call.body.tagIds,
      bookOf(call).tags.map(({ tagId }) => tagId),
    );
  }),
  signed('GET', `${leadPath}/histories`, (call) => ({ response: { histories: pageOf(leadOf(call).histories, call) } })),
  signed('GET', `${leadPath}/assigning`, (call) => ({
    response: { salesLeadAssignStaffs: leadOf(call).userIds.map((userId) => ({ userId })) },
  })),
  signed('POST', `${leadPath}/assigning`, (call) => {
    leadOf(call, managedStore).userIds = knownIds(
      call.body.userIds,
      bookOf(call).users.map(({ userId }) => userId),
    );
  }),
  signed('POST', `${salesPath}/tags`, (call) => {
    const { tagName, color } = call.body;
    if (!tagName) refuse(4400, '태그 이름을 입력해주세요.');
    // The counter belongs to the world and also numbers invited users and their invitations, so
    // ids drawn from it do not repeat among them.
    const tag = { tagId: ++call.world.lastId, tagName, color };
    bookOf(call, managedStore).tags.push(tag);
    return { response: tag };
  }),
  signed('DELETE', `${salesPath}/tags/:tagId`, (call) => {
    const book = bookOf(call, managedStore);
    const gone =
      book.tags.find(({ tagId }) => tagId === Number(call.ids.tagId)) ?? refuse(4404, '태그를 찾을 수 없습니다.');
    book.tags = book.tags.filter((tag) => tag !== gone);
    // leadRecord would skip an unknown tag anyway, but the id is taken out here so that leads hold
    // no reference to a tag that is gone.
    for (const lead of book.leads) lead.tagIds = lead.tagIds.filter((id) => id !== gone.tagId);
  }),
  signed('GET', `${salesPath}/contacts`, (call) => {
    const found = bookOf(call).contacts.filter(({ name, company }) => isFound(call, name, company));
    return { response: { contacts: pageOf(found, call) } };
  }),
  signed('GET', `${salesPath}/contacts/:contactId`, (call) => {
    const contact = bookOf(call).contacts.find((one) => one.salesStoreContactId === Number(call.ids.contactId));
    return { response: contact ?? refuse(4404, '연락처를 찾을 수 없습니다.') };
  }),
  signed('GET', `${salesPath}/schedules`, (call) => ({ response: { memberInfo: { scheduleMap: scheduleMap(call) } } })),
];
