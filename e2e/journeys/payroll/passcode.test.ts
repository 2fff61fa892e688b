import { createHash } from 'node:crypto';
import type { Page } from 'playwright-core';
import {
  answerAlert,
  bodiesOf,
  button,
  changePhone,
  expectScenes,
  noNetwork,
  openTourScene,
  prepareJourneys,
  standin,
} from '../../app';

prepareJourneys();

const home = ['mainStoreList', 'dashboard'];
const loginPath = '/payroll/api/v1/zorvel/account/link-up/login';
const passwordPath = '/payroll/api/v1/zorvel/account/link-up/password';
const [passcode, another] = ['274185', '905163'];

const digestOf = (digits: string) => createHash('sha256').update(digits).digest('hex');
const hasPasscode = (wrongTries = 0) =>
  standin.change({ passcodes: { 1001: { digest: digestOf(passcode), wrongTries } } });

const digitKeys = (page: Page) => button(page, /^\d$/);
/**
 * There is no first() here, so a text that is visible twice fails the step.
 */
const sees = (page: Page, text: string) => page.getByText(text).filter({ visible: true }).waitFor();
const loginType = (page: Page) => page.evaluate(() => window.host.store.get('zorvel_login_type'));
const open = (page: Page, scene: string) => page.evaluate((key) => window.host.open(key), scene);
const closeModal = (page: Page, text: string | RegExp, answer = '확인') =>
  page.getByRole('dialog', { name: text }).getByRole('button', { name: answer }).click();

/**
 * Looks each key up by its name, because the keys can change places between two entries.
 */
async function type(page: Page, digits: string): Promise<void> {
  for (const name of digits) await page.getByRole('button', { name, exact: true }).click();
}

/** From now on notes all that is logged and every address. Gives that, with whatever is stored or was sent to the host. */
function watchForTraces(page: Page): () => Promise<string> {
  const seen: string[] = [];
  page.on('console', (message) => seen.push(message.text()));
  page.on('request', (request) => seen.push(request.url()));
  page.on('framenavigated', (frame) => seen.push(frame.url()));
  return async () => {
    // Holds cookies, local storage and IndexedDB but not the session storage, which is therefore
    // read in the page.
    const stored = await page.context().storageState({ indexedDB: true });
    const inPage = await page.evaluate(() => {
      const { store, messages, handOffs } = window.host;
      return [store.all(), messages, handOffs, { ...sessionStorage }, history.state, document.body.innerHTML];
    });
    return JSON.stringify([seen, stored, inPage]);
  };
}

test('a first passcode must be safe and typed twice, and leaves no trace but its one request', async () => {
  const page = await openTourScene('zorvelSignupPasscode');
  const traces = watchForTraces(page);
  // Shares its first three digits with 274185, which is accepted next, so the 567 at the end makes
  // the difference. The refusal also empties the entry.
  await type(page, '274567');
  await sees(page, '안전하지 않은 번호입니다.');
  // The order of the keys at the first entry is kept, since it has to differ at the confirmation.
  const layout = await digitKeys(page).allTextContents();
  await type(page, passcode);
  await sees(page, '간편 비밀번호 확인');
  expect(await digitKeys(page).allTextContents()).not.toEqual(layout);
  // A confirmation that differs is counted, but the first choice stands: typing that once more is
  // enough to send it.
  await type(page, another);
  await sees(page, '비밀번호 재설정(1/5)');

  await standin.reply({ method: 'POST', path: passwordPath, body: { success: false, return_message: '점검 중' } });
  await type(page, passcode);
  await answerAlert(page, '점검 중');
  // The failed call leaves the six dots full, so this 1 is ignored. Deleting takes off the last
  // digit, 5, and typing it again sends the same body a second time.
  await type(page, '1');
  await button(page, '삭제').click();
  await type(page, passcode.slice(-1));
  await expectScenes(page, ...home, 'salaryTab');
  const body = { loginType: 'password', password: digestOf(passcode) };
  expect(await bodiesOf(passwordPath)).toEqual([body, body]);
  expect(await traces()).not.toMatch(new RegExp(`${passcode}|${body.password}`));
});

test('five wrong passcodes lock the login, and a new passcode opens it again', async () => {
  const page = await openTourScene('zorvelLoginPasscode');
  // Three wrong tries are counted already, so the next shows 4/5 and the one after it 5/5, where
  // the keys disappear.
  await hasPasscode(3);
  await type(page, another);
  await sees(page, '서비스 이용 제한(4/5)');
  await type(page, another);
  await sees(page, '서비스 이용 제한(5/5)');
  expect(await digitKeys(page).count()).toBe(0);

  await button(page, '비밀번호 재설정').click();
  await sees(page, '기존 비밀번호 6자리');
  await button(page, '닫기').click();
  await expectScenes(page, ...home, 'zorvelLoginPasscode');
  // The right passcode is accepted despite the lock, as the first step of choosing another.
  await type(page, passcode);
  await closeModal(page, '계정을 정지합니다.');
  await sees(page, '새로운 비밀번호 6자리');
  // Twelve digits in one go: six for the new passcode and six to confirm it.
  await type(page, another + another);
  await sees(page, '간편 비밀번호가 변경되었습니다.');
  await type(page, another);
  await expectScenes(page, ...home, 'salaryTab');
  expect(await loginType(page)).toBe('1');
});

