/** Work records, overtime and the devices that staff clock in with. */
import { clockAwareTitle } from '#/app/router/titles';
import type { SceneKey } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { NavSupportButton, TrackedBackButton } from '#/ui/navigation/navButtons';
import type { SceneRows } from './sceneRow';

export const attendanceScenes = {
  staffWorkRecordAndCalendar: {
    screen: async () =>
      (await import('#/features/attendance/records/staffMonth/StaffWorkRecordScreen')).StaffWorkRecordScreen,
  },
  workRecordAndCalendarEdit: {
    screen: async () =>
      (await import('#/features/attendance/records/editor/WorkRecordEditScreen')).WorkRecordEditScreen,
  },
  deviceRequest: {},
  workRecordAndCalendar: {
    screen: async () =>
      (await import('#/features/attendance/records/monthlyCalendar/LegacyWorkRecordCalendarScreen'))
        .LegacyWorkRecordCalendarScreen,
    bar: { title: clockAwareTitle(() => strings.rollSchedule), right: null },
  },
  staffWorkLogViewPermission: {
    bar: {
      title: clockAwareTitle(() => strings.staffWorkLogViewPermission),
      right: <NavSupportButton currentPageName="staffAuth" />,
    },
  },
  'deviceRequest@Global': { bar: { title: clockAwareTitle(() => strings.deviceRequest) } },
  wifiRegister: {
    bar: {
      title: clockAwareTitle(() => strings.registerWifi),
      left: <TrackedBackButton event="selectDevice_registerwifi_back" />,
    },
  },
  abusingConfirm: {
    screen: async () =>
      (await import('#/features/attendance/records/duplicateDevices/DuplicateDeviceReviewScreen'))
        .DuplicateDeviceReviewScreen,
    bar: { title: clockAwareTitle(() => strings.needToConfirmed) },
  },
  batteryRemaining: { bar: { title: clockAwareTitle(() => strings.batteryRemainingNotice) } },
  rollsAbnormalList: {
    screen: async () =>
      (await import('#/features/attendance/records/abnormal/AbnormalRecordListScreen')).AbnormalRecordListScreen,
    bar: { title: clockAwareTitle(() => strings.abnormalList) },
  },
  exportExcelFile: { bar: { title: clockAwareTitle(() => strings.exportExcel) } },
  overtimeWorkHistory: { bar: { title: clockAwareTitle(() => strings.overtimeWorkHistory) } },
  overTimeWorkDecision: { bar: { title: clockAwareTitle(() => strings.overtimeWorkApprovalRequestApplication) } },
  selectDevice: {
    bar: {
      title: clockAwareTitle(() => strings.deviceSelect),
      left: <TrackedBackButton page="device_select" />,
      right: <NavSupportButton currentPageName="device_select" />,
    },
  },
  bluetoothSetting: {
    bar: {
      title: clockAwareTitle(() => strings.bluetoothSettings),
      left: <TrackedBackButton page="device_setting_bluetooth" />,
      right: <NavSupportButton currentPageName="device_setting_bluetooth" />,
    },
  },
  deviceManagement: {
    bar: {
      title: clockAwareTitle(() => strings.deviceManagement),
      left: <TrackedBackButton page="device_setting" />,
      right: <NavSupportButton currentPageName="device_setting" />,
    },
  },
  overtimeManagement: { bar: { title: clockAwareTitle(() => strings.overtimeManagement) } },
  overtimeWorkApprovalRequest: { tabOf: 'overtimeManagement', label: () => strings.overtimeWorkApprovalRequest },
  approvalUnapprovedHistory: { tabOf: 'overtimeManagement', label: () => strings.approvalUnapprovedHistory },
} satisfies Partial<SceneRows<SceneKey>>;
