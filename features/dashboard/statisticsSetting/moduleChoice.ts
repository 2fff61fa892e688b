/** The user's choice of statistics for the home, while it is edited. */
import type { UserEnvSetting } from '#/api/clients/storeSettings';
import { textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { isOrderRow, keysOf, statisticKeys, switchIdOf, type StatisticKey } from '../statistics/cardOrder';
import { ArrayHelper } from './ArrayHelper';

const catalogue = {
  rolls_abnormal_rate: {
    title: 'uncheckedRate',
    desc: 'uncheckedRateDesc',
    env_name: '출/퇴근 미체크율',
    env_desc: '출퇴근 미체크율 활성화 여부',
  },
  total_work_time: {
    title: 'totalWorkTime',
    desc: 'totalWorkTimeDesc',
    env_name: '총 근무시간',
    env_desc: '총 근무시간 활성화 여부',
  },
  commute_lateness_count: {
    title: 'perceptionCount',
    desc: 'perceptionCountDesc',
    env_name: '지각 횟수',
    env_desc: '지각 횟수 활성화 여부',
  },
} as const;

export type StatisticsModule = ReturnType<typeof moduleOf>;

export function moduleOf(key: StatisticKey, isUsed: boolean) {
  const { title, desc, ...names } = catalogue[key];
  return {
    ...names,
    key,
    title: strings[title],
    desc: strings[desc],
    env_id: switchIdOf(key),
    env_type: 'BOOLEAN',
    isUsed,
  };
}

export interface ModuleChoice {
  settingInfoList: UserEnvSetting[];
  /** The modules that are on. */
  order: StatisticKey[];
}

const keyOfRow = ({ env_id }: UserEnvSetting) => statisticKeys.find((key) => switchIdOf(key) === env_id);
const isKnown = (key: string): key is StatisticKey => statisticKeys.some((known) => known === key);

/** All three: first those that have a row, as the server lists them. */
const allModules = (rows: UserEnvSetting[]) => [
  ...new Set([...rows.flatMap((row) => keyOfRow(row) ?? []), ...statisticKeys]),
];

function savedKeys(rows: UserEnvSetting[]): string[] | undefined {
  const orderRow = rows.find(isOrderRow);
  return orderRow && keysOf(orderRow);
}

/** A module that is on but missing from the saved order is not on the home, so it counts as off. */
export function choiceOf(rows: UserEnvSetting[]): ModuleChoice {
  function isOn(key: StatisticKey): boolean {
    const row = rows.find((one) => keyOfRow(one) === key);
    return row ? textOf(row.value) === '1' : key === 'rolls_abnormal_rate';
  }
  return { settingInfoList: rows, order: (savedKeys(rows) ?? allModules(rows)).filter(isKnown).filter(isOn) };
}

export function unUseModuleList({ settingInfoList, order }: ModuleChoice): StatisticKey[] {
  return allModules(settingInfoList).filter((key) => !order.includes(key));
}

/** With the module switched the other way; nothing when it is the last that is on. */
export function switched({ settingInfoList, order }: ModuleChoice, key: StatisticKey): ModuleChoice | undefined {
  const isUsed = !order.includes(key);
  const used = isUsed ? [...order, key] : order.filter((other) => other !== key);
  if (used.length === 0) return undefined;
  const hasRow = settingInfoList.some((row) => keyOfRow(row) === key);
  const rows = hasRow ? settingInfoList : [...settingInfoList, { ...moduleOf(key, isUsed), value: Number(isUsed) }];
  const keepsOrder = rows.some(isOrderRow);
  return { settingInfoList: rows, order: keepsOrder ? used : allModules(rows).filter((one) => used.includes(one)) };
}

export function moved(choice: ModuleChoice, from: number, to: number): ModuleChoice {
  return { ...choice, order: ArrayHelper.move([...choice.order], from, to) };
}

/** The edited choice, each of its rows as the server has it by now. */
export function withRowsOf(stored: ModuleChoice, edited: ModuleChoice): ModuleChoice {
  const asStored = (row: UserEnvSetting) => stored.settingInfoList.find(({ env_id }) => env_id === row.env_id) ?? row;
  return { ...edited, settingInfoList: edited.settingInfoList.map(asStored) };
}

/** A default of the server loses its id, and so becomes a row of the user's own. */
export function rowsToSave({ settingInfoList, order }: ModuleChoice, storeId: string): UserEnvSetting[] {
  // Another version of the app may have cards that this one does not know.
  const unknownKeys = savedKeys(settingInfoList)?.filter((key) => !isKnown(key)) ?? [];
  return settingInfoList.map((loaded) => {
    const row = { ...loaded, store_id: storeId };
    const key = keyOfRow(row);
    if (key) row.value = Number(order.includes(key));
    if (isOrderRow(row)) row.value = JSON.stringify([...order, ...unknownKeys]);
    if (!Number(loaded.store_id)) delete row.store_user_env_var_id;
    return row;
  });
}
