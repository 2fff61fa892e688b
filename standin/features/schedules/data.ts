/** Who is to work when, what the staff ask to have changed, and who is editing. */
import type { ScheduleStoreSetting, ScheduleTemplate } from '#/api/clients/schedules';
import type { SharedWorld } from '../../data/world';
import { seedRequests, type ChangeRequest } from './changeRequests';
import { seedSchedules } from './seed';
import type { Series } from './series';

export interface ScheduleData {
  /** Under the workplace's and the person's id, as in "101-2001". `schedulesOf` expands them. */
  series: Record<string, Series[]>;
  /** Under the workplaces' ids. */
  templates: Record<string, ScheduleTemplate[]>;
  /** The user who edits a workplace's schedules. Anybody else is refused with 30404. */
  locks: Record<string, number | null>;
  /** What differs from the usual. With `schedule_setting_enabled` false editing is refused with 30407. */
  settings: Record<string, Partial<ScheduleStoreSetting>>;
  requests: Record<string, ChangeRequest>;
  /** Under the ids of the users who have been through the editor's tutorial. */
  tutorialRead: Record<string, boolean>;
}

export function createScheduleData(shared: SharedWorld): ScheduleData {
  return { ...seedSchedules(shared), locks: {}, settings: {}, requests: seedRequests(shared), tutorialRead: {} };
}

export function scheduleSettingOf({ settings }: ScheduleData, storeId: unknown): ScheduleStoreSetting {
  return {
    schedule_setting_enabled: true,
    schedule_setting_permit: true,
    schedule_setting_management_role: 'OWNER_AUTHORITY',
    schedule_setting_notification: 10,
    ...settings[String(storeId)],
  };
}
