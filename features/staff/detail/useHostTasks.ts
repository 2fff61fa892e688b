/** Insurance reports and a manager's authority are the host's screens. They read their data from the shared store. */
import type { EmploymentHistoryItem, StaffProfileRecord } from '#/api/clients/staff';
import type { StoreAddress } from '#/api/clients/store';
import { domesticCountryCode } from '#/core/configuration';
import { handOff } from '#/core/handOff';
import { useHostRequests } from '#/core/hostRequests';
import { openScene } from '#/core/scenes';
import { AuthService } from '#/core/storage/AuthService';
import { strings } from '#/core/texts/strings';
import { showAlert } from '#/platform/alert';
import { monthlyPay, profileFacts, weeklyWorkHours } from './profileFacts';
import type { StaffPage } from './useStaffRecords';
import { dayText } from './workplaceDays';

function obstacleToReport(address: StoreAddress | null | undefined, phoneNumber: string): string | undefined {
  if (address?.country_code !== domesticCountryCode) return strings.koreaStoreOnly;
  if (!phoneNumber) return strings.afterInputPhone;
  return address.city_code && address.city_detail_code ? undefined : strings.afterInputAddress;
}

function handOffReport(staffId: number, profile: StaffProfileRecord, employment: EmploymentHistoryItem): Promise<void> {
  const { name, phoneNumber } = profileFacts(profile);
  const person = {
    insuranceName: name,
    insuranceJoinDate: dayText(employment.join_date),
    insurancePhoneNumber: phoneNumber,
    insuranceStaffUserId: String(staffId),
  };
  if (employment.resign_date) {
    const insuranceResignDate = dayText(employment.resign_date);
    return handOff('goLossReport', 'LossReportActivity', { ...person, insuranceResignDate });
  }
  return handOff('goAcquisitionReport', 'AcquisitionReportActivity', {
    ...person,
    insuranceMonthSalary: String(monthlyPay(profile)),
    insuranceWeekWorkHour: String(weeklyWorkHours(profile)),
    insuranceEndDate: dayText(employment.end_date),
  });
}

/** For an owner who has not asked about the service yet; everybody else stays on the page. */
async function offerPayrollService(): Promise<void> {
  if ((await AuthService.getInstance().getItem('is_send_vontrel_form')) !== 'false') return;
  setTimeout(() => openScene('leadStep1', { willGoStoreList: false }), 0);
}

export function useHostTasks(staffId: number, { records, ensureLoaded, loadRoles }: StaffPage) {
  const { profile, storeAddress } = records;
  const { name, emailAddress, phoneNumber } = profileFacts(profile);

  const { getNativeSceneTransitionToApp: isSet, setHostUpdateFlag: consume } = AuthService.getInstance();
  useHostRequests([
    { scene: 'StaffInfo', isSet, consume, act: offerPayrollService },
    { scene: 'ChangeRoleId', isSet, consume, act: () => void loadRoles() },
  ]);

  return {
    onPressReport(employment: EmploymentHistoryItem): void {
      if (!ensureLoaded('profile', 'storeAddress') || !profile) return;
      const obstacle = obstacleToReport(storeAddress, phoneNumber);
      if (obstacle) showAlert('', obstacle, [{ text: 'OK' }]);
      else void handOffReport(staffId, profile, employment);
    },
    addOwnerFunc(): void {
      if (!ensureLoaded('profile')) return;
      void handOff('goAuthoritySetting', 'AuthoritySettingActivity', {
        authorityName: name,
        authorityEmail: emailAddress,
        authorityPhone: phoneNumber,
        authorityStaffId: String(staffId),
      });
    },
  };
}
