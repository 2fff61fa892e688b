import { useState } from 'react';
import { getRollsStatList, type StaffFluctuationStat } from '#/api/clients/staff';
import { useOwnScene, useSceneRefresh } from '#/core/ownScene';
import { currentStoreId } from '#/core/storage/currentIds';
import { useLoad } from '#/ui/loading/useLoad';

declare module '#/core/scenes' {
  interface SceneProps {
    notifyJoiningStaffWork: StaffListProps;
    notifyJoiningStaffOnGoing: StaffListProps;
    notifyJoiningRetirement: StaffListProps;
  }
}

type StaffListProps = {
  /** Has the list loaded anew. */
  needToUpdate?: boolean;
};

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

/**
 * Loads the head count and then the people of a staff list: when it is first shown, when the scene is told to update,
 * and when the screen asks for it. After a failed load everything stays as it was.
 */
export function useStaffLoad<People>(loadPeople: (storeId: string) => Promise<People>) {
  const scene = useOwnScene();
  const [fluctuation, setFluctuation] = useState<Fluctuation>({ chartData: [], staffTime: 0 });
  const { value, isLoading, hasFailed, reload } = useLoad(async () => {
    const storeId = await currentStoreId();
    const newFluctuation = await loadFluctuation(storeId);
    if (newFluctuation) setFluctuation(newFluctuation);
    return loadPeople(storeId);
  });
  useSceneRefresh(({ needToUpdate }) => {
    if (!needToUpdate) return;
    // The three lists lie over one another, and somebody who has gone on stands in the next.
    scene.leaveNews({ needToUpdate: true });
    void reload();
  });
  return { fluctuation, people: value, isLoading, hasFailed, reload: () => void reload() };
}
