import type { PayrollValidationItem } from '#/api/clients/payrollTransfer';
import { textOf } from '#/core/serverValues';

/** The findings of one risk, each as its title and then its details. */
export function findingLines(
  findings: readonly Pick<PayrollValidationItem, 'risk' | 'title' | 'data'>[],
  wanted: PayrollValidationItem['risk'],
): string[] {
  return findings
    .filter(({ risk }) => risk === wanted)
    .flatMap(({ title, data }) => [title, ...(Array.isArray(data) ? data : [])].map(textOf));
}
