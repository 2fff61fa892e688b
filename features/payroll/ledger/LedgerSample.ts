/*
 * Builds a ledger of invented staff in the shape of the service's reply, which
 * `useLedgerConfirmation` formats as the alternative to a loaded one. Totals are computed from
 * their parts, so they agree with them.
 */
import type { PayrollLedger } from '#/api/clients/payrollTransfer';

const titles = [
  ...['급여명세서아이디', '사번', '이름', '직급', '부서', '입사일', '세금유형', '급여형태'],
  ...['지급액', '기본급', '주휴수당', '연차수당', '[비과세] 자기차량 운전보조금', '[비과세] 자녀보육 수당', '수당합계'],
  ...['국민연금', '고용보험', '건강보험', '장기요양보험', '소득세', '지방소득세', '공제합계', '차인지급액'],
];

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);

/**
 * The order must match `titles`, 23 columns in all. For the first person 3,000,000 + 300,000 gives
 * 3,300,000 paid; less 363,750 of deductions, 2,936,250 remains for the last column.
 */
function row(person: (string | number)[], base: number, allowances: number[], deductions: number[]) {
  const paid = base + sum(allowances);
  const pay = [paid, base, ...allowances, sum(allowances)];
  return [...person, '근로자', '월급직', ...pay, ...deductions, sum(deductions), paid - sum(deductions)];
}

export const LedgerSample: PayrollLedger = {
  EMPLOYEE: [
    titles,
    row(
      [20299, '008', '김하늘', '점장', '운영팀', '2023-01-02'],
      3_000_000,
      [0, 0, 200_000, 100_000],
      [135_000, 27_000, 106_350, 13_620, 74_350, 7_430],
    ),
    row(
      [20300, '012', '이바다', '매니저', '영업팀', '2023-01-10'],
      2_500_000,
      [0, 90_000, 200_000, 0],
      [116_550, 23_310, 91_810, 11_760, 39_690, 3_960],
    ),
    row(
      [20301, '105', '박가람', '사원', '주방팀', '2023-01-16'],
      1_800_000,
      [360_000, 0, 0, 0],
      [97_200, 19_440, 76_570, 9_800, 24_660, 2_460],
    ),
  ],
};
