/** The fingerprint or face sensor, and a key pair in the phone's protected store that only it releases. */
import { BiometricStrength, createKeys, isSensorAvailable, signWithOptions } from '@sbaiahmed1/react-native-biometrics';
import {
  Biometrics,
  ERROR_CODE,
  FaceID,
  failedSignature,
  TouchID,
  type Availability,
  type BiometryType,
  type Bridge,
  type KeyPair,
  type Signature,
  type SignatureRequest,
} from './biometricRecords';
import { hasNotch, isIOS } from './device';

const keyAlias = 'kelvo.payroll.login';

// The library words its errors differently for each platform and kind of sensor.
const saysNoneEnrolled = (code: string) => /ENROLLED/i.test(code);
const saysLockout = (code: string) => /LOCKOUT/i.test(code);

/** The library names no kind while nobody is enrolled; iPhones with a notch are the ones that read faces. */
function likelyKind(): BiometryType {
  if (!isIOS) return Biometrics;
  return hasNotch() ? FaceID : TouchID;
}

async function readAvailability(): Promise<Availability> {
  const { available, biometryType, errorCode = 'UNAVAILABLE' } = await isSensorAvailable();
  if (available) {
    return { available, biometryType: biometryType === FaceID || biometryType === TouchID ? biometryType : Biometrics };
  }
  if (saysNoneEnrolled(errorCode)) {
    return { available: true, biometryType: likelyKind(), error: ERROR_CODE.AVAILABLE_NONE_ENROLLED };
  }
  return { available, error: saysLockout(errorCode) ? ERROR_CODE.AVAILABLE_LOCKOUT : errorCode };
}

async function sign({ promptMessage, payload, cancelButtonText = 'Cancel' }: SignatureRequest): Promise<Signature> {
  const answer = await signWithOptions({
    keyAlias,
    data: payload,
    // Android refuses a prompt without a title.
    promptTitle: promptMessage || (isIOS ? undefined : '지문 인식'),
    promptSubtitle: '',
    cancelButtonText,
    biometricStrength: BiometricStrength.Strong,
    disableDeviceFallback: true,
  });
  if (answer.success) return { success: true, signature: answer.signature };
  const code = answer.errorCode ?? 'FAILED';
  if (saysNoneEnrolled(code)) return failedSignature(ERROR_CODE.SIGNATURE_NONE_ENROLLED);
  // The keychain's status for too many tries comes under this name.
  if (saysLockout(code) || code === 'AUTHENTICATION_FAILED') return failedSignature(ERROR_CODE.SIGNATURE_LOCKOUT);
  return failedSignature(code);
}

/** How an RSA key of 2,048 bits begins in PKCS #1, and what X.509 puts before it. Both are Base64. */
const bareStart = 'MIIBCgKCAQEA';
const frame = 'MIIBIjANBgkqhkiG9w0BAQEFAAOCAQ8A';

/** iOS gives the public key in PKCS #1 and Android in X.509. The server gets X.509 from both. */
async function makeKeys(): Promise<KeyPair> {
  const { publicKey } = await createKeys(keyAlias, 'rsa2048', BiometricStrength.Strong);
  return { publicKey: publicKey.startsWith(bareStart) ? frame + publicKey : publicKey };
}

export const BiometricBridge: Bridge = {
  isSensorAvailable: readAvailability,
  isFingerAvailable: readAvailability,
  createKeys: makeKeys,
  createSignature: sign,
  fingerSignature: sign,
};
