/*
 * Runs createOrder through the real request function over a fake fetch, so the real reply handling
 * decides what is a refusal and what a lost answer. A typical case lets one try fail, places the
 * order again, and then checks what look was asked and how often fetch was called. The mocks are
 * reset before each test, but the list of shared orders on their way belongs to the order module
 * and outlasts a test. Tests with shared orders therefore have to leave their record free at the
 * end.
 */
import { createOrder, type Trace } from './order';
import { request } from './request';

// Presses the first button at once. A failed call rejects only on that press, so without it the
// tests would wait for ever.
jest.mock('#/platform/alert', () => ({
  showAlert: (_title: string, _message: string, [button]: { onPress?: () => void }[]) => button?.onPress?.(),
}));

const answers = { status: 200, ok: true };
/**
 * Replies that show the server has decided, so the order may go out again without a look. A plain
 * text counts as one even with status 200.
 */
const refusals = {
  'a code with words': { ...answers, text: async () => '{"success":false,"return_code":1402,"return_message":"No"}' },
  'a code alone': { ...answers, text: async () => '{"return_code":1402}' },
  'a plain text': { ...answers, text: async () => '이체 한도를 넘었습니다.' },
  'status 400': { ok: false, status: 400, text: async () => '' },
};
/**
 * After these nobody knows whether the payment was made. Status 200 alone proves nothing: JSON
 * that is cut short and an empty body belong here too.
 */
const lostAnswers = {
  'no connection': new Error('offline'),
  'a reply that broke off': { ...answers, text: async () => '{"success":true,"resp' },
  'a reply that broke off before its first letter': { ...answers, text: async () => '' },
  'a code of 500': { ...answers, text: async () => '{"return_code":500,"return_message":"NullPointer"}' },
  'status 502': { ok: false, status: 502, text: async () => 'Bad gateway' },
};

const fetchMock = jest.fn();
global.fetch = fetchMock;
const look = jest.fn<Promise<Trace<string>>, [object, object]>();
const survey = jest.fn<Promise<string>, []>();

interface Payment {
  amount: number;
  payee?: string;
}

/**
 * The payee names the record, so all payments without one are tries of the same record, ''.
 * Separate calls share no memory of unanswered tries, but shared orders still meet in the module's
 * list.
 */
const newOrder = (isShared = false) =>
  createOrder({
    about: ({ payee = '' }: Payment) => payee,
    survey,
    // Hands on the very object it was given, because a refusal is recognised by that object.
    send: (body) => request('/pay', 'post', body, [], false, false, true).then(() => 'sent'),
    look,
    isShared,
  });

/**
 * Sets the answer for the next fetch only; the calls after it get the success from beforeEach.
 */
function serverAnswers(answer: object) {
  if (answer instanceof Error) fetchMock.mockRejectedValueOnce(answer);
  else fetchMock.mockResolvedValueOnce(answer);
}

beforeEach(() => {
  // Unlike mockClear, mockReset also drops one-time answers that a failed test has left in the
  // queue.
  fetchMock.mockReset().mockResolvedValue({ ...answers, text: async () => '{"success":true}' });
  // Gets no default answer: a test that places a shared order has to supply one, since the silent
  // look needs a promise.
  look.mockReset();
  survey.mockReset().mockResolvedValue('what was there');
});

test.each(Object.entries(refusals))('after a refusal with %s the order is sent again', async (_name, answer) => {
  const place = newOrder();
  serverAnswers(answer);
  await expect(place({ amount: 5 })).rejects.toBeDefined();
  await expect(place({ amount: 5 })).resolves.toMatchObject({ arrived: 'sent' });
  expect(look).not.toHaveBeenCalled();
  expect(fetchMock).toHaveBeenCalledTimes(2);
});

