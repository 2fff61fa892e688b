import { useState } from 'react';
import { staffContractPDFDownload } from '#/api/clients/contracts';
import { pushSetting, retirementStaffDelete } from '#/api/clients/staff';
import { openURL } from '#/core/openUrl';
import { useOwnScene } from '#/core/ownScene';
import { domesticPhoneNumber } from '#/core/phoneNumber';
import { hasFullAuthority } from '#/core/roles';
import { openScene } from '#/core/scenes';
import { required, textOf } from '#/core/serverValues';
import { currentIds } from '#/core/storage/currentIds';
import { storeTime } from '#/core/time';
import { isId, readPayrollStoreId } from '#/domain/payroll/payrollIds';
import { alertNoPermission } from '#/domain/roles/permission';
import { ask } from '#/ui/alerts';
import { createSender, useSending } from '#/ui/loading/useSending';
import { onPhoneNumClick } from '#/ui/phoneCall';
import { hasSalaryType, paidAllowances } from '../payRecords';
import { tellNoPayrollAccess } from '../payrollAccess';
import type { StaffInfoProps } from './staffRecords';
import { readPayrollAuthenticated, type StaffPage } from './useStaffRecords';

export const InfoType = { basic: 0, employment: 1, pay: 2 } as const;

/** The tabs of the staff detail, and its buttons that need no popup. */
export function useStaffActions(properties: StaffInfoProps, { records, failed, reload, ensureLoaded, put }: StaffPage) {
  const { staff_id, store_id, storeStaffId, staffInfoId, settingMapperId, isNewStaff = false } = properties;
  const { roles, profile, contract, allowance } = records;
  const [infoType, setInfoType] = useState<number>(InfoType.basic);
  const scene = useOwnScene();
  const { isSending, send } = useSending();
  const [sendWithoutSpinner] = useState(() => createSender());

  async function infoTypeFunc(tab: number): Promise<void> {
    if (tab === InfoType.pay && (await readPayrollAuthenticated()) === 'false') alertNoPermission();
    else setInfoType(tab);
  }

  function onPressWorkRecord(): void {
    const now = storeTime();
    openScene('staffWorkRecordAndCalendar', {
      userId: staff_id,
      startDate: now.startOf('month'),
      endDate: now.endOf('month'),
      roleId: roles?.roleId,
    });
  }

  async function onPressBell(): Promise<void> {
    if (!ensureLoaded('profile') || !profile) return;
    const is_on_off = profile.is_on_off ? 0 : 1;
    const { status } = await send(async () => {
      const { userId } = await currentIds();
      await pushSetting({ staff_id, store_id, creator_id: userId, is_on_off, owner_id: userId });
      put('profile', { ...profile, is_on_off });
    });
    if (status === 'failed') void reload();
  }

  function onPressPhone(): void {
    if (profile?.phone) void onPhoneNumClick(domesticPhoneNumber(textOf(profile.phone)));
  }

  async function editTerms(): Promise<void> {
    // The editor writes into the contract whether weekly holiday pay is paid.
    const isUnread = (['roles', 'contract', 'allowance'] as const).some((name) => failed.includes(name));
    const isLinked = (await readPayrollAuthenticated()) === 'true';
    if (failed.includes('payrollStoreId') || (isLinked && isUnread)) return reload();
    // Nobody has allowances before a kind of pay is set.
    const isKnown = !isUnread && (allowance || (contract && !hasSalaryType(contract)));
    openScene('staffInfoEdit', {
      user_info: { user_id: staff_id },
      store_id,
      isNewStaff,
      employeeNumber: textOf(contract?.staffNum),
      storeStaffId,
      weeklyPay: isKnown ? paidAllowances(allowance).weeklyPay : null,
    });
  }

  async function editPaySettings(): Promise<void> {
    const isKnown = isId(staffInfoId) && isId(storeStaffId) && isId(settingMapperId);
    if (!isKnown || !(await readPayrollStoreId())) return tellNoPayrollAccess(storeStaffId);
    openScene('staffSalarySetting', { staffInfoId, storeStaffId, settingMapperId, staff_id, store_id });
  }

  function onPressContractPdf(contractId: number): void {
    if (!hasFullAuthority(roles?.roleId)) return alertNoPermission();
    void sendWithoutSpinner(async () => openURL(required((await staffContractPDFDownload(contractId)).data)));
  }

  function removeRetirePress(): void {
    void send(async ({ waitFor }) => {
      if (!(await waitFor(ask('삭제시 해당직원의 근무기록을 조회하실수 없습니다. 삭제하시겠습니까?')))) return;
      scene.leaveNews({ needToUpdate: true });
      await retirementStaffDelete({ store_id: (await currentIds()).storeId, user_id: staff_id });
      scene.close();
    });
  }

  return {
    isSending,
    infoType,
    infoTypeFunc: (tab: number) => void infoTypeFunc(tab),
    onPressWorkRecord,
    onPressBell: () => void onPressBell(),
    onPressPhone,
    onPressModify: () => void sendWithoutSpinner(infoType === InfoType.employment ? editTerms : editPaySettings),
    onPressContractPdf,
    removeRetirePress,
  };
}
