import type { Page } from 'playwright-core';
import { samplePicture } from '../../../standin/host/phone/pictures';
import {
  answerAlert,
  button,
  changePhone,
  changesSentTo,
  expectScenes,
  field,
  noNetwork,
  openTourScene,
  prepareJourneys,
  pressButton,
  standin,
} from '../../app';
import {
  linkBank,
  linkCard,
  linkGateway,
  linkTaxPortal,
  pickAndGoOn,
  recordBusiness,
  signIn,
} from '../../steps/expenseSources';

prepareJourneys();

const home = ['mainStoreList', 'costHome'];
const menu = [...home, 'costStoreInfoSetting'];
const unlinked = '/v1/expense/stores/202';

const option = (page: Page, name: string | RegExp) => page.getByRole('radio', { name });
/**
 * Scenes behind the front one can hold the same text, so hidden matches are dropped and the first
 * visible one is enough.
 */
const shown = (page: Page, text: string) => page.getByText(text).filter({ visible: true }).first().waitFor();

/** Gives all that the app has let out by other ways than the bodies of its calls. */
function watchForLeaks(page: Page): () => Promise<string> {
  // Collects from the moment of the call, so the watcher has to be set up before the first
  // password is typed.
  const seen: string[] = [];
  page.on('console', (message) => seen.push(message.text()));
  page.on('request', (request) => seen.push(request.url(), JSON.stringify(request.headers())));
  page.on('framenavigated', (frame) => seen.push(frame.url()));
  // Can be called more than once: what was seen stays, and the page is read afresh. It waits until
  // no password input is left, so it must not be called while a login stays open.
  return async () => {
    // A login that has been closed holds what was typed until it has slid out.
    await page.locator('input[type=password]').first().waitFor({ state: 'detached' });
    const kept = await page.evaluate(() => {
      const { store, messages, handOffs } = window.host;
      const browser = [{ ...localStorage }, { ...sessionStorage }, document.cookie, history.state, location.href];
      return JSON.stringify([store.all(), messages, handOffs, browser, document.body.innerHTML]);
    });
    return [...seen, kept, JSON.stringify(await standin.calls('/api/v3/appLog/insertLog'))].join('\n');
  };
}

test('a new workplace records its business, from the certificate and by hand, and its signature', async () => {
  const page = await openTourScene('costStoreInfoSetting:unlinked', { phone: { picture: samplePicture } });
  await pressButton(page, '사업장 정보 설정');
  await option(page, '법인').click();
  await option(page, '사업자등록증 업로드').click();
  await pressButton(page, '사업자등록증 사진 올리기');
  await shown(page, '555-87-00321');
  await shown(page, '경기도 성남시 분당구 새솔로 77');
  // Reading the certificate is not enough: saving stays off until the rest is filled in by hand
  // below.
  expect(await button(page, '저장').isDisabled()).toBe(true);

  await option(page, '직접입력').click();
  await pressButton(page, '주소검색');
  await page.frameLocator('iframe').getByRole('button', { name: '올림픽로 435' }).click();
  await field(page, '상세주소').fill('2층');
  await field(page, '담당자 이름').fill('이담당');
  const phone = field(page, '담당자 전화번호');
  await phone.pressSequentially('010550100');
  // The field puts in hyphens, so five steps right pass 010-5. Typing 1 and 2 there turns
  // 010550100 into 01051250100, sent as 010-5125-0100; a caret that jumped to the end would give
  // other digits.
  for (const key of ['Home', ...Array<string>(5).fill('ArrowRight'), '1', '2']) await phone.press(key);
  await field(page, '담당자 이메일').fill('daon@kelvo.example');
  await button(page, '저장').dblclick();
  await expectScenes(page, ...menu);
  // One body for two quick presses. The company name is not typed here, so it has to survive from
  // the certificate when the entry changes to by hand.
  expect((await changesSentTo(unlinked)).map(({ body }) => body)).toEqual([
    expect.objectContaining({
      type: 'COOPERATION',
      storeName: '주식회사 푸른식품',
      address: expect.stringMatching(/올림픽로 435 2층$/),
      contact: '010-5125-0100',
    }),
  ]);

  await pressButton(page, '도장/서명 이미지 등록');
  await option(page, '서명').click();
  await pressButton(page, '전자서명 사진 올리기');
  await pressButton(page, '저장');
  await expectScenes(page, ...menu);
  // Opening the scene again shows that the choice was stored, and gives the picture that is then
  // removed.
  await pressButton(page, '도장/서명 이미지 등록');
  await page.getByRole('radio', { name: '서명', checked: true }).waitFor();
  await pressButton(page, '전자서명 이미지 제거');
  await answerAlert(page, '저장된 전자서명 이미지를 제거 하시겠습니까?');
  await button(page, '전자서명 사진 올리기').waitFor();
});

