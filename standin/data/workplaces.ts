/** The workplaces that the accounts find when they sign in, each with its people. */
import { day } from './calendar';
import { person, type Person } from './people';
import { chanceFrom } from './random';
import { retired, staffMember, weekly, type StaffMember } from './staff';
import { store, type Store } from './stores';

/**
 * Each builder below returns one of these. The shared world flattens the people and staff of all
 * workplaces into tables keyed by user id and by workplace plus user id, where a later row
 * replaces an earlier one with the same key. The account holders come first in the people table,
 * so a workplace that listed 1001 among its people would replace that holder's record.
 */
interface Workplace {
  store: Store;
  people: Person[];
  staff: StaffMember[];
}

/**
 * Kept as text because it serves as a key of `roles`. The number 1001 in `payrollUsers` and in
 * `accountHolders` means the same person.
 */
const owner = '1001';
const ownerAbroad = '1002';

/** A member of staff without terms of employment. */
const newcomer = { department: '', rank: '', employment_type: 0, position: 0, wage: 0, schedules: [] };

/** A café with six people, one of each kind, and others who come and go. */
function cafe(): Workplace {
  // Both the store and its staff rows take this id, since a member is filed under its own
  // `store_id`. It is also one of the two ids for which the shared world creates pay runs, so a
  // new number must be entered there too.
  const storeId = 101;
  const join = (userId: number, known: Partial<StaffMember>) => staffMember(storeId, userId, known);
  // The order matters: the statements after the list reach members by index. A row inserted above
  // 2005 would move those settings to somebody else, so new people belong at the end.
  const staff = [
    join(2001, { department: '매장', rank: '점장', join_date: day(-1200), contract_id: 301 }),
    join(2002, { department: '매장', rank: '바리스타', join_date: day(-420), contract_id: 302 }),
    join(2003, {
      department: '매장',
      rank: '바리스타',
      employment_type: 2,
      position: 1,
      schedules: weekly('13:00', '18:00', [1, 3, 5]),
      join_date: day(-200),
    }),
    join(2004, {
      department: '주방',
      rank: '주방 보조',
      employment_type: 3,
      position: 2,
      schedules: weekly('08:00', '17:00', [0, 6]),
      contract_period: 12,
      join_date: day(-75),
    }),
    join(2005, { department: '주방', rank: '제빵사', join_date: day(-640), contract_id: 303 }),
    join(2006, { ...newcomer, join_date: day(-12), pay: null }),
    join(2007, { department: '매장', rank: '바리스타', status: retired, join_date: day(-700), retire_date: day(-40) }),
    join(2008, {
      department: '주방',
      rank: '주방 보조',
      position: 1,
      employment_type: 2,
      status: retired,
      join_date: day(-500),
      retire_date: day(-95),
    }),
    join(2011, { ...newcomer, status: 1 }),
    join(2012, { ...newcomer, status: 1 }),
    join(2013, { ...newcomer, status: 4 }),
    join(2014, { rank: '바리스타', status: 5 }),
    join(2015, { ...newcomer, status: 7 }),
    join(2016, { rank: '바리스타', status: 9 }),
  ];
  // Index 0 is 2001 and index 2 is 2003. The `!` holds only while these members have a pay record;
  // if one were given `pay: null`, as 2006 is, building the world would throw.
  staff[0]!.pay!.isPayrollAdmin = true;
  staff[2]!.pay!.accountStatus = 0;
  // Index 4 is 2005. Merging keeps the other fields of the contract. The leave runs from day -20
  // to day 40, so day 0 always falls within it, whenever the world is built.
  Object.assign(staff[4]!.pay!.contract, {
    employmentStatus: 'LEAVE',
    leaveDates: { startDate: day(-20), endDate: day(40), leaveReason: '' },
  });
  return {
    store: store({
      store_id: storeId,
      store_name: '한빛카페',
      company_id: 12,
      roles: { [owner]: 4, 2001: 32, 2002: 8 },
      payrollUsers: [1001, 2001],
      notify_count: 3,
      applicants: [
        {
          storeApplicantsId: 1,
          applicantName: '표새롬',
          applicantMessage:
            '안녕하세요. 카페에서 2년 동안 일했습니다.\n주말과 평일 오전 모두 가능하고, 라테 아트와 재고 관리를 맡아 보았습니다. 가까운 곳에 살고 있습니다.',
          applicantResumeUrl: '{web}/resume1.pdf',
          applicantPhone: '010-5550-2101',
          applicantEmail: 'applicant1@kelvo.example',
        },
        {
          storeApplicantsId: 2,
          applicantName: '도하늘',
          applicantMessage: '주말 근무를 희망합니다.',
          applicantResumeUrl: '{web}/resume2.pdf',
          applicantPhone: '010-5550-2102',
          applicantEmail: '',
        },
      ],
      devices: [
        { device_id: 1, device_key: 'hanbit-cafe', device_type: 'WiFi' },
        { device_id: 3, device_key: 'KELVO-0288', device_type: 'BEACON_SK' },
      ],
      profile: {
        storeProfileId: 'hanbitcafe',
        storeProfileDescription: '직접 볶은 원두와 아침에 구운 빵이 있는 동네 카페입니다.',
        storeProfileSearchEnabled: true,
        storeHomepage: 'https://hanbit.kelvo.example',
        storeProfileViews: 1284,
        latitude: '37.556000',
        longitude: '126.923000',
        images: [
          { storeProfileImageId: 1, imageUrl: '{web}/shop.jpg', imageSequence: 0, imageType: 'profile' },
          { storeProfileImageId: 2, imageUrl: '{web}/shop.jpg', imageSequence: 1, imageType: 'thumbnail' },
        ],
      },
    }),
    people: staff.map(({ user_id }) => person(user_id)),
    staff,
  };
}

