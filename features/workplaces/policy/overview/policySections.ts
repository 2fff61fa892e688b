/** The overview as data: which groups of rules it shows, and where each is edited. */
import type { ScheduleStoreSetting } from '#/api/clients/schedules';
import type { StorePolicy } from '#/api/clients/storePolicy';
import type { EnterpriseSettingValue } from '#/api/clients/workRules';
import { handOff } from '#/core/handOff';
import { strings } from '#/core/texts/strings';
import { timeSettings } from './overviewTexts';

/** How a row is drawn; a row without one stands in the middle of a box. */
export const VIEW_TYPE = {
  BOX: 'box',
  BOX_START: 'boxStart',
  BOX_END: 'boxEnd',
  SEPARATOR: 'separator',
  SPACER: 'spacer',
  GO_TO: 'goTo',
  EMPTY: 'empty',
  HIDDEN: 'hidden',
} as const;

/**
 * One line of a section. Only the key is required, since spacers and empty rows carry no text.
 */
export interface PolicyRow {
  key: string;
  viewType?: (typeof VIEW_TYPE)[keyof typeof VIEW_TYPE];
  title?: string;
  content?: string;
  onPress?: () => void;
}

/**
 * A heading with its rows, in the shape that SectionList takes: the rows must be under data.
 */
export interface PolicySection {
  key: string;
  title: string;
  subTitle?: string;
  /**
   * Decides alone whether the edit button is drawn; the advanced section sets a handler even when
   * this is false.
   */
  useEdit: boolean;
  editButtonHandler?: () => void;
  data: PolicyRow[];
}

/**
 * What has to be loaded before the sections can be built. The scheduler may be an empty object,
 * and its three rows then read OFF.
 */
export interface WorkplaceRules {
  policy: StorePolicy;
  scheduler: Partial<ScheduleStoreSetting>;
  workRules: EnterpriseSettingValue;
}

/**
 * Derived from timeSettings, so that renaming a text there shows up as a type error here.
 */
type PolicyTexts = ReturnType<typeof timeSettings>;

const { BOX, BOX_START, BOX_END, SPACER, GO_TO, EMPTY, HIDDEN } = VIEW_TYPE;

/**
 * Returns a handler, so nothing is handed off until the press. The void drops the result of
 * handOff and leaves the handler with nothing to return.
 */
const inHost = (action: string, scene: string) => () => void handOff(action, scene);

/**
 * The two rows form one box, opened by the first and closed by the second, so their order matters.
 */
function paySection(texts: PolicyTexts, onEdit: () => void): PolicySection {
  return {
    key: 'policySection',
    title: strings.payPolicy,
    useEdit: true,
    editButtonHandler: onEdit,
    data: [
      { key: 'policyTerm', viewType: BOX_START, title: strings.payrollPeriod, content: texts.salaryPeriodText },
      { key: 'payDay', viewType: BOX_END, title: strings.payDay, content: texts.salaryDayText },
    ],
  };
}

/**
 * All four rows belong to one box: the check-out row has no viewType because it stands between the
 * start and the end, and the spacer sets the break rule apart from the two times.
 */
function commuteSection(texts: PolicyTexts): PolicySection {
  return {
    key: 'commutePolicy',
    title: strings.commutePolicy,
    useEdit: true,
    editButtonHandler: inHost('goCommutePolicy', 'CommutePolicyActivity'),
    data: [
      { key: 'commuteStartTime', viewType: BOX_START, title: strings.checkInTime, content: texts.startTimeText },
      { key: 'commuteEndTime', title: strings.checkOutTime, content: texts.endTimeText },
      { key: 'commuteSpacer', viewType: SPACER },
      { key: 'commuteRestTime', viewType: BOX_END, title: strings.breakTime, content: texts.breakTimeText },
    ],
  };
}

/**
 * An unknown or missing role gives an empty text, so that it isn't mistaken for the OFF of
 * DEFAULT.
 */
function scheduleChangeText(role: ScheduleStoreSetting['schedule_setting_management_role'] | undefined): string {
  if (role === 'OWNER_AUTHORITY') return strings.requestForApproval;
  if (role === 'STAFF_AUTHORITY') return strings.staffSelfManagement;
  return role === 'DEFAULT' ? 'OFF' : '';
}