test('a change checks the current passcode, and does not take it for the new one', async () => {
  const page = await openTourScene('zorvelSettingChangePasscode');
  await hasPasscode();
  await type(page, another);
  await sees(page, '서비스 이용 제한(1/5)');
  await type(page, passcode);
  await sees(page, '새로운 비밀번호 6자리');
  // The digits of the current passcode must not be carried into the new entry, which starts with
  // no dot filled.
  await page.getByRole('img', { name: '6자리 중 0자리 입력' }).waitFor();
  expect(await button(page, '비밀번호 재설정').count()).toBe(0);
  await type(page, another + another);
  await expectScenes(page, ...home, 'zorvelSetting');
  // One body, for the new passcode: checking the current one sent nothing to this path.
  expect(await bodiesOf(passwordPath)).toEqual([{ loginType: 'password', password: digestOf(another) }]);
});

test('the sensor is chosen at a passcode login, and then only a recognised finger sends anything', async () => {
  const page = await openTourScene('zorvelLoginPasscode');
  const traces = watchForTraces(page);
  const row = page.getByRole('checkbox', { name: '다음부터 지문 인식 사용' });
  // When the permission is declined, the next press on the row asks for it again.
  await row.click();
  await answerAlert(page, '허용하겠습니까?', '허용 안함');
  await row.click();
  await answerAlert(page, '허용하겠습니까?');
  await page.getByRole('checkbox', { checked: true }).waitFor();
  await type(page, passcode);
  await expectScenes(page, ...home, 'salaryTab');
  expect(await loginType(page)).toBe('4');

  await open(page, 'zorvelLoginPasscode');
  const logIn = button(page, '지문 인식 로그인');
  // The index gives the expected total of prompts: one came before the loop, so the three answers
  // are waited for at 2, 3 and 4. None of them may send a login; the single body counted below is
  // that of the passcode.
  for (const [before, sensorAnswer] of (['refuse', 'cancel', 'locked'] as const).entries()) {
    await changePhone(page, { sensorAnswer });
    await logIn.click();
    await page.waitForFunction((count) => window.host.phone.sensorPrompts === count, before + 2);
  }
  await closeModal(page, /지문 인식 인증 시도 가능 횟수가 초과/);
  await changePhone(page, { sensor: 'noneEnrolled' });
  await logIn.click();
  await closeModal(page, /등록된 지문 인식이 없습니다/);
  expect(await bodiesOf(loginPath)).toHaveLength(1);

  await changePhone(page, { sensor: 'fingerprint', sensorAnswer: 'accept' });
  await logIn.click();
  // This login was opened on top of the first salaryTab, so two of them are left.
  await expectScenes(page, ...home, 'salaryTab', 'salaryTab');
  const [, proof] = await bodiesOf(loginPath);
  expect(proof?.loginType).toBe('touchCode');
  const left = await traces();
  const secrets = [passcode, digestOf(passcode), String(proof?.signature), String(proof?.publicKey)];
  // Searched in encoded form too, since characters such as + and / look different inside an
  // address.
  expect(secrets.filter((secret) => left.includes(secret) || left.includes(encodeURIComponent(secret)))).toEqual([]);
});

test('a passcode login in place of the sensor switches it off, and a failed call only empties the dots', async () => {
  const page = await openTourScene('zorvelLoginPasscode:sensor');
  await button(page, '간편 비밀번호 입력').click();
  // Fails one login call and lets the next through. The whole passcode is typed again after it,
  // unlike at the first choice of a passcode, where a failed call keeps the dots.
  await page.route(`**${loginPath}`, (route) => route.abort(), { times: 1 });
  await type(page, passcode);
  await answerAlert(page, noNetwork);
  expect(await loginType(page)).toBe('4');
  await type(page, passcode);
  await expectScenes(page, ...home, 'salaryTab');
  expect(await loginType(page)).toBe('1');
});

test("the back key returns to the host's payroll settings when the owner came from there", async () => {
  const page = await openTourScene('zorvelSignupPasscode');
  // The back key follows this value in the host's store, and the passcode scene must close as
  // well.
  await page.evaluate(() => window.host.store.set('base_tab_name', 'payrollSettingTab'));
  await page.goBack();
  await page.waitForFunction(() => window.host.handOffs.at(-1)?.scene === 'PayrollSettingActivity');
  await expectScenes(page, ...home);
});

test('the switch asks and warns only the first time, and stays off unless the sensor agrees', async () => {
  const page = await openTourScene('zorvelSetting', { phone: { sensor: 'face' } });
  // Finds the switch in the given state before pressing it, so toggle(false) turns it on and also
  // checks that it was off.
  const toggle = (checked: boolean) => page.getByRole('switch', { name: 'Face ID', checked }).click();
  await toggle(false);
  await answerAlert(page, '허용하겠습니까?');
  await closeModal(page, /모든 얼굴 정보/, '닫기');
  await changePhone(page, { sensorAnswer: 'locked' });
  // The permission is not asked for again, but the warning returns because it was closed without
  // agreeing.
  await toggle(false);
  await closeModal(page, /모든 얼굴 정보/, 'Face ID 설정하기');
  await closeModal(page, /횟수가 초과/);
  expect(await loginType(page)).toBeNull();

  await changePhone(page, { sensorAnswer: 'accept' });
  // Both questions are settled by now, so the answer of the sensor alone decides.
  await toggle(false);
  await sees(page, 'Face ID 등록 완료 되었습니다.');
  expect(await loginType(page)).toBe('2');
  await toggle(true);
  await changePhone(page, { sensor: 'noneEnrolled' });
  await toggle(false);
  await answerAlert(page, '사용할 수 없습니다.');
  expect(await loginType(page)).toBe('1');
});

test('the promotion’s button leads to the service’s own app', async () => {
  const page = await openTourScene('zorvelPromotion');
  // The wait starts together with the press, or the request could be over before it is listened
  // for. Watching the context also catches a request from a new page.
  const [link] = await Promise.all([
    page.context().waitForEvent('request', (request) => request.isNavigationRequest()),
    button(page, '조르벨 시작하기').click(),
  ]);
  expect(link.url()).toMatch(/\/payroll-app$/);
});
