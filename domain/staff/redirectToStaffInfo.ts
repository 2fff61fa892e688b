/*
 * Records the selection, then opens the scene. The staff id is made a number, "12" becoming 12,
 * while the other two pass unchanged.
 */
import { EventTracker } from '#/core/analytics';
import { openScene } from '#/core/scenes';

type Id = string | number;

/** Opens the detail of a staff member. */
export function redirectToStaffInfo(staffId: Id, storeId: Id, serviceType: Id): void {
  EventTracker.track('staffList_current_select');
  openScene('staffInfo', { staff_id: Number(staffId), service_type: serviceType, store_id: storeId });
}
