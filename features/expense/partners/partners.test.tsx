import { act, fireEvent, screen } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { noteRefusal } from '#/api/refusals';
import { hold } from '#/testing/heldCall';
import { renderScene, renderSceneHook, router } from '#/testing/scene';
import * as clients from '../service/clients';
import { getIsHomeTaxSync, getIsStoreSetting } from '../service/home';
import * as products from '../service/products';
import { getBankList, getHometaxAccount, syncHometaxClient } from '../service/sources';
import { clientKeeper } from './addClient/company/clientKeeper';
import { ClientMonthlyChart } from './clientDetail/ClientMonthlyChart';
import { useClientEdit } from './clientEdit/useClientEdit';
import { CostClientScreen } from './lists/CostClientScreen';
import { useProductEditor } from './productEditor/useProductEditor';
import { useClientWays } from './ways/useClientWays';

jest.mock('../service/clients');
jest.mock('../service/home');
jest.mock('../service/products');
jest.mock('../service/sources');
jest.mock('#/ui/toast/showToast');
jest.mock('../frame/ExpenseTabScreen', () => ({
  ExpenseTabScreen: ({ children }: { children: unknown }) => children,
}));

const call = (operation: unknown) => operation as jest.Mock;
const ok = (response?: unknown) => ({ success: true, response });
const run = (action: () => unknown, wait = 0) =>
  act(async () => {
    action();
    await jest.advanceTimersByTimeAsync(wait);
  });

beforeEach(() => {
  jest.useFakeTimers();
  const operations: unknown[] = [
    ...Object.values(clients),
    ...Object.values(products),
    getIsHomeTaxSync,
    getIsStoreSetting,
    getBankList,
    getHometaxAccount,
    syncHometaxClient,
  ];
  operations.forEach((one) => jest.isMockFunction(one) && one.mockReset().mockResolvedValue(ok()));
});
afterEach(() => jest.useRealTimers());

describe('the list', () => {
  const named = (companyId: number, companyName: string) => ok([{ companyId, companyName }]);
  const list = () => screen.UNSAFE_getByType(FlatList).props;
  const pull = () => run(list().refreshControl.props.onRefresh);
  async function search(text: string) {
    fireEvent.changeText(screen.getByPlaceholderText('이름 또는 회사명으로 검색'), text);
    await run(() => {}, 500);
  }

  test('never shows rows of an older search, and pages on with the keyword of its rows once it is scrolled', async () => {
    call(clients.getClientList).mockResolvedValue(named(9, '전체'));
    await renderScene(<CostClientScreen />);
    const answerOlder = hold(clients.getClientList);
    await search('가');
    call(clients.getClientList).mockResolvedValueOnce(named(5, '나무'));
    await search('나');
    await answerOlder(named(4, '가게'));
    expect([screen.queryByText('가게'), screen.queryAllByText('나무').length]).toEqual([null, 1]);

    await pull();
    call(clients.getClientList).mockClear().mockResolvedValue(ok([]));
    await run(list().onEndReached);
    expect(clients.getClientList).not.toHaveBeenCalled();
    await run(list().onMomentumScrollBegin);
    await run(list().onMomentumScrollBegin);
    expect(call(clients.getClientList).mock.calls).toEqual([['', 9]]);
  });

  test('tells of the sync only while it runs, and of no clients only after a good load', async () => {
    call(clients.getClientList).mockResolvedValue(ok([]));
    call(getIsStoreSetting).mockRejectedValueOnce('failed');
    await renderScene(<CostClientScreen />);
    expect(clients.getClientList).not.toHaveBeenCalled();
    expect(screen.queryByText(/아직 생성된/)).toBeNull();

    call(getIsHomeTaxSync).mockResolvedValue(ok({ totalCount: 40, completeCount: 10, failCount: 2 }));
    await pull();
    screen.getByText('30%');
    screen.getByText('홈택스 데이터를 동기화');

    call(getIsStoreSetting).mockResolvedValue(ok({ hometaxSyncSetting: true }));
    call(getIsHomeTaxSync).mockResolvedValue(ok({ totalCount: 40, completeCount: 38, failCount: 2 }));
    await pull();
    screen.getByText(/아직 생성된/);
    expect(screen.queryByText(/불러오는중|동기화/)).toBeNull();
  });
});

