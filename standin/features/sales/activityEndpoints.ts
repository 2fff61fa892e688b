/** The figures of the sales home, counted from the leads' histories. */
import type { SalesActivityRecord } from '#/features/sales/service/records';
import { hour } from '../../data/calendar';
import { signed } from '../../endpoint';
import { nameOf, type SalesBook } from './book';
import { bookOf, entriesOf, pageOf, salesPath } from './lookups';

type Activity = SalesActivityRecord & { createdAt: number };

const trendDays = 10;
/**
 * Numbers the days since 1970, with midnight in Seoul as the border. 15:00 UTC is already the next
 * day there: (15 + 9) / 24 = 1.
 */
const dayInSeoul = (time: number) => Math.floor((time + 9 * hour) / (24 * hour));

/**
 * The order fills the placeholders of `messageFormat`: the member is {0}, the customer {1}.
 */
const messageArgs = (member: string, customer: string): Activity['messageArgs'] => [
  { value: member, style: 'bold', color: null },
  { value: customer, style: 'color', color: '#007dff' },
];

/**
 * Only memos and answered calls of the leads count as activities, along with one entry per
 * contact. Missed calls, texts, mails and inquiries are left out.
 */
function activitiesOf({ leads, contacts, users }: SalesBook): Activity[] {
  const ofLeads = leads.flatMap(({ salesLeadId, subject, histories }) =>
    histories
      .filter(({ type, missedCall }) => type === 'MEMO' || (type === 'TEL' && !missedCall))
      .map((entry): Activity => ({
        activityType: entry.type === 'TEL' ? 'CALL' : 'MEMO',
        salesLeadId,
        messageFormat:
          entry.type === 'TEL' ? '{0} 님이 {1} 님과 통화했습니다.' : '{0} 님이 {1} 님의 메모를 남겼습니다.',
        messageArgs: messageArgs(entry.createdUserName ?? '', subject),
        createdAt: entry.createdAt,
        durationSecond: entry.durationSecond ?? null,
        profileImg: entry.createdUserProfileImg,
      })),
  );
  // Contacts do not say who added them, so the first user stands for all. Without users a general
  // word takes the name's place.
  const [keeper] = users;
  const ofContacts = contacts.map(({ name, createdAt }): Activity => ({
    activityType: 'CONTACT',
    salesLeadId: 0,
    messageFormat: '{0} 님이 {1} 님을 연락처에 추가했습니다.',
    messageArgs: messageArgs(keeper ? nameOf(keeper) : '담당자', name ?? ''),
    createdAt,
    durationSecond: null,
    profileImg: keeper?.picture,
  }));
  // The two lists are merged newest first here, before `pageOf` takes its page, so that pages
  // follow time across both kinds.
  return [...ofLeads, ...ofContacts].sort((one, other) => other.createdAt - one.createdAt);
}

export const activityEndpoints = [
  signed('GET', `${salesPath}/activities`, (call) => ({ response: pageOf(activitiesOf(bookOf(call)), call) })),
  signed('GET', `${salesPath}/trend`, (call) => {
    const days = entriesOf(bookOf(call)).map(({ createdAt }) => dayInSeoul(createdAt));
    // The ten days include today: if today is day 20000, the first is 19991 and index 9 is today.
    const first = dayInSeoul(Date.now()) - trendDays + 1;
    // A book without entries gives an empty list, not ten zeros. Days without entries in a book
    // that has some do count as 0.
    const trends = Array.from({ length: days.length > 0 ? trendDays : 0 }, (_, index) => ({
      count: days.filter((day) => day === first + index).length,
    }));
    return { response: { trends } };
  }),
  signed('GET', `${salesPath}/calls`, (call) => {
    const calls = entriesOf(bookOf(call)).filter(({ type }) => type === 'TEL');
    // Missed calls are taken out before the direction is counted, since they are marked inbound as
    // well. Inbound, outbound and missed then add up to all calls: of 10 with 2 missed and 3
    // inbound, 5 are outbound. `recorded` overlaps with them and is no part of the sum.
    const answered = calls.filter(({ missedCall }) => !missedCall);
    const inbound = answered.filter(({ isInbound }) => isInbound).length;
    const recorded = calls.filter(({ record }) => record).length;
    return {
      response: { inbound, outbound: answered.length - inbound, missed: calls.length - answered.length, recorded },
    };
  }),
];
