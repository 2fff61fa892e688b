import { useRef } from 'react';
import {
  createWithHoldingAddit,
  getAdditTaxAmount,
  getTaxBasicInfo,
  getTaxModifyInfo,
  modifyWithHoldingAddit,
  type PayrollSumEntry,
} from '#/api/clients/payrollTax';
import { popScene, type SceneProps } from '#/core/scenes';
import { required } from '#/core/serverValues';
import { useLoad } from '#/ui/loading/useLoad';
import { useSending } from '#/ui/loading/useSending';
import { closeAndRefresh, finish } from '../../frame/stepEnd';
import { useWhileOnTop } from '../../frame/useWhileOnTop';
import type { NationalTax } from '../taxKinds';
import { correctionEntry, daysLate, penaltyEntry, storedCorrection, withAmount } from './taxCorrection';

async function readEntries(payrollId: number) {
  const [corrections, penalties] = await Promise.all([getTaxModifyInfo(payrollId), getAdditTaxAmount(payrollId)]);
  return { corrections: required(corrections.response), penalties: required(penalties.response) };
}

export function useTaxCorrection({ payrollId, dDate }: SceneProps['salaryWithHoldingModify']) {
  const load = useLoad(async () => {
    const [basic, entries] = await Promise.all([getTaxBasicInfo(payrollId), readEntries(payrollId)]);
    return { entries, correction: storedCorrection(required(basic.response), entries.corrections, daysLate(dDate)) };
  });
  const { isSending, send } = useSending();
  const hasTriedToSave = useRef(false);

  function changeAmount(tax: NationalTax, amount = 0): void {
    const days = daysLate(dDate);
    load.setValue((before) => ({ ...before, correction: withAmount(before.correction, tax, amount, days) }));
  }

  const write = (id: number | null | undefined, entry: PayrollSumEntry) =>
    id ? modifyWithHoldingAddit(payrollId, id, entry) : createWithHoldingAddit(payrollId, entry);

  function save(): void {
    load.whenLoaded(({ entries, correction }) => {
      void send(async (sending) => {
        // A save that failed may have created an entry all the same, and a second one would be added to the first.
        const { corrections, penalties } = hasTriedToSave.current ? await readEntries(payrollId) : entries;
        hasTriedToSave.current = true;
        await write(corrections.payrollSumId, correctionEntry(correction));
        await write(penalties.payrollSumId, penaltyEntry(correction));
        await finish(sending, '저장 완료되었습니다.');
      });
    });
  }

  // A save that failed may still have changed the taxes: the scene below must show them before they are filed.
  const close = () => (hasTriedToSave.current ? closeAndRefresh() : popScene());
  const buttons = { save: useWhileOnTop(save), close: useWhileOnTop(close) };

  const { value, isLoading, hasFailed, reload } = load;
  return { correction: value?.correction, isBusy: isLoading || isSending, hasFailed, reload, changeAmount, ...buttons };
}
