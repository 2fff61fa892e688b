/** Every scene of the app: its screen, and what the router shows around it. */
import { sceneKeys } from '#/core/sceneKeys';
import type { SceneKey } from '#/core/scenes';
import { anywhereScenes } from './anywhereScenes';
import { attendanceScenes } from './attendanceScenes';
import { dashboardScenes } from './dashboardScenes';
import { documentsScenes } from './documentsScenes';
import { expenseScenes } from './expenseScenes';
import { payrollScenes } from './payrollScenes';
import { salesScenes } from './salesScenes';
import type { SceneRow, SceneRows } from './sceneRow';
import { schedulesScenes } from './schedulesScenes';
import { staffScenes } from './staffScenes';
import { timelineScenes } from './timelineScenes';
import { workplacesScenes } from './workplacesScenes';

const rows: SceneRows<SceneKey> = {
  ...workplacesScenes,
  ...staffScenes,
  ...attendanceScenes,
  ...schedulesScenes,
  ...payrollScenes,
  ...dashboardScenes,
  ...timelineScenes,
  ...salesScenes,
  ...expenseScenes,
  ...documentsScenes,
  ...anywhereScenes,
};

export const sceneTable = rows as Record<SceneKey, SceneRow>;

/** A container's tabs from left to right; none for any other scene. */
export function tabsOf(container: SceneKey): SceneKey[] {
  return sceneKeys.filter((key) => sceneTable[key].tabOf === container);
}
