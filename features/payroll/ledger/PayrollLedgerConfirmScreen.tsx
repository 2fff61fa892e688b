import type { SceneProps } from '#/core/scenes';
import { LedgerFrame } from './LedgerFrame';
import { useLedgerConfirmation } from './useLedgerConfirmation';

declare module '#/core/scenes' {
  interface SceneProps {
    /** `status` is that of the ledger's step, as far as the payroll tab knows it. */
    payrollDetailView2: { payrollId: number; yyyyMM: string; isReal: boolean; status: number };
  }
}

/** A run's ledger, which the owner reads and confirms before any money moves. */
export function PayrollLedgerConfirmScreen(properties: SceneProps['payrollDetailView2']) {
  const { ledger, isSending, confirm } = useLedgerConfirmation(properties);
  return <LedgerFrame month={properties.yyyyMM} ledger={ledger} isBusy={isSending} onConfirm={confirm} />;
}
