/** Which statistics a user wants on the home, and in what order. */
import { ENV_DASHBOARD_TYPE, type UserEnvSetting } from '#/api/clients/storeSettings';
import { textOf } from '#/core/serverValues';

export const statisticKeys = ['rolls_abnormal_rate', 'total_work_time', 'commute_lateness_count'] as const;

export type StatisticKey = (typeof statisticKeys)[number];

export const defaultOrder: readonly string[] = ['rolls_abnormal_rate'];

export const switchIdOf = (key: string) => `${key.toUpperCase()}_ENABLED`;

export const isOrderRow = ({ env_id }: UserEnvSetting) =>
  textOf(env_id).toUpperCase() === ENV_DASHBOARD_TYPE.STATISTICS_ROLLS_LIST;

/** The saved keys, each once, also those that this app does not know. Nothing when the row holds no JSON list. */
export function keysOf({ value }: UserEnvSetting): string[] | undefined {
  try {
    const keys: unknown = JSON.parse(textOf(value));
    return Array.isArray(keys) ? [...new Set(keys.map(textOf))] : undefined;
  } catch {
    return undefined;
  }
}

/** Never empty: the first card carries the way to the settings. */
export function cardOrderOf(rows: readonly UserEnvSetting[]): readonly string[] {
  const orderRow = rows.find(isOrderRow);
  const isOff = (key: string) => rows.some(({ env_id, value }) => env_id === switchIdOf(key) && textOf(value) === '0');
  const order = (orderRow && keysOf(orderRow))?.filter((key) => !isOff(key));
  return order?.length ? order : defaultOrder;
}
