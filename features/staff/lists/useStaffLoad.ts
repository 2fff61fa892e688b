import { useEffect, useState } from 'react';
import { getRollsStatList, type StaffFluctuationStat } from '#/api/clients/staff';
import { useSceneRefresh } from '#/core/ownScene';
import { AuthService } from '#/core/storage/AuthService';
import { strings } from '#/core/texts/strings';

declare module '#/core/scenes' {
  interface SceneProps {
    notifyJoiningStaffWork: StaffListProps;
    notifyJoiningStaffOnGoing: StaffListProps;
    notifyJoiningRetirement: StaffListProps;
  }
}

interface StaffListProps {
  /** Has the list loaded anew. */
  needToUpdate?: boolean;
}

/** The head count of the last months, and when it was taken; 0 before the first load. */
export interface Fluctuation {
  chartData: readonly StaffFluctuationStat[];
  staffTime: number;
}

async function loadFluctuation(storeId: string): Promise<Fluctuation | undefined> {
  const { return_code, data } = await getRollsStatList(storeId);
  if (return_code !== 200 || !Array.isArray(data?.staffStatVO)) return undefined;
  return { chartData: data.staffStatVO.filter(Boolean), staffTime: Number(data.staff_stat_standard_time) || 0 };
}

/** What the user has read of the failure; a reply that could not be read at all brings no text. */
function reasonOf(error: unknown): string {
  const text = typeof error === 'string' ? error : (error as { return_message?: unknown } | null)?.return_message;
  return typeof text === 'string' && text !== '' ? text : strings.invalidAttempt;
}

/**
 * Loads the head count and then the people of a staff list: when it is first shown, when the scene is told to update,
 * and when the screen asks for it. Only the newest load is shown; after a failed one everything stays as it was.
 * `loadPeople` has to be the same function each time.
 */
export function useStaffLoad<People>(loadPeople: (storeId: string) => Promise<People>) {
  const [fluctuation, setFluctuation] = useState<Fluctuation>({ chartData: [], staffTime: 0 });
  const [people, setPeople] = useState<People>();
  const [wantedLoad, setWantedLoad] = useState(1);
  const [endedLoad, setEndedLoad] = useState<{ number: number; failure?: string }>({ number: 0 });

  useEffect(() => {
    let isNewest = true;
    const whileNewest = (show: () => void) => isNewest && show();

    const load = async () => {
      const storeId = (await AuthService.getInstance().getStoreId()) ?? '';
      const newFluctuation = await loadFluctuation(storeId);
      whileNewest(() => newFluctuation && setFluctuation(newFluctuation));
      const newPeople = await loadPeople(storeId);
      whileNewest(() => setPeople(newPeople));
    };

    load().then(
      () => whileNewest(() => setEndedLoad({ number: wantedLoad })),
      (error: unknown) => whileNewest(() => setEndedLoad({ number: wantedLoad, failure: reasonOf(error) })),
    );
    return () => void (isNewest = false);
  }, [wantedLoad, loadPeople]);

  const reload = () => setWantedLoad((number) => number + 1);
  useSceneRefresh(({ needToUpdate }) => {
    if (needToUpdate) reload();
  });

  const isLoading = endedLoad.number !== wantedLoad;
  return { fluctuation, people, isLoading, failure: isLoading ? undefined : endedLoad.failure, reload };
}
