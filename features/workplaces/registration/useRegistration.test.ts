/*
 * Runs the registration hook against mocked server calls and checks that one wish leads to one
 * workplace. The tests make an answer get lost, a certificate be refused or the user leave midway,
 * then press again and count what was sent. `userHas` sets which workplaces the server lists, and
 * changing it between two presses plays a registration that arrived although its answer did not.
 * The stored store id, the certificates and the router calls show where the user ends up.
 */
import { act } from '@testing-library/react-native';
import { getStoreInfoForUpdate, newStoreList, type StoreListRow } from '#/api/clients/store';
import { postCertificate } from '#/api/clients/storeSettings';
import { register, type GlobalRegistration } from '#/api/clients/workplaceCreation';
import { directPost } from '#/api/directPost';
import type { ServerReply } from '#/api/reply';
import { popScene } from '#/core/scenes';
import { AuthService } from '#/core/storage/AuthService';
import { rootWorker } from '#/state/workers';
import { alerts, createTestStore, renderSceneHook, router } from '#/testing/scene';
import { maybeThere } from '../workplaceCreator';
import type { Source } from './registrars';
import { useRegistration } from './useRegistration';

// Jest hoists these calls above the imports, so the hook gets the automatic mocks too.
jest.mock('#/api/clients/store');
jest.mock('#/api/clients/storeSettings');
jest.mock('#/api/clients/workplaceCreation');
jest.mock('#/api/directPost');

const storage = AuthService.getInstance();
const registered = (storeId: number) => ({ entity: { storeId, newDivision: 1 } });
/**
 * The `in` check narrows the union of the two record types; a record from abroad would show up as
 * false.
 */
const sentIds = () => jest.mocked(register).mock.calls.map(([record]) => 'store_db_id' in record && record.store_db_id);
const certified = () => jest.mocked(postCertificate).mock.calls.map(([{ store_id }]) => store_id);

/** All of one name. */
function userHas(...ids: number[]): void {
  // With one name for all, a name alone can't tell the workplaces apart, which is what the
  // recovery has to cope with.
  const store_list = ids.map((store_id) => ({ store_id, store_name: '새솔분식', module_type: 'HR' }) as StoreListRow);
  jest.mocked(newStoreList).mockResolvedValue({ store_module_list: [{ store_group_id: 7, store_list }] });
}

async function openSearch(source: Source = 'search', store = createTestStore()) {
  const hook = await renderSceneHook(() => useRegistration(source), { store });
  return {
    // Plays the press of a result card. The group is 7, the same as in `userHas`, and the id is
    // found at once.
    press: (store_db_id: number) => act(() => hook.current.registerAtHome('select_store', 7, async () => store_db_id)),
    choosePlace: (place: GlobalRegistration) => act(async () => void hook.current.registerAbroad(async () => place)),
  };
}

beforeEach(async () => {
  // A reset also drops once-answers that no call has used. The case in which a lost registration
  // has arrived leaves its 902 behind, and the next test would otherwise get it.
  for (const call of [register, postCertificate, newStoreList, directPost]) (call as jest.Mock).mockReset();
  userHas(15);
  // The workplace the user is in before each test. It reads back as the string '101'.
  await storage.setStoreId(101);
});

test.each([
  ['is waited for becomes the current one', false, '900', [['mainStoreList']]],
  ['arrives after the user has entered another leaves that one alone', true, '101', []],
])('a workplace that %s', async (_, isLeft, currentId, returns) => {
  // Leaving inside the mock puts the departure between the request and its answer. The hook then
  // finds its scene closed and keeps 101 as the current id, yet still posts the certificate for
  // 900.
  jest.mocked(register).mockImplementation(async () => {
    if (isLeft) popScene();
    return registered(900);
  });
  await (await openSearch()).press(5);

  expect(postCertificate).toHaveBeenCalledWith({ store_id: 900, type_division: 1 });
  expect(await storage.getStoreId()).toBe(currentId);
  expect(router.popTo.mock.calls).toEqual(returns);
});

test('a workplace whose answer got lost after its search was left is in the list', async () => {
  // The list is read out of the store at the end, so this store gets `rootWorker` to carry out the
  // reload.
  const store = createTestStore(rootWorker);
  jest.mocked(register).mockImplementation(async () => {
    popScene();
    // The list gains 900 only some time after the user has left, so a reload made at the moment of
    // leaving would miss it. The one that follows the failed call finds it.
    await new Promise<void>((resolve) => setTimeout(resolve, 5));
    userHas(15, 900);
    throw 'connection lost';
  });
  await (await openSearch('search', store)).press(5);
  expect(store.getState().store.dataSource).toMatchObject([{ storeList: [{ store_id: 15 }, { store_id: 900 }] }]);
});

