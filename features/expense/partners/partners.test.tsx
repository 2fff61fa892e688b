import { act, fireEvent, screen } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { openScene, popScene } from '#/core/scenes';
import { hold } from '#/testing/heldCall';
import { alerts, renderScene, renderSceneHook, returnToScene, router } from '#/testing/scene';
import * as clients from '../service/clients';
import { getIsHomeTaxSync, getIsStoreSetting } from '../service/home';
import * as products from '../service/products';
import { getBankList, getHometaxAccount, syncHometaxClient } from '../service/sources';
import { clientKeeper } from './addClient/company/clientKeeper';
import { ClientDirectInputScreen } from './addClient/company/ClientDirectInputScreen';
import { useNewClient } from './addClient/company/useNewClient';
import { ClientMonthlyChart } from './clientDetail/ClientMonthlyChart';
import { ClientManagerTab } from './clientDetail/clientTabs';
import { EditClientDetailScreen } from './clientEdit/EditClientDetailScreen';
import { useClientEdit } from './clientEdit/useClientEdit';
import { useRecordDetail } from './detail/useRecordDetail';
import { CostClientScreen } from './lists/CostClientScreen';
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
    expect(call(clients.getClientList).mock.calls.map(([keyword, after]) => [keyword, after])).toEqual([['', 9]]);
  });

  test('is said to be old after a failed search, also once further rows have come, and then searches again', async () => {
    call(clients.getClientList).mockResolvedValue(named(9, '전체'));
    await renderScene(<CostClientScreen />);
    call(clients.getClientList).mockRejectedValueOnce('no network').mockResolvedValue(named(5, '나무'));
    await search('나');
    await run(list().onEndReached);
    await run(list().onMomentumScrollBegin);
    screen.getByText('전체');
    await run(() => fireEvent.press(screen.getByText('Check again')));
    expect(call(clients.getClientList).mock.calls.map(([keyword]) => keyword)).toEqual(['', '나', '', '나']);
    expect([screen.queryByText('전체'), screen.queryByText('Check again')]).toEqual([null, null]);
  });

  test('shows an edited client in its row, and keeps the search', async () => {
    call(clients.getClientList).mockResolvedValue(ok([{ companyId: 9, companyName: '나무', memo: '선불' }]));
    await renderScene(<CostClientScreen />);
    await search('나무');
    fireEvent.press(screen.getByText('나무'));
    const [, detail] = router.open.mock.calls[0];
    call(clients.getClientList).mockClear();
    await run(() => detail.onEdited({ companyName: '숲' }));
    expect([screen.queryByText('나무'), screen.queryAllByText(/^(숲|선불)$/).length]).toEqual([null, 2]);
    screen.getByDisplayValue('나무');
    expect(clients.getClientList).not.toHaveBeenCalled();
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
  const stored = (bankCode?: string) =>
    ({
      ...kept,
      bankCode,
      companyId: 3,
      bizNumber: { registrationNumber: '5558100001' },
      managerList: [{ ...person, department: null, companyManagerId: 7 }],
    }) as unknown as clients.ClientCompanyRecord;
  const open = (bankCode?: string) =>
    renderSceneHook(() => useClientEdit({ clientDetailInfo: stored(bankCode), tabIndex: 1, onRefresh }));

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
    ['개인사업자', 'SOLE'],
    ['법인사업자', 'CORPORATE'],
  ])('saves the type %s as %s', async (name, corporateType) => {
    await renderScene(<EditClientDetailScreen clientDetailInfo={stored()} />);
    await run(() => fireEvent.press(screen.getByRole('radio', { name })));
    await run(() => fireEvent.press(screen.getByRole('button', { name: '다음' })));
    expect(clients.modifyClient).toHaveBeenCalledWith(3, expect.objectContaining({ corporateType }));
  });

  test.each([
    ['typed as in the example', ['본트렐', '본트렐,', ' 켈보'], ['ACME', '본트렐', '켈보']],
    ['with a blank after the comma', ['본트렐, '], ['ACME', '본트렐']],
    ['pasted at once', ['본트렐, 켈보'], ['ACME', '본트렐', '켈보']],
    ['that is there already', ['ACME'], ['ACME']],
  ])('saves the last depositor name without its comma, once also after a refusal: %s', async (_, texts, names) => {
    call(clients.modifyClient).mockRejectedValueOnce('refused');
    await renderScene(<EditClientDetailScreen clientDetailInfo={stored()} tabIndex={2} />);
    for (const text of texts) await run(() => fireEvent.changeText(screen.getByLabelText(/입금자명/), text));
    for (const _press of [1, 2]) await run(() => fireEvent.press(screen.getByRole('button', { name: '다음' })));
    const sent = call(clients.modifyClient).mock.calls.map(([, { depositorNames }]) => depositorNames);
    expect(sent).toEqual([names, names]);
  });

  test('adds two people, each as typed', async () => {
    await renderScene(<EditClientDetailScreen clientDetailInfo={{ ...stored(), managerList: [] }} tabIndex={1} />);
    const labels = { managerName: '이름', phone: '전화번호', email: '이메일', department: '부서명', contact: '연락처' };
    const people = [1, 2].map((one) => ({
      managerName: `담당${one}`,
      phone: `010-1111-000${one}`,
      email: `${one}@client.example`,
      department: `부서${one}`,
      contact: `02-111-000${one}`,
    }));
    for (const [place, person] of people.entries()) {
      for (const [field, label] of Object.entries(labels)) {
        const input = screen.getByLabelText(new RegExp(`#${place + 1}의 ${label}`));
        await run(() => fireEvent.changeText(input, person[field as keyof typeof labels]));
      }
    }
    await run(() => fireEvent.press(screen.getByRole('button', { name: '다음' })));
    expect(call(clients.addClientManager).mock.calls).toEqual(people.map((person) => [3, person]));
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
    await run(() => popScene(), 1);
    expect(onRefresh.mock.calls).toEqual([[1]]);
  });
});

