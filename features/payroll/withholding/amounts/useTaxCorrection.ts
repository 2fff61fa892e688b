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

export function useTaxCorrection({ payrollId, dDate }: SceneProps['salaryWithHoldingModify']) {
  const load = useLoad(async () => {
    const [basic, differences] = await Promise.all([getTaxBasicInfo(payrollId), getTaxModifyInfo(payrollId)]);
    return storedCorrection(required(basic.response), required(differences.response), daysLate(dDate));
  });
  const { isSending, send } = useSending();
  const hasTriedToSave = useRef(false);

  function changeAmount(tax: NationalTax, amount = 0): void {
    const days = daysLate(dDate);
    load.setValue((before) => withAmount(before, tax, amount, days));
  }

  const write = (id: number | null | undefined, entry: PayrollSumEntry) =>
    id ? modifyWithHoldingAddit(payrollId, id, entry) : createWithHoldingAddit(payrollId, entry);

  function save(): void {
    load.whenLoaded((correction) => {
      void send(async (sending) => {
        hasTriedToSave.current = true;
        // A colleague or a lost answer may have left entries since, and the service would add second ones to them.
        const stored = await Promise.all([getTaxModifyInfo(payrollId), getAdditTaxAmount(payrollId)]);
        const [correctionId, penaltyId] = stored.map(({ response }) => required(response).payrollSumId);
        await write(correctionId, correctionEntry(correction));
        await write(penaltyId, penaltyEntry(correction));
        await finish(sending, '저장 완료되었습니다.');
      });
    });
  }

  // A save that failed may still have changed the taxes: the scene below must show them before they are filed.
  const close = () => (hasTriedToSave.current ? closeAndRefresh() : popScene());
  const buttons = { save: useWhileOnTop(save), close: useWhileOnTop(close) };

  const { value, isLoading, hasFailed, reload } = load;
  return { correction: value, isBusy: isLoading || isSending, hasFailed, reload, changeAmount, ...buttons };
}