describe('the edit of a client', () => {
  const person = { managerName: '김', department: '', contact: '', phone: '010-1', email: 'a@b.kr' };
  const kept = {
    corporateType: 'CORPORATE',
    companyName: 'Acme',
    ownerName: 'Ann',
    bizInfo: { bizType: '도매', classification: '원두', address: '1 Main St', countryCode: 'US' },
    billingType: 6,
    accountNum: '110',
    depositorNames: ['ACME'],
    memo: '말일',
  };
  const banks = ok([
    { name: '첫째', code: '01' },
    { name: '둘째', code: '02' },
  ]);
  const onRefresh = jest.fn();
  function open(bankCode?: string) {
    const client = {
      ...kept,
      bankCode,
      companyId: 3,
      bizNumber: { registrationNumber: '5558100001' },
      managerList: [{ ...person, department: null, companyManagerId: 7 }],
    };
    return renderSceneHook(() =>
      useClientEdit({ clientDetailInfo: client as unknown as clients.ClientCompanyRecord, tabIndex: 1, onRefresh }),
    );
  }

  test.each([
    ['a listed bank', '02', banks, '02'],
    ['a bank that the list lacks', '99', banks, undefined],
    ['no list of banks', '02', { success: false }, undefined],
    ['no bank yet', undefined, banks, '01'],
  ])('keeps what was not touched: %s', async (_, storedCode, bankReply, sentCode) => {
    call(getBankList).mockResolvedValue(bankReply);
    const edit = await open(storedCode);
    await run(edit.current.save, 1);
    const [, body] = call(clients.modifyClient).mock.calls[0];
    expect(body).toMatchObject({ ...kept, bizNumber: { registrationNumber: '555-81-00001' } });
    expect(body.bankCode).toBe(sentCode);
    expect(clients.modifyClientManager).not.toHaveBeenCalled();
    expect(clients.addClientManager).not.toHaveBeenCalled();
    expect(router.pop).toHaveBeenCalledTimes(1);
  });

  test.each([
    ['half saved', clients.addClientManager],
    ['perhaps saved', clients.modifyClient],
  ])('reloads the detail when it is given up %s', async (_how, failing) => {
    onRefresh.mockClear();
    const edit = await open();
    await run(() => edit.current.contactForm.onSecondManagerDepartChange('회계'));
    call(failing).mockRejectedValue('lost');
    await run(edit.current.save, 1);
    expect(router.pop).not.toHaveBeenCalled();
    await run(edit.current.close);
    expect(onRefresh.mock.calls).toEqual([[1]]);
  });
});

test("a client's chart ends with this month", async () => {
  jest.setSystemTime(new Date(2027, 2, 31, 12));
  await renderScene(<ClientMonthlyChart companyId={3} clientName="새솔유통" />);
  expect(call(clients.getClientChartData).mock.calls).toEqual([[3, '2027-03']]);
});

test('an older product with the same values is not taken for one whose answer was lost', async () => {
  const older = { productId: 4, productName: '원두', unit: 'kg', amount: 1000, taxType: 'VAT' };
  call(products.addProduct)
    .mockRejectedValueOnce('lost')
    .mockResolvedValue(ok({ productId: 5 }));
  call(products.getProductList).mockResolvedValue(ok([older]));
  call(products.getProductDetail).mockResolvedValue(ok(older));
  const editor = await renderSceneHook(() => useProductEditor({ route: 'costProduct' }));
  await run(() => editor.current.change({ productName: '원두', unit: 'kg', price: 1000 }));
  await run(editor.current.save);
  await run(editor.current.save);
  expect(products.modifyProduct).not.toHaveBeenCalled();
  expect(router.popTo.mock.calls).toEqual([['costProduct']]);
});

