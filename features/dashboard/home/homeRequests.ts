/** The scenes that the host can ask the home to open when it brings the app back. */
import type { HostRequest } from '#/core/hostRequests';
import { isManagerRole } from '#/core/roles';
import { navigateByAccount, openScene } from '#/core/scenes';
import { AuthService } from '#/core/storage/AuthService';
import { currentStoreId } from '#/core/storage/currentIds';
import { openPayrollTab, openScheduleTab, openStaffTab } from '#/domain/tabBar/tabActions';
import { goChat } from '../header/headerActions';

const storage = AuthService.getInstance();

/**
 * A missing or non-numeric item gives NaN, not null: '12' becomes 12, while nothing stored is read
 * as '' and becomes NaN.
 */
const storedNumber = async (key: string) => parseInt((await storage.getItem(key)) ?? '', 10);

/**
 * The scene opens after all the reads have finished, since they are its arguments. For somebody
 * who no longer works here the pay and manager rights are false at once, without reading the
 * stored permission or role.
 */
async function openStaffInfo(isWorking: boolean): Promise<void> {
  openScene('staffInfo', {
    staff_id: await storedNumber('staffInfoKelvoUserId'),
    storeStaffId: await storedNumber('staffInfoStoreStaffId'),
    staffInfoId: await storedNumber('staffInfoStaffInfoId'),
    settingMapperId: await storedNumber('staffInfoSettingMapperId'),
    employmentType: await storedNumber('staffInfoEmploymentType'),
    service_type: Number(await storage.getStoreServiceType()),
    store_id: await currentStoreId(),
    isNewStaff: false,
    isPayOwner: isWorking && (await storage.getItem('staffInfoPayrollPermission')) === 'true',
    isManager: isWorking && isManagerRole(await storedNumber('staffInfoRoleId')),
    fromRetirementPage: !isWorking,
  });
}

/**
 * A missing item is parsed as '', which throws and ends as null in the catch. Valid JSON that is
 * no object, such as 5, gives null too. The fields themselves are not checked.
 */
async function storedJoiningStaff() {
  try {
    const record: unknown = JSON.parse((await storage.getItem('staffInfoCase')) ?? '');
    return typeof record === 'object' ? (record as { user_id: number; staffInfoStoreStaffId?: number } | null) : null;
  } catch {
    return null;
  }
}

/**
 * Without a stored record no scene opens. The two flags at the end are always opposite, so the
 * edit scene gets exactly one of them as true.
 */
async function openJoiningStaff(isResetting: boolean): Promise<void> {
  const user_info = await storedJoiningStaff();
  if (!user_info) return;
  openScene('staffInfoEdit', {
    store_id: await currentStoreId(),
    user_info,
    prevSceneName: 'staffList',
    isNewStaff: true,
    storeStaffId: user_info.staffInfoStoreStaffId,
    fromNotifyJoiningStaffOnGoing: !isResetting,
    fromNotifyJoiningStaffOnGoingResetting: isResetting,
  });
}

/**
 * Each pair joins the getter of a flag with the setter that goes with it. The methods are handed
 * over without their object, so they must work without being called on storage.
 */
const bottomBar = {
  isSet: storage.getNativeBottomNavigationBarClick,
  consume: storage.setNativeBottomNavigationBarClick,
};
/**
 * Unlike the bottom bar, this pair and the two below share one setter, though each has its own
 * getter.
 */
const topBar = { isSet: storage.getNativeTopNavigationBarClick, consume: storage.setHostUpdateFlag };
const transition = { isSet: storage.getNativeSceneTransitionToApp, consume: storage.setHostUpdateFlag };
const staffSwitch = { isSet: storage.getStaffInfoService, consume: storage.setHostUpdateFlag };

/**
 * Each row spreads one of the pairs above and adds the scene's name and its action. The actions
 * are functions, so building the table opens nothing. Names differ from the scenes they open:
 * staffInfoEdit4 and staffInfoEdit7 both lead to the edit scene as ongoing, and staffInfoEdit5 to
 * the same scene as resetting.
 */
export const homeRequests: readonly HostRequest[] = [
  { scene: 'DashboardTab', ...bottomBar, act: () => openScene('dashboard') },
  { scene: 'ScheduleTab', ...bottomBar, act: openScheduleTab },
  { scene: 'NotifyJoiningStaffWorkTab', ...bottomBar, act: openStaffTab },
  { scene: 'PayrollTab', ...bottomBar, act: openPayrollTab },
  { scene: 'StoreInfoSetting', ...topBar, act: () => navigateByAccount('storeInfoSetting')() },
  { scene: 'KelvoTalk', ...topBar, act: goChat },
  { scene: 'DeviceRequest', ...transition, act: () => openScene('deviceRequest', { fromNative: true }) },
  { scene: 'ZorvelSignUpPasscode', ...transition, act: () => openScene('zorvelSignupPasscode') },
  { scene: 'StaffInfoByInWorkingList', ...staffSwitch, act: () => openStaffInfo(true) },
  { scene: 'StaffInfoByRetiredList', ...staffSwitch, act: () => openStaffInfo(false) },
  { scene: 'staffInfoEdit4', ...staffSwitch, act: () => openJoiningStaff(false) },
  { scene: 'staffInfoEdit7', ...staffSwitch, act: () => openJoiningStaff(false) },
  { scene: 'staffInfoEdit5', ...staffSwitch, act: () => openJoiningStaff(true) },
];
