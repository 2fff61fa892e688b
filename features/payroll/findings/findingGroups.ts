import type { PayrollValidationItem } from '#/api/clients/payrollTransfer';
import { findingLines } from '../runs/findingLines';

export interface FindingGroup {
  heading: string;
  isEmpty: boolean;
  warnings: string[];
  errors: string[];
}

/** By the hundreds of a finding's code, from 1. */
const headings = ['근무기록 확인', '급여대장 확인', '급여총액 입금'];
const codeWithoutDetails = '210';

export function findingGroups(findings: readonly PayrollValidationItem[]): FindingGroup[] {
  const shown = findings.map((finding) => (finding.code === codeWithoutDetails ? { ...finding, data: null } : finding));
  return headings.map((heading, index) => {
    const own = shown.filter(({ code }) => Math.floor(parseInt(code, 10) / 100) === index + 1);
    return {
      heading,
      isEmpty: own.length === 0,
      warnings: findingLines(own, 'WARNING'),
      errors: findingLines(own, 'ERROR'),
    };
  });
}
