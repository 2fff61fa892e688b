/** What somebody at a keyboard does to the kit's fields and wheels. */
import { button, openTourScene, prepareJourneys } from './app';

prepareJourneys();

test('a digit corrected in the middle of a business number stays in its place', async () => {
  const page = await openTourScene('addMainStore');
  const field = page.getByRole('textbox', { name: '사업자등록번호를 입력해주세요.' });
  await field.pressSequentially('3012345678');
  // After ten digits the field reads 301-23-45678, so position 3 lies between the 1 and the first
  // hyphen. Backspace takes the 1 and the 9 replaces it. A caret thrown to the end by the
  // reformatting would put the 9 there instead.
  await field.evaluate((input: HTMLInputElement) => input.setSelectionRange(3, 3));
  await page.keyboard.press('Backspace');
  await page.keyboard.type('9');
  expect(await field.inputValue()).toBe('309-23-45678');
});

test('a wheel is one stop of the tab key, and Enter confirms what it shows, once', async () => {
  const page = await openTourScene('addMainStore');
  await button(page, /^신규$/).press('Enter');
  const wheel = page.getByRole('slider');
  await wheel.press('ArrowDown');
  // Read before Enter, because confirming removes the wheel and its value is then the name of the
  // button.
  const shown = await wheel.getAttribute('aria-valuetext');
  expect(await wheel.locator('[tabindex="0"]').count()).toBe(0);
  await wheel.press('Enter');
  await button(page, shown!).waitFor();
  expect(await wheel.count()).toBe(0);
});
