/**
 * Each kind of new record is made once although its answer gets lost, by an owner who reads what the app says, presses
 * again where that is offered, and then finds the record in its list.
 */
import type { Page, Request } from 'playwright-core';
import { onClock } from '../../../standin/data/calendar';
import { samplePicture } from '../../../standin/host/phone/pictures';
import type { StopName } from '../../../standin/tour/stop';
import { answerAlert, loseAnswer, noNetwork, openTourScene, prepareJourneys, standin } from '../../app';
import { fill, find, onTop, press, shown } from '../../onTop';
import { choice, fromProductsToIssue, goOnTo } from '../../steps/documents';
import { chooseSign, drawSignature, previewContract, scheduleMondays } from '../../steps/hiring';
import { pickAndGoOn } from '../../steps/expenseSources';
import { fillCompany } from '../../steps/partners';
import { cell, dayShift, openEditor } from '../../steps/scheduleEditor';
import { pickHoursLater } from '../../steps/workRecords';
import { openScenes } from '../../tour/reach';
import { closePopups, confirmAlerts, pressBackKey, untilQuiet } from '../../tour/steps';

prepareJourneys();
// Runs before every kind, though not every kind needs it: the leave of 2001 in workplace 101
// starts from zero, which 'the first balance of annual leave' depends on.
beforeEach(() =>
  standin.change({
    schedules: { tutorialRead: { 1001: true } },
    staff: { '101-2001': { leave: { use_type: 0, total_count: 0, now_count: 0 } } },
  }),
);

/**
 * Describes one test as data. The test opens `list`, runs `prepare`, presses `make` in order, does
 * so again where the buttons are still offered, goes back to `list`, looks for `shows` and expects
 * the count to be 1.
 */
interface Kind {
  /** Where the owner looks for the record. */
  list: StopName;
  /** Leads from there to the button that makes one. */
  prepare?: (page: Page) => Promise<unknown>;
  /** That button, and what confirms it. */
  make: (string | RegExp)[];
  /** What the list then shows, where there is one. */
  shows?: string | RegExp;
  /** How the address ends to which the record is sent. */
  path: string;
  /** The records that there are in the end. Without it each that was sent counts. */
  count?: (page: Page, sent: Request[]) => number | Promise<number>;
}

/**
 * Goes from the list of devices to the form for one kind; the radio's label must begin with
 * `kind`, and the button that leads on carries it too.
 */
async function chooseDevice(page: Page, kind: string): Promise<void> {
  await press(page, '추가하기');
  await find(page, 'radio', new RegExp(`^${kind}`)).click();
  await press(page, `${kind} 선택하기`);
}

/**
 * Each key is the name of a test. The loss of the answer is arranged before `prepare` runs, so
 * `path` has to be an ending that no earlier POST of the same test shares.
 */
