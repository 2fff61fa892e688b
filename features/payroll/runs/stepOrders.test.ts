/*
 * Drives the deposit, ledger and tax hooks against a fake payroll service and counts how often an
 * order is sent. Each entry of the orders table describes one order: begin resets the service from
 * it and opens its screen, press fires the button and gathers the alerts, and fetch goes through
 * answerCall, which counts the order and either plays a scripted answer or lets it arrive. The
 * service, order, answers and sent are shared by the tests, so begin has to run before a test
 * changes the service or presses.
 */
import { act } from '@testing-library/react-native';
import { strings } from '#/core/texts/strings';
import { popScene } from '#/core/scenes';
import { alerts, renderSceneHook, returnToScene, router } from '#/testing/scene';
import { useDeposit } from '../deposit/useDeposit';
import { heldBack } from '../frame/stepEnd';
import { useLedgerConfirmation } from '../ledger/useLedgerConfirmation';
import { useWithholding } from '../withholding/filing/useWithholding';
import { useSimpleVerify } from '../withholding/verify/useSimpleVerify';

/** The service as far as it is documented: what it knows of a run, and its answers. */
const service = {
  steps: {} as Record<string, number | undefined>,
  account: '',
  localReturn: undefined as string | undefined,
  isFirmBanking: false,
  confirmors: [] as object[],
  sendType: 'SALARY',
};

const filed = { responseData: { resSuccessYN: '1' }, result: { code: 'CF-00000', message: '' } };
const sums = { withholdingSum: 1000 };

/**
 * Tried from top to bottom by answerCall, and the first match answers. The replies are functions,
 * so they read the service as it stands when the question comes, not as it stood when the test
 * began.
 */
const questions: [RegExp, (found: RegExpExecArray) => object][] = [
  [/process\/(\d)\/page-info$/, ([, step]) => ({ response: pageInfo(step!) })],
  [/payrolls\/7$/, () => ({ response: { yyyyMm: '2026-11', presentProcess: { status: presentStatus() } } })],
  [/salary-withdraw$/, () => ({ response: { view_trd_amt: 5000, send_salary_type: service.sendType } })],
  [
    /validate$/,
    () => ({ success: false, return_code: 200, response: [{ code: '106', risk: 'ERROR', title: '주휴수당' }] }),
  ],
  [/register$/, () => ({ data: {} })],
  [/\/sum(\?.*)?$/, () => ({ response: sums })],
  [/d-date$/, () => ({ response: '2026-12-10' })],
  [/deposit$/, () => ({ data: { account: service.account, isFirmBanking: service.isFirmBanking } })],
  [/simple-auth$/, () => ({ response: { simpleAuthType: 'App' } })],
  [/wetax/, () => ({ response: { reportStatus: service.localReturn } })],
];

/** Once the step is done, the run stands at the next. */
function presentStatus() {
  // Steps holds a single key once begin has run, so the first value is that step's. A 1 becomes 0
  // because the next step has not started, while page-info goes on reporting 1.
  const [status] = Object.values(service.steps);
  return status === 1 ? 0 : status;
}

/**
 * An undefined status is dropped by JSON.stringify, so the reader finds none, which traceInStep
 * takes as 'unclear'.
 */
const pageInfo = (step: string) => ({
  presentProcess: { status: service.steps[step] },
  presentProcessConfirmors: service.confirmors,
  authorisedUser: true,
});

interface Order {
  /** The call that must not arrive twice. */
  call: string;
  /**
   * Laid over the defaults in begin. It has to name steps, the one field those defaults leave
   * alone.
   */
  before: Partial<typeof service>;
  /** What the call changes. */
  arrive: () => void;
  /**
   * Spread over the plain success when the order arrives without a scripted answer.
   */
  answer?: object;
  /** Opens the screen; gives its button. */
  open: () => Promise<() => unknown>;
  /** What the user reads once it is done. */
  told: string[];
  /** The same when the press finds it done already. */
  toldLater?: string[];
  /** Somebody else begins the same, and what the press then comes to. */
  underWay: { begin: () => void; told: string[]; sent: number };
}

const step = { payrollId: 7, isReal: true };
const done = '처리 완료되었습니다.';

const openDeposit = () => renderSceneHook(() => useDeposit({ ...step, status: 0, processValue: 3 }));
/**
 * The status is what the caller hands to the screen and may differ from the service's: one test
 * opens with 0 while the step already stands at 1.
 */
const openTax = (status: number) => renderSceneHook(() => useWithholding({ ...step, processValue: 5, status }));

