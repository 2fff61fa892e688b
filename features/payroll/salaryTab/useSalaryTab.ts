/*
 * Joins the loaded runs, the running ring and the actions that change runs into one object of data
 * and press handlers for the salary tab. The reload functions of useRunsAndCosts go into
 * useRunChanges together with restartRing, so a change can bring both the list and the ring up to
 * date. Nearly every press handler passes through unlessPreview, which decides whether the press
 * acts, reloads or is dropped. Reloads can also start on mount, on a return to the app and on a
 * scene refresh that asks for one.
 */
import { useEffect, useEffectEvent } from 'react';
import type { PayrollProcessStep, PayrollProject } from '#/api/clients/payrollTransfer';
import { useOwnScene, useSceneRefresh } from '#/core/ownScene';
import { useReturnToApp } from '#/core/returnToApp';
import { openScene, popToScene, type SceneProps } from '#/core/scenes';
import { openStep } from './openStep';
import { isRunning } from './runSteps';
import { useRunChanges } from './useRunChanges';
import { useRunningRing } from './useRunningRing';
import { useRunsAndCosts } from './useRunsAndCosts';

export function useSalaryTab({ isReal, needToUpdate = false }: SceneProps['salaryTab']) {
  const scene = useOwnScene();
  const tab = useRunsAndCosts(isReal);
  const { runs, costs, periodIndex, bankCode, reloadTab, showPeriod, turnToPeriod } = tab;
  // One running run is enough to keep the ring going.
  const { spin, restartRing } = useRunningRing(runs.some(({ status }) => isRunning(status)));
  const changes = useRunChanges({ isReal, reloadTab, turnToPeriod, restartRing });

  function update(): void {
    // The refresh carries false, so even if it comes back through useSceneRefresh below it starts
    // no second update.
    scene.refresh({ needToUpdate: false });
    void reloadTab({ check: true });
  }

  // As an effect event it reads needToUpdate and isReal without making them dependencies, so the
  // empty list below can stay empty. A sample tab updates on mount whatever the flag says.
  const onOpen = useEffectEvent(() => {
    if (needToUpdate || !isReal) update();
  });
  useEffect(() => onOpen(), []);
  useReturnToApp(() => void reloadTab());
  useSceneRefresh((refresh) => {
    if (refresh.needToUpdate) update();
  });

  /** A linked workplace sees samples as a preview only: a press on them brings its own runs instead of acting. */
  function unlessPreview<Values extends unknown[]>(action: (...values: Values) => void) {
    // The check runs at press time, not at render time, so it sees the scene stack as it is when
    // the tap arrives.
    return (...values: Values) => {
      // A second tap can arrive before the opened scene covers the tab, and would open it twice.
      if (!scene.isOnTop()) return;
      if (isReal && tab.showsSamples) void reloadTab();
      else action(...values);
    };
  }

  // Handed to the period scene and called from there, which is why it first returns to this tab.
  // The ring restarts only once showPeriod has finished.
  function selectPeriod(index: number): void {
    popToScene('salaryTab');
    void showPeriod(index).then(restartRing);
  }

  /** Loads the runs again first: the old filter would leave out those who were added since. */
  async function openStaffFilter({ payrollId }: PayrollProject): Promise<void> {
    const newest = isReal ? await showPeriod(periodIndex) : runs;
    const payrollFilter = newest?.find((run) => run.payrollId === payrollId)?.payrollFilter;
    // The load takes time: the run may be gone from the newest list, or another scene may have
    // been opened meanwhile. In both cases nothing opens.
    if (!payrollFilter || !scene.isOnTop()) return;
    openScene('salaryPersonSetting', {
      selectPersonArray: payrollFilter.applyStaffTypes,
      payrollFilterArray: [...payrollFilter.applyStaffTypes, ...payrollFilter.exceptStaffTypes],
      selectFilter: changes.selectFilter,
      payrollId,
    });
  }

  const onPressShowDelete = unlessPreview((payrollId: number) => changes.showMenu(payrollId));

  return {
    projectItem: runs,
    isBusy: tab.isLoading || changes.isSending,
    hasFailed: tab.hasFailed,
    // Not wrapped in unlessPreview, since a retry is itself a reload.
    onRetry: () => void reloadTab(),
    onPressAddSalary: unlessPreview(changes.addRun),
    header: {
      predictList: costs.statisticsList,
      predictAmount: costs.amount,
      predictPercentage: costs.percentage,
      predictMean: costs.meanAmount,
      clickIndex: tab.chartIndex,
      periodIndex,
      chartClick: unlessPreview(tab.showMonth),
      monthChangeClick: unlessPreview(() => openScene('salaryPeriodSetting', { periodIndex, selectPeriod })),
      onPressShowDelete,
    },
    cards: {
      ...changes.menu,
      stretchProjectItem: tab.expandedId,
      today: tab.today,
      bankCode,
      spin,
      onPressShowDelete,
      onPressPlay: unlessPreview(changes.playOrPause),
      onPressAi: unlessPreview((payrollId: number) => openScene('salaryAi', { payrollId, isReal })),
      onPressStretch: unlessPreview(tab.toggleRun),
      onPressPersonSetting: unlessPreview(openStaffFilter),
      onPressStep: unlessPreview((run: PayrollProject, step: PayrollProcessStep) =>
        openStep(run, step, { isReal, bankCode }),
      ),
    },
    dialogs: changes.dialogs,
  };
}

export type SalaryTab = ReturnType<typeof useSalaryTab>;