test.each(Object.entries(lostAnswers))('after %s the server is asked first', async (_name, answer) => {
  // Each row holds what look finds, what the second try gives, and the fetches of both tries
  // together. Only "absent" sends again, which makes 2.
  for (const [trace, result, calls] of [
    [{ arrived: 'found' }, { arrived: 'found', contents: { amount: 5 } }, 1],
    ['absent', { arrived: 'sent', contents: { amount: 5 } }, 2],
    ['underWay', 'underWay', 1],
    ['unclear', 'unclear', 1],
  ] as const) {
    fetchMock.mockClear();
    const place = newOrder();
    serverAnswers(answer);
    await expect(place({ amount: 5 })).rejects.toBeDefined();
    look.mockResolvedValueOnce(trace);
    await expect(place({ amount: 5 })).resolves.toEqual(result);
    expect(look).toHaveBeenLastCalledWith({ amount: 5 }, { before: 'what was there', isSilent: false });
    expect(fetchMock).toHaveBeenCalledTimes(calls);
  }
});

test('a refusal counts also for a call that says all in its address', async () => {
  const place = createOrder({
    // The address carries the id, so the empty record is what gets sent, and the refusal is noted
    // on it instead of on the contents.
    send: ({ id }: { id: number }, empty) => request(`/pay/${id}`, 'post', empty, [], false, false, true),
    look,
  });
  serverAnswers(refusals['a code alone']);
  await expect(place({ id: 5 })).rejects.toBeDefined();
  await place({ id: 5 });
  expect(look).not.toHaveBeenCalled();
  expect(fetchMock.mock.lastCall[1].body).toBe('{}');
});

test('a client that sends a copy is a fault: each of its refusals would pass for a lost answer', async () => {
  // The call itself succeeds. The error comes from the check afterwards: something was sent, yet
  // neither of the two records was marked as sent.
  const place = createOrder({ send: (body: Payment) => request('/pay', 'post', { ...body }).then(() => 'sent'), look });
  await expect(place({ amount: 5 })).rejects.toThrow(TypeError);
});

test('a try is remembered until the server could be asked', async () => {
  const place = newOrder();
  serverAnswers(lostAnswers['no connection']);
  await expect(place({ amount: 5 })).rejects.toBeDefined();
  expect(place.unanswered('')).toEqual({ amount: 5 });
  // The failed look leaves the lost try remembered, so the next attempt looks again. "unclear" is
  // an answer, and the try is then forgotten without a second fetch.
  look.mockRejectedValueOnce('offline').mockResolvedValueOnce('unclear');
  await expect(place({ amount: 5 })).rejects.toBe('offline');
  await expect(place({ amount: 5 })).resolves.toBe('unclear');
  expect(place.unanswered('')).toBeUndefined();
  expect(fetchMock).toHaveBeenCalledTimes(1);
});

test('an order that says something else is a try of the same only where it concerns the same record', async () => {
  const place = newOrder();
  serverAnswers(lostAnswers['no connection']);
  await expect(place({ amount: 5, payee: 'Ana' })).rejects.toBeDefined();
  await expect(place({ amount: 6, payee: 'Ben' })).resolves.toMatchObject({ arrived: 'sent' });
  expect(look).not.toHaveBeenCalled();
  look.mockResolvedValueOnce({ arrived: 'found' });
  // The result holds the 5 that arrived with the earlier try, not the 6 the user has entered
  // since.
  const contents = { amount: 5, payee: 'Ana' };
  await expect(place({ amount: 6, payee: 'Ana' })).resolves.toEqual({ arrived: 'found', contents });
});

/**
 * What the silent look finds, and the number of fetches that follow. With undefined the look
 * fails, which must not stop a first try.
 */
const firstTries = [
  [{ arrived: 'found' }, 0],
  ['underWay', 0],
  ['absent', 1],
  ['unclear', 1],
  [undefined, 1],
] as const;

test.each(firstTries)('of a first try of what others may order too, %j leaves %d to be sent', async (trace, calls) => {
  const place = newOrder(true);
  look.mockImplementationOnce(async () => trace ?? Promise.reject('offline'));
  const outcome = calls ? { arrived: 'sent' } : trace;
  const placed = await place({ amount: 5 });
  if (typeof outcome === 'string') expect(placed).toBe(outcome);
  else expect(placed).toMatchObject(outcome!);
  expect(look).toHaveBeenCalledWith({ amount: 5 }, { isSilent: true });
  expect(fetchMock).toHaveBeenCalledTimes(calls);
});

