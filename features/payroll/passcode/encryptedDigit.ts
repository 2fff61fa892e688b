/** Screens hold a digit only encrypted, so that no dump of their state shows it. The text never leaves the phone. */
import { gcm } from '@noble/ciphers/aes.js';
import { hkdf } from '@noble/hashes/hkdf.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, concatBytes, hexToBytes, utf8ToBytes } from '@noble/hashes/utils.js';
import { deviceId } from '#/platform/device';
import { randomBytes } from '#/platform/random';

const saltLength = 16;
const keyLength = 32;
const nonceLength = 12;

/** Runs at each key press, hence no slow derivation. Every salt gives a key and a nonce of its own. */
function cipherFor(salt: Uint8Array) {
  const derived = hkdf(sha256, utf8ToBytes(deviceId()), salt, undefined, keyLength + nonceLength);
  return gcm(derived.slice(0, keyLength), derived.slice(keyLength));
}

export function encryptDigit(digit: string): string {
  const salt = randomBytes(saltLength);
  return bytesToHex(concatBytes(salt, cipherFor(salt).encrypt(utf8ToBytes(digit))));
}

export function decryptDigit(encrypted: string): string {
  if (!encrypted) return '';
  const bytes = hexToBytes(encrypted);
  return String.fromCharCode(...cipherFor(bytes.slice(0, saltLength)).decrypt(bytes.slice(saltLength)));
}