describe('the editor of a record', () => {
  const load = jest.fn();
  const openEditor = jest.fn();
  const openDetail = () =>
    renderSceneHook(() => useRecordDetail({ noun: '거래처', load, remove: async () => ok(), openEditor }));
  beforeEach(() => {
    load.mockReset().mockResolvedValue(ok({ memo: '' }));
    openEditor.mockReset();
  });

  test('begins with what a colleague has entered meanwhile, once however often it is pressed', async () => {
    const detail = await openDetail();
    load.mockResolvedValue(ok({ memo: '말일' }));
    await run(() => [1, 1].forEach(detail.current.edit));
    expect(openEditor.mock.calls).toEqual([[{ memo: '말일' }, 1, expect.any(Function)]]);
    expect(detail.current.record).toEqual({ memo: '말일' });
  });

  test('never begins with an old copy, nor over another scene', async () => {
    const detail = await openDetail();
    load.mockRejectedValueOnce('no network');
    await run(() => detail.current.edit(0));
    expect(openEditor).not.toHaveBeenCalled();
    expect(detail.current.frame.onRetry).toBeDefined();

    const answer = hold(load);
    await run(() => detail.current.edit(0));
    openScene('costHome');
    await answer(ok({ memo: '' }));
    expect(openEditor).not.toHaveBeenCalled();

    await returnToScene();
    await run(() => detail.current.edit(0));
    expect(openEditor).toHaveBeenCalledTimes(1);
  });
});

describe('what lies below is renewed', () => {
  const onRefresh = jest.fn();
  beforeEach(() => void onRefresh.mockReset());

  test.each([
    ['is answered with the code alone', '확인', async () => ({ return_code: 200, response: null }), 1, 1],
    ['is not answered', '확인', () => Promise.reject('no network'), 0, 1],
    ['is called off', '취소', async () => ok(), 0, 0],
  ])('after a removal that %s', async (_how, answer, remove, pops, renewals) => {
    const detail = await renderSceneHook(() =>
      useRecordDetail({ noun: '상품', load: async () => ok({}), remove, openEditor() {}, onRefreshMain: onRefresh }),
    );
    await run(detail.current.frame.onRemove);
    await alerts.answer(answer);
    expect(router.pop).toHaveBeenCalledTimes(pops);
    if (pops === 0) popScene();
    await run(() => {}, 1);
    expect(onRefresh).toHaveBeenCalledTimes(renewals);
  });

  test.each([
    ['the row with what the server has', [1], async () => ok({ memo: '말일' }), [[{ memo: '말일' }]], 0],
    ['the whole list, where that cannot be read', [1], () => Promise.reject('no network'), [], 1],
    [
      'the row, also where one tab was refused first',
      [0, 1],
      async () => ok({ memo: '말일' }),
      [[{ memo: '말일' }]],
      0,
    ],
    ['the list, also where one tab was refused first', [0, 1], () => Promise.reject('no network'), [], 1],
  ])('after an edit: %s', async (_what, tabs, reading, edits, renewals) => {
    const [load, openEditor, onEdited] = [jest.fn(async () => ok({ memo: '' })), jest.fn(), jest.fn()];
    const operations = { noun: '거래처', load, remove: async () => ok(), openEditor };
    const detail = await renderSceneHook(() => useRecordDetail({ ...operations, onRefreshMain: onRefresh, onEdited }));
    await run(() => detail.current.edit(0));
    load.mockImplementation(reading);
    await run(() => tabs.forEach((tab) => openEditor.mock.calls[0][2](tab)));
    expect(detail.current.frame.tabIndex).toBe(1);
    await run(() => popScene(), 1);
    expect(onEdited.mock.calls).toEqual(edits);
    expect(onRefresh).toHaveBeenCalledTimes(renewals);
  });

  test('after a client whose answer was lost', async () => {
    call(clients.addDirectClient).mockRejectedValue('no network');
    const form = await renderSceneHook(() => useNewClient({ route: 'costClient', onRefresh, isUploadInput: false }));
    await run(form.current.goOn);
    expect(onRefresh).not.toHaveBeenCalled();
    await run(() => popScene(), 1);
    expect(onRefresh).toHaveBeenCalledTimes(1);
  });
});

