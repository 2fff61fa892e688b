/*
 * Checks how biometrics.ts translates the answers of the library, which is mocked so that each
 * test chooses them. The expected codes and the kind 'Biometrics' are those for Android, so the
 * tests need `isIOS` to be false.
 */
import { generateKeyPairSync } from 'node:crypto';
import * as library from '@sbaiahmed1/react-native-biometrics';
import { BiometricBridge } from './biometrics';

jest.mock('@sbaiahmed1/react-native-biometrics', () => ({
  BiometricStrength: { Strong: 'strong' },
  createKeys: jest.fn(),
  isSensorAvailable: jest.fn(),
  signWithOptions: jest.fn(),
}));

const { createKeys, isSensorAvailable, signWithOptions } = jest.mocked(library);

test.each([
  [
    'BiometricErrorNoneEnrolled',
    { available: true, biometryType: 'Biometrics', error: 'BIOMETRIC_ERROR_NONE_ENROLLED' },
  ],
  ['BiometricErrorNoHardware', { available: false, error: 'BiometricErrorNoHardware' }],
])('a sensor that reports %s', async (errorCode, availability) => {
  // The library calls the sensor unavailable in both rows. Only the missing enrolment turns that
  // into an available sensor with an error; other codes pass through as they came.
  isSensorAvailable.mockResolvedValue({ available: false, errorCode, isDeviceSecure: true });
  expect(await BiometricBridge.isFingerAvailable()).toEqual(availability);
});

test('the public key has the same form from iOS, which gives it bare, as from Android', async () => {
  // One key written in both forms, so the two answers can be compared exactly: the bare one must
  // gain the X.509 beginning, and the other must stay as it is.
  const { publicKey } = generateKeyPairSync('rsa', { modulusLength: 2048 });
  const [ios, android] = (['pkcs1', 'spki'] as const).map((type) =>
    publicKey.export({ type, format: 'der' }).toString('base64'),
  );
  for (const given of [ios!, android!]) {
    createKeys.mockResolvedValueOnce({ publicKey: given });
    expect(await BiometricBridge.createKeys()).toEqual({ publicKey: android });
  }
});

test.each([
  ['BIOMETRIC_LOCKOUT', '7'],
  ['BIOMETRIC_LOCKOUT_PERMANENT', '7'],
  ['NO_BIOMETRICS_ENROLLED', '9'],
  ['USER_CANCELED', 'USER_CANCELED'],
])('a prompt that ends in %s has the code %s', async (errorCode, code) => {
  // Codes are matched by the words in them: both lockouts become '7', whatever follows the word,
  // and a code that matches nothing, such as USER_CANCELED, is handed on unchanged.
  signWithOptions.mockResolvedValue({ success: false, errorCode });
  const answer = await BiometricBridge.fingerSignature({ promptMessage: '', payload: '1' });
  expect(answer).toEqual({ success: false, error: JSON.stringify({ code }) });
  // Android would throw at an empty title, and must not take the phone's own PIN for a finger.
  expect(signWithOptions).toHaveBeenLastCalledWith(
    expect.objectContaining({ promptTitle: expect.stringMatching(/./), disableDeviceFallback: true }),
  );
});
