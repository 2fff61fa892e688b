/*
 * Takes the public profile of a workplace through its page and the two steps of its editor, first
 * the texts and then the pictures. The two steps save separately, to `profile` and to the `image`
 * path below it, so the tests look at both lists of posts to see what was sent and how often. A
 * dropped reply or a lost answer is set up right before the press it is meant for. Fields and
 * buttons are reached through helpers for the scene on top, because several scenes can be open at
 * once.
 */
import type { Page } from 'playwright-core';
import { samplePicture } from '../../../standin/host/phone/pictures';
import {
  answerAlert,
  expectScenes,
  loseAnswer,
  noNetwork,
  openTourScene,
  postedTo,
  prepareJourneys,
  standin,
  waiting,
} from '../../app';
import { fieldOnTop, press, shown } from '../../onTop';
import { pressBackKey } from '../../tour/steps';

prepareJourneys();

const home = ['mainStoreList', 'dashboard'];
const profilePage = [...home, 'storeProfileSetting'];
const profile = '/api/v3/stores/101/profile';

/**
 * The address search lives in a frame of its own, so its results cannot be found from the page
 * directly.
 */
const pickAddress = (page: Page, name: RegExp) => page.frameLocator('iframe').getByRole('button', { name }).click();

test('from the home through both steps of the editor, back to a page and a home that show the change', async () => {
  // The empty description makes the home invite the owner to complete the profile, and workplace
  // 201 occupies the id that is tried later.
  await standin.change({
    stores: { 101: { profile: { storeProfileDescription: '' } }, 201: { profile: { storeProfileId: 'taken_id' } } },
  });
  const page = await openTourScene('dashboard', { phone: { picture: samplePicture } });
  await press(page, /^설정을 완료해/);
  await expectScenes(page, ...profilePage, 'storeProfileSettingEdit');
  // The fields are filled only after loading has ended, so that arriving values cannot replace the
  // typed ones.
  await waiting(page).waitFor({ state: 'detached' });
  // A single space counts as no name. The malformed id is reported first; with a well-formed id
  // the missing name is, and only with a name does the page learn that the id is taken.
  await fieldOnTop(page, '사업장명').fill(' ');
  await fieldOnTop(page, '사업장 프로필 아이디').fill('_bad');
  await press(page, '다음(1/2)');
  await shown(page, 'ERROR : 영문, 숫자').waitFor();
  await fieldOnTop(page, '사업장 프로필 아이디').fill('taken_id');
  await press(page, '다음(1/2)');
  await answerAlert(page, '사업장 명을 입력해주세요');
  await fieldOnTop(page, '사업장명').fill('달카페');
  // Typing behind the first syllable checks that the caret stays there, and the posted name shows
  // that Enter added nothing to it.
  await fieldOnTop(page, '사업장명').press('Home');
  await page.keyboard.press('ArrowRight');
  await page.keyboard.type('빛');
  await page.keyboard.press('Enter');
  await press(page, '다음(1/2)');
  await shown(page, 'ERROR : 이미 사용 중인 프로필 ID입니다.').waitFor();
  await fieldOnTop(page, '사업장 프로필 아이디').fill('moon_cafe');
  await fieldOnTop(page, '사업장 전화번호').fill('0317654321');

  await press(page, '우편번호 찾기');
  // The position of the first address cannot be found. Choosing another must replace it
  // completely, so the post carries the coordinates and city codes of the second. The wait for the
  // response starts together with the press, or a quick answer would be missed.
  await standin.reply({ method: 'GET', path: '/map-geocode/v2/geocode', status: 500 });
  await Promise.all([page.waitForResponse(/geocode/), pickAddress(page, /테헤란로/)]);
  await pickAddress(page, /판교역로/);
  await shown(page, '13529').waitFor();
  await press(page, '다음(1/2)');
  await press(page, '사진 1 삭제하기');
  expect((await postedTo(profile)).at(-1)).toMatchObject({
    storeName: '달빛카페',
    storePhone: '031-765-4321',
    address: '경기 성남시 분당구 판교역로 166',
    detailAddress: '',
    cityCode: 31,
    cityDetailCode: 3101,
    latitude: 37.3952969,
    longitude: 127.1104493,
    storeProfileSearchEnabled: true,
  });

  await press(page, '이미지 추가');
  // The button had gone with the deleted picture and returns with the new one, which is now the
  // first.
  await page.getByRole('button', { name: '사진 1 삭제하기' }).waitFor();
  await press(page, '저장하기(2/2)');
  await expectScenes(page, ...profilePage);
  // A removed picture is not left out but sent with `enabled: false`. The new one has no id yet
  // and brings its content as a data URL.
  expect((await postedTo(`${profile}/image`))[0]?.storeProfileImgVos).toMatchObject([
    { storeProfileImageId: 1, enabled: true },
    { storeProfileImageId: 2, enabled: false },
    { image: expect.stringMatching(/^data:image\/jpeg/), imageSequence: 1, enabled: true },
  ]);
  await shown(page, '경기 성남시').waitFor();
  // A natural width is known only once the picture has really been loaded, so an address alone is
  // not enough.
  await page.waitForFunction(`document.querySelector('img[src*="/pictures/"]')?.naturalWidth === 880`);
  await press(page, '사업장 프로필 공유');
  await answerAlert(page, '사업장 프로필', '닫기');
  await press(page, /^지도/);
  await expectScenes(page, ...profilePage, 'bigMap');
  await pressBackKey(page);
  await press(page, '닫기');
  await shown(page, '달빛카페').waitFor();
});

