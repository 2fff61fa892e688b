/** A workplace's work rules: the server keeps them as rows of texts, the settings screens show one record. */
import { strings } from '#/core/texts/strings';

/** One setting of a workplace, or of a user in it. A switch has the value "1" or "0". */
export interface StoreEnvSetting {
  store_env_var_id?: number;
  store_user_env_var_id?: number;
  /** "0" or missing: the server's default, which nobody has changed. */
  store_id?: string | number;
  env_id: string;
  env_type: string;
  value: string;
  env_name?: string;
  env_desc?: string;
}

const ruleIds = [
  'WEEKLY_WORKING_HOURS',
  'WEEKLY_WORKING_HOURS_ENABLED',
  'EXTRA_WORK_NOTIFICATION_CYCLE',
  'EXTRA_WORK_NOTIFICATION_CYCLE_ENABLED',
  'EXTRA_WORK_PRE_APPROVAL',
  'EXTRA_WORK_PRE_APPROVAL_ENABLED',
  'BREAK_TIME_ASSURED_TIME',
  'BREAK_TIME_ASSURED_TIME_ENABLED',
  'WEEKLY_WORKING_HOURS_PERMIT',
  'BREAK_TIME_ASSURED_TIME_PERMIT',
  'EXTRA_WORK_NOTIFICATION_CYCLE_PERMIT',
  'EXTRA_WORK_PRE_APPROVAL_PERMIT',
  'ENTERPRISE_PERMIT',
  'MIN_WORKING_TIME',
  'MIN_WORKING_TIME_PERMIT',
  'MIN_WORKING_TIME_ENABLED',
  'BREAK_TIME_PERMIT',
] as const;

export const ENV_ENTERPRISE_TYPE = Object.fromEntries(ruleIds.map((id) => [id, id])) as {
  [Id in (typeof ruleIds)[number]]: Id;
};

type Rule = 'maxWorkTime' | 'notification' | 'preApproved' | 'restTime' | 'minWorkHours';
type Permission = Rule | 'useEnterprise' | 'useBreakTime';

export interface EnterpriseSettingValue extends Record<Rule, string> {
  isEnabled: Record<Rule, boolean>;
  isPermitted: Record<Permission, boolean>;
}

const ruleOf: Partial<Record<string, Rule>> = {
  WEEKLY_WORKING_HOURS: 'maxWorkTime',
  EXTRA_WORK_NOTIFICATION_CYCLE: 'notification',
  EXTRA_WORK_PRE_APPROVAL: 'preApproved',
  BREAK_TIME_ASSURED_TIME: 'restTime',
  MIN_WORKING_TIME: 'minWorkHours',
};

const permissionOf: Partial<Record<string, Permission>> = {
  ...ruleOf,
  ENTERPRISE: 'useEnterprise',
  BREAK_TIME: 'useBreakTime',
};

function hoursText(minutes: number): string {
  return `${(minutes / 60).toFixed(minutes % 60 === 0 ? 0 : 1)} ${strings.hour}`;
}

const displayText: Record<Rule, (value: string) => string> = {
  maxWorkTime: (hours) => `${hours} ${strings.hour}`,
  notification: (hours) => strings.formatString(strings.everyHours, hours),
  preApproved: (minutes) => strings.formatString(strings.preApprovedTime, minutes),
  restTime: (hours) => strings.formatString(strings.afterBreakTime, hours),
  minWorkHours: (minutes) => hoursText(Number(minutes)),
};

function unusedRules(): EnterpriseSettingValue {
  const { notUsed } = strings;
  const off = { maxWorkTime: false, notification: false, preApproved: false, restTime: false, minWorkHours: false };
  return {
    maxWorkTime: notUsed,
    notification: notUsed,
    preApproved: notUsed,
    restTime: notUsed,
    minWorkHours: notUsed,
    isEnabled: { ...off },
    isPermitted: { ...off, useEnterprise: false, useBreakTime: false },
  };
}

/** The rules as texts to show, or with the server's own values when not `formatted`. */
export function convertEnterpriseInfo(
  rows?: readonly StoreEnvSetting[] | null,
  formatted = true,
): EnterpriseSettingValue {
  const rules = unusedRules();
  for (const { env_id, value } of rows ?? []) {
    const [, id = env_id, kind] = /^(.+)_(ENABLED|PERMIT)$/.exec(env_id) ?? [];
    const rule = ruleOf[id];
    const permission = permissionOf[id];
    if (kind === 'PERMIT' && permission) rules.isPermitted[permission] = value === '1';
    else if (kind === 'ENABLED' && rule) rules.isEnabled[rule] = value === '1';
    else if (!kind && rule && value) rules[rule] = formatted ? displayText[rule](value) : value;
  }
  return rules;
}

/** Writes the rules back into the rows they came from, ready to be saved. Permissions are the server's alone. */
export function updateEnterpriseParams(
  storeId: string | number,
  rows: StoreEnvSetting[],
  rules: EnterpriseSettingValue,
): void {
  for (const row of rows) {
    const rule = ruleOf[row.env_id.replace(/_ENABLED$/, '')];
    if (!rule) continue;
    const value = row.env_id.endsWith('_ENABLED') ? rules.isEnabled[rule] : rules[rule];
    if (!Number(row.store_id)) delete row.store_env_var_id;
    row.store_id = storeId;
    row.value = row.env_type === 'BOOLEAN' ? String(Number(value === true)) : String(value);
  }
}
