/*
 * Runs the hook behind the form for new workplaces against mocked server clients. The tests cover
 * adding workplaces to a company, registering a new one, and the reload of the list afterwards.
 * The companies are loaded as the form opens, so serverHas has to come before openForm. A call of
 * pop shows that the form was left; after a failure it stays open, and a second create shows what
 * was remembered.
 */
import { act } from '@testing-library/react-native';
import { makeCompany } from '#/api/clients/payrollTransfer';
import { newStoreList, type StoreListRow } from '#/api/clients/store';
import { getStoreGroup, makeStore } from '#/api/clients/workplaceCreation';
import { noteRefusal } from '#/api/refusals';
import { getStoreList } from '#/state/actions';
import { rootWorker } from '#/state/workers';
import { alerts, createTestStore, renderSceneHook, router } from '#/testing/scene';
import { WheelPicker, type WheelPickerOptions } from '#/ui/wheelPicker/WheelPicker';
import { loadStores } from '../mainStoreList/loadStores';
import { maybeThere } from '../workplaceCreator';
import { useNewWorkplace } from './useNewWorkplace';

jest.mock('#/api/clients/payrollTransfer');
jest.mock('#/api/clients/store');
jest.mock('#/api/clients/workplaceCreation');
jest.mock('#/platform/haptics');

const { pop } = router;
const company = (storeGroupId: number, storeRegNum: string) => ({ storeGroupId, storeName: '한빛', storeRegNum });
const serverHas = (...list: ReturnType<typeof company>[]) =>
  jest.mocked(getStoreGroup).mockResolvedValue({ data: { list } });

/**
 * Lets a timer pass, so that work put off until after the form has closed, such as the reload of
 * the list, is done before the checks.
 */
const nextTick = () => act(() => new Promise<void>((resolve) => setTimeout(resolve)));

async function openForm(store = createTestStore()) {
  const dispatch = jest.spyOn(store, 'dispatch');
  const result = await renderSceneHook(useNewWorkplace, { store });
  // Presses twice within one act, as in a double tap. The expected call counts thus also prove
  // that the second press sends nothing.
  const create = () => act(async () => void [result.current.create(), result.current.create()]);
  // Only the type of the action is compared, so the refreshing value given here does not matter.
  const reloads = () =>
    dispatch.mock.calls.filter(([{ type }]) => type === getStoreList.REQUEST({ refreshing: false }).type);
  return { form: () => result.current, create, reloads };
}

// Resetting also removes answers left over from the test before, so each test sets its own. The
// list of workplaces gets an empty default.
beforeEach(() => {
  jest.resetAllMocks();
  jest.mocked(newStoreList).mockResolvedValue({ store_module_list: [] });
});

test('modules go on with the one that failed, and the list is loaded once the form has gone', async () => {
  serverHas(company(7, '123-45-67890'));
  let picker: WheelPickerOptions | undefined;
  jest.spyOn(WheelPicker, 'show').mockImplementation((options) => void (picker = options));
  const { form, create, reloads } = await openForm();
  act(() => form().openPicker());
  expect(picker?.columns).toEqual([['신규', '한빛(123-45-67890)']]);
  // Index 1 is 한빛, as index 0 is the entry for a new company.
  act(() => picker?.onConfirm({ texts: [], indexes: [1] }));
  expect(form().kinds).toEqual(['HR']);
  act(() => form().toggleKind('SALES'));
  act(() => form().typeStoreName('분점'));

  // HR succeeds and SALES fails, which keeps the form open. The next create sends SALES alone,
  // hence HR, SALES, SALES in the calls below.
  jest.mocked(makeStore).mockResolvedValueOnce({ data: 1 }).mockRejectedValueOnce('refused');
  await create();
  expect(pop).not.toHaveBeenCalled();
  jest.mocked(makeStore).mockResolvedValueOnce({ data: 2 });
  await create();
  expect(jest.mocked(makeStore).mock.calls.map(([kind]) => kind)).toEqual(['HR', 'SALES', 'SALES']);
  expect(pop).toHaveBeenCalledTimes(1);
  await nextTick();
  expect(reloads()).toHaveLength(1);
});

test('the workplaces from before a new company do not stay when the list fails to load', async () => {
  // With rootWorker the requests for the list are really carried out, down to the mocked
  // newStoreList. The store can then be checked itself, not just the actions sent to it.
  const store = createTestStore(rootWorker);
  const before = { store_group_id: 7, store_list: [{ store_id: 15 } as StoreListRow] };
  jest.mocked(newStoreList).mockResolvedValue({ store_module_list: [before] });
  loadStores(store.dispatch);
  serverHas();
  const { form, create } = await openForm(store);
  act(() => form().typeBusinessNumber('5551234567'));
  act(() => form().typeStoreName('새봄'));
  expect(store.getState().store.dataSource).toHaveLength(1);
  jest.mocked(makeCompany).mockResolvedValue({});
  // Set only after the first list is in the store, so that the reload following the registration
  // is the one that fails.
  jest.mocked(newStoreList).mockRejectedValue('connection lost');
  await create();
  await nextTick();
  expect(store.getState().store).toMatchObject({ dataSource: [], isSpinnerShow: false });
});

test('a company without a registration number is offered by its name alone', async () => {
  // The cast gets a null past the parameter type. With a number, the same entry has it in
  // brackets, as in the first test.
  serverHas(company(7, null as never));
  const show = jest.spyOn(WheelPicker, 'show').mockImplementation(() => {});
  const { form } = await openForm();
  act(() => form().openPicker());
  expect(show.mock.lastCall?.[0].columns).toEqual([['신규', '한빛']]);
});

// The columns after the case are the name and number of the second attempt, whether the first was
// refused, how often makeCompany is called in total, and the alerts. Without a refusal the first
// attempt may have arrived, so it is looked up and not sent again; the form closes only if the
// company found has the data now entered. After a refusal it is certain that nothing arrived, and
// a second call is made.
test.each([
  ['the same company, that has arrived', '새봄', '5551234567', false, 1, []],
  ['another name for it', '새봄 2호점', '5551234567', false, 1, [maybeThere]],
  ['another number for it', '새봄', '5551234568', false, 1, [maybeThere]],
  ['the same, after a refusal', '새봄', '5551234567', true, 2, []],
])('a failed registration of a company, and then %s', async (_case, nextName, nextNumber, isRefused, sent, told) => {
  serverHas(company(7, '123-45-67890'));
  const { form, create } = await openForm();
  act(() => form().typeBusinessNumber('5551234567'));
  act(() => form().typeStoreName('새봄'));
  jest
    .mocked(makeCompany)
    .mockResolvedValue({})
    .mockImplementationOnce(async (record) => {
      // Marks the very record that makeCompany was given. Without this mark the failure leaves
      // open whether the company was registered.
      if (isRefused) noteRefusal(record);
      throw 'failed';
    });
  await create();
  expect(pop).not.toHaveBeenCalled();
  // The company has appeared on the server although its registration threw, as when just the
  // answer is lost. Its number has no dashes, which is no hindrance because hasCompany compares
  // digits.
  serverHas(company(7, '123-45-67890'), company(8, '5551234567'));
  act(() => form().typeStoreName(nextName));
  act(() => form().typeBusinessNumber(nextNumber));
  await create();
  expect(makeCompany).toHaveBeenCalledTimes(sent);
  expect(alerts.told()).toEqual(told);
  expect(pop).toHaveBeenCalledTimes(told.length === 0 ? 1 : 0);
});
