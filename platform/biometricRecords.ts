/** What both versions of the biometric bridge answer with. The played sensor of the browser answers as Android does. */
import { isIOS } from './device';

export const TouchID = 'TouchID';
export const FaceID = 'FaceID';
export const Biometrics = 'Biometrics';

export type BiometryType = typeof TouchID | typeof FaceID | typeof Biometrics;

/** The platforms' own codes: numbers on iOS, texts on Android. */
export type ErrorCode = number | string;

export const ERROR_CODE = Object.freeze(
  isIOS
    ? { AVAILABLE_NONE_ENROLLED: -7, AVAILABLE_LOCKOUT: -8, SIGNATURE_NONE_ENROLLED: 9, SIGNATURE_LOCKOUT: -25293 }
    : {
        AVAILABLE_NONE_ENROLLED: 'BIOMETRIC_ERROR_NONE_ENROLLED',
        AVAILABLE_LOCKOUT: '',
        SIGNATURE_NONE_ENROLLED: '9',
        SIGNATURE_LOCKOUT: '7',
      },
);

/** A sensor that knows nobody yet is available, and carries the error that says so. */
export interface Availability {
  available: boolean;
  biometryType?: BiometryType;
  error?: ErrorCode;
}

export interface KeyPair {
  /** Base64; empty when no pair could be made. */
  publicKey: string;
  error?: string;
}

export interface SignatureRequest {
  promptMessage: string;
  payload: string;
  cancelButtonText?: string;
}

export interface Signature {
  success: boolean;
  signature?: string;
  /** JSON with the platform's `code`. */
  error?: string;
}

export interface Bridge {
  isSensorAvailable(): Promise<Availability>;
  isFingerAvailable(): Promise<Availability>;
  /** Replaces the app's key pair: RSA of 2,048 bits, signing with SHA-256 and PKCS #1 v1.5. */
  createKeys(): Promise<KeyPair>;
  /** Shows the system's prompt, and signs once the user is recognised. */
  createSignature(request: SignatureRequest): Promise<Signature>;
  fingerSignature(request: SignatureRequest): Promise<Signature>;
}

export const failedSignature = (code: ErrorCode): Signature => ({ success: false, error: JSON.stringify({ code }) });
