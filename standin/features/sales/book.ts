/** The leads of a sales workplace, with their contacts, histories and call-backs. All of them are made up. */
import type {
  CallBackSchedule,
  SalesContactRecord,
  SalesHistoryEntry,
  SalesLeadTag,
} from '#/features/sales/service/records';
import { hour, minute } from '../../data/calendar';
import { person, fullName } from '../../data/people';
import type { Chance } from '../../data/random';
import { midnightInSeoul, officeTimes } from './officeTimes';

export interface SalesUser {
  userId: number;
  firstName: string;
  lastName: string;
  email: string;
  picture: string;
  invitationId: number;
  isPending: boolean;
}

/**
 * `createdAt` is required here, because sorting, the trend and the dating of contacts all rely on
 * it.
 */
export interface HistoryEntry extends SalesHistoryEntry {
  createdAt: number;
  isInbound?: boolean;
}

/**
 * `contactId` is null for a lead without a contact, whose `subject` is then the phone number.
 */
export interface Lead {
  salesLeadId: number;
  subject: string;
  description: string;
  phone: string;
  contactId: number | null;
  tagIds: number[];
  userIds: number[];
  spam: boolean;
  isNew: boolean;
  inboundRoute: string;
  /** The newest first. */
  histories: HistoryEntry[];
}

/**
 * `startTime` is the planned time. `callbackStartDateTime` is null where no call has been made.
 */
export interface CallBack extends Pick<CallBackSchedule, 'scheduleType' | 'memo' | 'callbackStartDateTime'> {
  leadId: number;
  userId: number;
  startTime: number;
}

/** What one sales workplace keeps. */
export interface SalesBook {
  users: SalesUser[];
  tags: SalesLeadTag[];
  contacts: (SalesContactRecord & { createdAt: number })[];
  leads: Lead[];
  callBacks: CallBack[];
}

/**
 * The family name comes first and without a space, as is usual in Korean.
 */
export const nameOf = ({ lastName, firstName }: SalesUser) => lastName + firstName;

const companies = ['새솔식품', '누리유통', '한결상사', '도담푸드', '마루물산', '라온케이터링'];
const tags = [
  ['견적요청', '#007dff'],
  ['재구매', '#14a85a'],
  ['대량주문', '#ff9a18'],
  ['보류', '#6e7883'],
] as const;
const memos = [
  '다음 주 화요일에 샘플을 보내기로 함',
  '단가 조정 요청, 팀장님과 상의 필요',
  '납품 일정은 매월 둘째 주 희망',
];
const inquiries = [
  '정기 납품이 가능한지 문의드립니다.',
  '샘플을 먼저 받아볼 수 있을까요?',
  '최소 주문 수량이 궁금합니다.',
  '토요일에도 배송이 되나요?',
  '행사용 도시락 재료 견적을 부탁드립니다.',
  '월말에 한 번에 결제할 수 있나요?',
  '원산지 증명서를 보내주세요.',
];
const day = 24 * hour;
/**
 * A lead and the contact at the same index get the same number from this, which keeps the two in
 * agreement.
 */
const phoneOf = (index: number) => `010-5551-${String(1000 + index)}`;

/**
 * Ids leave room for 100 per store: store 3 has 307, 314, 321, 328 and 335. The fifth user is
 * still pending, and `createLead` and `createCallBacks` rely on the first four not being so.
 */
function createUsers(storeId: number): SalesUser[] {
  return [1, 2, 3, 4, 5].map((number) => {
    const userId = storeId * 100 + number * 7;
    const { first_name: firstName, last_name: lastName } = person(userId + number * 2, {
      last_name: '서윤오권안'[number - 1],
    });
    const picture = number % 2 ? `staff-${userId}.svg` : '';
    return {
      userId,
      firstName,
      lastName,
      email: `sales${number}@kelvo.example`,
      picture,
      invitationId: userId + 1,
      isPending: number === 5,
    };
  });
}

/**
 * The optional fields are missing at different intervals, so that gaps show up one at a time as
 * well as together. `createdAt` is only a start value that `dateEntries` replaces.
 */