const kinds: Record<string, Kind> = {
  'a work record added to a day': {
    list: 'staffWorkRecordAndCalendar:withoutTerms',
    // `nth` counts from zero, so this is the fourteenth entry without a shift. The clock-out is
    // picked from the clock-in: 9 hours and then 3 more give the 09:00 - 12:00 that the list must
    // show.
    async prepare(page) {
      await find(page, 'button', '일정없음').nth(13).click();
      await press(page, '추가하기');
      await pickHoursLater(page, /출근 시간/, 9);
      await pickHoursLater(page, /퇴근 시간/, 3);
    },
    make: ['저장'],
    shows: /09:00 - 12:00/,
    path: '/updateRollsList',
  },
  'a work record created on its own': {
    list: 'workRecordAndCalendar',
    // Goes back twelve hours from the time that the form offers, to reach the 09:00 that `shows`
    // expects.
    async prepare(page) {
      await press(page, '+ 근무기록 생성하기');
      await pickHoursLater(page, /출근 시간/, -12);
      await pickHoursLater(page, /퇴근 시간/, 3);
    },
    make: ['생성'],
    shows: /출근 09:00/,
    path: '/createRolls',
  },
  'a shift in the weekly schedule': {
    list: 'schedule',
    async prepare(page) {
      await openEditor(page);
      await cell(page, '조새별', '토').click();
      await press(page, dayShift);
      await untilQuiet(page);
    },
    make: ['저장', '확인'],
    shows: '주간',
    path: '/schedule/101/list',
    // Counts what the schedule shows, not the requests, and by the employee's name, since 주간 names
    // a shift that others may have too.
    count: (page) => find(page, 'button', /^조새별/).count(),
  },
  'the weekly pattern of terms': {
    list: 'staffInfo:employment',
    // The pattern that is there has to go before Mondays are entered; the list then shows a line
    // that begins with 월(.
    async prepare(page) {
      await press(page, '수정하기');
      await press(page, /일정 삭제$/);
      await scheduleMondays(page, '이나래');
    },
    make: ['수정하기'],
    shows: /^월\(/,
    path: '/schedule/101/contract',
  },
  'a labour contract': {
    list: 'staffInfo:employment',
    async prepare(page) {
      await press(page, '수정하기');
      await previewContract(page);
      await chooseSign(page, '도장');
    },
    make: ['서명하기'],
    shows: '근로계약서',
    path: '/store/101/contract',
  },
  'the first balance of annual leave': {
    list: 'staffInfo',
    // The 11 typed here is what `shows` looks for at the start of a text. The address ends in the
    // current year in Seoul, reckoned once when the file loads.
    async prepare(page) {
      await press(page, /잔여연차/);
      await fill(page, { 잔여연차: '11' });
    },
    make: ['저장'],
    shows: /^11/,
    path: `/annual-leave/${onClock('Asia/Seoul').year()}`,
  },
  'a pay run': {
    list: 'salaryTab',
    async prepare(page) {
      await press(page, '프로젝트 추가');
      await press(page, '다음');
      await page.getByRole('radio', { name: '이번달' }).click();
    },
    make: ['생성하기'],
    shows: '펼쳐보기(1/6)',
    path: '/payrolls',
  },
  'a correction of the tax': {
    list: 'salaryWithHolding',
    async prepare(page) {
      await press(page, '납부정보(금액/계좌) 수정하기');
      await fill(page, { 근로소득세: '1004500' });
    },
    make: ['저장'],
    shows: /1,004,500/,
    path: '/sum',
    // What is added for the delay is an entry of its own.
    count: (_page, sent) => sent.filter((entry) => entry.postData()?.includes('WITHHOLDING_DECLARE')).length,
  },
  'a Wi-Fi network to clock in with': {
    list: 'deviceManagement:none',
    // The button 등록하기 is pressed twice: here it leads to the step whose own 등록하기, in `make`, sends
    // the network.
    async prepare(page) {
      await chooseDevice(page, '와이파이');
      await press(page, '등록하기');
    },
    make: ['등록하기'],
    shows: 'hanbit-cafe-5G',
    path: '/registerWifi',
  },
  'a Bluetooth signal to clock in with': {
    list: 'deviceManagement:none',
    async prepare(page) {
      await chooseDevice(page, '블루투스');
      await press(page, '블루투스 신호 찾기');
      await press(page, 'Counter Speaker');
    },
    make: ['등록하기'],
    shows: 'Counter Speaker',
    path: '/devices/bluetooth',
  },
  'a beacon': {
    list: 'deviceManagement:none',
    async prepare(page) {
      await chooseDevice(page, '본트렐 출퇴근 기기');
      await fill(page, { 1234: '5550', 5678: '0101' });
    },
    make: [/^신청하기/],
    path: '/deviceApply',
  },
  'a post': {
    list: 'sendbirdChat',
    async prepare(page) {
      await press(page, '새로운 글을 남겨주세요.');
      await fill(page, { '글을 작성해 주세요.': '함께 읽어요' });
    },
    make: ['게시'],
    shows: '함께 읽어요',
    path: '/posts',
  },
  'a comment': {
    list: 'timeLineDetail',
    prepare: (page) => fill(page, { '답글을 입력해주세요.': '함께 읽어요' }),
    make: ['답글 보내기'],
    shows: '함께 읽어요',
    path: '/comments',
  },
  'a company': {
    list: 'mainStoreList',
    async prepare(page) {
      await press(page, '+ 사업장 추가하기');
      await fill(page, { '사업자등록번호를 입력해주세요.': '3012345678' });
      await find(page, 'textbox', /상호와 같게/).fill('새봄식당');
    },
    make: ['생성하기'],
    shows: '새봄식당',
    path: '/companys/stores',
  },
  'a module of a company': {
    list: 'mainStoreList',
    make: ['한빛카페 영업관리'],
    path: '/store/SALES',
  },
  'a workplace from the register': {
    list: 'mainStoreList',
    // Opens the search directly, on top of the list, so that `returnTo` can still go back to it.
    // Pressing the result in `make` is already the registration.
    async prepare(page) {
      await page.evaluate(() => window.host.open('storeSearch'));
      await page.getByPlaceholder('사업장명으로 검색하세요').fill('새솔서점');
      await page.getByPlaceholder('사업장명으로 검색하세요').press('Enter');
    },
    make: [/새솔서점/],
    shows: '새솔서점',
    path: '/store/register',
  },
  'a picture of the profile': {
    list: 'storeProfileSetting',
    // Takes the old picture away and waits until a first picture is there again, which is the new
    // one. `count` then goes by the numbered pictures in the profile: the same picture saved twice
    // would make it 2.
    async prepare(page) {
      await press(page, '수정하기');
      await press(page, '다음(1/2)');
      await press(page, '사진 1 삭제하기');
      await press(page, '이미지 추가');
      await find(page, 'button', '사진 1 삭제하기').waitFor();
    },
    make: ['저장하기(2/2)'],
    path: '/profile/image',
    count: (page) => find(page, 'button', /^사진 \d/).count(),
  },
  'an inquiry to the maker': {
    list: 'dashboard',
    async prepare(page) {
      await page.evaluate(() => window.host.open('kelvoConsulting'));
      await fill(page, { 휴대폰번호: '01012345678', 이메일: 'owner@kelvo.kr', '문의 사항': '견적을 받고 싶습니다.' });
      await find(page, 'textbox', '켈보 도입할 사업장 수').fill('12');
      await press(page, /^사업장 규모/);
      await page.getByRole('slider').press('ArrowDown');
      await press(page, '확인');
    },
    make: ['제출하기'],
    path: '/inquiry',
  },
  'the review of somebody who leaves': {
    list: 'staffInfo',
    // Setting the state to 퇴직 leads to the review, whose three ratings are given before 퇴직 처리
    // sends it.
    async prepare(page) {
      await press(page, '재직중');
      await find(page, 'tab', '퇴직').click();
      await press(page, '저장');
      for (const name of ['출퇴근 준수 5', '근무 성실도 4', '업무 숙련도 4']) await find(page, 'radio', name).click();
    },
    make: ['퇴직 처리'],
    path: '/retirement/review',
  },
  'a report to the social insurance': {
    list: 'insuranceSignature',
    prepare: drawSignature,
    make: ['완료'],
    path: '/qualification',
  },
  'a linked bank account': {
    list: 'accountCard',
    async prepare(page) {
      await press(page, '+은행계좌 추가하기');
      await pickAndGoOn(page, '국민은행');
      await find(page, 'radio', /세금 적립 통장/).click();
    },
    make: ['다음'],
    shows: /세금 적립 통장/,
    path: '/setups/banks/3',
  },
  'a stamp': {
    list: 'costStoreInfoSetting:unlinked',
    async prepare(page) {
      await press(page, '도장/서명 이미지 등록');
      await press(page, '전자서명 사진 올리기');
    },
    make: ['저장'],
    path: '/docu/upload',
  },
  'a contact of a client': {
    list: 'costClient',
    // Fills the second set of contact fields, marked #2, and leaves the first as it is.
    async prepare(page) {
      await shown(page, /555-/).click();
      await press(page, '회사정보 수정');
      await shown(page, '거래처 정보 수정').waitFor();
      await find(page, 'tab', '담당자 정보').click();
      await fill(page, {
        '#2의 이름': '윤담당',
        '#2의 전화번호': '010 5550 1234',
        '#2의 이메일': 'yun@client.example',
      });
    },
    make: ['다음'],
    path: '/managers',
  },
  'a client': {
    list: 'costClient',
    async prepare(page) {
      await press(page, '+ 거래처 추가하기');
      await find(page, 'button', /^직접 입력하기/).click();
      await fillCompany(page);
    },
    make: ['다음'],
    shows: '별빛상회',
    path: '/companies',
  },
  'a product': {
    list: 'costProduct',
    async prepare(page) {
      await press(page, '+ 상품 추가하기');
      await fill(page, { '상품/품목 명': '별사탕', '단위/규격': '봉', 단가: '1500' });
    },
    make: ['저장하기'],
    shows: '별사탕',
    path: '/products',
  },
  'a fixed cost': {
    list: 'costWriteDocuments',
    async prepare(page) {
      await press(page, '고정비 지출항목');
      await choice(page, /대표자/).click();
      await goOnTo(page, '고정비 지출내역 등록');
      await find(page, 'textbox', /지출될 금액/).fill('12345');
    },
    make: ['등록완료'],
    path: '/fixed-cost',
    // The address names the document, which another save changes.
    count: (_page, sent) => new Set(sent.map((save) => save.url())).size,
  },
  'a tax invoice': {
    list: 'processDetail:draft',
    // Walks a stored draft through the steps of issuing. 수정 발행하기, which `shows` looks for, is the
    // sign that the invoice is out.
    async prepare(page) {
      await find(page, 'tab', '문서정보').click();
      await press(page, '수정하기');
      await goOnTo(page, '세금계산서_거래처 선택');
      await goOnTo(page, '세금계산서_상품/품목 선택');
      await fromProductsToIssue(page, '세금계산서', '전자세금계산서');
    },
    make: ['발행완료'],
    shows: '수정 발행하기',
    path: '/publish',
  },
  'an expense manager': {
    list: 'costManagerList',
    async prepare(page) {
      await press(page, '+ 관리자 추가하기');
      await find(page, 'textbox').fill('new@kelvo.example');
    },
    make: ['초대코드 발송하기'],
    shows: 'new@kelvo.example',
    path: '/invitation',
  },
  'a member of the sales team': {
    list: 'salesTeamManageMent',
    async prepare(page) {
      await press(page, '팀추가');
      await find(page, 'textbox').fill('new@kelvo.example');
      await find(page, 'tab', '영업사원/상담사').click();
    },
    make: ['정보조회 권한 요청하기', '네, 권한요청하기'],
    shows: 'new@kelvo.example',
    path: '/invitation',
  },
  'a manager of the sales workplace': {
    list: 'salesTeamManageMent',
    // Shares the buttons, the form and the address with the member of the sales team above; the
    // chosen tab alone makes this a manager.
    async prepare(page) {
      await press(page, '팀추가');
      await find(page, 'textbox').fill('new@kelvo.example');
      await find(page, 'tab', '관리자').click();
    },
    make: ['정보조회 권한 요청하기', '네, 권한요청하기'],
    shows: 'new@kelvo.example',
    path: '/invitation',
  },
  "a lead's tag": {
    list: 'salesHistoryDetail',
    async prepare(page) {
      await press(page, '+ 태그추가');
      await find(page, 'textbox').last().fill('단골고객');
    },
    make: ['저장'],
    shows: '단골고객',
    path: '/tags',
    // Nothing shows a tag that no lead has.
    count: (page) => find(page, 'button', '단골고객 삭제').count(),
  },
};

/**
 * `exact` makes a plain string match the whole name, so 저장 does not find 저장하기. It has no effect on
 * a regular expression, which has to carry its own anchors.
 */
const buttonOf = (page: Page, name: string | RegExp) => onTop(page, page.getByRole('button', { name, exact: true }));

/**
 * The second round of presses, after the alert. `isVisible` answers at once instead of waiting, so
 * a button that is gone because its form has closed is passed over, and so is a disabled one.
 * Quiet is awaited after each name, since one press may bring up the next button, as 저장 does with
 * 확인 in the weekly schedule.
 */
async function pressWhatIsOffered(page: Page, names: Kind['make']): Promise<void> {
  for (const name of names) {
    const offered = buttonOf(page, name);
    if ((await offered.isVisible()) && (await offered.isEnabled())) await offered.click();
    await untilQuiet(page);
  }
  await confirmAlerts(page);
}

/**
 * Goes back scene by scene until the list is on top. What follows the colon in a stop's name is no
 * part of the scene's name: `deviceManagement:none` is looked for as `deviceManagement`. The list
 * must still lie below, as the loop has no other end. Leaving a form may raise a question, so
 * alerts are confirmed after each step back.
 */
async function returnTo(page: Page, list: StopName): Promise<void> {
  await closePopups(page);
  while ((await openScenes(page)).at(-1) !== list.split(':')[0]) {
    await pressBackKey(page);
    await confirmAlerts(page);
  }
}

test.each(Object.entries(kinds))('%s', async (_name, kind) => {
  const page = await openTourScene(kind.list, { phone: { picture: samplePicture } });
  const sent: Request[] = [];
  // Keeps each POST whose path ends like the kind's, query left aside. A PUT to the same address
  // is not counted, a repeated POST is.
  page.on('request', (request) => {
    if (request.method() === 'POST' && new URL(request.url()).pathname.endsWith(kind.path)) sent.push(request);
  });
  await loseAnswer(page, kind.path);
  await kind.prepare?.(page);
  // Unlike the second round, this one clicks without asking, so a button that is missing or stays
  // disabled fails the test. The network alert must then come up, or the test has not met a lost
  // answer at all.
  for (const name of kind.make) await buttonOf(page, name).click();
  await answerAlert(page, noNetwork);
  await confirmAlerts(page);

  await pressWhatIsOffered(page, kind.make);
  await returnTo(page, kind.list);
  if (kind.shows) await shown(page, kind.shows).waitFor();
  // `??` falls back to the requests only where the kind has no `count`: a count of 0 stays 0 and
  // fails, as 2 does.
  expect(await (kind.count?.(page, sent) ?? sent.length)).toBe(1);
});
