/*
 * Passes a signature drawn on the pad to the signing of this draft, and shows the pad as busy
 * while that is sent.
 */
import type { SceneProps } from '#/core/scenes';
import { SignatureScreen } from '../signature/SignatureScreen';
import { useContractSigning } from './useContractSigning';

/** The employer signs the labour contract by hand. */
export function ContractSignatureScreen(draft: SceneProps['contractSignature']) {
  const { isSending, signWithDrawing } = useContractSigning(draft);
  return <SignatureScreen isBusy={isSending} onSigned={signWithDrawing} />;
}
