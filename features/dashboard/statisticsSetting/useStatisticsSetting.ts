/*
 * Keeps the working copy of the user's choice of statistics: it reads the rows, lays the edits
 * over them and sends them all on save. Until the first edit the loaded value is shown; from then
 * on the edited copy hides it, so a reload does not undo edits. Switching and moving make a new
 * ModuleChoice and leave the old one as it was.
 */
import { useRef, useState } from 'react';
import { StoreSettingService } from '#/api/clients/storeSettings';
import { useOwnScene } from '#/core/ownScene';
import { recordsOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { tell } from '#/ui/alerts';
import { useLoad } from '#/ui/loading/useLoad';
import { useSending } from '#/ui/loading/useSending';
import type { StatisticKey } from '../statistics/cardOrder';
import {
  choiceOf,
  moduleOf,
  moved,
  rowsToSave,
  switched,
  unUseModuleList,
  withRowsOf,
  type ModuleChoice,
} from './moduleChoice';

declare module '#/core/scenes' {
  interface SceneRefresh {
    update: boolean;
  }
}

const readChoice = async (storeId: string) =>
  choiceOf(recordsOf((await StoreSettingService.getDashboardSetting(storeId)).data));

/** Edits stay on the screen until they are saved. */
export function useStatisticsSetting(storeId: string) {
  const load = useLoad(() => readChoice(storeId));
  const scene = useOwnScene();
  const { isSending, send } = useSending({ update: true });
  const hasTriedToSave = useRef(false);
  const [edited, setEdited] = useState<ModuleChoice>();
  const choice = edited ?? load.value;

  function toggle(key: StatisticKey): void {
    if (!choice) return;
    const next = switched(choice, key);
    // The last module that is on cannot be switched off: switched then answers nothing, the choice
    // stays and the user is told.
    if (next) setEdited(next);
    else void tell(strings.leaveOneModule, strings.notice);
  }

  async function store(wanted: ModuleChoice): Promise<void> {
    // A save that failed may have made some of the user's own rows all the same: those are changed, not made again.
    const current = hasTriedToSave.current ? withRowsOf(await readChoice(storeId), wanted) : wanted;
    // Set before the requests go out, so that the mark is there even if one of them fails.
    hasTriedToSave.current = true;
    const rows = rowsToSave(current, storeId);
    // The requests run side by side. A single failure keeps the scene open for another try, though
    // other rows may already be stored.
    await Promise.all(rows.map((row) => StoreSettingService.setUserSetting(row)));
    scene.close();
  }

  return {
    used: choice?.order.map((key) => moduleOf(key, true)) ?? [],
    unused: choice ? unUseModuleList(choice).map((key) => moduleOf(key, false)) : [],
    isSpinnerShow: load.isLoading || isSending,
    hasFailed: load.hasFailed,
    reload: load.reload,
    toggle,
    move: (from: number, to: number) => choice && setEdited(moved(choice, from, to)),
    save: () => void load.whenLoaded((loaded) => send(() => store(edited ?? loaded))),
  };
}