/** A chain with three hundred people in employment, and others who have left or are joining. */
function chain(): Workplace {
  // This id, like 101, is picked by the shared world for pay runs.
  const storeId = 201;
  // All draws of this function come from this one source, and `person` receives it as well once
  // the staff list is complete. A draw added or moved in between shifts what the later ones get.
  const chance = chanceFrom(7);
  const departments = ['영업부', '물류팀', '고객지원', '매장운영', '구매팀'];
  const ranks = ['사원', '주임', '대리', '과장', '매니저'];
  // The night shift ends at 30:00, six in the morning of the next day. Counting on past 24 keeps
  // the end later than the start: 30 - 22 gives eight hours.
  const hours = [weekly(), weekly('07:00', '16:00'), weekly('14:00', '23:00'), weekly('22:00', '30:00', [1, 2, 4, 5])];
  // What the caller knows is spread last and wins over the drawn values. A newcomer therefore
  // loses the drawn department, rank and schedules but keeps the drawn `join_date`.
  const hire = (userId: number, known: Partial<StaffMember>) => {
    // Repeated entries weight the draw: of the six, three are 3, two are 1 and one is 2.
    const position = chance.pick([1, 1, 2, 3, 3, 3]);
    return staffMember(storeId, userId, {
      department: chance.pick(departments),
      rank: chance.pick(ranks),
      employment_type: chance.pick([1, 1, 2, 3]),
      position,
      schedules: chance.pick(hours),
      join_date: day(-chance.between(5, 1500)),
      ...known,
    });
  };
  // `known` is called anew for each person, before the draws in `hire`, so everyone gets dates or
  // a status of their own. Ids run on from `first`: 3001 to 3300, 3401 to 3440 and 3501 to 3512.
  // The ranges must not overlap, or the later member would replace the earlier one in the world's
  // table.
  const series = (count: number, first: number, known: () => Partial<StaffMember> = () => ({})) =>
    Array.from({ length: count }, (_, index) => hire(first + index, known()));
  // Both dates hang on the same `daysAgo`, so nobody leaves before joining. With draws of 10 and
  // 60 the person joined on day -70 and retired on day -10.
  const leave = () => {
    const daysAgo = chance.between(3, 300);
    return { status: retired, retire_date: day(-daysAgo), join_date: day(-daysAgo - chance.between(60, 900)) };
  };
  const staff = [
    ...series(300, 3001),
    ...series(40, 3401, leave),
    ...series(12, 3501, () => ({ ...newcomer, status: chance.pick([1, 4, 5, 7, 9]) })),
  ];
  // The managers 3001 to 3003 are ids from the first series. A role holder needs a person record,
  // because the list of managers reads the name and picture from there.
  return {
    store: store({
      store_id: storeId,
      store_name: '다온마트 본점',
      company_id: 7,
      store_phone: '8225550200',
      roles: { [owner]: 6, 3001: 16, 3002: 32, 3003: 8 },
      devices: [{ device_id: 2, device_key: 'KELVO-0417', device_type: 'BEACON_SK' }],
    }),
    people: staff.map(({ user_id }) => person(user_id, {}, chance)),
    staff,
  };
}

