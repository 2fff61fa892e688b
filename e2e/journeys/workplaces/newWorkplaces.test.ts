/** How an owner finds or creates a workplace, at home and abroad, and changes what is stored of one abroad. */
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

const registerPath = '/api/v3/store/register';

/**
 * With zero steps no key is pressed and the row where the wheel starts is confirmed. The slider is
 * looked up without an index, so this fits only pickers with a single wheel: Playwright refuses to
 * press a key on a locator that matches several elements.
 */
async function turnWheel(page: Page, box: string, steps: number): Promise<void> {
  await button(page, box).click();
  for (let step = 0; step < steps; step++) await page.getByRole('slider').press('ArrowDown');
  await button(page, '확인').click();
}

// The button is pressed three times: the first answer is lost on the way, the second attempt is
// refused at the certificate, the third goes through. Each press has to go on where the one before
// stopped, so the requests counted at the end matter as much as the page that is reached.
test('one workplace is created although an answer gets lost and the last step is refused', async () => {
  const page = await openTourScene('storeCreation');
  const create = page.getByRole('button', { name: '사업장 생성', exact: true });
  await field(page, /사업장명을/).fill('새봄국수');
  // Seven digits are too few. All other fields are filled before the button is checked, so only
  // the number still holds it back; the eighth digit below releases it.
  await field(page, /전화번호를/).fill('0212345');
  await turnWheel(page, '광역시도', 1);
  await turnWheel(page, '시군구', 0);
  await field(page, /상세주소/).fill('바닷길 3');
  expect(await create.isDisabled()).toBe(true);
  await field(page, /전화번호를/).fill('02123456');

  await loseAnswer(page, registerPath);
  await create.click();
  await answerAlert(page, noNetwork);
  const refusal = { return_code: 1999, return_message: '점검 중입니다.' };
  // The star takes the place of the workplace id in the path. The refusal serves one call only,
  // which is why the third press can succeed.
  await standin.reply({ method: 'POST', path: '/api/v3/store/*/certificate', body: refusal });
  await create.click();
  await answerAlert(page, '점검 중입니다.');
  await create.click();

  await expectScenes(page, 'mainStoreList');
  await button(page, /새봄국수/).waitFor();
  expect(await button(page, /새봄국수/).count()).toBe(1);
  // Matching against an array also compares its length, so this proves a single creation over
  // three presses. One step on the first wheel and none on the second gave code 21 and 해운대구.
  expect(await bodiesOf('/api/v3/store/create')).toMatchObject([{ city_code: 21, detail_name: '해운대구' }]);
  // The request whose answer was lost is recorded too. A single entry means that the later presses
  // did not register again.
  expect(await bodiesOf(registerPath)).toEqual([{ country_code: 'KR', service_type: 0, store_db_id: 900_001 }]);
});

// The counterpart of the test above: there an unchanged form must not create twice, here a changed
// one must not be answered with the workplace made from the old address.
test('an address that is corrected after the certificate was refused arrives', async () => {
  const page = await openTourScene('storeCreation');
  await field(page, /사업장명을/).fill('새봄국수');
  await field(page, /전화번호를/).fill('02123456');
  await turnWheel(page, '광역시도', 1);
  await turnWheel(page, '시군구', 0);
  await field(page, /상세주소/).fill('바닷길 3');
  const refusal = { return_code: 1999, return_message: '점검 중입니다.' };
  await standin.reply({ method: 'POST', path: '/api/v3/store/*/certificate', body: refusal });
  const create = page.getByRole('button', { name: '사업장 생성', exact: true });
  await create.click();
  await answerAlert(page, '점검 중입니다.');
  await field(page, /상세주소/).fill('바닷길 30');
  await create.click();
  await expectScenes(page, 'mainStoreList');
  // The corrected address travels in a second creation. The registration that follows names
  // 900_003 instead of 900_001, so it belongs to the second creation and the first id is not
  // reused.
  expect(await bodiesOf('/api/v3/store/create')).toMatchObject([
    { detail_address: '바닷길 3' },
    { detail_address: '바닷길 30' },
  ]);
  expect(await bodiesOf(registerPath)).toMatchObject([{ store_db_id: 900_001 }, { store_db_id: 900_003 }]);
});

test('the search follows the region, and shows the owners of a workplace before it is registered again', async () => {
  const page = await openTourScene('storeSearch');
  const name = page.getByPlaceholder('사업장명으로 검색하세요');
  // The emoji must not reach the server: both recorded searches below carry the name without it.
  await name.fill('새솔😀');
  await name.press('Enter');
  await button(page, /새솔서점/).waitFor();
  await turnWheel(page, '모든지역', 1);
  // Enter is not pressed after the wheel was turned, so the row can only vanish because the new
  // region starts a search by itself. The codes go from 0 for all regions to 11 one row further
  // down.
  await button(page, /새솔서점/).waitFor({ state: 'detached' });
  expect(await bodiesOf('/api/v3/store/findStore')).toMatchObject([
    { store_name: '새솔', city_code: 0 },
    { store_name: '새솔', city_code: 11 },
  ]);

  await name.fill('한빛카페');
  await name.press('Enter');
  await button(page, /한빛카페/)
    .first()
    .click();
  const dialog = page.getByRole('dialog');
  await dialog
    .getByText(/^전화번호 : 010/)
    .first()
    .waitFor();
  // Choosing a result only opens the dialog with the owners' numbers. The wait for a number comes
  // first, so that this check runs when the dialog is filled; the registration may leave only
  // after the press below.
  expect(await bodiesOf(registerPath)).toEqual([]);
  await dialog.getByRole('button', { name: '사업장 생성하기' }).click();
  await expectScenes(page, 'mainStoreList');
  expect(await bodiesOf(registerPath)).toHaveLength(1);
});

