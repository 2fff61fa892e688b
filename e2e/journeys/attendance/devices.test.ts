import type { Page } from 'playwright-core';
import {
  answerAlert,
  bodiesOf,
  button,
  changePhone,
  expectScenes,
  field,
  loseAnswer,
  noNetwork,
  openTourScene,
  prepareJourneys,
  standin,
} from '../../app';

prepareJourneys();

const home = ['mainStoreList', 'dashboard'];
const orders = '/api/v3/store/deviceApply';
const refusal = { success: false, return_code: 1500, return_message: '점검 중입니다.' };

/**
 * Returns a snapshot. Later changes on the phone don't show in it, so every check asks again.
 */
const phoneOf = (page: Page) => page.evaluate(() => ({ ...window.host.phone }));
const inPopup = (page: Page, name: string) => page.getByRole('dialog').getByRole('button', { name, exact: true });

/** Closes the top scene once it has loaded; until then its veil takes the key. */
async function goBack(page: Page): Promise<void> {
  await page.evaluate(() => window.watcher.untilQuiet());
  await page.goBack();
}

async function chooseKind(page: Page, label: string): Promise<void> {
  // The radio's name is matched by its beginning only, since more text may follow the label.
  await page.getByRole('radio', { name: new RegExp(`^${label}`) }).click();
  await button(page, `${label} 선택하기`).click();
}

test('from the walkthrough, through all permissions, to a registered signal and the next step', async () => {
  const page = await openTourScene('walkThrough');
  await standin.change({ stores: { 101: { devices: [] } }, setUp: { doneSteps: { 101: { step1: true } } } });
  await changePhone(page, {
    missingPermissions: ['location', 'bluetoothScan', 'bluetoothConnect'],
    bluetooth: 'staysOff',
  });
  await button(page, '출퇴근 기기 선택하기').click();
  await chooseKind(page, '블루투스');

  await button(page, '블루투스 신호 찾기').click();
  await answerAlert(page, '위치 권한이 필요합니다.');
  await answerAlert(page, '블루투스에 대한 엑세스 권한');
  // Two of the three missing permissions concern Bluetooth, so the same alert is answered once for
  // each of them.
  await answerAlert(page, '블루투스에 대한 엑세스 권한');
  await page.getByText('블루투스를 켜주세요.').waitFor();
  expect((await phoneOf(page)).askedPermissions).toEqual(['location', 'bluetoothScan', 'bluetoothConnect']);

  // With staysOff the search ended in the request to switch Bluetooth on; with off the same button
  // gets as far as a list of signals.
  await changePhone(page, { bluetooth: 'off' });
  await button(page, '블루투스 신호 찾기').click();
  await button(page, 'Kitchen Printer').waitFor();
  // count() doesn't wait, so this check means something only after Kitchen Printer has shown that
  // results are there.
  expect(await button(page, /TV Next Door|Kelvo_/).count()).toBe(0);
  await button(page, 'Counter Speaker').click();
  expect((await phoneOf(page)).isScanning).toBe(false);

  const path = '/api/v3/stores/101/devices/bluetooth';
  // Refuses the first registration. The popup has to stay open behind the alert, as the second
  // press uses the same button, and the body must be identical both times.
  await standin.reply({ method: 'POST', path, body: refusal });
  await inPopup(page, '등록하기').click();
  await answerAlert(page, '점검 중입니다.');
  await inPopup(page, '등록하기').click();
  await expectScenes(page, ...home, 'walkThrough');
  await page.getByText('이제, 사업장에 직원들을 등록해봅시다').filter({ visible: true }).waitFor();
  const sent = { device_key: 'Counter Speaker', force: 0, mac_address: 'C4:7C:8D:6A:10:01' };
  expect(await bodiesOf(path)).toEqual([sent, sent]);
});

