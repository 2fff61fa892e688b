import { useReducer, useState } from 'react';
import { environmentVariables } from '#/api/clients/environmentVariables';
import { useSceneRefresh } from '#/core/ownScene';
import type { SceneProps } from '#/core/scenes';
import { recordsOf, textOf } from '#/core/serverValues';
import { AuthService } from '#/core/storage/AuthService';
import { ensurePayrollLink } from '#/domain/payroll/payrollLink';
import { useLoad } from '#/ui/loading/useLoad';
import { loadContractParty } from './contractParty';
import { readMinimumWages, unknownMinimumWages } from './minimumWages';
import { loadSavedTerms, type SavedTerms } from './savedTerms';
import { blankTerms, changedTerms } from './terms';
import type { Employee } from './termsRequests';

/** Pay is set only in a workplace that is linked to the payroll-transfer service. */
async function isLinkedToPayroll(): Promise<boolean> {
  await ensurePayrollLink();
  return (await AuthService.getInstance().getItem('payroll_authenticated')) === 'true';
}

function useMinimumWages() {
  const [minimumWages, setMinimumWages] = useState(unknownMinimumWages);
  const load = useLoad(async () => {
    const entities = recordsOf((await environmentVariables()).entities);
    setMinimumWages((before) => readMinimumWages(entities, before));
  });
  return { minimumWages, load };
}

/** The terms in the form, filled from the server each time they are loaded. The loads run side by side and fail alone. */
export function useTermsDraft(
  { storeId, userId, isNewStaff }: Employee,
  { employeeNumber, weeklyPay = false }: Pick<SceneProps['staffInfoEdit'], 'employeeNumber' | 'weeklyPay'>,
) {
  // While the link is not known the form lacks the pay, and somebody would be hired for nothing.
  const saved = useLoad(async () => {
    const [loaded, isTaxPermission] = await Promise.all([
      loadSavedTerms(userId, storeId, isNewStaff),
      isLinkedToPayroll(),
    ]);
    return { ...loaded, isTaxPermission };
  });
  const party = useLoad(() => loadContractParty(userId, storeId));
  const { minimumWages, load: wages } = useMinimumWages();
  const loads = [saved, party, wages];

  const [terms, change] = useReducer(changedTerms, undefined, () => ({
    ...blankTerms(Date.now()),
    employeeNo: textOf(employeeNumber),
  }));
  /** The employee number as this editor knows it from its opener, or from its own last save. */
  const [storedNumber, setStoredNumber] = useState(textOf(employeeNumber));
  const [filledFrom, setFilledFrom] = useState<SavedTerms>();
  if (saved.value !== filledFrom) {
    setFilledFrom(saved.value);
    change({ ...saved.value?.terms });
  }
  if (terms.weeklyPay !== weeklyPay) change({ weeklyPay });

  useSceneRefresh(({ needToUpdate }) => {
    if (!needToUpdate) return;
    change({ employeeNo: storedNumber });
    for (const load of loads) void load.reload();
  });

  return {
    terms,
    change,
    saved,
    party,
    storedNumber,
    setStoredNumber,
    minimumWages,
    isTaxPermission: saved.value?.isTaxPermission === true,
    isLoading: loads.some((load) => load.isLoading),
  };
}
