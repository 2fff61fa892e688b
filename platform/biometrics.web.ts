/** The played phone's sensor, with a real key pair that lasts as long as the page. A bare browser has no sensor. */
import {
  Biometrics,
  ERROR_CODE,
  FaceID,
  failedSignature,
  type Availability,
  type Bridge,
  type KeyPair,
  type Signature,
  type SignatureRequest,
} from './biometricRecords';
import { playedPhone } from './browserHost';

/**
 * Merges these fields into the type that browserHost declares. It adds types only: the values have
 * to be set by whoever plays the phone.
 */
declare module './browserHost' {
  interface PlayedPhone {
    sensor: 'fingerprint' | 'face' | 'noneEnrolled' | 'none';
    /** How each prompt ends. */
    sensorAnswer: 'accept' | 'refuse' | 'cancel' | 'locked';
    sensorPrompts: number;
  }
}

const algorithm = 'RSASSA-PKCS1-v1_5';
/**
 * Each byte becomes one character below 256, the only ones `btoa` accepts. The bytes are spread as
 * arguments, which suits short data such as a key or a signature, not large files.
 */
const base64Of = (bytes: ArrayBuffer) => btoa(String.fromCharCode(...new Uint8Array(bytes)));

/**
 * Replaced by each `createKeys`, after which signatures no longer match a public key given out
 * earlier. Until the first call `sign` fails without a prompt.
 */
let privateKey: CryptoKey | undefined;

async function readAvailability(): Promise<Availability> {
  const sensor = playedPhone()?.sensor ?? 'none';
  if (sensor === 'none') return { available: false };
  // As on the phone, a sensor without enrolled users counts as available and carries the error.
  const error = sensor === 'noneEnrolled' ? ERROR_CODE.AVAILABLE_NONE_ENROLLED : undefined;
  return { available: true, biometryType: sensor === 'face' ? FaceID : Biometrics, error };
}

async function createKeys(): Promise<KeyPair> {
  // The exponent's bytes 1, 0, 1 stand for 65537, the usual one for RSA.
  const kind = { name: algorithm, modulusLength: 2048, publicExponent: new Uint8Array([1, 0, 1]), hash: 'SHA-256' };
  // `false` keeps the private key from being exported; a public key can be exported regardless, as
  // the next lines need.
  const pair = await crypto.subtle.generateKey(kind, false, ['sign', 'verify']);
  privateKey = pair.privateKey;
  return { publicKey: base64Of(await crypto.subtle.exportKey('spki', pair.publicKey)) };
}

async function sign({ payload }: SignatureRequest): Promise<Signature> {
  const phone = playedPhone();
  if (!phone || phone.sensor === 'none' || !privateKey) return { success: false };
  if (phone.sensor === 'noneEnrolled') return failedSignature(ERROR_CODE.SIGNATURE_NONE_ENROLLED);
  // Counted only here, once a prompt would really appear: a missing sensor, key or enrolment has
  // already returned.
  phone.sensorPrompts += 1;
  // A refusal carries no error, so callers must cope with a failure that has no code.
  if (phone.sensorAnswer === 'refuse') return { success: false };
  if (phone.sensorAnswer === 'cancel') return failedSignature('USER_CANCELED');
  if (phone.sensorAnswer === 'locked') return failedSignature(ERROR_CODE.SIGNATURE_LOCKOUT);
  const signature = await crypto.subtle.sign(algorithm, privateKey, new TextEncoder().encode(payload));
  return { success: true, signature: base64Of(signature) };
}

export const BiometricBridge: Bridge = {
  isSensorAvailable: readAvailability,
  isFingerAvailable: readAvailability,
  createKeys,
  createSignature: sign,
  fingerSignature: sign,
};