function createContact(storeId: number, index: number, chance: Chance, now: number): SalesBook['contacts'][number] {
  return {
    salesStoreContactId: storeId * 1000 + index,
    salesStoreId: storeId,
    name: fullName(person(index, {}, chance)),
    company: companies[index % companies.length],
    department: index % 4 === 3 ? null : chance.pick(['구매팀', '총무팀', '영업부']),
    position: index % 5 === 4 ? null : chance.pick(['대리', '과장', '팀장', '대표']),
    phone: index % 9 === 8 ? null : phoneOf(index),
    email: index % 7 === 6 ? null : `customer${index}@kelvo.example`,
    profileImageUri: index % 3 ? '' : `contact-${index}.svg`,
    createdAt: now,
  };
}

/** Ten entries in a row show every kind. */
function contentOf(kind: number, id: number, phone: string): Partial<HistoryEntry> {
  // The direction follows from the id, so about a third of the calls are inbound. The missed call
  // below sets its own.
  const call = (durationSecond: number) => ({
    type: 'TEL' as const,
    receivePhone: phone,
    durationSecond,
    isInbound: id % 3 === 0,
  });
  const fileName = `통화녹음 ${id}.wav`;
  const record = (fileUploadStatus: number, transcriptStatus: number) => ({
    recordId: id,
    fileName,
    fileUploadStatus,
    transcriptStatus,
    mobileStoragePath: `/Recordings/Call/${fileName}`,
  });
  // Offsets must stay below 10, or the file ids would run into those of the next entry.
  const file = (offset: number, name: string, attachFileType = 'FILE') => ({
    attachFileId: id * 10 + offset,
    fileName: name,
    attachFileType,
  });
  const kinds: (() => Partial<HistoryEntry>)[] = [
    () => ({ ...call(48), record: record(1, 2) }),
    () => ({ type: 'MEMO', body: memos[id % memos.length] }),
    () => ({
      type: 'SMS',
      receivePhone: phone,
      body: '요청하신 단가표를 보내드립니다. 확인 후 연락 부탁드립니다.',
      attachFiles: [file(1, '단가표.csv')],
    }),
    () => ({
      type: 'EMAIL',
      subject: '견적서를 보내드립니다',
      receivedEmail: 'customer@kelvo.example',
      attachFiles: [file(1, '견적서.csv'), file(2, 'logo.png', 'INLINE')],
    }),
    () => ({ ...call(0), missedCall: true, isInbound: true }),
    () => ({ ...call(6), record: record(1, 0) }),
    () => ({ ...call(95), record: record(0, 0) }),
    () => ({ type: 'INQUIRY', body: inquiries[id % inquiries.length] }),
    () => call(3725),
    () => ({ ...call(125), record: record(1, 2) }),
  ];
  // The kind wraps after ten: for lead 0 the entries at places 4 and 14 are both missed calls.
  return kinds[kind % kinds.length]!();
}

/** The first leads have a history of several pages, of exactly one, and of one entry less. */
const longHistories = [120, 50, 49];

/**
 * Reads users, tags and contacts from `book`, so these must be filled before the first lead is
 * made.
 */
function createLead(storeId: number, index: number, book: SalesBook, chance: Chance, now: number): Lead {
  const salesLeadId = storeId * 1000 + index + 1;
  // Every sixth lead, from index 5, has no contact, and neither has one beyond the end of the
  // contact list.
  const contact = index % 6 === 5 ? undefined : book.contacts[index];
  // Pending users have not joined yet, so they neither write entries nor look after leads.
  const staff = book.users.filter(({ isPending }) => !isPending);
  const phone = phoneOf(index);
  // Only their order counts: `dateEntries` gives them their times.
  let at = now - index * 4 * hour;
  // Starts with the newest entry and goes back 2 to 90 hours at each step, which gives the order
  // that `Lead.histories` promises.
  const histories = Array.from({ length: longHistories[index] ?? chance.between(1, 6) }, (_, place): HistoryEntry => {
    const author = chance.pick(staff);
    const historyId = salesLeadId * 1000 + place;
    if (place > 0) at -= chance.between(2, 90) * hour;
    // Adding the lead's index starts each lead at another kind, so that even short histories
    // differ.
    const content = contentOf(index + place, historyId, phone);
    return {
      storeId,
      leadId: salesLeadId,
      historyId,
      createdAt: at,
      createdUserId: author.userId,
      createdUserName: nameOf(author),
      createdUserProfileImg: author.picture,
      ...content,
    };
  });
  // Tags and users vary with the index so that none, one and several all occur. Index 0 has two
  // tags, index 1 only the fourth and index 2 none. The spam leads, index 5, 17 and so on, are
  // among those without a contact.
  return {
    salesLeadId,
    subject: contact?.name ?? phone,
    description: index % 2 ? '' : '식자재 정기 납품 상담. 월 2회 배송을 희망합니다.',
    phone,
    contactId: contact?.salesStoreContactId ?? null,
    tagIds: book.tags.filter((_, place) => (index + place) % 4 < 2 - (index % 3)).map(({ tagId }) => tagId),
    userIds: staff.slice(0, [2, 1, 0, 3][index % 4]).map(({ userId }) => userId),
    spam: index % 12 === 5,
    isNew: index < 2,
    inboundRoute: ['QUENDRIX', 'FLOATING', 'QUENDRIX', 'MARKETING_APP', '', 'MARKETING_WEB'][index % 6]!,
    histories,
  };
}