// The second value is what look sees right after the refusal, the third the number of fetches at
// the next try, which finds the order under way in each row.
test.each([
  ['the refusal itself has left it so', 'underWay', 1],
  ['nobody could see how the refusal has left it', undefined, 1],
  ['somebody has ordered since', 'absent', 0],
  ['somebody has ordered since it has left an error', 'unclear', 0],
] as const)('an order under way after a refusal: %s', async (_name, left, calls) => {
  const place = newOrder(true);
  // The looks are used up in order: before the first try, right after its refusal, and before the
  // second try.
  look.mockResolvedValueOnce('absent').mockImplementationOnce(async () => left ?? Promise.reject('offline'));
  look.mockResolvedValueOnce('underWay');
  serverAnswers(refusals['a code alone']);
  await expect(place({ amount: 5 })).rejects.toBeDefined();
  fetchMock.mockClear();
  await place({ amount: 5 });
  expect(fetchMock).toHaveBeenCalledTimes(calls);
});

test('an order is held back while the answer to the same is awaited, and not for ever', async () => {
  const clock = jest.spyOn(Date, 'now');
  look.mockResolvedValue('absent');
  fetchMock.mockReturnValueOnce(new Promise(() => {}));
  void newOrder(true)({ amount: 5 });
  // Lets the pending promises run, so that the first order has reached fetch and stands in the
  // list before the next one is placed.
  await new Promise((resolve) => setTimeout(resolve, 0));
  await expect(newOrder(true)({ amount: 5 })).resolves.toBe('underWay');
  // The wait ends after 120 seconds, so 121 lie just beyond it. The real time is read before the
  // fixed value takes effect.
  clock.mockReturnValue(Date.now() + 121_000);
  await expect(newOrder(true)({ amount: 5 })).resolves.toMatchObject({ arrived: 'sent' });
  clock.mockRestore();
});

test('a try that ends late leaves the one after it held', async () => {
  const clock = jest.spyOn(Date, 'now');
  look.mockResolvedValue('absent');
  const fail: ((reason: Error) => void)[] = [];
  const unanswered = () => new Promise((_resolve, reject) => fail.push(reject));
  fetchMock.mockImplementationOnce(unanswered).mockImplementationOnce(unanswered);
  const first = newOrder(true)({ amount: 5 });
  await new Promise((resolve) => setTimeout(resolve, 0));
  clock.mockReturnValue(Date.now() + 121_000);
  const second = newOrder(true)({ amount: 5 });
  await new Promise((resolve) => setTimeout(resolve, 0));
  // The first try ends while the list holds the second one's later time. It may remove only its
  // own entry, or a third order would slip through.
  fail[0]!(new Error('offline'));
  await expect(first).rejects.toBeDefined();
  await expect(newOrder(true)({ amount: 5 })).resolves.toBe('underWay');
  // Ends the second try too, which frees the record for the tests that follow.
  fail[1]!(new Error('offline'));
  await expect(second).rejects.toBeDefined();
  clock.mockRestore();
});

// The order goes out at second 1000 and the gateway answers at 1100, so it is held until 1220. At
// 1219 it still waits, though 219 seconds have passed since sending. 1221 is 121 seconds away and
// 900 is 200, so both let it go.
test.each([
  [502, 1221],
  // The phone's clock has been put back.
  [504, 900],
])('a shared order whose gateway answers %d may still be at work, and waits as long', async (status, later) => {
  const clock = jest.spyOn(Date, 'now');
  const at = (second: number) => clock.mockReturnValue(second * 1000);
  look.mockResolvedValue('absent');
  const place = newOrder(true);
  at(1000);
  // Moves the clock while the call is running, so that the time of sending and the time of the
  // answer differ.
  fetchMock.mockImplementationOnce(async () => (at(1100), { ok: false, status, text: async () => '' }));
  await expect(place({ amount: 5 })).rejects.toBeDefined();
  at(1219);
  await expect(place({ amount: 5 })).resolves.toBe('underWay');
  await expect(newOrder(true)({ amount: 5 })).resolves.toBe('underWay');
  at(later);
  expect(fetchMock).toHaveBeenCalledTimes(1);
  await expect(place({ amount: 5 })).resolves.toMatchObject({ arrived: 'sent' });
  // A gateway's answer is no refusal, so the next try looks for the earlier one, with what the
  // survey found before it.
  expect(look).toHaveBeenLastCalledWith({ amount: 5 }, { before: 'what was there', isSilent: false });
  clock.mockRestore();
});
