import { useRef, useState } from 'react';
import type { Id } from '#/api/clients/endpoint';
import { getZorvelCalculate, type PayrollCustomColumnValue } from '#/api/clients/payrollTax';
import { ignoreFailure } from '#/core/failures';
import { useOwnScene } from '#/core/ownScene';
import { required } from '#/core/serverValues';
import { tell } from '#/ui/alerts';
import { useLoad } from '#/ui/loading/useLoad';
import { useSending } from '#/ui/loading/useSending';
import { useRecords } from '../useRecords';
import { loadSettings } from './loadSettings';
import { losesChanges, saveSettings } from './saveSettings';
import { factsOf, settingsOf, withAmount, type SalarySettingIds, type SettingRecords, type Settings } from './settings';

async function calculateRemuneration(settingMapperId: Id, updates: PayrollCustomColumnValue[]) {
  const { response } = await getZorvelCalculate(settingMapperId, { updates });
  return {
    nationalPensionAmount: required(response?.pensionInsuranceRemunerate),
    healthInsuranceAmount: required(response?.healthInsuranceRemunerate),
    hireInsuranceAmount: required(response?.employInsuranceRemunerate),
  };
}

export function useSalarySetting(ids: SalarySettingIds) {
  const { records, failed, load } = useRecords<SettingRecords>();
  const loading = useLoad(() => loadSettings(load, ids));
  const [changes, setChanges] = useState<Partial<Settings>>({});
  const scene = useOwnScene();
  const { isSending, send } = useSending({ needToUpdate: true });
  /** The newest calculation, while it is under way. */
  const calculation = useRef<Promise<Partial<Settings> | undefined>>(undefined);
  /** What the user has changed since that was asked for: its amounts do not replace one typed by hand meanwhile. */
  const changedSince = useRef<Partial<Settings>>({});

  const saved = settingsOf(records);
  const deductArray = changes.deductArray ?? saved.deductArray;

  function change(more: Partial<Settings>): void {
    changedSince.current = { ...changedSince.current, ...more };
    setChanges((before) => ({ ...before, ...more }));
  }

  function changeDeductValue(amount: number | undefined, index: number): void {
    const updates = withAmount(deductArray, amount, index);
    change({ deductArray: updates });
    changedSince.current = {};
    const asked = calculateRemuneration(ids.settingMapperId, updates).then(
      (amounts) => ({ ...amounts, ...changedSince.current }),
      ignoreFailure,
    );
    calculation.current = asked;
    void asked.then((amounts) => {
      if (calculation.current !== asked) return;
      calculation.current = undefined;
      if (amounts) setChanges((before) => ({ ...before, ...amounts }));
    });
  }

  function onPressSave(): void {
    loading.whenLoaded((payrollStoreId) => {
      void send(async ({ waitFor }) => {
        // The insurances must not be saved with the amounts from before the last key press.
        const allChanges = { ...changes, ...(await calculation.current) };
        const isSaved = await saveSettings(payrollStoreId, ids, records, allChanges);
        if (losesChanges(allChanges, records)) await waitFor(tell('불러오지 못한 항목은 저장되지 않았습니다.'));
        if (isSaved) scene.close();
      });
    });
  }

  return {
    facts: factsOf(records),
    settings: { ...saved, ...changes },
    isBusy: loading.isLoading || isSending,
    hasFailed: !loading.isLoading && (loading.hasFailed || failed.length > 0),
    reload: loading.reload,
    change,
    changeDeductValue,
    onPressSave,
  };
}
