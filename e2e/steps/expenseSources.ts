/** Linking an expense workplace to its business record, the tax portal, banks and cards. */
import type { Page } from 'playwright-core';
import { expectScenes } from '../app';
import { fill, find, press, shown } from '../onTop';

/**
 * The password box is found by its type, not by a label. Playwright's locators are strict, so a
 * page with two such boxes makes this throw.
 */
export async function signIn(page: Page, id: string, password: string, buttonText: string): Promise<void> {
  await fill(page, { '아이디(ID)': id });
  await page.locator('input[type=password]').fill(password);
  await press(page, buttonText);
}

/**
 * A string name matches by the rules of `find`; a RegExp serves where only part of the label is
 * known, as with the accounts and cards below.
 */
export async function pickAndGoOn(page: Page, name: string | RegExp): Promise<void> {
  await find(page, 'radio', name).click();
  await press(page, '다음');
}

/** Takes one of the home's set-up steps, and waits until the home counts it as done. */
async function takeSetUpStep(page: Page, number: number, link: () => Promise<void>): Promise<void> {
  // A locator is looked up anew at each use. Once the home disables this button it no longer
  // matches, so the wait for "detached" at the end passes although the button is still drawn.
  const step = page.getByRole('button', { name: `STEP ${number}`, disabled: false });
  await step.click();
  await link();
  // This has to come before the wait: with another scene in place of the home there would be no
  // such button either, and the wait would pass too early.
  await expectScenes(page, 'mainStoreList', 'costHome');
  await step.waitFor({ state: 'detached' });
}

/** The phone must have a picture to give. */
export const recordBusiness = (page: Page) =>
  takeSetUpStep(page, 1, async () => {
    await find(page, 'radio', '사업자등록증 업로드').click();
    await press(page, '사업자등록증 사진 올리기');
    // The upload must have shown its result before the form is switched to typing.
    await shown(page, '달빛공방').waitFor();
    await find(page, 'radio', '직접입력').click();
    await fill(page, {
      '담당자 이름': '이담당',
      '담당자 전화번호': '01055500100',
      '담당자 이메일': 'daon@kelvo.example',
    });
    await press(page, '저장');
  });

export const linkTaxPortal = (page: Page) =>
  takeSetUpStep(page, 2, () => signIn(page, 'daon', 'hush', '홈택스 로그인'));

export const linkBank = (page: Page) =>
  takeSetUpStep(page, 3, async () => {
    await pickAndGoOn(page, '국민은행');
    await press(page, 'Register the joint certificate');
    await pickAndGoOn(page, /사업자 통장/);
  });

export const linkCard = (page: Page) =>
  takeSetUpStep(page, 4, async () => {
    await pickAndGoOn(page, '신한카드');
    await signIn(page, 'daon', 'hush', '연결하기');
    await pickAndGoOn(page, /사업자 카드/);
  });

export const linkGateway = (page: Page) =>
  takeSetUpStep(page, 5, async () => {
    await page.getByPlaceholder('REST API Key').fill('key');
    await page.getByPlaceholder('REST API Secret').fill('hush');
    await press(page, '연결하기');
    await press(page, '확인');
  });