/**
 * Status 2 is neither 0, 1, 9 nor missing, so traceInStep calls it 'underWay'.
 */
const heldBackAt2 = { begin: () => leaveAt(2), told: [heldBack.underWay], sent: 0 };

async function openTaxButton(status: number) {
  const tax = await openTax(status);
  return () => tax.current.button.onPress();
}

const wages: Order = {
  call: 'POST salary/send/1',
  before: { steps: { 3: 0 } },
  arrive: () => (service.steps[3] = 1),
  async open() {
    const deposit = await openDeposit();
    return () => (deposit.current.button as { onPress?: () => void }).onPress!();
  },
  told: [],
  toldLater: [done],
  underWay: heldBackAt2,
};

const orders: Record<string, Order> = {
  'the wages': wages,
  'the wages with their tax': {
    ...wages,
    call: 'POST salary/send/0',
    before: { ...wages.before, sendType: 'SALARY_AND_WITHHOLDING' },
  },
  'the ledger’s confirmation': {
    call: 'PUT process/2',
    before: { steps: { 2: 0 } },
    arrive: () => (service.steps[2] = 1),
    async open() {
      const ledger = await renderSceneHook(() => useLedgerConfirmation({ ...step, yyyyMM: '2026-11', status: 0 }));
      return () => ledger.current.confirm!();
    },
    told: [],
    // One of several people has confirmed it: the others still have to.
    underWay: { begin: () => leaveAt(2), told: [], sent: 1 },
  },
  'the national return': {
    call: 'POST hometax/withholding/tax-report',
    before: { steps: { 5: 0 } },
    // Filing moves the step to 4 and not to 1, since the local return is still due. A 4 that a
    // colleague caused therefore counts as this order done.
    arrive: () => (service.steps[5] = 4),
    answer: { response: filed },
    async open() {
      const filing = { payrollId: 7, processValue: 5, simpleAuthType: 'App', nowStatus: 0, yyyyMm: '2026-11' };
      const verify = await renderSceneHook(() => useSimpleVerify(filing));
      return () => verify.current.confirm();
    },
    told: [done],
    underWay: { begin: () => leaveAt(4), told: [done], sent: 0 },
  },
  'the local return': {
    call: 'POST wetax/withholding/tax-report',
    before: { steps: { 5: 4 } },
    // The step stays at 4; only the report's status shows that the local return has arrived.
    arrive: () => (service.localReturn = 'PROGRESS'),
    answer: { response: { reportStatus: 'PROGRESS' } },
    open: () => openTaxButton(4),
    told: [],
    underWay: { begin: () => (service.localReturn = 'PROGRESS'), told: [], sent: 0 },
  },
  'the tax into a virtual account': {
    call: 'PUT process/5',
    before: { steps: { 5: 3 } },
    // The step stays at 3, so the account in the deposit answer is the only trace of this order.
    arrive: () => (service.account = '5629'),
    open: () => openTaxButton(3),
    told: [done],
    underWay: heldBackAt2,
  },
  'the tax by firm banking': {
    call: 'PUT process/5',
    before: { steps: { 5: 3 }, isFirmBanking: true },
    // No account appears here; the step itself goes from 3 to 1.
    arrive: () => (service.steps[5] = 1),
    open: () => openTaxButton(3),
    told: [done],
    underWay: heldBackAt2,
  },
};

const refusal = (return_code = 4400) => ({ success: false, return_code, return_message: '거절' });
/**
 * Both errors are recognised by identity in fetch: offline makes it reject, and gatewayTimeout
 * becomes a reply with status 504.
 */
const offline = new Error('offline');
const gatewayTimeout = new Error('status 504');
const sent: string[] = [];
/** What the next orders are answered with; one that is not named here arrives and is answered. */
let answers: (() => object)[] = [];
let order: Order;
/** Questions that get no answer. */
let unanswered: RegExp | undefined;

function answerCall(address: string, method: string): object {
  // The path only has to end the address, so whatever stands before it does not matter.
  if (`${method} ${address}`.endsWith(order.call.split(' ')[1]!) && order.call.startsWith(method)) {
    sent.push(address);
    // A scripted answer replaces the arrival too: unless it calls order.arrive or leaveAt itself,
    // the service stays as it was.
    const answer = answers.shift();
    if (answer) return answer();
    order.arrive();
    return { success: true, ...order.answer };
  }
  if (unanswered?.test(address)) return offline;
  for (const [pattern, reply] of questions) {
    const found = pattern.exec(address);
    // The reply is spread last so that it can overrule success, as the one for validate does with
    // false.
    if (found) return { success: true, ...reply(found) };
  }
  throw new Error(`Nobody answers ${method} ${address}`);
}

