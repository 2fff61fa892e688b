/*
 * Covers labelling the speakers of a transcript and correcting its text. Saving a correction makes
 * two calls in a fixed order: a POST to `label` for the speaker, then a PUT to the transcript for
 * the text. The tests make one of the two fail and read the recorded bodies to see what was sent
 * and what was sent again.
 */
import {
  answerAlert,
  bodiesOf,
  button,
  noNetwork,
  openTourScene,
  postedTo,
  prepareJourneys,
  refusal,
  standin,
} from '../../app';
import { press } from '../../onTop';

prepareJourneys();

const base = '/v1/sales/sales-stores/203';
const transcript = `${base}/stores/203/leads/203001/histories/203001000/record/203001000/transcript`;

test('a transcript is labelled, and a correction whose speaker is not saved sends no text', async () => {
  const page = await openTourScene('salesTranscriptDetail');
  await page.getByRole('dialog').getByRole('button').click();
  const voice = page.getByRole('checkbox', { name: '이백 박스 정도요.' }).first();
  await voice.click();
  // The second click takes the choice back, which leaves 확인 disabled; the third makes it again.
  await voice.click();
  expect(await button(page, '확인').last().isDisabled()).toBe(true);
  await voice.click();
  await press(page, '확인');

  const edit = (text: string) => button(page, `대화수정: ${text}`).first().click();
  await edit('안녕하세요');
  await page.getByRole('combobox', { name: '대안추천' }).click();
  await page.getByRole('radio', { name: /전해드렸습니다/ }).click();
  await standin.reply({ method: 'POST', path: `${transcript}/label`, drop: true, times: 0 });
  await press(page, '저장');
  await answerAlert(page, noNetwork);
  // The label call failed, so the text was never sent.
  expect(await bodiesOf(transcript, 'PUT')).toEqual([]);
  await press(page, '취소');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  expect(await page.getByText(/전해드렸습니다/).count()).toBe(0);
});

test('a correction sends the alternative with its place, or the typed text without one', async () => {
  const page = await openTourScene('salesTranscriptDetail:correction');
  await page.getByRole('combobox', { name: '대안추천' }).click();
  await page.getByRole('radio', { name: /전기 납품/ }).click();
  await press(page, '저장');
  await button(page, '대화수정: 네, 전기 납품').first().click();

  await page.getByRole('tab', { name: '직접입력' }).click();
  const field = page.getByRole('textbox', { name: '직접입력' });
  // Home and one step right put the caret after the first 네, so typing " 네네" turns "네, 전기" into "네
  // 네네, 전기". Characters typed mid-text have to stay in place.
  await field.press('Home');
  await field.press('ArrowRight');
  await field.pressSequentially(' 네네');
  // Beside the popup
  await page.mouse.click(5, 5);
  // Using this field shows that the click outside did not close the popup.
  await page.getByRole('combobox', { name: '화자변경' }).click();
  await page.getByRole('radio').last().click();
  await standin.reply({ method: 'PUT', path: transcript, body: refusal });
  await press(page, '저장');
  await answerAlert(page, '거절');
  await press(page, '저장');
  const typed = '네 네네, 전기 납품 단가를 알고 싶어서요.';
  await button(page, `대화수정: ${typed}`).click();
  expect(await field.inputValue()).toBe(typed);

  // The chosen alternative carries its `index`, the typed text has none. The typed text appears
  // twice because its first PUT was refused.
  expect(await bodiesOf(transcript, 'PUT')).toEqual([
    { startTime: 4, index: 1, transcript: '네, 전기 납품 단가를 알고 싶어서요.' },
    { startTime: 4, transcript: typed },
    { startTime: 4, transcript: typed },
  ]);
  // The label precedes each PUT, so the retry repeats it as well: three saves, three labels.
  expect(await postedTo(`${transcript}/label`)).toEqual([
    { key: 'spk_1', userId: null },
    { key: 'spk_1', userId: expect.any(Number) as number },
    { key: 'spk_1', userId: expect.any(Number) as number },
  ]);
});