test('it links the tax portal and a card, and their passwords go nowhere but into the calls', async () => {
  const page = await openTourScene('costStoreInfoSetting:unlinked');
  // Started before the first login. The later passwords share one prefix, so a single search
  // covers hush-first, hush-second and hush-card.
  const leaks = watchForLeaks(page);
  await pressButton(page, '국세청 홈택스');
  await signIn(page, 'daon', 'wrong', '홈택스 로그인');
  await answerAlert(page, '아이디 또는 비밀번호가 올바르지 않습니다.');
  await pressButton(page, '입력 내용 보기');
  expect(await field(page, '비밀번호').getAttribute('type')).not.toBe('password');
  await pressButton(page, '입력 내용 숨기기');
  await signIn(page, 'daon', 'hush-first', '홈택스 로그인');
  await expectScenes(page, ...menu);

  await pressButton(page, '국세청 홈택스');
  await shown(page, '비밀번호 : **********');
  // Checked while the account scene shows the password as stars, so the markup of that scene is
  // searched as well.
  expect(await leaks()).not.toContain('hush');
  await pressButton(page, '홈택스 계정 수정');
  await signIn(page, 'daonmart', 'hush-second', '홈택스 로그인');
  await expectScenes(page, ...menu, 'accountHomeTax');
  await shown(page, '아이디 : daonmart');
  await button(page, '닫기').first().click();

  await standin.change({ expense: { books: { 202: { business: { type: 'COOPERATION' } } } } });
  await pressButton(page, '신용카드사(매입)');
  await pressButton(page, '+카드사 추가하기');
  await pickAndGoOn(page, '신한카드');
  await pressButton(page, '신용카드');
  // The first try fails after the login is filled in. Pressing again without typing must send the
  // same values, which the last recorded body shows.
  await standin.reply({ method: 'POST', path: `${unlinked}/setups/finance`, status: 500 });
  await signIn(page, 'daon', 'hush-card', '연결하기');
  await page.getByRole('alertdialog').getByRole('button').click();
  await pressButton(page, '연결하기');
  await pickAndGoOn(page, /주유 카드/);
  await expectScenes(page, ...menu, 'accountCard');
  await shown(page, '카드번호 : 9306-****-****-5001');
  expect((await changesSentTo(`${unlinked}/setups/finance`)).at(-1)?.body).toEqual({
    loginType: 1,
    financeId: 106,
    id: 'daon',
    password: 'hush-card',
    clientTypeLevel: 0,
  });
  expect((await changesSentTo(`${unlinked}/setups/cards/106`)).map(({ body }) => body)).toEqual([
    { cardName: '주유 카드', cardNumber: '9306-****-****-5001', currency: 'KRW', clientTypeLevel: 0 },
  ]);

  // A memo dialog that was closed has to forget its text: the next opening starts empty, and the
  // memo typed then is the one saved.
  await button(page, /메모 수정/).click();
  await field(page, '메모').fill('버릴 글');
  await page.getByRole('dialog').getByRole('button', { name: '닫기' }).click();
  await button(page, /메모 수정/).click();
  expect(await field(page, '메모').inputValue()).toBe('');
  await field(page, '메모').fill('배송 차량');
  await pressButton(page, '수정');
  await shown(page, '메모 : 배송 차량');
  expect(await leaks()).not.toContain('hush');
});

