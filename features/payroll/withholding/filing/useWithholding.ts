import { useContext, useRef } from 'react';
import { getSimpleAuth, postTaxSave } from '#/api/clients/payrollTax';
import { getPageInfo } from '#/api/clients/payrollTransfer';
import { OwnSceneContext, useSceneRefresh } from '#/core/ownScene';
import { openScene, type SceneProps } from '#/core/scenes';
import { textOf } from '#/core/serverValues';
import { tell } from '#/ui/alerts';
import { useLoad } from '#/ui/loading/useLoad';
import { useSending, type Sending } from '#/ui/loading/useSending';
import { readPayrollStoreId } from '../../runs/payrollIds';
import { PAYROLL_STEP_STATUS } from '../../runs/runStatus';
import { closeAndRefresh, finish } from '../taxStep';
import { startLocalReturn, startNationalReturn } from './startReturns';
import { awaitsDeposit, buttonText, loadTaxBill, sampleTaxBill, type TaxBill } from './taxBill';

const { NOT_STARTED, LOCAL_RETURN_DUE, TAX_TO_PAY, FILED, DONE } = PAYROLL_STEP_STATUS;

const hasWorkLeft = ({ status }: TaxBill) => [NOT_STARTED, LOCAL_RETURN_DUE, TAX_TO_PAY].some((due) => due === status);
const isPaymentOrdered = (bill: TaxBill) => bill.status === FILED || bill.status === DONE || awaitsDeposit(bill);

export function useWithholding({ payrollId, isReal, processValue, status }: SceneProps['salaryWithHolding']) {
  const scene = useContext(OwnSceneContext);
  const load = useLoad(async () => (isReal ? loadTaxBill(payrollId, processValue) : sampleTaxBill(status)));
  const { isSending, send } = useSending();
  // An answer can get lost, here or on a screen above this one, after the service has acted. So once anything may have
  // been sent, the next press reads the bill again, and goes on only if it is still the one that the owner sees.
  const mayBeOutdated = useRef(false);

  function reload(): Promise<TaxBill | undefined> {
    mayBeOutdated.current = false;
    return load.reload();
  }

  useSceneRefresh(({ needToUpdate }) => {
    if (!needToUpdate) return;
    scene.refresh({ needToUpdate: false });
    void reload();
  });

  async function settle(bill: TaxBill, sending: Sending): Promise<void> {
    // A payment is always checked: no portal stands between this press and the money, and another may have paid since.
    if (mayBeOutdated.current || bill.status === TAX_TO_PAY) {
      const now = await reload();
      if (now && bill.status === TAX_TO_PAY && isPaymentOrdered(now)) return finish(sending);
      if (JSON.stringify(now) !== JSON.stringify(bill)) return;
    }
    const storeId = await readPayrollStoreId();
    const simpleAuth = (await getSimpleAuth(storeId)).response;
    if (!simpleAuth) return tell('홈텍스 설정 후 이용해주세요');
    const page = (await getPageInfo(payrollId, processValue)).response;
    if (page?.authorisedUser !== true) return tell('이용 권한이 없습니다.');

    mayBeOutdated.current = true;
    const simpleAuthType = textOf(simpleAuth.simpleAuthType);
    const taxReturn = { payrollId, processValue, simpleAuthType, nowStatus: bill.status, yyyyMm: bill.period.yyyyMm };
    if (bill.status === NOT_STARTED) return startNationalReturn(storeId, taxReturn);
    if (bill.status === LOCAL_RETURN_DUE) return startLocalReturn(storeId, taxReturn, reload);
    await postTaxSave(payrollId, processValue);
    await finish(sending);
  }

  function press(): void {
    if (!isReal) return closeAndRefresh();
    load.whenLoaded((bill) => {
      if (hasWorkLeft(bill) && !awaitsDeposit(bill)) void send((sending) => settle(bill, sending));
    });
  }

  function editAmounts(): void {
    load.whenLoaded(({ dueDate }) => {
      mayBeOutdated.current = true;
      openScene('salaryWithHoldingModify', { dDate: dueDate, payrollId });
    });
  }

  const standing = load.value ?? { status };
  return {
    load,
    isSending,
    button: { text: buttonText(standing), disabled: awaitsDeposit(standing), onPress: press },
    mayEdit: isReal && standing.status === NOT_STARTED,
    editAmounts,
  };
}