test('a place near the device becomes a workplace that opens under its own name', async () => {
  const page = await openTourScene('storeSearch@Global');
  // A name left from another workplace is planted first. Without it the last check on store_name
  // could not tell a fresh value from an old one.
  await page.evaluate(() => window.host.store.set('store_name', 'The one before'));
  // The position has to be in place before the button asks for it. The city field then shows New
  // York, US, and the same coordinates go out with the search.
  await changePhone(page, { position: { latitude: 40.7, longitude: -74 } });
  await button(page, '현재 위치').click();
  const name = page.getByPlaceholder('사업장명으로 검색하세요');
  // The space at the end is typed on purpose: the recorded search holds 'juniper' without it.
  await name.fill('juniper ');
  await name.press('Enter');
  expect(await page.getByPlaceholder('도시 선택').inputValue()).toBe('New York, US');
  await button(page, /Juniper Coffee/).click();
  await expectScenes(page, 'mainStoreList', 'dashboard');
  expect(await page.evaluate(() => window.host.store.get('store_name'))).toBe('Juniper Coffee');
  expect(await bodiesOf('/api/v3/store/findStoreByGoogle')).toEqual([
    { latitude: 40.7, longitude: -74, store_name: 'juniper' },
  ]);
  expect(await bodiesOf(registerPath)).toMatchObject([{ detail_name: 'New York', detail_address: '13 Juniper St' }]);
});

test('the form abroad sends the calling code that it shows, also at the second try', async () => {
  const page = await openTourScene('storeCreation@Global');
  await field(page, /사업장명을/).fill('Sakura');
  await button(page, /국가 선택/).click();
  await button(page, /Japan/).click();
  // Blank and leading zero are dropped and Japan's calling code is put in front: '03 1234' is sent
  // as '8131234'.
  await field(page, /전화번호를/).fill('03 1234');
  await button(page, '도시 선택').click();
  await page.getByPlaceholder('도시명').fill('tok');
  await button(page, 'Tokyo, JP').click();
  // The city is chosen on a page of its own. Both the stack and the button are checked after it,
  // since the form must be back on top and show the choice.
  await expectScenes(page, 'mainStoreList', 'storeCreation@Global');
  await button(page, 'Tokyo, JP').waitFor();
  await field(page, /상세주소/).fill('1-2 Ginza');
  // A dropped request is still recorded, hence two bodies at the end. The number must be built
  // afresh from the field each time: a code added to an already converted number would show in the
  // second body.
  await standin.reply({ method: 'POST', path: registerPath, drop: true });
  const create = page.getByRole('button', { name: '사업장 생성', exact: true });
  await create.click();
  await answerAlert(page, noNetwork);
  await create.click();
  await expectScenes(page, 'mainStoreList', 'dashboard');
  expect(await bodiesOf(registerPath)).toMatchObject([{ store_phone: '8131234' }, { store_phone: '8131234' }]);
});

test('a form opened from a page that did not load saves the stored address and number, and keeps what was typed', async () => {
  const infoPath = '/api/v3/store/getStoreInfoForUpdate';
  await standin.change({ stores: { 401: { store_phone: '821012345678' } } });
  const page = await openTourScene('storeInfoSetting@Global');
  // The delay is set after the settings page is open, so that it meets the form's own loading. The
  // name is thereby typed while the stored data is still on its way, and its late arrival must not
  // overwrite it.
  await standin.reply({ method: 'POST', path: infoPath, delay: 500 });
  // The empty parameters hand nothing over from the page below, so the form has to get address and
  // number from the server.
  await page.evaluate(() => window.host.open('storeInfoSettingEditGlobal', {}));
  await field(page, '사업장명').fill('Maple Two');
  await button(page, '저장').click();
  await page.getByRole('heading', { name: /Maple Two/ }).waitFor();
  await page.getByText('+82 1012345678').waitFor();
  const [saved] = await bodiesOf('/api/v3/store/updateStoreInfo');
  // Only the name was typed. Number and address must equal what is stored: the number is shown as
  // '+82 1012345678' but goes back as '821012345678'.
  expect(saved).toMatchObject({
    store_id: 401,
    store_name: 'Maple Two',
    store_phone: '821012345678',
    detail_address: '14 Juniper Street',
  });
});
