/*
 * Loads the ledger of one run, formats it as HTML and shows it without a confirm button.
 */
import { getPayrollsSalary } from '#/api/clients/payrollTransfer';
import type { SceneProps } from '#/core/scenes';
import { useLoad } from '#/ui/loading/useLoad';
import { formatPayroll } from './formatPayroll';
import { LedgerFrame } from './LedgerFrame';

declare module '#/core/scenes' {
  interface SceneProps {
    payrollDetailView: { payrollId: number; yyyyMm: string };
  }
}

/** A run's ledger, only to be read. */
export function PayrollLedgerScreen({ payrollId, yyyyMm }: SceneProps['payrollDetailView']) {
  // A reply without data is no failure here: `formatPayroll` turns it into empty text, and the
  // page stays blank.
  const ledger = useLoad(async () => ({ html: formatPayroll((await getPayrollsSalary(payrollId)).data) }));
  return <LedgerFrame month={yyyyMm} ledger={ledger} />;
}