/** A bakery in New York that belongs to the account abroad. */
function bakeryAbroad(): Workplace {
  // Only 4001 differs from the other three, in rank, position and wage, and it alone of the four
  // has a role in the store.
  const storeId = 401;
  const staff = [4001, 4002, 4003, 4004].map((userId) =>
    staffMember(storeId, userId, {
      department: 'Bakery',
      rank: userId === 4001 ? 'Manager' : 'Baker',
      position: userId === 4001 ? 3 : 1,
      wage: userId === 4001 ? 52_000 : 18,
    }),
  );
  // The time zone has an effect beyond display: a retirement date sent to this workplace is turned
  // into a calendar day on New York's clock.
  return {
    store: store({
      store_id: storeId,
      store_name: 'Maple Street Bakery',
      timezone_id: 'America/New_York',
      store_phone: '12125550140',
      country_code: 'US',
      city_code: 0,
      city_name: 'NY',
      city_detail: 'New York',
      city_detail_code: 0,
      detail_address: '14 Juniper Street',
      detail_address2: '',
      postal_code: '10001',
      roles: { [ownerAbroad]: 4, 4001: 32 },
    }),
    people: staff.map(({ user_id }) => person(user_id, { country_code: 'US' })),
    staff,
  };
}

/** A workplace without staff of its own here. */
const module = (known: Parameters<typeof store>[0]): Workplace => ({ store: store(known), people: [], staff: [] });

/**
 * The id has to be unique only within one store, where it is looked up. A second invitation in the
 * same list must override the 1, as the one with id 2 does below; otherwise a lookup would stop at
 * the first.
 */
const invitation = (email: string, roleId: number) => ({ invitationCodeId: 1, email, roleId, isExpired: false });

/**
 * The account 1001 meets different rights here: 4 or 6 in most places, 8 in 301, 16 in 302 and
 * none in 303, where an invitation to its e-mail address is waiting. Store ids must be unique, and
 * a `company_id` given here should match a company in the shared world.
 */
export function createWorkplaces(): Workplace[] {
  // 5001 runs this shop and has roles in 302 and 303, yet is no member of staff. Its person record
  // stands here once for all three. The lists given after the spread replace the empty ones from
  // `module`.
  const florist = 301;
  return [
    cafe(),
    module({
      store_id: 102,
      store_name: '한빛카페 재무',
      module_type: 'EXPENSE',
      company_id: 12,
      roles: { [owner]: 4, 2001: 16, 2002: 32, 2005: 8 },
      invitations: [
        invitation('accountant@kelvo.example', 8),
        { ...invitation('partner@kelvo.example', 34), invitationCodeId: 2, isExpired: true },
      ],
    }),
    chain(),
    module({
      store_id: 202,
      store_name: '다온마트 재무',
      module_type: 'EXPENSE',
      company_id: 7,
      roles: { [owner]: 6 },
    }),
    module({
      store_id: 203,
      store_name: '다온마트 영업',
      module_type: 'SALES',
      company_id: 7,
      notify_count: 120,
      roles: { [owner]: 6, 3001: 16 },
      invitations: [
        { invitationCodeId: 2031, email: 'sales.head@kelvo.example', roleId: 16, isExpired: false },
        { invitationCodeId: 2032, email: 'sales.deputy@kelvo.example', roleId: 16, isExpired: true },
      ],
    }),
    {
      ...module({ store_id: florist, store_name: '푸른꽃집', roles: { [owner]: 8, 5001: 4 } }),
      people: [person(5001), person(5002)],
      staff: [staffMember(florist, 5002, { rank: '플로리스트', join_date: day(-90) })],
    },
    module({ store_id: 302, store_name: '푸른콜센터', module_type: 'QUENDRIX', roles: { [owner]: 16, 5001: 4 } }),
    module({
      store_id: 303,
      store_name: '온누리상사 재무',
      module_type: 'EXPENSE',
      roles: { 5001: 4 },
      invitations: [invitation('owner@kelvo.example', 16)],
    }),
    bakeryAbroad(),
  ];
}

/**
 * The e-mail address of 1001 must stay equal to the one invited to 303, since joining matches on
 * it. 1003 has no role in any workplace, which gives an account that starts with nothing.
 */
export const accountHolders = (): Person[] => [
  person(1001, { username: 'owner', first_name: '가람', last_name: '한', email: 'owner@kelvo.example' }),
  person(1002, { first_name: 'June', last_name: 'Ashdown', email: 'june@kelvo.example', country_code: 'US' }),
  person(1003, { first_name: '새미', last_name: '문', email: '' }),
];
