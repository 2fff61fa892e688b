/** The annual leave that somebody has left. */

export interface LeaveBalance {
  /** 0 nothing entered yet, 3 counted in hours, others counted in days. */
  annualLeaveType: number;
  annualCount: number | null | undefined;
}

export const leaveUnit = (annualLeaveType: number) => (annualLeaveType === 3 ? '시간' : '개');
