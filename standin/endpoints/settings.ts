/** Settings of workplaces and of their users. What nobody has changed comes as the server's default. */
import type { StoreEnvSetting } from '#/api/clients/workRules';
import { refuse, signed, type Call } from '../endpoint';
import { managedStore, storeOf } from '../lookups';

const defaults: Record<string, string> = {
  STATISTICS_ROLLS_LIST: '["rolls_abnormal_rate","total_work_time","commute_lateness_count"]',
  ROLLS_ABNORMAL_RATE_ENABLED: '1',
  COMMUTE_LATENESS_COUNT_ENABLED: '1',
  TOTAL_WORK_TIME_ENABLED: '1',
  WEEKLY_WORKING_HOURS: '52',
  WEEKLY_WORKING_HOURS_ENABLED: '1',
  WEEKLY_WORKING_HOURS_PERMIT: '1',
  EXTRA_WORK_NOTIFICATION_CYCLE: '2',
  EXTRA_WORK_NOTIFICATION_CYCLE_PERMIT: '1',
  EXTRA_WORK_PRE_APPROVAL: '30',
  EXTRA_WORK_PRE_APPROVAL_ENABLED: '1',
  EXTRA_WORK_PRE_APPROVAL_PERMIT: '1',
  BREAK_TIME_ASSURED_TIME: '11',
  BREAK_TIME_ASSURED_TIME_PERMIT: '1',
  MIN_WORKING_TIME: '240',
  MIN_WORKING_TIME_ENABLED: '1',
  MIN_WORKING_TIME_PERMIT: '1',
  ENTERPRISE_PERMIT: '1',
  BREAK_TIME_PERMIT: '1',
  ANNUAL_LEAVE_USE_TYPE: '1',
};

const isSwitch = (id: string) => /_(ENABLED|PERMIT)$/.test(id);

/** Rows of a workplace stand under their name, those of one user under the user's id and the name. */
function rowsOf(call: Call, owner: string): StoreEnvSetting[] {
  const { settings } = storeOf(call, call.ids.storeId);
  return (call.query.get('env') ?? '').split(',').map((env_id) => {
    const env_type = isSwitch(env_id) ? 'BOOLEAN' : 'TEXT';
    const value = defaults[env_id] ?? (isSwitch(env_id) ? '0' : '');
    return settings[owner + env_id] ?? { env_id, env_type, value, store_id: '0' };
  });
}

function save(call: Call, owner: string, idName: 'store_env_var_id' | 'store_user_env_var_id'): void {
  const store = owner ? storeOf(call, call.ids.storeId) : managedStore(call, call.ids.storeId);
  const { env_id, value } = call.body as StoreEnvSetting;
  if (!env_id || value === undefined) refuse(1400, '설정값을 확인해주세요.');
  const id = Number(call.ids.id) || ++call.world.lastId;
  store.settings[owner + env_id] = { ...call.body, store_id: String(store.store_id), [idName]: id };
}

const own = ({ account }: Call) => `${account.userId} `;
const path = '/api/v3/store/:storeId';
const saveForStore = (call: Call) => save(call, '', 'store_env_var_id');
const saveForUser = (call: Call) => save(call, own(call), 'store_user_env_var_id');

export const settingEndpoints = [
  signed('GET', `${path}/setting`, (call) => ({ data: rowsOf(call, '') })),
  signed('POST', `${path}/setting`, saveForStore),
  signed('POST', `${path}/setting/:id`, saveForStore),
  signed('GET', `${path}/user/setting`, (call) => ({ data: rowsOf(call, own(call)) })),
  signed('POST', `${path}/user/setting`, saveForUser),
  signed('POST', `${path}/user/setting/:id`, saveForUser),
  signed('POST', `${path}/dashboard/tutorial`, (call) => void storeOf(call, call.ids.storeId)),
];
