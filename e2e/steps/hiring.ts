/** From somebody's terms of employment to the signed contract. */
import type { Page } from 'playwright-core';
import { answerAlert, button } from '../app';
import { press } from '../onTop';
import { cell, dayShift, expectCell } from './scheduleEditor';

export const contractQuestion = '전자 근로계약서 체결을 진행할까요?';

const pickDayShift = (page: Page) => press(page, dayShift);

/**
 * Whatever `giveShift` does, it must leave the Monday cell holding `dayShift`, because that is
 * checked before saving. `writeDayShift` fits where there is no template to pick yet.
 */
export async function scheduleMondays(page: Page, name: string, giveShift = pickDayShift): Promise<void> {
  await press(page, '+ 일정 추가하기');
  await cell(page, name, '월').click();
  await giveShift(page);
  await expectCell(page, name, '월', dayShift);
  await press(page, '저장');
  await answerAlert(page, '이후 근무일정에도 반영하시겠습니까?', '네');
}

export async function previewContract(page: Page, companyName = '한빛 & 컴퍼니'): Promise<void> {
  await press(page, '수정하기');
  await answerAlert(page, contractQuestion, '네');
  await page.getByPlaceholder('회사명를 입력하세요').fill(companyName);
  await page.getByPlaceholder('이름을 입력하세요').fill('김가온');
  await press(page, '근로계약서 생성(PDF)하기');
}

export async function chooseSign(page: Page, way: '서명' | '도장'): Promise<void> {
  // The button's text is a prompt or the current choice, so the pattern takes either. Its anchors
  // keep it from matching "서명하기", which `signBy` presses next.
  await button(page, /^(선택해주세요.*|서명|도장)$/).click();
  await page.getByRole('slider').press(way === '도장' ? 'ArrowDown' : 'ArrowUp');
  await press(page, '확인');
}

export async function signBy(page: Page, way: '서명' | '도장'): Promise<void> {
  await chooseSign(page, way);
  await press(page, '서명하기');
}

export async function drawSignature(page: Page): Promise<void> {
  // The points below are meant for a page lying on its side, so drawing waits for the turn.
  await page.waitForFunction(() => innerWidth > innerHeight);
  // This position counts from the image's corner, but the moves below count from the viewport's.
  // Their `steps` send points in between, so the stroke is no single jump.
  await page.getByRole('img', { name: '서명란' }).hover({ position: { x: 150, y: 150 } });
  await page.mouse.down();
  await page.mouse.move(300, 120, { steps: 8 });
  await page.mouse.move(420, 260, { steps: 8 });
  await page.mouse.up();
}
