import type { SceneProps } from '#/core/scenes';
import { SignatureScreen } from '../signature/SignatureScreen';
import type { InsuranceReportProps } from './insuranceReport';
import { useReportFax } from './useReportFax';

declare module '#/core/scenes' {
  interface SceneProps {
    insuranceSignature: InsuranceReportProps;
  }
}

/** The employer signs the report that somebody gains or loses social insurance, and it goes out by fax. */
export function InsuranceSignatureScreen(report: SceneProps['insuranceSignature']) {
  const { isSending, fax } = useReportFax(report);
  return <SignatureScreen isBusy={isSending} onSigned={fax} />;
}
