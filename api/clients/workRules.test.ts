import { convertEnterpriseInfo, updateEnterpriseParams, type StoreEnvSetting } from './workRules';

const row = (env_id: string, value: unknown, known: Partial<StoreEnvSetting> = {}): StoreEnvSetting => ({
  env_id,
  env_type: /ENABLED|PERMIT/.test(env_id) ? 'BOOLEAN' : 'TEXT',
  value: value as string,
  ...known,
});

test.each([
  ['WEEKLY_WORKING_HOURS', '52', { maxWorkTime: '52 hours' }],
  ['MIN_WORKING_TIME', '90', { minWorkHours: '1.5 hours' }],
  ['MIN_WORKING_TIME', '120', { minWorkHours: '2 hours' }],
  ['MIN_WORKING_TIME', '100', { minWorkHours: '1.7 hours' }],
  ['EXTRA_WORK_NOTIFICATION_CYCLE', '2', { notification: 'Every 2 hours' }],
  ['MIN_WORKING_TIME_PERMIT', '1', { isPermitted: expect.objectContaining({ minWorkHours: true }) }],
  ['BREAK_TIME_PERMIT', '1', { isPermitted: expect.objectContaining({ useBreakTime: true, restTime: false }) }],
  ['MIN_WORKING_TIME_ENABLED', 'true', { isEnabled: expect.objectContaining({ minWorkHours: false }) }],
  ['ROLLS_ABNORMAL_RATE_ENABLED', '1', convertEnterpriseInfo()],
  ['WEEKLY_WORKING_HOURS', null, convertEnterpriseInfo()],
  [undefined as unknown as string, '1', convertEnterpriseInfo()],
])('the rule %s of %s is shown', (id, value, shown) => {
  expect(convertEnterpriseInfo([row(id, value)])).toMatchObject(shown);
});

test('rules go back into the rows they came from, as new rows where the server had its default', () => {
  const rows = [
    row('WEEKLY_WORKING_HOURS', '40', { store_id: 7, store_env_var_id: 1 }),
    row('WEEKLY_WORKING_HOURS_ENABLED', '0', { store_id: 0, store_env_var_id: 2 }),
    row('WEEKLY_WORKING_HOURS_PERMIT', '1', { store_id: 0, store_env_var_id: 3 }),
  ];
  const rules = convertEnterpriseInfo(rows, false);
  rules.maxWorkTime = '52';
  rules.isEnabled.maxWorkTime = true;
  updateEnterpriseParams(7, rows, rules);
  expect(rows).toMatchObject([
    { value: '52', store_id: 7, store_env_var_id: 1 },
    { value: '1', store_id: 7 },
    { value: '1', store_id: 0, store_env_var_id: 3 },
  ]);
  expect(rows[1]).not.toHaveProperty('store_env_var_id');
});
