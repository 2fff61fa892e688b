/** What somebody at a keyboard does to the kit's fields, wheels and drop-downs. */
import { button, openTourScene, prepareJourneys } from '../../app';

prepareJourneys();

test('a digit corrected in the middle of a business number stays in its place', async () => {
  const page = await openTourScene('addMainStore');
  const field = page.getByRole('textbox', { name: '사업자등록번호를 입력해주세요.' });
  await field.pressSequentially('3012345678');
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
  expect(await walk('Home', 'ArrowDown', 'ArrowDown', 'ArrowDown', 'ArrowUp')).toBe(labels[2]);
  expect(await leaveWith('Enter')).toBe(labels[2]);

  await page.keyboard.press('Enter');
  await focused.waitFor();
  expect(await walk('ArrowDown')).toBe(labels[3]);
  expect(await leaveWith('Escape')).toBe(labels[2]);
});
