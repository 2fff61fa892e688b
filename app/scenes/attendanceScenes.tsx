/** Work records, overtime and the devices that staff clock in with. */
import { clockAwareTitle } from '#/app/router/titles';
import type { SceneKey } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { NavSupportButton, TrackedBackButton } from '#/ui/navigation/navButtons';
import type { SceneRows } from './sceneRow';

/**
 * Rows with a `bar` use clockAwareTitle, so a `title` property replaces the text given here, and a
 * workplace on another clock gets its time below. The first three rows have no `bar`: those
 * screens draw their own headers. The texts are wrapped in functions because a bare `strings`
 * lookup would be done once, when this module loads.
 */
export const attendanceScenes = {
  staffWorkRecordAndCalendar: {
    screen: async () =>
      (await import('#/features/attendance/records/staffMonth/StaffWorkRecordScreen')).StaffWorkRecordScreen,
  },
  workRecordAndCalendarEdit: {
    screen: async () =>
      (await import('#/features/attendance/records/editor/WorkRecordEditScreen')).WorkRecordEditScreen,
  },
  deviceRequest: {
    // Separate from 'deviceRequest@Global' below: two keys with two screens, and nothing in these
    // rows chooses between them.
    screen: async () =>
      (await import('#/features/attendance/devices/beaconOrder/domestic/BeaconDeliveryRequestScreen'))
        .BeaconDeliveryRequestScreen,
  },
  workRecordAndCalendar: {
    // `right: null` takes away the help button; leaving `right` out would bring it back. `left` is
    // left out, so the back button stays.
    screen: async () =>
      (await import('#/features/attendance/records/monthlyCalendar/LegacyWorkRecordCalendarScreen'))
        .LegacyWorkRecordCalendarScreen,
    bar: { title: clockAwareTitle(() => strings.rollSchedule), right: null },
  },
  staffWorkLogViewPermission: {
    screen: async () =>
      (await import('#/features/attendance/viewPermission/WorkLogViewPermissionScreen')).WorkLogViewPermissionScreen,
    bar: {
      title: clockAwareTitle(() => strings.staffWorkLogViewPermission),
      right: <NavSupportButton currentPageName="staffAuth" />,
    },
  },
  'deviceRequest@Global': {
    // The key is quoted because `@` is not allowed in a bare property name. Only the back button
    // is replaced here, so the usual help button remains on the right.
    screen: async () =>
      (await import('#/features/attendance/devices/beaconOrder/global/GlobalBeaconDeliveryRequestScreen'))
        .GlobalBeaconDeliveryRequestScreen,
    bar: {
      title: clockAwareTitle(() => strings.deviceRequest),
      left: <TrackedBackButton event="selectDevice_orderbeacon_back" />,
    },
  },
  wifiRegister: {
    screen: async () => (await import('#/features/attendance/devices/wifi/WifiRegisterScreen')).WifiRegisterScreen,
    bar: {
      title: clockAwareTitle(() => strings.registerWifi),
      left: <TrackedBackButton event="selectDevice_registerwifi_back" />,
    },
  },
  abusingConfirm: {
    // The key and the screen's name differ. The key has to match SceneKey, while the screen can be
    // moved or renamed as long as this import follows it.
    screen: async () =>
      (await import('#/features/attendance/records/duplicateDevices/DuplicateDeviceReviewScreen'))
        .DuplicateDeviceReviewScreen,
    bar: { title: clockAwareTitle(() => strings.needToConfirmed) },
  },
  batteryRemaining: {
    screen: async () => (await import('#/features/attendance/devices/battery/BeaconBatteryScreen')).BeaconBatteryScreen,
    bar: { title: clockAwareTitle(() => strings.batteryRemainingNotice) },
  },
  rollsAbnormalList: {
    screen: async () =>
      (await import('#/features/attendance/records/abnormal/AbnormalRecordListScreen')).AbnormalRecordListScreen,
    bar: { title: clockAwareTitle(() => strings.abnormalList) },
  },
  exportExcelFile: {
    screen: async () => (await import('#/features/attendance/export/ExcelExportScreen')).ExcelExportScreen,
    bar: { title: clockAwareTitle(() => strings.exportExcel) },
  },
  overtimeWorkHistory: {
    screen: async () =>
      (await import('#/features/attendance/overtime/history/StaffOvertimeHistoryScreen')).StaffOvertimeHistoryScreen,
    bar: { title: clockAwareTitle(() => strings.overtimeWorkHistory) },
  },
  overTimeWorkDecision: {
    screen: async () =>
      (await import('#/features/attendance/overtime/decision/OvertimeDecisionScreen')).OvertimeDecisionScreen,
    bar: { title: clockAwareTitle(() => strings.overtimeWorkApprovalRequestApplication) },
  },
  selectDevice: {
    // This back button is given a `page`, where the wifiRegister row gives an `event`. Both
    // buttons here carry the same name, `device_select`.
    screen: async () =>
      (await import('#/features/attendance/devices/selection/DeviceTypeSelectionScreen')).DeviceTypeSelectionScreen,
    bar: {
      title: clockAwareTitle(() => strings.deviceSelect),
      left: <TrackedBackButton page="device_select" />,
      right: <NavSupportButton currentPageName="device_select" />,
    },
  },
  bluetoothSetting: {
    screen: async () =>
      (await import('#/features/attendance/devices/bluetooth/BluetoothRegistrationScreen')).BluetoothRegistrationScreen,
    bar: {
      title: clockAwareTitle(() => strings.bluetoothSettings),
      left: <TrackedBackButton page="device_setting_bluetooth" />,
      right: <NavSupportButton currentPageName="device_setting_bluetooth" />,
    },
  },
  deviceManagement: {
    // The name is `device_setting` here and `device_setting_bluetooth` in the row above, which is
    // easy to mix up when a row is copied.
    screen: async () =>
      (await import('#/features/attendance/devices/management/DeviceManagementScreen')).DeviceManagementScreen,
    bar: {
      title: clockAwareTitle(() => strings.deviceManagement),
      left: <TrackedBackButton page="device_setting" />,
      right: <NavSupportButton currentPageName="device_setting" />,
    },
  },
  overtimeManagement: { bar: { title: clockAwareTitle(() => strings.overtimeManagement) } },
  overtimeWorkApprovalRequest: {
    // `tabOf` places this screen inside overtimeManagement, whose own row has a bar and no
    // `screen`. Only the keys listed in Container may leave `screen` out; with another key the
    // type check fails.
    screen: async () =>
      (await import('#/features/attendance/overtime/approval/OvertimeApprovalRequestScreen'))
        .OvertimeApprovalRequestScreen,
    tabOf: 'overtimeManagement',
    // A function for the same reason as the titles: the text is looked up on each call, not fixed
    // at load.
    label: () => strings.overtimeWorkApprovalRequest,
  },
  approvalUnapprovedHistory: {
    screen: async () =>
      (await import('#/features/attendance/overtime/history/OvertimeRequestHistoryScreen'))
        .OvertimeRequestHistoryScreen,
    tabOf: 'overtimeManagement',
    label: () => strings.approvalUnapprovedHistory,
  },
} satisfies Partial<SceneRows<SceneKey>>;
