/*
 * Renders the hook with a role request that fails and checks what is left to the page: a time zone
 * that does not come from the load, and a refusal in place of the policy scene.
 */
import { getRoleId } from '#/api/clients/user';
import { CommonData } from '#/core/commonData';
import { strings } from '#/core/texts/strings';
import { alerts, renderSceneHook, router } from '#/testing/scene';
import { useGlobalStoreInfo } from './useGlobalStoreInfo';

jest.mock('#/api/clients/user');

test('a page that could not be loaded still knows the time zone, and lets nobody into the policies', async () => {
  jest.mocked(getRoleId).mockRejectedValue('refused');
  CommonData.getInstance().setTimezone('Asia/Kolkata');
  const page = await renderSceneHook(useGlobalStoreInfo);
  expect(page.current).toMatchObject({ hasFailed: true, timeZone: 'GMT+5:30' });
  page.current.openPolicy();
  expect(alerts.told()).toEqual([strings.noPermission]);
  expect(router.open).not.toHaveBeenCalled();
});
