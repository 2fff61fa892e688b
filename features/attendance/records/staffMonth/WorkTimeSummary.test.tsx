/*
 * Renders the summary with no month loaded and checks the order of the two leave counts.
 */
import { screen } from '@testing-library/react-native';
import { renderScene } from '#/testing/scene';
import type { AnnualLeaveInfo } from './annualLeave';
import { workTimeFigures } from './workSummary';
import { WorkTimeSummary } from './WorkTimeSummary';

test('of the annual leave the days that are left come first', async () => {
  const leave = { now_count: 3, total_count: 15 } as AnnualLeaveInfo;
  const figures = workTimeFigures(undefined, { start: 0, end: 0 });
  await renderScene(<WorkTimeSummary {...figures} progressColor="" annualLeaveInfo={leave} />);
  // `getByText` throws when nothing matches, so the line is an assertion without `expect`.
  screen.getByText('3일 / 총 15일');
});
