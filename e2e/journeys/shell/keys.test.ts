/** What somebody at a keyboard does to the kit's fields, wheels and drop-downs. */
import type { StopName } from '../../../standin/tour/stop';
import { button, field, openTourScene, prepareJourneys } from '../../app';

prepareJourneys();

test('a digit corrected in the middle of a business number stays in its place', async () => {
  const page = await openTourScene('addMainStore');
  // Hides the imported helper of the same name within this test.
  const field = page.getByRole('textbox', { name: '사업자등록번호를 입력해주세요.' });
  await field.pressSequentially('3012345678');
  // The digits show as 301-23-45678, and the caret is put behind the 1. Backspace and 9 must turn
  // 301 into 309. Had the caret jumped to the end after Backspace, the 9 would land there and give
  // 302-34-56789.
  await field.evaluate((input: HTMLInputElement) => input.setSelectionRange(3, 3));
  await page.keyboard.press('Backspace');
  await page.keyboard.type('9');
  expect(await field.inputValue()).toBe('309-23-45678');
});

interface Correction {
  scene: StopName;
  /** Pressed first. */
  opening?: string;
  name: string | RegExp;
  /** What the field holds at first; it is then typed over. */
  start: string;
  /** Keys to press, between blanks. A number of several characters is pasted. */
  keys: string;
  shown: string;
}

const probation = { scene: 'staffInfoEdit', opening: '수습기간 적용', name: '수습기간 개월 수' } as const;
const leave = { scene: 'staffInfo', opening: '잔여연차', name: '잔여연차' } as const;
const quantity = { scene: 'taxBillFourthProcess', name: '하우스 블렌드 원두 수량' } as const;
const cost = { scene: 'fixedCostProcess', name: /지출될 금액/ } as const;
const wage = { scene: 'staffInfoEdit', name: '시급' } as const;

// The rows with Home and Delete check that a field leaves half-typed numbers alone. From 100,
// Delete takes the 1 and leaves 00, and a 2 typed in front gives 200. A field that tidied 00 to 0
// at once would end at 20.
test.each<Correction>([
  { ...probation, start: '3', keys: 'Backspace 6', shown: '6' },
  { ...leave, start: '9', keys: 'Backspace 1 5', shown: '15' },
  { ...leave, start: '9', keys: 'Backspace 1 . 0 5', shown: '1.05' },
  { ...quantity, start: '3', keys: 'Backspace 5', shown: '5' },
  { ...quantity, start: '100', keys: 'Home Delete 2', shown: '200' },
  { ...cost, start: '1000000', keys: 'Home Delete 2', shown: '2,000,000' },
  { ...cost, start: '7', keys: 'Backspace 1.200.000', shown: '1,200,000' },
  { ...wage, start: '9', keys: 'End Backspace 1 2 . 0 0 0', shown: '12,000 원' },
])('$start in $name, then $keys, is $shown', async ({ scene, opening, name, start, keys, shown }) => {
  const page = await openTourScene(scene);
  if (opening) await page.getByText(opening).first().click();
  const input = field(page, name);
  await input.fill(start);
  await input.press('End');
  for (const key of keys.split(' ')) {
    // Two or more digits or dots go in as one piece, as a paste does. A single digit, a lone dot
    // and names such as Home are pressed as keys.
    if (/^[\d.]{2,}$/.test(key)) await page.keyboard.insertText(key);
    else await page.keyboard.press(key);
  }
  expect(await input.inputValue()).toBe(shown);
});

test('a wheel is one stop of the tab key, and Enter confirms what it shows, once', async () => {
  const page = await openTourScene('addMainStore');
  await button(page, /^신규$/).press('Enter');
  const wheel = page.getByRole('slider');
  await wheel.press('ArrowDown');
  // Read before Enter, because the wheel is gone afterwards and its value is then looked for on a
  // button.
  const shown = await wheel.getAttribute('aria-valuetext');
  expect(await wheel.locator('[tabindex="0"]').count()).toBe(0);
  await wheel.press('Enter');
  await button(page, shown!).waitFor();
  expect(await wheel.count()).toBe(0);
});

test('the arrows walk a drop-down from its chosen entry, and only Enter changes the choice', async () => {
  const page = await openTourScene('leadStep8');
  const field = page.getByRole('combobox');
  const entries = page.getByRole('radio');
  const focused = entries.and(page.locator(':focus'));
  const walk = async (...keys: string[]) => {
    for (const key of keys) await page.keyboard.press(key);
    return focused.textContent();
  };
  // Waits for the list to go and for the focus to be back on the field. The next key goes to
  // whatever has the focus, so pressing on sooner could lose it.
  const leaveWith = async (key: string) => {
    await page.keyboard.press(key);
    await entries.first().waitFor({ state: 'detached' });
    await field.and(page.locator(':focus')).waitFor();
    return field.textContent();
  };

  await field.press('Enter');
  await focused.waitFor();
  const labels = await entries.allTextContents();
  expect(await walk('ArrowUp')).toBe(labels[0]);
  expect(await walk('End', 'ArrowDown')).toBe(labels.at(-1));
  // From entry 0 three steps down and one up lead to entry 2. The two walks before this one show
  // that the arrows stop at either end and do not go round.
  expect(await walk('Home', 'ArrowDown', 'ArrowDown', 'ArrowDown', 'ArrowUp')).toBe(labels[2]);
  expect(await leaveWith('Enter')).toBe(labels[2]);

  await page.keyboard.press('Enter');
  await focused.waitFor();
  // The list opens again on the chosen entry 2, so one step down is entry 3. Escape then has to
  // leave entry 2 chosen.
  expect(await walk('ArrowDown')).toBe(labels[3]);
  expect(await leaveWith('Escape')).toBe(labels[2]);
});