test('a signal is deleted, a scan is left, and the Wi-Fi network takes its place', async () => {
  const page = await openTourScene('deviceManagement:bluetooth');
  // Nothing can be added while a device is in use, which is why the signal is deleted first.
  expect(await button(page, '추가하기').isDisabled()).toBe(true);
  await button(page, 'Counter Speaker 삭제').click();
  await answerAlert(page, '삭제하시겠습니까?', '삭제');
  await page.getByText('사용중인 기기가 없습니다').waitFor();
  await button(page, '추가하기').click();

  await chooseKind(page, '블루투스');
  await button(page, '블루투스 신호 찾기').click();
  await button(page, 'Card Reader 2').waitFor();
  await button(page, '뒤로').last().click();
  // Leaving the scene has to end the scan too, not just hide its results.
  await page.waitForFunction(() => !window.host.phone.isScanning);

  await chooseKind(page, '와이파이');
  // The network is remembered before it is taken away, so that exactly the same one can be put
  // back.
  const { wifi } = await phoneOf(page);
  await changePhone(page, { wifi: 'none' });
  await button(page, '등록하기').click();
  await answerAlert(page, 'Wi-Fi를 연결해 주세요.');
  await changePhone(page, { wifi });
  await button(page, '등록하기').click();
  await loseAnswer(page, '/api/v3/store/registerWifi');
  await inPopup(page, '등록하기').click();
  await answerAlert(page, noNetwork);
  await inPopup(page, '등록하기').click();
  await page.getByText('와이파이가 등록되었습니다.').waitFor();
  await expectScenes(page, ...home, 'deviceManagement');
  await button(page, 'hanbit-cafe-5G 삭제').waitFor();
  // The button was pressed again after the lost answer, yet one body is expected: the second press
  // must come to the registered state without registering twice.
  expect(await bodiesOf('/api/v3/store/registerWifi')).toEqual([
    { device_key: 'hanbit-cafe-5G', force: 0, mac_address: '00:1a:2b:3c:4d:5e', memo: '', store_id: '101' },
  ]);
});

test('a beacon is ordered to another address at home', async () => {
  const page = await openTourScene('deviceRequest');
  await page.getByRole('checkbox').click();
  await field(page, '상세주소').fill('한빛로 12');
  await field(page, '1234').fill('5550');
  // Types one digit more than the field takes. 010, 5550 and the first four of 01019 make the
  // 01055500101 expected below; the last 9 is dropped.
  await field(page, '5678').pressSequentially('01019');
  await button(page, '광역시도').click();
  await button(page, '확인').click();
  // The province alone doesn't complete the address; the district is still to be chosen.
  expect(await button(page, /^신청하기/).isDisabled()).toBe(true);
  await button(page, '시군구').click();
  await button(page, '확인').click();
  await button(page, /^신청하기/).click();
  await page.getByText('켈보 기기 신청이 완료').waitFor();
  await expectScenes(page, ...home, 'deviceRequest', 'dashboard');
  await goBack(page);
  await expectScenes(page, ...home, 'deviceRequest');
  // The request scene is still there under the new dashboard, and its button must not send a
  // second order.
  expect(await button(page, /^신청하기/).isDisabled()).toBe(true);
  expect(await bodiesOf(orders)).toEqual([
    {
      store_id: '101',
      user_id: '1001',
      device_type: 'BEACON_SK',
      delivery_type: 1,
      name: '한가람',
      address1: expect.stringMatching(/^서울\S* \S+구$/),
      address2: '한빛로 12',
      phone: '01055500101',
    },
  ]);
});

test('an account abroad orders to its workplace, and again only when it has read that a first order may be on its way', async () => {
  const page = await openTourScene('selectDevice:abroad');
  await chooseKind(page, '본트렐 출퇴근 기기');
  await page.getByText('USD 28').waitFor();
  await field(page, '휴대폰 번호').fill('415 555 0100');
  await button(page, '다음').click();
  // Declining only closes the popup. That nothing was sent is borne out below, where the order
  // that lost its answer is the first one counted.
  await inPopup(page, '아니오').click();
  await page.getByRole('dialog').waitFor({ state: 'hidden' });
  await button(page, '다음').click();
  await loseAnswer(page, orders);
  await inPopup(page, '네').click();
  await answerAlert(page, noNetwork);

  const orderAgain = async () => {
    await button(page, '다음').click();
    await inPopup(page, '네').click();
  };
  await orderAgain();
  await answerAlert(page, '앞서 보낸 신청이 접수되었는지');
  // The first repeat ends in the warning and sends nothing, so the count stays at one. Only the
  // repeat after the warning goes out.
  expect(await bodiesOf(orders)).toHaveLength(1);
  await orderAgain();
  await page.getByText('켈보 기기 신청이 완료').waitFor();
  await expectScenes(page, ...home, 'selectDevice', 'deviceRequest@Global', 'dashboard');
  await goBack(page);
  await expectScenes(page, ...home, 'selectDevice', 'deviceRequest@Global');
  expect(await button(page, '다음').isDisabled()).toBe(true);
  const [, second] = await bodiesOf(orders);
  // The phone number typed as 415 555 0100 is sent without spaces and with the country's 1 in
  // front: 14155550100.
  expect([second]).toMatchObject([
    {
      address1: '14 Juniper Street',
      city_detail_name: 'New York',
      city_name: 'NY',
      postal_code: '10001',
      country_code: 'US',
      phone: '14155550100',
    },
  ]);
  expect(await bodiesOf('/api/v3/store/getShippingPrice')).toEqual(['US', 'US']);
});
