/*
 * Gives the month's code its own name for the leave balance and the calls that fetch it.
 */
import type { Id } from '#/api/clients/endpoint';
import { getAnnualLeave, type AnnualLeaveBalance } from '#/api/clients/staff';
import { request } from '#/api/request';

export type AnnualLeaveInfo = AnnualLeaveBalance;

/**
 * Turns the arguments round: the client wants the user first. Both are an `Id`, so the compiler
 * would not notice a swap.
 */
export const getStaffAnnualLeave = (storeId: Id, userId: Id) => getAnnualLeave(userId, storeId);

// Offered by the server and used by no screen yet

export const getStaffAnnualLeaveByYear = (storeId: Id, userId: Id, year: number) =>
  request<{ data: AnnualLeaveInfo }>(`/v1/schedule/stores/${storeId}/staffs/${userId}/annual-leave/${year}`, 'get');
