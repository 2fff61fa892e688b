/** The annual leave that somebody has left, and how it is typed. */
import Big from 'big.js';

export interface LeaveBalance {
  /** 0 nothing entered yet, 3 counted in hours, others counted in days. */
  annualLeaveType: number;
  annualCount: number | null | undefined;
}

export const leaveUnit = (annualLeaveType: number) => (annualLeaveType === 3 ? '시간' : '개');

/** The field after a key press: a number above 0, cut off after two decimals. Anything else leaves it as it was. */
export function typedLeave(text: string, before: string): string {
  if (text === '') return '0';
  const awaitsDecimals = /^[^.]*\.$/.test(text);
  if (awaitsDecimals) return text;
  if (!/^\d*\.?\d+$/.test(text) || Number(text) === 0) return before;
  return Big(text).round(2, Big.roundDown).toFixed();
}

export function faultOfLeave(text: string): string | undefined {
  if (text === '') return '연차 설정을 진행하고 저장해주세요.';
  return /^\d+\.?\d*$/.test(text) ? undefined : '연차 숫자를 확인하고 저장해주세요.';
}
