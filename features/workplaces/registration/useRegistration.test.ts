import { act } from '@testing-library/react-native';
import { newStoreList } from '#/api/clients/store';
import { postCertificate } from '#/api/clients/storeSettings';
import { register } from '#/api/clients/workplaceCreation';
import { popScene } from '#/core/scenes';
import { AuthService } from '#/core/storage/AuthService';
import { renderSceneHook, router } from '#/testing/scene';
import { useRegistration } from './useRegistration';

jest.mock('#/api/clients/store');
jest.mock('#/api/clients/storeSettings');
jest.mock('#/api/clients/workplaceCreation');

const storage = AuthService.getInstance();

test.each([
  ['is waited for becomes the current one', false, '900', [['mainStoreList']]],
  ['arrives after the user has entered another leaves that one alone', true, '101', []],
])('a workplace that %s', async (_, isLeft, currentId, returns) => {
  jest.mocked(newStoreList).mockResolvedValue({ store_module_list: [] });
  jest.mocked(postCertificate).mockClear();
  jest.mocked(register).mockImplementation(async () => {
    if (isLeft) popScene();
    return { entity: { storeId: 900, newDivision: 1 } };
  });
  await storage.setStoreId(101);
  const hook = await renderSceneHook(useRegistration);
  await act(() => hook.current.registerAtHome('select_store', 7, async () => ({ store_db_id: 5, name: '새솔서점' })));

  expect(postCertificate).toHaveBeenCalledWith({ store_id: 900, type_division: 1 });
  expect(await storage.getStoreId()).toBe(currentId);
  expect(router.popTo.mock.calls).toEqual(returns);
});