describe('a new client', () => {
  const client = (companyName: string) => ({
    storeId: '102',
    corporateType: 'SOLE' as const,
    companyName,
    bizNumber: { registrationNumber: '555-81-00001', dependentBusinessNumber: '' },
    ownerName: '임나래',
    bizInfo: { bizType: '소매업', classification: '잡화', address: '새솔길 5 ', countryCode: 'KR' },
  });
  const [mistyped, corrected] = [client('R&D 상화'), client('R&D 상회')];
  const added = ok({ companyId: 9 });
  async function refuse(body: object) {
    noteRefusal(body);
    throw 'refused';
  }

  test.each([
    ['failed', () => Promise.reject('failed')],
    ['found nothing', async () => ok(null)],
  ])('is added although the search before %s', async (_how, search) => {
    call(clients.getClientList).mockImplementation(search);
    call(clients.addDirectClient).mockResolvedValue(added);
    await expect(clientKeeper()(corrected)).resolves.toBe(9);
  });

  test.each([
    ['refused', refuse, [mistyped, corrected], []],
    ['lost on the way', () => Promise.reject('lost'), [mistyped, corrected], []],
    ['added without an answer', () => Promise.reject('lost'), [mistyped], [[9, corrected]]],
  ])('that was %s and then corrected is there once', async (how, answer, posted, patched) => {
    call(clients.getClientList).mockResolvedValueOnce(ok([]));
    call(clients.getClientDetail).mockResolvedValue(ok({ companyId: 9, ...mistyped }));
    call(clients.addDirectClient).mockImplementationOnce(answer).mockResolvedValue(added);
    const save = clientKeeper();
    await expect(save(mistyped)).rejects.toBeDefined();

    call(clients.getClientList).mockImplementation(async (name, after) =>
      ok(how === 'added without an answer' && name === mistyped.companyName && !after ? [{ companyId: 9 }] : []),
    );
    await expect(save(corrected)).resolves.toBe(9);
    expect(call(clients.addDirectClient).mock.calls.map(([body]) => body)).toEqual(posted);
    expect(call(clients.modifyClient).mock.calls).toEqual(patched);
  });

  test('that was refused is not looked for', async () => {
    call(clients.getClientList).mockResolvedValue(ok([]));
    call(clients.addDirectClient).mockImplementationOnce(refuse).mockResolvedValue(added);
    const save = clientKeeper();
    await expect(save(corrected)).rejects.toBeDefined();
    call(clients.getClientList).mockRejectedValue('failed');
    await expect(save(corrected)).resolves.toBe(9);
  });
});

describe('taking clients from the tax portal', () => {
  const flow = { route: 'costClient', onRefresh: jest.fn() } as const;

  test.each([ok({ hometaxId: '' }), ok(null), { success: false }])(
    'asks for the account first: %j',
    async (account) => {
      call(getHometaxAccount).mockResolvedValue(account);
      const ways = await renderSceneHook(() => useClientWays(flow));
      await run(ways.current.takeFromTaxPortal);
      expect(router.open.mock.calls).toEqual([['homeTaxAccountInterlock', { ...flow, isPost: true }]]);
    },
  );

  test.each([
    [false, 1],
    [true, 0],
  ])('closes its own scene and no other (gone on: %s)', async (goesOn, pops) => {
    call(getHometaxAccount).mockResolvedValue(ok({ hometaxId: 'cafe' }));
    const answer = hold(syncHometaxClient);
    const ways = await renderSceneHook(() => useClientWays(flow));
    await run(ways.current.takeFromTaxPortal);
    expect(ways.current.isBusy).toBe(false);
    if (goesOn) ways.current.openForm(false);
    await answer(ok());
    expect(router.pop).toHaveBeenCalledTimes(pops);
  });
});
