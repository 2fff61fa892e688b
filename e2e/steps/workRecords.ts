/** The editor of a work record. */
import type { Page } from 'playwright-core';
import { button } from '../app';
import { press } from '../onTop';

/** Turns the wheel of hours, or for whole days that of days, from wherever the field's picker opens. */
export async function pickHoursLater(page: Page, field: RegExp, hours: number, confirm = '확인'): Promise<void> {
  await button(page, field).last().click();
  const [wheel, steps] =
    hours % 24 === 0 ? [page.getByRole('slider').nth(2), hours / 24] : [page.getByRole('slider').nth(3), hours];
  for (let turned = 0; turned < Math.abs(steps); turned++) await wheel.press(steps > 0 ? 'ArrowDown' : 'ArrowUp');
  await press(page, confirm);
  await wheel.waitFor({ state: 'detached' });
}

/** What the staff's app leaves behind when somebody forgets to clock out. */
export const missedClockOut = (rolls_id: number, store_id: number, user_id: number, start_time: number) => ({
  rolls_id,
  store_id,
  user_id,
  start_time,
  end_time: null,
  status: 'abnormal',
  adjust_work_minutes: 0,
  extra_work_time: 0,
});
