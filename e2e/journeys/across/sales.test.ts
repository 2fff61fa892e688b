/*
 * Takes a single sales lead through its whole handling as one long journey, in which every step
 * builds on the state the one before it left. The search in findLead runs at the start and again
 * after the reload, so the same lead is reached both times by the same route. Popups are waited
 * out before the next press, because an open dialog would still be in the way.
 */
import type { Page } from 'playwright-core';
import { prepareJourneys, topScene } from '../../app';
import { fill, find, press, pressTab, shown } from '../../onTop';
import { longJourney } from './longJourney';

prepareJourneys();

/** Has neither tags nor anybody who looks after it. */
const lead = '권은별';
const call = '통화녹음 203003008';
const heard = '이백 박스 정도요.';
const corrected = '이백오십 박스 정도요.';

const popupClosed = (page: Page) => page.getByRole('dialog').waitFor({ state: 'detached' });
const sentence = (page: Page, text: string) => find(page, 'button', `대화수정: ${text}`).first();

async function findLead(page: Page): Promise<void> {
  await press(page, /다온마트 영업/);
  await pressTab(page, '히스토리');
  // This other lead has to be on the list before the search is typed. Otherwise its absence would
  // already hold on a list that is still loading, and the wait for it to go would prove nothing.
  const another = find(page, 'button', /^강누리/).first();
  await another.waitFor();
  await fill(page, { '이름 또는 회사명으로 검색': lead });
  await another.waitFor({ state: 'detached' });
}

longJourney(
  'a lead is found, tagged and assigned, its call is played and its transcript corrected, and all of it is kept',
  {},
  async (page) => {
    await findLead(page);
    await find(page, 'button', new RegExp(`^${lead} 태그없음 .*담당자 : 없음`))
      .first()
      .click();

    await press(page, '+ 태그추가');
    await page.getByRole('dialog').getByRole('textbox').fill('단골고객');
    await press(page, '저장');
    await popupClosed(page);
    await find(page, 'button', '단골고객 삭제').waitFor();

    await press(page, '담당자 없음');
    await find(page, 'checkbox', '오아람').click();
    await press(page, '확인');
    await popupClosed(page);
    await find(page, 'button', /^오아람$/).waitFor();

    await press(page, `${call}.wav`);
    // Matches 00:01 to 00:39 but not 00:00, so it is met only once playback has moved on.
    await shown(page, /^00:(0[1-9]|[1-3]\d)$/).waitFor();
    await press(page, '닫기');
    await popupClosed(page);

    await press(page, `AI 자동녹취록_${call}`);
    await page.getByRole('dialog').getByRole('button').click();
    await find(page, 'checkbox', heard).first().click();
    await press(page, '확인');
    await sentence(page, heard).click();
    await pressTab(page, '직접입력');
    await fill(page, { 직접입력: corrected });
    await press(page, '저장');
    await popupClosed(page);
    await sentence(page, corrected).waitFor();

    // A locator is looked up anew on each use, so this one serves both before and after the
    // reload.
    const changedLead = find(page, 'button', new RegExp(`^${lead} 단골고객 .*담당자 : 오아람`));
    await press(page, /^(뒤로|닫기)$/);
    await topScene(page, 'salesHistoryDetail');
    await press(page, '닫기');
    await changedLead.waitFor();

    // What a new start shows can only have come from the server.
    await page.reload();
    await findLead(page);
    await changedLead.click();
    await press(page, `AI 자동녹취록_${call}`);
    await sentence(page, corrected).waitFor();
  },
);