test('after a refused certificate each workplace goes on with its own, also one of the same name', async () => {
  const { press } = await openSearch();
  // Workplace 5 becomes 900 and 6 becomes 901, and both certificates are refused. The third press,
  // on 5 again, must reuse 900: two registrations are sent, but three certificates, the last of
  // them for 900.
  jest.mocked(register).mockResolvedValueOnce(registered(900)).mockResolvedValueOnce(registered(901));
  jest.mocked(postCertificate).mockRejectedValueOnce('refused').mockRejectedValueOnce('refused');
  await press(5);
  userHas(15, 900);
  await press(6);
  expect(router.popTo).not.toHaveBeenCalled();
  await press(5);
  expect(sentIds()).toEqual([5, 6]);
  expect(certified()).toEqual([900, 901, 900]);
  expect(await storage.getStoreId()).toBe('900');
});

// In the first case the new 901 is listed under entry 6, the one that was pressed, so nothing more
// is sent. In the second the new 900 belongs to entry 5, so 6 is sent again and becomes 902.
test.each([
  ['has arrived', 901, [6], 901],
  ['has not, though another of its name is new', 900, [6, 6], 902],
])('a registration without an answer that %s', async (_case, newId, sent, certifiedId) => {
  const { press } = await openSearch();
  jest.mocked(register).mockRejectedValueOnce('connection lost').mockResolvedValueOnce(registered(902));
  await press(6);
  userHas(15, newId);
  const owned = [{ store_db_id: 5, already_resister_stores: [{ store_id: 900 }] }];
  // Store 15 also stands under entry 6, but the user had it before the first press, so it must not
  // pass for the lost one.
  const storeList = [...owned, { store_db_id: 6, already_resister_stores: [{ store_id: 15 }, { store_id: 901 }] }];
  jest.mocked(directPost).mockResolvedValue({ return_code: 200, storeList } as ServerReply);
  await press(6);
  expect(sentIds()).toEqual(sent);
  expect(certified()).toEqual([certifiedId]);
});

// The listed phone number differs from the sent one only by a hyphen, so the address decides. At
// 14 Juniper Street, 901 is taken for the lost workplace; at 90 Maple Road it is another one and a
// second call goes out. Either way the dashboard opens.
test.each([
  ['14 Juniper Street', 1],
  ['90 Maple Road', 2],
])('abroad, a new workplace at %s answers for a lost registration only if it was for there', async (address, sent) => {
  const { choosePlace } = await openSearch();
  const place = { store_name: '새솔분식', store_phone: '12125550100', detail_address: '14 Juniper Street' };
  jest.mocked(register).mockRejectedValueOnce('connection lost').mockResolvedValueOnce(registered(902));
  await choosePlace(place as GlobalRegistration);
  userHas(15, 901);
  const storeInfoForUpdateVO = { store_phone: '1-2125550100', detail_address: address };
  jest.mocked(getStoreInfoForUpdate).mockResolvedValue({ storeInfoForUpdateVO } as never);
  await choosePlace(place as GlobalRegistration);
  expect(register).toHaveBeenCalledTimes(sent);
  expect(router.replace).toHaveBeenCalledWith('dashboard', undefined);
});

test.each<[Source, number]>([
  ['form', 1],
  ['search', 2],
])('abroad, another name after a lost registration: from a %s', async (source, sent) => {
  const { choosePlace } = await openSearch(source);
  const place = { store_name: '새솔분식', store_phone: '12125550100', detail_address: '14 Juniper Street' };
  jest.mocked(register).mockRejectedValueOnce('connection lost').mockResolvedValueOnce(registered(902));
  await choosePlace(place as GlobalRegistration);
  userHas(15, 901);
  jest.mocked(getStoreInfoForUpdate).mockResolvedValue({ storeInfoForUpdateVO: place } as never);
  await choosePlace({ ...place, store_name: '새솔' } as GlobalRegistration);
  expect(register).toHaveBeenCalledTimes(sent);
  expect(alerts.told()).toEqual(sent === 1 ? [maybeThere] : []);
});