test('the secret of the gateway goes nowhere but into its call, also when that fails', async () => {
  const page = await openTourScene('costStoreInfoSetting:unlinked');
  const leaks = watchForLeaks(page);
  // Called once for the failing call and once for the next, without filling in the key and the
  // secret again.
  async function connect(): Promise<void> {
    await pressButton(page, '연결하기');
    await pressButton(page, '확인');
  }
  await pressButton(page, '포트원(구 아임포트)');
  await page.getByPlaceholder('REST API Key').fill('key');
  await page.locator('input[type=password]').fill('hush-gateway');
  await standin.reply({ method: 'POST', path: `${unlinked}/auth-info`, status: 500 });
  await connect();
  await answerAlert(page, '(500)');
  await connect();
  await expectScenes(page, ...menu);
  await page.getByPlaceholder('REST API Secret').waitFor({ state: 'detached' });
  expect((await changesSentTo(`${unlinked}/auth-info`)).at(-1)?.body).toMatchObject({ commonPassword: 'hush-gateway' });
  expect(await leaks()).not.toContain('hush');
});

test.each([true, false])('it links a bank by the certificate (the host keeps the root: %s)', async (keepsRoot) => {
  const page = await openTourScene('costStoreInfoSetting:unlinked');
  // Both settings must end alike: the flow goes on after the return from the host, and the account
  // is linked by one POST.
  await changePhone(page, { keepsRoot });
  const choosing = [...menu, 'accountCard', 'registerBankInfo'];
  await pressButton(page, '은행계좌');
  await pressButton(page, '+은행계좌 추가하기');
  await pickAndGoOn(page, '하나은행');
  // Coming back without a certificate leaves the choice of banks in place, so another can be
  // picked and the scene stack has not grown.
  await pressButton(page, 'Return to the app');
  await pickAndGoOn(page, '신한은행');
  await expectScenes(page, ...choosing);
  await pressButton(page, 'Register the joint certificate');
  await expectScenes(page, ...choosing, 'registerList');

  // The flow has to find its place by itself after the return: the next choice is the account, and
  // no bank is picked again.
  await page.evaluate(() => window.host.returnToApp());
  await pickAndGoOn(page, /사업자 통장/);
  // The settings scene closes along with the linking scenes, down to the home.
  await expectScenes(page, ...home);
  await shown(page, '은행 계좌정보가 연동 되었습니다.');
  expect((await standin.calls(`${unlinked}/setups/banks/19`)).filter(({ method }) => method === 'POST')).toHaveLength(
    1,
  );
  expect(await page.evaluate(() => window.host.store.get('host_update_scene_info'))).toBe('');
});

test('the write menu leads through the tax portal and the certificate, and then lets the invoice begin', async () => {
  const page = await openTourScene('costStoreInfoSetting:unlinked');
  await page.evaluate(() => window.host.open('costWriteDocuments'));
  const writeMenu = [...menu, 'costWriteDocuments'];
  // The same button is pressed three times with three outcomes: first the tax portal is missing,
  // then the certificate, and then the invoice begins.
  const beginInvoice = () => button(page, /전자세금계산서/).click();
  await beginInvoice();
  await answerAlert(page, '전자세금계산서을(를) 발행 하기 위해');
  await signIn(page, 'daon', 'hush', '홈택스 로그인');
  await expectScenes(page, ...writeMenu);

  await beginInvoice();
  await answerAlert(page, '전자세금계산서을 발행 하기 위해');
  await pressButton(page, 'Register the joint certificate');
  await beginInvoice();
  await expectScenes(page, ...writeMenu, 'taxBillFirstProcess');
});

test('the steps of the home lead from nothing linked to everything linked, and the home follows each', async () => {
  const page = await openTourScene('costHome:unlinked', { phone: { picture: samplePicture } });
  // Five steps run on one page, each starting from where the one before left it.
  await recordBusiness(page);
  await linkTaxPortal(page);
  await linkBank(page);
  await shown(page, '등록계좌: 국민은행');
  await linkCard(page);
  await linkGateway(page);
});

test('accounts that could not be loaded again after one was linked are said to be old', async () => {
  const page = await openTourScene('accountCard');
  await pressButton(page, '+은행계좌 추가하기');
  await pickAndGoOn(page, '국민은행');
  await option(page, /세금 적립 통장/).click();
  // Drops the reload of the accounts, not the linking. The list must offer another check, and once
  // that succeeds show the new account and take the offer away.
  await standin.reply({ method: 'GET', path: '/v1/expense/stores/*/setups/accounts', drop: true });
  await pressButton(page, '다음');
  await answerAlert(page, noNetwork);
  await pressButton(page, '다시 확인하기');
  await shown(page, '세금 적립 통장');
  expect(await button(page, '다시 확인하기').count()).toBe(0);
});
