/*
 * Renders the header with three different counts, so that two figures swapped by mistake would not
 * be found by their label and number.
 */
import { screen } from '@testing-library/react-native';
import { renderScene } from '#/testing/scene';
import { MonthHeader } from './MonthHeader';

test('late arrivals, absences and days off are each counted under their own name', async () => {
  const records = { data: [], totalTime: 125, late: 1, absent: 2, holiday: 3 };
  await renderScene(<MonthHeader endPeriodTime={0} records={records} onPressPeriod={() => {}} />);
  for (const text of ['Late 1', 'Absent 2', 'Time Off 3']) screen.getByLabelText(text);
});