/** Moves the entries into office hours in their order. A contact dates from its lead's first entry, if it has a lead. */
function dateEntries({ leads, contacts }: SalesBook, chance: Chance, now: number): void {
  // The list is new but holds the same entry objects, so the times set below reach the leads.
  const entries = leads.flatMap(({ histories }) => histories).sort((one, other) => other.createdAt - one.createdAt);
  // One time per entry, handed out by rank. The times must come newest first, or the histories
  // would lose their order.
  const times = officeTimes(entries.length, now, chance);
  entries.forEach((entry, place) => {
    entry.createdAt = times[place]!;
    // An entry is created when the call ends, so the start lies the duration before it: 125
    // seconds are 125,000 ms.
    if (entry.type === 'TEL') entry.callStartDatetime = entry.createdAt - (entry.durationSecond ?? 0) * 1000;
  });
  // Contacts without a lead take every twelfth time, so they spread over the same period, and
  // `now` once the times run out.
  let withoutLead = 0;
  for (const contact of contacts) {
    const lead = leads.find(({ contactId }) => contactId === contact.salesStoreContactId);
    // The 20 seconds put the contact just before the entry it is dated from.
    contact.createdAt = (lead?.histories.at(-1)?.createdAt ?? times[withoutLead++ * 12] ?? now) - 20_000;
  }
}

/** From two months ago to two months ahead, in Seoul's office hours. */
function createCallBacks({ leads, users }: SalesBook, chance: Chance, now: number): CallBack[] {
  // Nine in the morning in Seoul today, from which the offsets below count.
  const nineToday = midnightInSeoul(now) + 9 * hour;
  return Array.from({ length: 40 }, (_, index) => {
    // Two call-backs every six days: index 0 is 60 days back, index 20 today and index 39, with
    // its two extra days, 56 days ahead. The draw adds half hours to nine o'clock, so 17 gives
    // 17:30.
    const startTime =
      nineToday +
      (Math.floor(index / 2) * 6 - 60 + (index % 4 === 3 ? 2 : 0)) * day +
      chance.between(0, 17) * 30 * minute;
    // Needs at least one lead, as the index is taken modulo their number. Only the first four
    // users are given call-backs, since the fifth is pending. One planned more than an hour ago
    // counts as made seven minutes late, except every third, which stays open.
    return {
      leadId: leads[index % leads.length]!.salesLeadId,
      userId: users[index % 4]!.userId,
      scheduleType: 1,
      startTime,
      memo: chance.pick(['견적 회신', '샘플 확인', '계약 조건 협의', '']),
      callbackStartDateTime: startTime + hour < now && index % 3 ? startTime + 7 * minute : null,
    };
  });
}

/**
 * The steps share one `chance`, so an extra draw in one of them changes what all later ones get.
 */
export function createBook(storeId: number, counts: { leads: number; contacts: number }, chance: Chance): SalesBook {
  // Taken once and passed on, so that all parts of the book agree on the present.
  const now = Date.now();
  const book: SalesBook = {
    users: createUsers(storeId),
    tags: tags.map(([tagName, color], index) => ({ tagId: storeId * 10 + index, tagName, color })),
    contacts: Array.from({ length: counts.contacts }, (_, index) => createContact(storeId, index, chance, now)),
    leads: [],
    callBacks: [],
  };
  book.leads = Array.from({ length: counts.leads }, (_, index) => createLead(storeId, index, book, chance, now));
  book.callBacks = createCallBacks(book, chance, now);
  // Runs last, as it needs the leads and their entries, and it overwrites the provisional times of
  // entries and contacts.
  dateEntries(book, chance, now);
  return book;
}
