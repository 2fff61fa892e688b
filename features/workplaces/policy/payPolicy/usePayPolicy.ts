/*
 * Holds the state behind the pay day page and saves the chosen policy. A day pressed goes into
 * `choice`; while that day still lacks its month side, a delayed popup asks for it, and the policy
 * exists only once `salaryPolicyOf` can build one. Confirming only marks the state: the save
 * starts when the confirmation popup reports that it is hidden. After the save the page closes,
 * goes on to the next walkthrough step, or stays.
 */
import { useEffect, useState } from 'react';
import { putStorePolicySalary } from '#/api/clients/storePolicy';
import { pause } from '#/core/pause';
import { useOwnScene } from '#/core/ownScene';
import { openScene, type SceneProps } from '#/core/scenes';
import { currentStoreId } from '#/core/storage/currentIds';
import { stepPropsOf } from '#/domain/walkthrough/steps';
import { useSending } from '#/ui/loading/useSending';
import { useWalkThroughTitle } from '../useWalkThroughTitle';
import { chooseDay, lacksMonthSide, nothingChosen, salaryPolicyOf, type MonthSide } from './payChoice';

/** Lets the user see the chosen day before a popup comes, and the page again after one has gone. */
const popupPause = 150;

/**
 * In the walkthrough the dashboard's id goes first. A falsy one gives way to `store_id`, and only
 * when that is null or undefined is the stored current id read.
 */
async function storeIdOf({ store_id, walkThrough, dashboardInfo }: SceneProps['payPolicy']) {
  const given = (walkThrough && dashboardInfo?.storeId) || store_id;
  return given ?? (await currentStoreId());
}

export function usePayPolicy(properties: SceneProps['payPolicy']) {
  useWalkThroughTitle(properties);
  const [choice, setChoice] = useState(nothingChosen);
  const [isAskingMonth, setIsAskingMonth] = useState(false);
  const [confirmation, setConfirmation] = useState<'closed' | 'open' | 'confirmed'>('closed');
  const scene = useOwnScene();
  const { prevSceneName, walkThrough } = properties;
  const leadsBack = prevSceneName === 'storePayPolicy' || prevSceneName === 'dashboard';
  const { isSending, send } = useSending(leadsBack ? { update: true } : undefined);
  const policy = salaryPolicyOf(choice);

  const needsMonth = lacksMonthSide(choice);
  // Depends on the boolean, not on `choice`, so the timer restarts only when the need for a month
  // side changes. The cleanup cancels a popup that is still pending when the need ends or the page
  // goes.
  useEffect(() => {
    if (!needsMonth) return;
    const timer = setTimeout(() => setIsAskingMonth(true), popupPause);
    return () => clearTimeout(timer);
  }, [needsMonth]);

  function chooseMonth(payrollTimeTense: MonthSide) {
    setChoice({ ...choice, payrollTimeTense });
    setIsAskingMonth(false);
  }

  // Runs after every hiding of the popup, hence the check: a cancelled one has left `closed`
  // behind, and nothing is sent.
  function saveIfConfirmed() {
    if (confirmation !== 'confirmed' || !policy) return;
    void send(async () => {
      await pause(popupPause);
      await putStorePolicySalary(await storeIdOf(properties), policy);
      // A page opened from the overview or the dashboard closes even in the walkthrough. The next
      // step opens only while this page is on top, so a user who has moved on is not pulled away.
      if (leadsBack) scene.close();
      else if (walkThrough && scene.isOnTop()) openScene('payDayFromStoreInfoSetting', stepPropsOf(properties));
    });
  }

  return {
    choice,
    isSending,
    canGoOn: policy !== undefined,
    pressDay: (day: number) => setChoice(chooseDay(choice, day)),
    askForConfirmation: () => setConfirmation('open'),
    monthPopup: { isVisible: isAskingMonth, onChoose: chooseMonth },
    confirmationPopup: {
      isVisible: confirmation === 'open',
      onConfirm: () => setConfirmation('confirmed'),
      onClose: () => setConfirmation('closed'),
      onHidden: saveIfConfirmed,
    },
  };
}
