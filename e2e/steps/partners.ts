/** The forms of an expense workplace's clients. */
import type { Page } from 'playwright-core';
import { fill, press } from '../onTop';

export async function pickAddress(page: Page): Promise<void> {
  await press(page, '주소검색');
  await page.frameLocator('iframe').getByRole('button', { name: '올림픽로 435' }).click();
  // The search must be gone before the caller goes on, or the next press could meet the frame
  // still lying over the form.
  await page.locator('iframe').waitFor({ state: 'detached' });
}

export async function fillCompany(page: Page): Promise<void> {
  await fill(page, { 상호: '별빛상회', 사업자등록번호: '5551200999', 대표자명: '한별', 업태: '소매업', 종목: '잡화' });
  await pickAddress(page);
}

/**
 * The keys are the labels of the form's first contact, ready to be handed to `fill`.
 */
export const contact = { '#1의 이름': '윤담당', '#1의 전화번호': '010 5550 1234', '#1의 이메일': 'yun@client.example' };
