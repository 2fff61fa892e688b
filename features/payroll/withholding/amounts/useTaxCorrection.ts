import {
  createWithHoldingAddit,
  getAdditTaxAmount,
  getTaxBasicInfo,
  getTaxModifyInfo,
  modifyWithHoldingAddit,
  type PayrollSumEntry,
} from '#/api/clients/payrollTax';
import { useOwnScene } from '#/core/ownScene';
import type { SceneProps } from '#/core/scenes';
import { required } from '#/core/serverValues';
import { useLoad } from '#/ui/loading/useLoad';
import { useSending } from '#/ui/loading/useSending';
import { finish, runHasChanged } from '../../frame/stepEnd';
import type { NationalTax } from '../taxKinds';
import { correctionEntry, daysLate, penaltyEntry, storedCorrection, withAmount } from './taxCorrection';

export function useTaxCorrection({ payrollId, dDate }: SceneProps['salaryWithHoldingModify']) {
  const load = useLoad(async () => {
    const [basic, differences] = await Promise.all([getTaxBasicInfo(payrollId), getTaxModifyInfo(payrollId)]);
    return storedCorrection(required(basic.response), required(differences.response), daysLate(dDate));
  });
  const scene = useOwnScene();
  const { isSending, send } = useSending(runHasChanged);

  function changeAmount(tax: NationalTax, amount = 0): void {
    const days = daysLate(dDate);
    load.setValue((before) => withAmount(before, tax, amount, days));
  }

  const write = (id: number | null | undefined, entry: PayrollSumEntry) =>
    id ? modifyWithHoldingAddit(payrollId, id, entry) : createWithHoldingAddit(payrollId, entry);

  function save(): void {
    load.whenLoaded((correction) => {
      void send(async (sending) => {
        // A colleague or a lost answer may have left entries since, and the service would add second ones to them.
        const stored = await Promise.all([getTaxModifyInfo(payrollId), getAdditTaxAmount(payrollId)]);
        const [correctionId, penaltyId] = stored.map(({ response }) => required(response).payrollSumId);
        await write(correctionId, correctionEntry(correction));
        await write(penaltyId, penaltyEntry(correction));
        await finish(scene, sending, '저장 완료되었습니다.');
      });
    });
  }

  const { value, isLoading, hasFailed, reload } = load;
  return { correction: value, isBusy: isLoading || isSending, hasFailed, reload, changeAmount, save };
}
