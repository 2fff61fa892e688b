/*
 * Answers the request for regions with a refusal, and expects the server's own message in an alert
 * rather than a picker with nothing in it.
 */
import { act } from '@testing-library/react-native';
import { directPost } from '#/api/directPost';
import { alerts, renderSceneHook } from '#/testing/scene';
import { useStoreCreation } from './useStoreCreation';

jest.mock('#/api/directPost');

test('regions that the server refuses are not offered as none', async () => {
  jest.mocked(directPost).mockResolvedValue({ return_code: 1405, return_message: '점검 중' });
  const form = await renderSceneHook(() => useStoreCreation());
  await act(async () => void form.current.chooseAddress1());
  expect(alerts.told()).toEqual(['점검 중']);
});