global.fetch = jest.fn(async (address, request) => {
  // A scripted answer may be a promise. Awaiting it keeps the request open until the test settles
  // it.
  const reply = await answerCall(String(address), request!.method!);
  if (reply === offline) throw offline;
  if (reply === gatewayTimeout) return { ok: false, status: 504, text: async () => '' } as Response;
  return { ok: true, status: 200, text: async () => JSON.stringify(reply) } as Response;
});

/** Presses, and reads whatever is told. */
async function press(button: () => unknown): Promise<string[]> {
  // Counted first, so that the slice at the end returns only the alerts of this press.
  const before = alerts.told().length;
  // The handler is not awaited: where a test holds the answer back, its promise would stay pending
  // and the test would hang.
  await act(async () => void button());
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  // Answering one alert can raise another, so each answer gets 20 ms to take effect before the
  // next look.
  while (alerts.open()) {
    await alerts.answer();
    await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  }
  return alerts.told().slice(before);
}

/**
 * Counts the calls since the mocks were last cleared, so it stays true once a screen has closed or
 * opened another.
 */
const hasEnded = () => router.pop.mock.calls.length + router.open.mock.calls.length > 0;

async function begin(name: string, ...firstAnswers: typeof answers) {
  // A copy, because one ledger test overwrites order.call, which would otherwise change the table
  // for later tests.
  order = { ...orders[name]! };
  Object.assign(service, {
    account: '',
    localReturn: undefined,
    isFirmBanking: false,
    confirmors: [],
    sendType: 'SALARY',
  });
  // Cloned because arrive and leaveAt write into service.steps. Without the clone, the first wages
  // that arrive would leave 1 instead of 0 in the table.
  Object.assign(service, structuredClone(order.before));
  answers = firstAnswers;
  unanswered = undefined;
  sent.length = 0;
  // Comes last, so that what the screen asks on opening is answered from the new state.
  return order.open();
}

/**
 * Gives each key of steps the same status: with { 3: 0 }, leaveAt(2) yields { 3: 2 }.
 */
const leaveAt = (status: number | undefined) =>
  Object.keys(service.steps).forEach((key) => (service.steps[key] = status));

const refusedAt = (status: number) => () => {
  leaveAt(status);
  return refusal();
};

/**
 * The service carries the order out and only the reply is lost, whereas a bare offline answer
 * changes nothing.
 */
const arrivedUnanswered = () => {
  order.arrive();
  return offline;
};

const lostAt = (status: number) => () => {
  leaveAt(status);
  return offline;
};

describe.each(Object.keys(orders))('%s', (name) => {
  test('is ordered by one press', async () => {
    const button = await begin(name);
    // Both presses fall into one call, before the first has an answer, so the second has to be
    // dropped without waiting for the service.
    expect(await press(() => [button(), button()])).toEqual(order.told);
    expect([sent.length, hasEnded()]).toEqual([1, true]);
  });

  // A refusal is a clear no, so the next press sends again whatever status it left: even 7, which
  // traceInStep would call 'underWay', or 9, which it would call 'unclear'.
  test.each([
    ['that leaves the step as it was', refusal],
    ['that leaves the step with an error', refusedAt(9)],
    ['that leaves the step in progress', refusedAt(7)],
    ['with code 403', () => refusal(403)],
    ['with code 1312', () => refusal(1312)],
    ['with code 200', () => refusal(200)],
    ['with code 200 in the place of an answer', () => ({ success: false, return_code: 200, data: '거절' })],
  ])('goes out again after a refusal %s, which is told', async (_kind, answer) => {
    const button = await begin(name, () => answer());
    expect(await press(button)).toEqual(['거절']);
    expect(hasEnded()).toBe(false);
    expect(await press(button)).toEqual(order.told);
    expect([sent.length, hasEnded()]).toEqual([2, true]);
  });

  test('is not ordered again when only its answer was lost', async () => {
    const button = await begin(name, arrivedUnanswered);
    expect(await press(button)).toEqual([strings.checkYourNetwork]);
    // The wages say nothing when they go out but report completion when a later press finds them
    // done, hence toldLater.
    expect(await press(button)).toEqual(order.toldLater ?? order.told);
    expect([sent.length, hasEnded()]).toEqual([1, true]);
  });

  test('is not ordered beside somebody else’s that is under way', async () => {
    const button = await begin(name);
    // Begun after the screen has opened, so what the screen has loaded is out of date and the
    // press has to ask anew.
    order.underWay.begin();
    expect(await press(button)).toEqual(order.underWay.told);
    expect([sent.length, hasEnded()]).toEqual([order.underWay.sent, true]);
  });

  test('goes out again when it has not arrived', async () => {
    // This answer does not call arrive, so the service still stands at the start and the second
    // press may send.
    const button = await begin(name, () => offline);
    expect(await press(button)).toEqual([strings.checkYourNetwork]);
    expect(await press(button)).toEqual(order.told);
    expect([sent.length, hasEnded()]).toEqual([2, true]);
  });
});

