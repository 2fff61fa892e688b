/** A white ground to sign on with a finger. It fills its place and has no buttons. */
import { useImperativeHandle, useRef, type Ref } from 'react';
import SignatureCanvas, { type SignatureViewRef } from 'react-native-signature-canvas';

export interface SignaturePadHandle {
  clear(): void;
  /** The picture comes by `onSignature`, and stays on the pad. An empty pad hands over nothing. */
  read(): void;
}

export interface SignaturePadProps {
  ref: Ref<SignaturePadHandle>;
  /** Gets a PNG picture as a data address. */
  onSignature: (image: string) => void;
  /** What screen readers call it. */
  label: string;
}

const bareCanvas = `
  .m-signature-pad, .m-signature-pad--body, .m-signature-pad--body canvas { border: none; box-shadow: none; bottom: 0; }
  .m-signature-pad--footer { display: none; }
`;

export function SignaturePad({ ref, onSignature, label }: SignaturePadProps) {
  const canvas = useRef<SignatureViewRef>(null);
  useImperativeHandle(ref, () => ({
    clear: () => canvas.current?.clearSignature(),
    read: () => canvas.current?.readSignature(),
  }));
  return (
    <SignatureCanvas
      ref={canvas}
      onOK={onSignature}
      webStyle={bareCanvas}
      webviewProps={{ accessibilityLabel: label }}
    />
  );
}
