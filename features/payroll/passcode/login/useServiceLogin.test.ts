/*
 * Drives the login hook through two presses of the sensor button, with the sensor and the service
 * mocked. The first request fails and the second passes, which shows that the mark left by the
 * first does not block the second.
 */
import { act } from '@testing-library/react-native';
import { getZorvelPassword } from '#/api/clients/payrollTransfer';
import { AuthService } from '#/core/storage/AuthService';
import { BiometricBridge } from '#/platform/biometrics';
import { renderSceneHook, router } from '#/testing/scene';
import { LOGIN_TYPE } from '../../biometrics/biometricKinds';
import { useServiceLogin } from './useServiceLogin';

jest.mock('#/api/clients/payrollTransfer');
jest.mock('#/platform/biometrics');

test('after a failed sensor login the next press asks for the finger again, and logs in', async () => {
  const sensor = jest.mocked(BiometricBridge);
  sensor.isFingerAvailable.mockResolvedValue({ available: true, biometryType: 'TouchID' });
  sensor.createKeys.mockResolvedValue({ publicKey: 'key' });
  sensor.fingerSignature.mockResolvedValue({ success: true, signature: 'signature' });
  // A plain string is no refusal to refusedLogin, so the hook keeps its status and the sensor
  // panel stays.
  jest.mocked(getZorvelPassword).mockRejectedValueOnce('told already');
  // Must come before the hook is rendered, since the opening reads the stored type.
  await AuthService.getInstance().setZorvelLoginType(LOGIN_TYPE.TOUCH);
  const login = await renderSceneHook(useServiceLogin);

  await act(async () => login.current.logInBySensor());
  expect(router.replace).not.toHaveBeenCalled();
  await act(async () => login.current.logInBySensor());
  // Had the second press only removed the mark, this would be 1.
  expect(sensor.fingerSignature).toHaveBeenCalledTimes(2);
  expect(getZorvelPassword).toHaveBeenCalledTimes(2);
  expect(router.replace).toHaveBeenCalledTimes(1);
});
