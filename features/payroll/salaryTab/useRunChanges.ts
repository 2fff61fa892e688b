import { useState } from 'react';
import {
  changePayrollStatus,
  completePayroll,
  deletePayroll,
  filterPayroll,
  type PayrollFilterStaffType,
} from '#/api/clients/payrollTransfer';
import { useReturnToApp } from '#/core/returnToApp';
import { popToScene } from '#/core/scenes';
import { storeTime } from '#/core/time';
import { useSending } from '#/ui/loading/useSending';
import { PAYROLL_PROJECT_STATUS } from '../runs/runStatus';
import { isRunning } from './runSteps';
import { payMonths, payTypes, useRunCreation } from './useRunCreation';

type Dialog = 'payType' | 'monthToCome' | 'month' | 'autoPlay' | 'delete' | 'complete';

interface RunChanges {
  isReal: boolean;
  reloadTab: () => Promise<unknown>;
  turnToPeriod: (periodIndex: number) => Promise<unknown>;
  restartRing: () => void;
}

/** All that changes a run from the tab, with the menu and the dialogs that lead there. */
export function useRunChanges({ isReal, reloadTab, turnToPeriod, restartRing }: RunChanges) {
  const { isSending, send } = useSending();
  const createRun = useRunCreation(turnToPeriod);
  const [menuId, setMenuId] = useState(0);
  const [dialog, setDialog] = useState<Dialog>();
  const [targetId, setTargetId] = useState(0);
  const [createIndex, setCreateIndex] = useState<number>(payTypes.regular);
  const [belongIndex, setBelongIndex] = useState<number>(payMonths.last);
  /** When the month dialog has opened. The run gets the month that its tile names, also when the next one has begun. */
  const [monthsAsOf, setMonthsAsOf] = useState(() => storeTime());

  const close = () => setDialog(undefined);

  useReturnToApp(() => {
    const now = storeTime();
    if (dialog !== 'month' || now.isSame(monthsAsOf, 'month')) return;
    setMonthsAsOf(now);
    // The month that was chosen as this one is the last one now.
    setBelongIndex(payMonths.last);
  });

  function ask(question: Dialog, payrollId: number): void {
    setTargetId(payrollId);
    setDialog(question);
  }

  function askFromMenu(question: Dialog): void {
    ask(question, menuId);
    setMenuId(0);
  }

  /** Every change goes through here, so that nothing is sent for the sample run: its id may be that of a real one. */
  function sendIfReal(work: () => Promise<unknown>): void {
    close();
    if (isReal) void send(work);
  }

  /** The runs are listed anew after a failure too: a change whose answer was lost may have been made. */
  const change = (request: () => Promise<unknown>) => sendIfReal(() => request().finally(() => reloadTab()));

  const switchAutoPlayOn = () =>
    sendIfReal(async () => {
      await changePayrollStatus(targetId, { status: PAYROLL_PROJECT_STATUS.AUTO_PLAY }).finally(() => reloadTab());
      restartRing();
    });

  return {
    isSending,
    addRun: () => setDialog('payType'),
    playOrPause(status: number, payrollId: number) {
      if (isRunning(status)) change(() => changePayrollStatus(payrollId, { status: PAYROLL_PROJECT_STATUS.READY }));
      else ask('autoPlay', payrollId);
    },
    selectFilter(staffTypes: PayrollFilterStaffType[], payrollId: number) {
      popToScene('salaryTab');
      change(() => filterPayroll(payrollId, { payrollApplyStaffTypes: staffTypes.map(({ code }) => code) }));
    },
    showMenu: setMenuId,
    menu: {
      showDeleteKeyProject: menuId,
      onPressDeleteProject: () => askFromMenu('delete'),
      onPressCompleteProject: () => askFromMenu('complete'),
    },
    dialogs: {
      isShowCreateModal: dialog === 'payType',
      createIndex,
      onPressAddSalaryType: setCreateIndex,
      // The two dialogs have their buttons in the same place: without a pause a double tap would create a run.
      onPressAddSalaryConfirm: () => setDialog('monthToCome'),
      onCreateModalHide() {
        setMonthsAsOf(storeTime());
        setDialog((shown) => (shown === 'monthToCome' ? 'month' : shown));
      },
      onPressHideAddSalary: close,

      isShowCreateBelongModal: dialog === 'month',
      monthsAsOf,
      belongIndex,
      onPressBelongIndex: setBelongIndex,
      onPressFinalCreateStore: () => sendIfReal(() => createRun(createIndex, belongIndex, monthsAsOf)),
      onPressHideBelongPopup: close,

      isShowPlayModal: dialog === 'autoPlay',
      onPressReallyAutoPlay: switchAutoPlayOn,
      onPressHidePlayModal: close,

      isShowDeleteModal: dialog === 'delete',
      onPressReallyDeleteProject: () => change(() => deletePayroll(targetId)),
      onPressHideDeleteModal: close,

      isShowCompleteModal: dialog === 'complete',
      onPressReallyCompleteProject: () => change(() => completePayroll(targetId)),
      onPressHideCompleteModal: close,
    },
  };
}

export type RunDialogsProps = ReturnType<typeof useRunChanges>['dialogs'];
