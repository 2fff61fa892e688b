/*
 * Checks the functions that read a choice of modules from rows, switch one and turn the choice
 * back into rows, and the list move used for reordering.
 */
import { ArrayHelper } from './ArrayHelper';
import { choiceOf, rowsToSave, switched, unUseModuleList } from './moduleChoice';

const row = (env_id: string, value: string, store_id = '0') => ({
  env_id,
  env_type: 'BOOLEAN',
  value,
  store_id,
  store_user_env_var_id: 7,
});

/**
 * The saved order names a key that is unknown here and leaves out the lateness count, although
 * that is switched on. Only the first row belongs to store 101; the others are defaults with
 * store_id '0'.
 */
const rows = [
  row('STATISTICS_ROLLS_LIST', '["newer","total_work_time"]', '101'),
  row('COMMUTE_LATENESS_COUNT_ENABLED', '1'),
  row('TOTAL_WORK_TIME_ENABLED', '1'),
];

test('what the home does not show is offered, and the last module stays', () => {
  const choice = choiceOf(rows);
  expect(choice.order).toEqual(['total_work_time']);
  expect(unUseModuleList(choice)).toEqual(['commute_lateness_count', 'rolls_abnormal_rate']);
  expect(switched(choice, 'total_work_time')).toBeUndefined();
  expect(choiceOf([]).order).toEqual(['rolls_abnormal_rate']);
});

test("a module that is switched on comes last, and defaults become the user's own rows", () => {
  const saved = rowsToSave(switched(choiceOf(rows), 'rolls_abnormal_rate')!, '101');
  expect(saved.map(({ env_id, value, store_id, store_user_env_var_id: id }) => [env_id, value, store_id, id])).toEqual([
    ['STATISTICS_ROLLS_LIST', '["total_work_time","rolls_abnormal_rate","newer"]', '101', 7],
    ['COMMUTE_LATENESS_COUNT_ENABLED', 0, '101', undefined],
    ['TOTAL_WORK_TIME_ENABLED', 1, '101', undefined],
    ['ROLLS_ABNORMAL_RATE_ENABLED', 1, '101', undefined],
  ]);
});

// Position -1 is the last element, c. Position 3 lies beyond three elements, so the list first
// grows to four, and the gap stays in front of a.
test.each([
  [0, 2, ['b', 'c', 'a']],
  [-1, 0, ['c', 'a', 'b']],
  [0, 3, ['b', 'c', undefined, 'a']],
])('moving from %d to %d', (from, to, list) => expect(ArrayHelper.move([...'abc'], from, to)).toEqual(list));