test('texts saved in the first step are not written back by the next edit when the second was given up', async () => {
  const page = await openTourScene('storeProfileSettingEdit');
  await fieldOnTop(page, '사업장 소개').fill('새로 쓴 소개');
  await fieldOnTop(page, '사업장 전화번호').fill('+82-2-123-4567');
  // The texts are saved, and it is the profile asked for afterwards that is dropped. The second
  // step therefore opens without its pictures.
  await standin.reply({ method: 'GET', path: profile, drop: true });
  await press(page, '다음(1/2)');
  await answerAlert(page, noNetwork);
  expect(await postedTo(profile)).toMatchObject([{ storePhone: '+82-2-123-4567' }]);
  // With no pictures loaded there is nothing to save, so this press fetches them instead. The
  // empty list of image posts makes sure of it.
  await press(page, '저장하기(2/2)');
  await page.getByRole('button', { name: '사진 1 삭제하기' }).waitFor();
  expect(await postedTo(`${profile}/image`)).toEqual([]);

  await press(page, '뒤로');
  await standin.reply({ method: 'GET', path: profile, drop: true });
  await pressBackKey(page);
  await answerAlert(page, noNetwork);
  // After another dropped load the first press only brings the page up to date and stays on it.
  // The second one opens the editor, which must start from the saved introduction and not from the
  // earlier one.
  await press(page, '수정하기');
  await shown(page, '새로 쓴 소개').waitFor();
  await expectScenes(page, ...profilePage);
  await press(page, '수정하기');
  expect(await fieldOnTop(page, '사업장 소개').inputValue()).toBe('새로 쓴 소개');
  // The host is told of the change exactly once, although the second step was given up and loads
  // failed on the way.
  expect(await page.evaluate(() => window.host.callbacks.map(({ name }) => name))).toEqual(['modifyProfileDetail']);
});

test('a picture whose answer was lost is saved once, and the page shows it', async () => {
  const page = await openTourScene('storeProfileImageEdit', { phone: { picture: samplePicture } });
  await press(page, '이미지 추가');
  const pictures = page.getByRole('button', { name: /^사진 \d 삭제하기/ });
  await page.waitForFunction(`document.querySelector('img[src^="data:image/jpeg"]')`);
  // Counted with the new picture already in place, so the same number after the repeated save
  // means that it was neither lost nor doubled.
  const count = await pictures.count();
  await loseAnswer(page, `${profile}/image`);
  await press(page, '저장하기(2/2)');
  await answerAlert(page, noNetwork);
  await press(page, '저장하기(2/2)');
  await expectScenes(page, ...profilePage);
  expect(await postedTo(`${profile}/image`)).toHaveLength(1);
  await press(page, '수정하기');
  await press(page, '다음(1/2)');
  await pictures.first().waitFor();
  expect(await pictures.count()).toBe(count);
});

test('the profile id is copied, and a homepage without a scheme opens as a secure address', async () => {
  await standin.change({
    stores: { 101: { profile: { storeProfileId: 'moon_cafe', storeHomepage: 'moon.example' } } },
  });
  const page = await openTourScene('storeProfileSetting');
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await press(page, '복사');
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('moon_cafe');
  // The homepage may open in a page of its own, so the context is watched, and only for
  // navigations.
  const opened = page.context().waitForEvent('request', (request) => request.isNavigationRequest());
  await press(page, '홈페이지 열기');
  // The saved address has no scheme. The secure one is put in front, and the slash at the end
  // comes from the browser's way of writing addresses.
  expect((await opened).url()).toBe('https://moon.example/');
});
