import { useState } from 'react';
import { getStaffWorkingCntStat, type StaffWorkingCounts } from '#/api/clients/attendanceStatistics';
import { postRetirementSchedule } from '#/api/clients/schedules';
import { retirementReview, retirementStaff } from '#/api/clients/staff';
import { pause } from '#/core/pause';
import { openScene, popScene } from '#/core/scenes';
import { listOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import type { StaffInfoProps } from '#/features/staff/detail/staffRecords';
import { useSending } from '#/ui/loading/useSending';
import { showToast } from '#/ui/toast/showToast';
import { reviewRequest, type Review } from './review';

const pauseBeforeReview = 1000;
const pauseBeforeLeaving = 2000;

interface Leaving {
  retirementDate?: number;
  staffWorkingCntStat: Partial<StaffWorkingCounts>;
}

/** Ends an employment: the review, the retirement itself, and the end of the person's schedules. */
export function useRetirement({ staff_id, store_id }: StaffInfoProps) {
  const [leaving, setLeaving] = useState<Leaving>({ staffWorkingCntStat: {} });
  const [isModalVisible, setModalVisible] = useState(false);
  /** `recorded`: the person is retired, but the schedules have not been told yet. */
  const [progress, setProgress] = useState<'employed' | 'recorded' | 'done'>('employed');
  // Two senders, since opening the review again must not make the other forget how far it has come.
  const opening = useSending();
  const retiring = useSending();

  function openReview(retirementDate: number | undefined): void {
    void opening.send(async () => {
      await pause(pauseBeforeReview);
      const { mapList } = await getStaffWorkingCntStat({ store_id, staff_user_id: staff_id });
      setLeaving({ retirementDate, staffWorkingCntStat: listOf(mapList)[0] ?? {} });
      setModalVisible(true);
    });
  }

  async function recordRetirement(): Promise<void> {
    const { retirementDate } = leaving;
    const flag = retirementDate === undefined ? 0 : 1;
    await retirementStaff({ flag, store_id, user_id: staff_id, retirement_date: retirementDate ?? Date.now() });
    setProgress('recorded');
    showToast(strings.resignStaffComplete);
  }

  function onPressModalResign(review: Review): void {
    const request = reviewRequest(store_id, review, leaving.staffWorkingCntStat);
    void retiring.send(async ({ step, seal }) => {
      // A person is reviewed and retired once, whatever is entered after a later call has failed.
      await step('review', staff_id, () => retirementReview(staff_id, request));
      await step('retirement', staff_id, recordRetirement);
      await postRetirementSchedule(store_id, staff_id);
      seal();
      await pause(pauseBeforeLeaving);
      setProgress('done');
      setModalVisible(false);
    });
  }

  function onModalHide(): void {
    if (progress !== 'done') return;
    popScene();
    popScene();
    openScene('notifyJoiningRetirement', { needToUpdate: true });
  }

  function onPressModalCancel(): void {
    if (!retiring.isSending) setModalVisible(false);
  }

  return {
    isBusy: opening.isSending || retiring.isSending,
    isRecorded: progress !== 'employed',
    openReview,
    modal: { ...leaving, isModalVisible, onPressModalResign, onPressModalCancel, onModalHide },
  };
}
