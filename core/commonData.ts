/** The chosen workplace and what screens hand one another about it. Kept in memory only, and read at once. */
import { isKnownZone } from './zonedTime';

export { ROLE_ID_TYPE } from './roles';

export class CommonData {
  private static instance: CommonData | undefined;

  static getInstance(): CommonData {
    // Made on the first call; later calls give the same object, so what one screen sets the others
    // read.
    CommonData.instance ??= new CommonData();
    return CommonData.instance;
  }

  /**
   * The starting values here are also what `reset` goes back to. They have to stay ordinary
   * properties: `Object.entries` would not see fields with # names.
   */
  private storeId = '';
  private storeName = '';
  private serviceType = 0;
  private timezone = '';
  private needToUpdate = false;
  private commuteDevice = 0;
  private isShipping = false;
  private managerCount = 0;
  /**
   * Starts at 1 and goes back to 1, while the other numbers go back to 0.
   */
  private typeDivision = 1;
  private hasScheduleScene = false;
  private hasNotifyJoiningStaffWorkScene = false;
  private contractCount = 0;
  private joinStoreContractCount = 0;
  private zorvelNotifiCount = 0;
  private zorvelBack = false;

  /** Forgets everything. In place, since modules keep the instance. */
  reset(): void {
    // A new object supplies the starting values. Its getters and setters are properties too, but
    // bound to that new object: copied over, they would make this instance read and write the
    // throwaway one, so functions are left out.
    const fields = Object.entries(new CommonData()).filter(([, value]) => typeof value !== 'function');
    Object.assign(this, Object.fromEntries(fields));
  }

  /**
   * As arrow functions the accessors keep their `this` when handed on alone, and `void` makes the
   * setters return nothing.
   */
  getStoreId = () => this.storeId;
  /**
   * Ids are kept as text: 42 is read back as '42'.
   */
  setStoreId = (id: string | number) => void (this.storeId = String(id));
  getStoreName = () => this.storeName;
  setStoreName = (name: string) => void (this.storeName = name);
  getServiceType = () => this.serviceType;
  setServiceType = (type: number) => void (this.serviceType = type);
  /** IANA name of the workplace's time zone; empty until a workplace with one that this phone knows was chosen. */
  getTimezone = () => this.timezone;
  /**
   * An unknown name clears the zone rather than leaving that of the workplace chosen before.
   */
  setTimezone = (timezone: string) => void (this.timezone = isKnownZone(timezone) ? timezone : '');
  getNeedToUpdate = () => this.needToUpdate;
  setNeedToUpdate = (needs: boolean) => void (this.needToUpdate = needs);
  /** 0 none, 1 Wi-Fi, 2 beacon, 3 Bluetooth. */
  getCommuteDevice = () => this.commuteDevice;
  setCommuteDevice = (kind: number) => void (this.commuteDevice = kind);
  getIsShipping = () => this.isShipping;
  setIsShipping = (isShipping: boolean) => void (this.isShipping = isShipping);
  getManagerCount = () => this.managerCount;
  setManagerCount = (count: number) => void (this.managerCount = count);
  getTypeDivision = () => this.typeDivision;
  setTypeDivision = (division: number) => void (this.typeDivision = division);
  getHasScheduleScene = () => this.hasScheduleScene;
  setHasScheduleScene = (has: boolean) => void (this.hasScheduleScene = has);
  getHasNotifyJoiningStaffWorkScene = () => this.hasNotifyJoiningStaffWorkScene;
  setHasNotifyJoiningStaffWorkScene = (has: boolean) => void (this.hasNotifyJoiningStaffWorkScene = has);
  getContractCount = () => this.contractCount;
  setContractCount = (count: number) => void (this.contractCount = count);
  getJoinStoreWithContractCount = () => this.joinStoreContractCount;
  setJoinStoreWithContractCount = (count: number) => void (this.joinStoreContractCount = count);
  getZorvelNotifiCount = () => this.zorvelNotifiCount;
  setZorvelNotifiCount = (count: number) => void (this.zorvelNotifiCount = count);
  getZorvelBack = () => this.zorvelBack;
  setZorvelBack = (isBack: boolean) => void (this.zorvelBack = isBack);
}