/**
 * The enabled flag governs all three rows. With the flag on, the permit missing, the role
 * OWNER_AUTHORITY and 10 minutes, they read OFF, the request for approval and 10 minutes before;
 * with it off, the same settings read OFF three times.
 */
function schedulerSection(setting: Partial<ScheduleStoreSetting>): PolicySection {
  const { schedule_setting_enabled: isOn, schedule_setting_notification: minutes } = setting;
  const interlock = isOn && setting.schedule_setting_permit ? 'ON' : 'OFF';
  const changing = isOn ? scheduleChangeText(setting.schedule_setting_management_role) : 'OFF';
  // Minutes of 0, null or undefined all mean that there is no reminder.
  const reminder = isOn && minutes ? strings.formatString(strings.minsBefore, minutes) : 'OFF';
  return {
    key: 'schedulerPolicy',
    title: strings.schedulerFunction,
    useEdit: true,
    editButtonHandler: inHost('goSchedulerSettings', 'SchedulerSettingsActivity'),
    data: [
      { key: 'scheduleInterlock', viewType: BOX, title: strings.scheduleInterlock, content: interlock },
      { key: 'changingSchedule', viewType: BOX, title: strings.changingSchedule, content: changing },
      { key: 'scheduleNotification', viewType: BOX, title: strings.notiBeforeCommute, content: reminder },
    ],
  };
}

/**
 * Pairs a rule's name in the work rules with the key of its title in strings. The order here is
 * the order of the rows, and as const keeps the literal names that the lookups in advancedSection
 * need to pass type checking.
 */
const advancedRules = [
  ['maxWorkTime', 'maximumWorkingHoursPerWeek'],
  ['notification', 'overtimeNotificationCycle'],
  ['preApproved', 'preApprovalOfOvertimeWork'],
  ['restTime', 'restAssuredTime'],
  ['minWorkHours', 'minWorkHour'],
] as const;

/**
 * Gives undefined when neither enterprise use nor one of the listed rules is permitted;
 * pushSectionData then drops the section.
 */
function advancedSection(rules: EnterpriseSettingValue): PolicySection | undefined {
  const { isPermitted, isEnabled } = rules;
  if (!isPermitted.useEnterprise && !advancedRules.some(([rule]) => isPermitted[rule])) return undefined;
  // A rule that isn't permitted keeps its place in data as a hidden row. Permission decides
  // whether a row is seen and isEnabled what it says, while the edit button depends on the
  // enterprise permit alone: one permitted rule without that permit can be read but not edited.
  return {
    key: 'advancedFeatures',
    title: strings.advancedFeatures,
    useEdit: isPermitted.useEnterprise,
    editButtonHandler: inHost('goAdvancedFeatures', 'AdvancedFeaturesActivity'),
    data: advancedRules.map(([rule, titleKey]) => ({
      key: rule,
      viewType: isPermitted[rule] ? BOX : HIDDEN,
      title: strings[titleKey],
      content: isEnabled[rule] ? rules[rule] : strings.notUsed,
    })),
  };
}

/**
 * The row itself leads to the host's screen, so the heading has no edit button.
 */
function permissionSection(): PolicySection {
  const roleChangeButton: PolicyRow = {
    key: 'roleChangeButton',
    viewType: GO_TO,
    title: strings.grantAllEmployeeAuthorization,
    content: strings.change,
    onPress: inHost('goStaffWorkLogViewPermission', 'StaffWorkLogViewPermissionActivity'),
  };
  return {
    key: 'role',
    title: strings.staffWorkLogViewPermission,
    useEdit: false,
    data: [roleChangeButton, { key: 'end', viewType: EMPTY }],
  };
}

/** The pay policy is the only one that this app edits; the others belong to the host's screens. */
export function pushSectionData(rules: WorkplaceRules, onEditPayPolicy: () => void): PolicySection[] {
  // Worked out once, because the pay and commute sections both draw on it.
  const texts = timeSettings(rules.policy);
  // The order of the array is the order on the screen. Only advancedSection can give undefined,
  // and the filter removes it before the list reads the sections.
  return [
    paySection(texts, onEditPayPolicy),
    commuteSection(texts),
    schedulerSection(rules.scheduler),
    advancedSection(rules.workRules),
    permissionSection(),
  ].filter((section) => section !== undefined);
}