const money = ['the wages', 'the tax into a virtual account', 'the tax by firm banking'];

test.each([...money, 'the national return'])(
  '%s: where nobody can tell whether the order has arrived, the owner is told so and shown how things stand',
  async (name) => {
    // The first press loses its answer and leaves 9, so the second can neither confirm the order
    // nor repeat it. It sends nothing and closes the screen.
    const button = await begin(name, lostAt(9));
    await press(button);
    expect(await press(button)).toEqual([heldBack.unclear]);
    expect(sent).toHaveLength(1);
    expect([router.pop.mock.calls.length, router.refresh.mock.lastCall]).toEqual([1, [{ needToUpdate: true }]]);
  },
);

test.each(money)('%s: an order that stands keeps back a first one, and no error or silence does', async (name) => {
  let button = await begin(name);
  order.arrive();
  expect(await press(button)).toEqual([done]);
  expect([sent.length, hasEnded()]).toEqual([0, true]);

  // A missing status and 9 are both 'unclear'. That keeps back a repeat after a lost answer, but
  // not a first order.
  for (const status of [undefined, 9]) {
    button = await begin(name);
    leaveAt(status);
    await press(button);
    expect(sent).toHaveLength(1);
  }

  button = await begin(name);
  // Set after begin, which clears it. The wages lose the answer about their step, the taxes the
  // one about the deposit, and the order goes out regardless.
  unanswered = name === 'the wages' ? /page-info$/ : /deposit$/;
  expect(await press(button)).toEqual(order.told);
  expect(sent).toHaveLength(1);
});

test.each(money)('%s: what somebody orders before a refusal is read is not ordered again', async (name) => {
  for (const answer of [refusal, refusedAt(9)]) {
    const button = await begin(name, () => answer());
    await act(async () => void button());
    await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
    // The status turns to 2 while the refusal's alert is still open. A 7 that was there when the
    // refusal came did not count as another order; this later change does.
    order.underWay.begin();
    await alerts.answer();
    expect(await press(button)).toEqual([heldBack.underWay]);
    expect(sent).toHaveLength(1);
  }
});

test.each([...money, 'the national return'])(
  '%s: while an answer is awaited, the screen opened anew orders nothing',
  async (name) => {
    let answer = () => {};
    // The executor stores the rejection in answer once the order is sent, so the test decides when
    // the request ends.
    const button = await begin(name, () => new Promise<object>((_resolve, reject) => (answer = () => reject(offline))));
    await press(button);
    // The newly opened screen has to know of the first one's pending request, so that knowledge
    // must outlive a screen.
    expect(await press(await order.open())).toEqual([heldBack.underWay]);
    expect(sent).toHaveLength(1);
    expect(await press(answer)).toEqual([strings.checkYourNetwork]);
    await press(await order.open());
    expect(sent).toHaveLength(2);
  },
);

test.each([...money, 'the national return'])(
  '%s: after a gateway’s timeout the service has two minutes to go on, on whatever screen',
  async (name) => {
    // A bare spy still calls the real clock, until mockReturnValue fixes it further down.
    const clock = jest.spyOn(Date, 'now');
    const button = await begin(name, () => gatewayTimeout);
    expect(await press(button)).toEqual([`${strings.invalidAttempt} (504)`]);
    expect(await press(button)).toEqual([heldBack.underWay]);
    expect(await press(await order.open())).toEqual([heldBack.underWay]);
    expect(sent).toHaveLength(1);
    // 121 seconds on, one more than the two minutes.
    clock.mockReturnValue(Date.now() + 121_000);
    expect(await press(await order.open())).toEqual(order.told);
    expect(sent).toHaveLength(2);
    clock.mockRestore();
  },
);

