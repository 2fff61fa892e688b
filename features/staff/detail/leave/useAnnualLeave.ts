import { useState } from 'react';
import { modifyAnnualLeave, setAnnualLeave, type AnnualLeaveChange } from '#/api/clients/staff';
import { numberOf } from '#/core/serverValues';
import { storeTime } from '#/core/time';
import { tell } from '#/ui/alerts';
import { useSending } from '#/ui/loading/useSending';
import type { StaffInfoProps } from '../staffRecords';
import type { StaffPage } from '../useStaffRecords';

export function useAnnualLeave({ staff_id, store_id }: StaffInfoProps, page: StaffPage) {
  const [isInputModalVisible, setInputModalVisible] = useState(false);
  const { isSending, send } = useSending();
  const { annualLeave } = page.records;
  const annualLeaveType = numberOf(annualLeave?.use_type);

  function saveVacationLimit(vacationLimit: number | undefined): void {
    if (vacationLimit === undefined) return void tell('연차 설정을 진행하고 저장해주세요.');
    // The stored balance is below 0 when more leave was taken than there was.
    if (vacationLimit < 0) return void tell('연차 숫자를 확인하고 저장해주세요.');
    const change: AnnualLeaveChange = {
      total_count: vacationLimit,
      use_count: 0,
      use_previous_schedule: false,
    };
    const year = storeTime().year();
    if (!page.ensureLoaded('annualLeave')) return;
    const save = () =>
      annualLeaveType > 0
        ? modifyAnnualLeave(change, staff_id, store_id, year)
        : setAnnualLeave({ ...change, memo: '최초 입력' }, staff_id, store_id, year);
    void send(async () => {
      // Loaded also after a failure: a first entry that has arrived all the same must be replaced by the next.
      await save().finally(page.loadAnnualLeave);
      setInputModalVisible(false);
    });
  }

  return {
    isSending,
    balance: { annualLeaveType, annualCount: annualLeave?.now_count },
    // A balance that did not load would be taken for none, and a first entry be sent over it.
    showVacationLimitModal: () => setInputModalVisible(page.ensureLoaded('annualLeave')),
    modal: { isInputModalVisible, saveVacationLimit, closeInputModalVisible: () => setInputModalVisible(false) },
  };
}