test("a client's contact can be called on both numbers", async () => {
  const person = { managerName: '김하나', department: '영업', contact: '02-1', phone: '010-1', email: 'a@b.kr' };
  const client = { managerList: [person] } as unknown as clients.ClientCompanyRecord;
  await renderScene(<ClientManagerTab client={client} onEdit={() => {}} />);
  const texts = screen.getAllByText(/./).map(({ props }) => props.children);
  expect(['연락처', '휴대전화 번호'].map((title) => texts[texts.indexOf(title) + 1])).toEqual(['02-1', '010-1']);
});

test("a client's chart ends with this month", async () => {
  jest.setSystemTime(new Date(2027, 2, 31, 12));
  await renderScene(<ClientMonthlyChart companyId={3} clientName="새솔유통" />);
  expect(call(clients.getClientChartData).mock.calls).toEqual([[3, '2027-03']]);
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

  test.each(['개인 사업자', '법인 사업자'])('is of the type that was pressed: %s', async (name) => {
    await renderScene(<ClientDirectInputScreen route="costClient" isUploadInput />);
    await run(() => fireEvent.press(screen.getByRole('radio', { name })));
    screen.getByRole('radio', { name, checked: true });
  });

  test.each([
    ['failed', () => Promise.reject('failed')],
    ['found nothing', async () => ok(null)],
  ])('is added although the search before %s', async (_how, search) => {
    call(clients.getClientList).mockImplementation(search);
    call(clients.addDirectClient).mockResolvedValue(added);
    await expect(clientKeeper()(corrected)).resolves.toBe(9);
  });

  test.each([
    ['lost on the way', null, [mistyped, corrected], []],
    ['added without an answer', [{ companyId: 9 }], [mistyped], [[9, corrected]]],
  ])('that was %s and then corrected is there once', async (_how, found, posted, patched) => {
    call(clients.getClientList).mockResolvedValueOnce(ok([]));
    call(clients.getClientDetail).mockResolvedValue(ok({ companyId: 9, ...mistyped }));
    call(clients.addDirectClient).mockRejectedValueOnce('lost').mockResolvedValue(added);
    const save = clientKeeper();
    await expect(save(mistyped)).rejects.toBeDefined();

    call(clients.getClientList).mockImplementation(async (name, after) =>
      ok(name === mistyped.companyName && !after ? found : null),
    );
    await expect(save(corrected)).resolves.toBe(9);
    expect(call(clients.addDirectClient).mock.calls.map(([body]) => body)).toEqual(posted);
    expect(call(clients.modifyClient).mock.calls).toEqual(patched);
  });
});

test('a client with thousands of namesakes is soon added, and after a lost answer not a second time', async () => {
  const body = { companyName: '상회' } as clients.ClientCompanyFields;
  const search = call(clients.getClientList).mockImplementation(async (_name, after = 3000) =>
    ok(Array.from({ length: 10 }, (_, place) => ({ companyId: after - 1 - place })).filter((one) => one.companyId > 0)),
  );
  const add = call(clients.addDirectClient).mockResolvedValue(ok({ companyId: 3000 }));
  await expect(clientKeeper()(body)).resolves.toBe(3000);
  expect(search).toHaveBeenCalledTimes(20);

  add.mockClear().mockRejectedValueOnce('lost');
  const save = clientKeeper();
  await expect(save(body)).rejects.toBe('lost');
  await expect(save(body)).resolves.toBe('unclear');
  expect(add).toHaveBeenCalledTimes(1);
  expect(clients.getClientDetail).not.toHaveBeenCalled();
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

  test.each([false, true])('closes its own scene once (gone on: %s)', async (goesOn) => {
    call(getHometaxAccount).mockResolvedValue(ok({ hometaxId: 'cafe' }));
    const answer = hold(syncHometaxClient);
    const ways = await renderSceneHook(() => useClientWays(flow));
    await run(ways.current.takeFromTaxPortal);
    expect(ways.current.isBusy).toBe(false);
    if (goesOn) ways.current.openForm(false);
    await answer(ok());
    expect(router.pop).toHaveBeenCalledTimes(1);
  });
});