test('wages are not offered for an order when the step has gone on since the tab was loaded', async () => {
  await begin('the wages');
  service.steps = { 3: 7 };
  const deposit = await openDeposit();
  // The screen is handed status 0, but the service says 7. As toEqual ignores undefined
  // properties, this proves that the button has no handler.
  expect(deposit.current.button).toEqual({ text: '입금확인' });
  await press(() => popScene());
  expect([sent, router.refresh.mock.lastCall]).toEqual([[], [{ needToUpdate: true }]]);
});

test('a national return that a colleague has filed is not begun again', async () => {
  await begin('the national return');
  const tax = await openTax(0);
  // The screen was loaded before this change, so the press has to discover the 4, send nothing and
  // offer the local return instead.
  leaveAt(4);
  expect(await press(() => tax.current.button.onPress())).toEqual(['완료처리된 처리입니다']);
  expect([sent.length, tax.current.button.text]).toEqual([0, '지방세 신고하기']);
});

test.each([
  ['the national return', 0, { data: { responseData: { continue2Way: true } } }],
  ['the local return', 4, { reportStatus: 'PROGRESS' }],
])('%s leads on to its confirmation only where the user has stayed', async (name, status, response) => {
  for (const isLeft of [false, true]) {
    // Calls add up over both rounds, so the one from the first would otherwise count in the
    // second.
    router.open.mockClear();
    let answer = () => {};
    await begin(name, () => new Promise<object>((resolve) => (answer = () => resolve({ success: true, response }))));
    await press(await openTaxButton(status));
    if (isLeft) await act(async () => popScene());
    await press(answer);
    expect([sent.length, router.open.mock.calls.length]).toEqual([1, isLeft ? 0 : 1]);
  }
});

test('a return that was filed without a word about it is not filed again', async () => {
  // The step moves to 4 although the response is empty, so the second press learns from the
  // service what the reply left out.
  const button = await begin('the national return', () => (order.arrive(), { success: true, response: null }));
  expect(await press(button)).toEqual([]);
  expect(await press(button)).toEqual([done]);
  expect(sent).toHaveLength(1);
});

test('a national return that still waits for the owner is told in the portal’s words', async () => {
  const waiting = {
    responseData: { resSuccessYN: '0' },
    result: { code: 'CF-03002', extraMessage: '앱에서 인증해 주세요.' },
  };
  const button = await begin('the national return', () => ({ success: false, return_code: 200, response: waiting }));
  expect(await press(button)).toEqual(['앱에서 인증해 주세요.']);
  expect(hasEnded()).toBe(false);
  // The scripted answer is used up, so this order arrives.
  expect(await press(button)).toEqual([done]);
});

test('a colleague’s confirmation of the ledger is not taken for the user’s own', async () => {
  const button = await begin('the ledger’s confirmation', refusal);
  // From here on answerCall counts this call in place of 'PUT process/2'.
  order.call = 'PUT confirmors/null';
  service.confirmors = [{}, {}];
  await press(button);
  // One entry fewer looks like a confirmation, but the user's own was refused, so the press has to
  // send again.
  service.confirmors = [{}];
  await press(button);
  expect(sent).toHaveLength(2);
});

test('a ledger that a colleague has confirmed meanwhile is not confirmed again', async () => {
  const button = await begin('the ledger’s confirmation');
  order.arrive();
  expect(await press(button)).toEqual([]);
  expect([sent.length, hasEnded()]).toEqual([0, true]);
});

test('a tax step with an error claims no return, and offers only what this screen knows to have failed', async () => {
  await begin('the tax by firm banking');
  const known = await openTax(3);
  // The first screen has loaded at 3 before the error; the second opens at 9 with nothing earlier
  // to go by.
  leaveAt(9);
  const unknown = await openTax(9);
  await returnToScene({ needToUpdate: true });
  expect([known, unknown].map(({ current }) => [current.load.value?.hasError, current.button.text])).toEqual([
    [true, '본트렐로 입급하기'],
    [true, '확인'],
  ]);
  expect(await press(() => unknown.current.button.onPress())).toEqual([]);
  expect([sent.length, hasEnded()]).toEqual([0, true]);
  expect(await press(() => known.current.button.onPress())).toEqual([done]);
  expect(sent).toHaveLength(1);
});

test('a tax that is paid is not offered for filing, whatever the run’s next step says', async () => {
  await begin('the tax by firm banking');
  // The service says 1 while the screen is handed 0, the value presentStatus gives once a step is
  // done.
  service.steps = { 5: 1 };
  const tax = await openTax(0);
  expect(tax.current.button).toMatchObject({ text: '본트렐로 입급하기' });
  expect(await press(() => tax.current.button.onPress())).toEqual([]);
  expect([sent.length, hasEnded()]).toEqual([0, false]);
});
