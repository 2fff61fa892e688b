/*
 * Loads the commute policy of the stored workplace, collects the user's changes and saves both as
 * one record. The loaded value and the changes are kept apart: the page sees them merged and
 * filled with fallbacks, while saving merges them without the fallbacks. After a successful save
 * the settings page closes, and the walk-through goes on to its next scene.
 */
import { useEffect, useState } from 'react';
import { commutePolicy, getCommutePolicy, type CommutePolicyRecord } from '#/api/clients/storePolicy';
import { useOwnScene } from '#/core/ownScene';
import { openScene } from '#/core/scenes';
import { required } from '#/core/serverValues';
import { AuthService } from '#/core/storage/AuthService';
import { stepPropsOf, type WalkThroughStepProps } from '#/domain/walkthrough/steps';
import { useLoad } from '#/ui/loading/useLoad';
import { useSending } from '#/ui/loading/useSending';
import { WheelPicker } from '#/ui/wheelPicker/WheelPicker';
import { useWalkThroughTitle } from '../useWalkThroughTitle';

type Policy = CommutePolicyRecord & { apply_date: number };

/** What the page lets the user change. */
type Rules = Pick<
  Policy,
  'apply_date' | 'enuri_time' | 'enuri_time_e' | 'break_time_on_off' | 'unit_time' | 'break_time'
>;

/**
 * The workplace is the one whose id AuthService holds, not one named by the step. An apply_date
 * that is missing or 0 becomes the present moment here, so unlike the fallbacks in rulesOf it is
 * part of what is saved.
 */
async function loadPolicy(): Promise<Policy> {
  const store_id = await AuthService.getInstance().getStoreId();
  const policy = required((await getCommutePolicy({ store_id })).commutePolicyRequest);
  return { ...policy, apply_date: policy.apply_date || Date.now() };
}

/** What the page shows where the server has left something empty. It is not saved: that goes back empty. */
function rulesOf(policy: Partial<Policy>, today: number): Rules {
  return {
    apply_date: policy.apply_date ?? today,
    enuri_time: policy.enuri_time ?? 0,
    enuri_time_e: policy.enuri_time_e ?? 0,
    break_time_on_off: policy.break_time_on_off ?? 0,
    unit_time: policy.unit_time ?? 0,
    break_time: policy.break_time ?? 0,
  };
}

export function useCommuteTimePolicy(step: WalkThroughStepProps) {
  useWalkThroughTitle(step);
  const { value, hasFailed, reload, whenLoaded } = useLoad(loadPolicy);
  // Holds only the fields that the user has touched, so a reload can renew the others without
  // losing a choice.
  const [changes, setChanges] = useState<Partial<Rules>>({});
  // Taken once, so the date shown before the policy is loaded does not move from render to render.
  const [openedAt] = useState(Date.now);
  const scene = useOwnScene();
  const { isSending, send } = useSending(step.walkThrough ? undefined : { successChangePolicy: true });
  // The function is returned as the effect's cleanup, so it runs when the page goes away and not
  // when it opens.
  useEffect(() => WheelPicker.hide, []);

  // The server replaces the whole policy, so nothing is sent that was not loaded from it first.
  const save = () =>
    void whenLoaded((policy) =>
      send(async () => {
        WheelPicker.hide();
        // The changes are spread last and win over the loaded fields. If this call fails, the
        // lines below are not reached and the page stays open.
        await commutePolicy({ ...policy, ...changes });
        if (!step.walkThrough) scene.close();
        else if (scene.isOnTop()) openScene('payrollPolicyInstruction', stepPropsOf(step));
      }),
    );

  return {
    rules: rulesOf({ ...value, ...changes }, openedAt),
    // Builds on the latest changes and not on those of the last render, so { enuri_time: 5 }
    // followed at once by { unit_time: 4 } keeps both.
    change: (change: Partial<Rules>) => setChanges((earlier) => ({ ...earlier, ...change })),
    hasFailed,
    reload,
    isSending,
    save,
  };
}
