import { useEffect, useRef, useState } from 'react';
import { getSimpleAuth, postTaxSave } from '#/api/clients/payrollTax';
import { getPageInfo } from '#/api/clients/payrollTransfer';
import { createOrder } from '#/api/order';
import { useOwnScene, useSceneRefresh } from '#/core/ownScene';
import { openScene, type SceneProps } from '#/core/scenes';
import { textOf } from '#/core/serverValues';
import { payrollStoreIdText } from '#/domain/payroll/payrollIds';
import { tell } from '#/ui/alerts';
import { useLoad } from '#/ui/loading/useLoad';
import { useSending, type Sending } from '#/ui/loading/useSending';
import { finish, heldBack, runHasChanged } from '../../frame/stepEnd';
import { PAYROLL_STEP_STATUS } from '../../runs/runStatus';
import { isNationalReturnFiled } from '../taxStep';
import { startLocalReturn, startNationalReturn } from './startReturns';
import { awaitsDeposit, buttonText, loadTaxBill, lookForPayment, sampleTaxBill, type TaxBill } from './taxBill';

const { NOT_STARTED, LOCAL_RETURN_DUE, TAX_TO_PAY, ERROR } = PAYROLL_STEP_STATUS;

const hasWorkLeft = ({ status }: TaxBill) => [NOT_STARTED, LOCAL_RETURN_DUE, TAX_TO_PAY].some((due) => due === status);

export function useWithholding({ payrollId, isReal, processValue, status }: SceneProps['salaryWithHolding']) {
  const scene = useOwnScene();
  /** An error does not say what has failed. What was to be done when this screen last saw none can be tried again. */
  const statusBeforeError = useRef<number>(ERROR);
  const load = useLoad(async () => {
    if (!isReal) return sampleTaxBill(status);
    const bill = await loadTaxBill(payrollId, processValue);
    if (bill.status !== ERROR) statusBeforeError.current = bill.status;
    return { ...bill, status: statusBeforeError.current, hasError: bill.status === ERROR };
  });
  const { isSending, send } = useSending();
  const [payTax] = useState(() =>
    createOrder({
      about: () => `tax ${payrollId}`,
      send: (empty) => postTaxSave(payrollId, processValue, empty),
      look: (_order, { isSilent }) => lookForPayment(payrollId, processValue, isSilent),
      isShared: true,
    }),
  );

  // The run may have gone on while this screen was open, so the payroll tab always loads again.
  useEffect(() => scene.leaveNews(runHasChanged), [scene]);
  useSceneRefresh(({ needToUpdate }) => {
    if (needToUpdate) void load.reload();
  });

  async function settle(bill: TaxBill, sending: Sending): Promise<void> {
    const storeId = await payrollStoreIdText();
    const simpleAuth = (await getSimpleAuth(storeId)).response;
    if (!simpleAuth) return tell('홈텍스 설정 후 이용해주세요');
    const page = (await getPageInfo(payrollId, processValue)).response;
    if (page?.authorisedUser !== true) return tell('이용 권한이 없습니다.');

    if (bill.status === TAX_TO_PAY) {
      const outcome = await payTax({});
      return finish(scene, sending, typeof outcome === 'string' ? heldBack[outcome] : undefined);
    }
    const simpleAuthType = textOf(simpleAuth.simpleAuthType);
    const taxReturn = { payrollId, processValue, simpleAuthType, nowStatus: bill.status, yyyyMm: bill.period.yyyyMm };
    if (bill.status === LOCAL_RETURN_DUE) return startLocalReturn(scene, storeId, taxReturn, load.reload);
    // It may have been filed since, by another manager or by a confirmation whose answer got lost.
    if (!isNationalReturnFiled(page.presentProcess?.status)) return startNationalReturn(scene, storeId, taxReturn);
    await tell('완료처리된 처리입니다');
    await load.reload();
  }

  function press(): void {
    if (!isReal) return scene.close();
    load.whenLoaded((bill) => {
      if (bill.status === ERROR) scene.close();
      if (hasWorkLeft(bill)) void send((sending) => settle(bill, sending));
    });
  }

  const standing = load.value ?? { status };
  return {
    load,
    isSending,
    button: { text: buttonText(standing), disabled: !load.isLoaded || awaitsDeposit(standing), onPress: press },
    mayEdit: isReal && standing.status === NOT_STARTED,
    editAmounts: () =>
      load.whenLoaded(({ dueDate }) => openScene('salaryWithHoldingModify', { dDate: dueDate, payrollId })),
  };
}
