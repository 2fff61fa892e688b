/*
 * Runs signed, module and unsigned calls against a mocked `fetch` and checks how each one settles
 * and what the user reads first. `serverSends` queues a reply, `outcome` awaits the call, confirms
 * its alert and reports both in one object, which the tests compare with `told` or `handedBack`.
 * Alerts and the mock are shared by the tests, so both are emptied before each one. A reply has to
 * be queued before the call that is to receive it.
 */
import { waitFor } from '@testing-library/react-native';
import { popToNative } from 'expo-brownfield';
import { stopAwaitingSignIn } from '#/core/freshStartDue';
import { AuthService } from '#/core/storage/AuthService';
import { strings } from '#/core/texts/strings';
import type { AlertButton } from '#/platform/alert';
import {
  APIHandler,
  fetchDataFromUrlByGet,
  fetchDataFromUrlByPost,
  fetchDataFromUrlByPostForMultipartFile,
} from './fetchers';
import type { ServerReply } from './reply';
import { expenseAPI, request, salesAPI } from './request';

/**
 * Alerts that are still open. A test confirms one through `press`, so it decides when the user has
 * read the text.
 */
const alerts: { message: string; press: () => void }[] = [];
jest.mock('#/platform/alert', () => ({
  showAlert: (_title: string, message: string, [button]: AlertButton[]) =>
    alerts.push({ message, press: () => button?.onPress?.() }),
}));

/**
 * Replies queued here are used up in the order of the calls, one for each.
 */
const fetchMock = jest.fn();
global.fetch = fetchMock;

/** The next reply of the server: a status, and a body as JSON or text. */
function serverSends(body: unknown, status = 200) {
  // A text goes out as it is. That is how `'null'` becomes a reply that parses to null, and how a
  // body can be no JSON at all.
  const text = typeof body === 'string' ? body : JSON.stringify(body);
  const ok = status >= 200 && status < 300;
  fetchMock.mockResolvedValueOnce({
    ok,
    status,
    text: async () => text,
  });
}

/**
 * Gives the promises of a call time to run until it settles or waits for an alert.
 */
const turn = () => new Promise((resolve) => setTimeout(resolve, 5));

/** How a call ends: with what it settles, and which alert the user had to confirm first. */
async function outcome(call: Promise<unknown>) {
  // A key appears only once the call has settled that way, so an empty object means that it is
  // still pending.
  const settled: { resolved?: unknown; rejected?: unknown } = {};
  call.then(
    (value) => (settled.resolved = value),
    (reason) => (settled.rejected = reason),
  );
  await turn();
  const alert = alerts.pop();
  if (alert) {
    // While the alert is open the call must not have settled: the caller learns of a failure only
    // after the user has read it.
    expect(settled).toEqual({});
    alert.press();
    await turn();
  }
  // Without an alert the key is left out, so an expectation that names none also proves that none
  // was shown.
  return { ...settled, ...(alert && { alert: alert.message }) };
}

// `mockReset` also drops unused replies and the lasting rejection that the test without a
// connection sets up.
beforeEach(() => {
  alerts.length = 0;
  fetchMock.mockReset();
  jest.mocked(popToNative).mockClear();
  stopAwaitingSignIn();
});

/**
 * Not among the silent paths, so failures here raise an alert.
 */
const path = '/api/v3/store/anything';
/**
 * The user has read the very text with which the call rejects.
 */
const told = (text: string) => ({ alert: text, rejected: text });
/**
 * The call rejects without an alert, and the caller has to judge what it gets.
 */
const handedBack = (body: unknown) => ({ rejected: body });

// Without expected codes, a reply that has no code is handed back, since `undefined === undefined`
// counts as a match. With `[7]` the list does not include `undefined`, so the same reply ends in
// an alert. An `error` is looked at before the codes, which is why `[1]` does not help there.
test.each<[string, unknown, number | number[] | undefined, object]>([
  ['success without a code', { success: true, data: 1 }, undefined, { resolved: { success: true, data: 1 } }],
  ['code 200', { return_code: 200 }, undefined, { resolved: { return_code: 200 } }],
  ['an error before an expected code', { error: { message: 'No' }, return_code: 1 }, [1], told('No')],
  ['an expected code of a list, even unexplained', { return_code: 401 }, [401], handedBack({ return_code: 401 })],
  [
    'a named code with a message',
    { return_code: 403, return_message: 'x' },
    undefined,
    handedBack({ return_code: 403, return_message: 'x' }),
  ],
  ['no code at all', { data: 1 }, undefined, handedBack({ data: 1 })],
  ['no code at all where codes are expected', { data: 1 }, [7], told(strings.invalidAttempt)],
  ['another code', { return_code: 9, return_message: 'Closed' }, undefined, told('Closed')],
  [
    'a failure of the server itself',
    { return_code: 500, return_message: 'NullPointer' },
    undefined,
    told(strings.invalidAttempt),
  ],
  [
    'oddly typed members',
    { return_code: '9', return_message: 7, error: null },
    undefined,
    told(strings.invalidAttempt),
  ],
  ['nothing to examine', 'null', undefined, handedBack(strings.invalidAttempt)],
])('a signed call ends as told on %s', async (_case, body, okCodes, expected) => {
  serverSends(body);
  expect(await outcome(request(path, 'post', {}, okCodes))).toEqual(expected);
});

test('payroll bases may explain a failure in plain text', async () => {
  const payrollCall = () => request(path, 'get', undefined, undefined, false, false, true);
  serverSends('Bank is closed');
  // The empty list matters: a plain text has no code, and without a list that would count as
  // expected, so the text would be handed back with no alert.
  expect(await outcome(request(path, 'get', undefined, [], false, false, true))).toEqual(told('Bank is closed'));
  serverSends({ return_code: 9, data: 'No balance', return_message: 'x' });
  // Code 9 is not expected here, and a text in `data` goes before `return_message`.
  expect(await outcome(payrollCall())).toEqual(told('No balance'));
});

// The same code 9 resolves in the sales module and fails in the expense module. An `error` fails
// in the sales module too, with `errorMessage` standing in when there is no `message`.
test('the modules judge business codes differently', async () => {
  const refused = { return_code: 9, return_message: 'Closed' };
  serverSends(refused);
  expect(await outcome(salesAPI(path, 'get'))).toEqual({ resolved: refused });
  serverSends(refused);
  expect(await outcome(expenseAPI(path, 'get'))).toEqual(told('Closed'));
  serverSends('<p>document</p>');
  // The raw result is handed over before anything looks for an envelope, so a document passes as a
  // plain text.
  expect(await outcome(expenseAPI(path, 'get', undefined, true))).toEqual({ resolved: '<p>document</p>' });
  serverSends({ error: { errorMessage: 'Used up' } });
  expect(await outcome(salesAPI(path, 'get'))).toEqual(told('Used up'));
});

// A call is silent either by its path, as the first one is, or by the `silent` argument, as the
// second is. Neither may lead the user out of the app.
test('an expired sign-in ends once the user has confirmed it, and never for a silent call', async () => {
  serverSends('', 403);
  expect(await outcome(request('/api/v3/user/getProfile', 'get'))).toEqual(handedBack(strings.invalidToken));
  serverSends('', 403);
  expect(await outcome(request(path, 'get', undefined, [], true))).toEqual(handedBack(strings.invalidToken));
  expect(popToNative).not.toHaveBeenCalled();

  serverSends('', 403);
  expect(await outcome(request(path, 'get'))).toEqual(told(strings.invalidToken));
  // Leaving may follow some time after the call has rejected, hence the wait.
  await waitFor(() => expect(popToNative).toHaveBeenCalledWith(false));
  expect(await AuthService.getInstance().getItem('finishShared')).toBe('{"action":"expiredToken","scene":"splash"}');
});

test.each([
  ['signed', () => request(path, 'get')],
  ['unsigned', APIHandler(fetchDataFromUrlByGet, path)],
])('a late answer to the %s call of an expired sign-in does not end the next one', async (_kind, call) => {
  // The call leaves with the token `expired`, and `new` is stored before its 403 arrives. The two
  // differ, so the answer says nothing about the present sign-in.
  const storage = AuthService.getInstance();
  await storage.setToken('expired');
  fetchMock.mockImplementationOnce(async () => {
    await storage.setToken('new');
    return { ok: false, status: 403, text: async () => '' };
  });
  // Only the text about the expired sign-in is ruled out; another alert may appear.
  expect((await outcome(call())).alert).not.toBe(strings.invalidToken);
  expect(popToNative).not.toHaveBeenCalled();
});

test('one press that answers several calls ends the sign-in once', async () => {
  serverSends('', 403);
  serverSends('', 403);
  const calls = [request(path, 'get'), request(path, 'get')];
  await turn();
  // `splice(0)` empties the list and both alerts are confirmed in the same turn, before either
  // call can go on.
  for (const { press } of alerts.splice(0)) press();
  expect(await Promise.allSettled(calls)).toHaveLength(2);
  await waitFor(() => expect(popToNative).toHaveBeenCalled());
  // A second departure would come late, so the count is taken only after another turn.
  await turn();
  expect(popToNative).toHaveBeenCalledTimes(1);
});

// The rejection is a lasting one and meets both calls that are sent. The empty path is turned down
// before `fetch`, so the count stays at two.
test('no connection, and calls that cannot be sent', async () => {
  // Each platform has an error of its own for this.
  fetchMock.mockRejectedValue(new Error('fetch failed: -1009'));
  expect(await outcome(request(path, 'get'))).toEqual(told(strings.checkYourNetwork));
  expect(await outcome(APIHandler(fetchDataFromUrlByGet, path)())).toEqual(told(strings.checkYourNetwork));
  expect(await outcome(request('', 'get'))).toEqual(handedBack(strings.invalidAttempt));
  expect(fetchMock).toHaveBeenCalledTimes(2);
});

test('queries and bodies go out as the back end reads them', async () => {
  serverSends({ success: true });
  await request('api/v3/x?a=1', 'get', { keyword: null, page: 2, nothing: undefined, ids: [3] });
  // The path gets its missing slash, and the parameters join the query already there. Null becomes
  // an empty value, undefined is left out, and a list is written with its indexes.
  expect(fetchMock.mock.lastCall[0]).toMatch(/\/dev\/main\/api\/v3\/x\?a=1&keyword=&page=2&ids%5B0%5D=3$/);
  expect(fetchMock.mock.lastCall[1].headers['Content-Type']).toBe('application/json;charset=UTF-8');
  serverSends({ success: true });
  await request('/x', 'delete', { id: 3 });
  expect(fetchMock.mock.lastCall[1]).toMatchObject({ method: 'DELETE', body: '{"id":3}' });
});

// Unlike a signed call, `success: true` without a code does not resolve here. Code 1312 is handed
// back only when a message comes with it; without one the user gets the general text.
test.each<[string, ServerReply | string, number, object]>([
  ['a message that is no text', '{"return_code":9,"return_message":{"ko":"x"}}', 200, told(strings.invalidAttempt)],
  ['code 200 alone counts', { return_code: 200 }, 200, { resolved: { return_code: 200 } }],
  ['success without a code', { success: true }, 200, handedBack({ success: true })],
  [
    'a named code with a message',
    { return_code: 1312, return_message: 'Wrong' },
    200,
    handedBack({ return_code: 1312, return_message: 'Wrong' }),
  ],
  ['a named code without one', { return_code: 1312 }, 200, told(strings.invalidAttempt)],
  [
    'another code, whatever its error says',
    { return_code: 400, return_message: 'Full', error: { message: 'x' } },
    200,
    told('Full'),
  ],
  ['a failing server', {}, 502, told(strings.invalidAttempt)],
  ['nothing to examine', 'null', 200, handedBack(strings.invalidAttempt)],
])('an unsigned call ends as told on %s', async (_case, body, status, expected) => {
  serverSends(body, status);
  expect(await outcome(APIHandler<object>(fetchDataFromUrlByPost, path)({}))).toEqual(expected);
});

// A multipart content type has to name the boundary between the parts, which only the platform
// knows once it has encoded the form.
test('a form goes out untouched, and leaves its content type to the platform', async () => {
  const form = new FormData();
  serverSends({ return_code: 200 });
  await APIHandler<FormData>(fetchDataFromUrlByPostForMultipartFile, path)(form);
  const [, { body, headers }] = fetchMock.mock.lastCall;
  expect(body).toBe(form);
  expect(headers).not.toHaveProperty('Content-Type');
});

// The bare path is listed as silent. With the suffix `7` it is another path, which is not listed,
// so the same failure raises an alert.
test('the suffix of a path belongs to it when silent paths are looked up', async () => {
  const banner = APIHandler(fetchDataFromUrlByGet, '/api/v3/banner/');
  serverSends({}, 500);
  expect(await outcome(banner())).toEqual(handedBack(strings.invalidAttempt));
  serverSends({}, 500);
  expect(await outcome(banner(undefined, '7'))).toEqual(told(strings.invalidAttempt));
});

// The second sign-in is stored while the first call is under way. A mixture such as `a2` or `b1`
// would mean that token and user id were read at different moments.
test('calls in flight keep the credentials they started with', async () => {
  const storage = AuthService.getInstance();
  const service = APIHandler<object>(fetchDataFromUrlByPost, path);
  await Promise.all([storage.setToken('a'), storage.setUserId('1')]);
  serverSends({ return_code: 200 });
  const first = service({});
  const second = Promise.all([storage.setToken('b'), storage.setUserId('2')]).then(() => {
    serverSends({ return_code: 200 });
    return service({});
  });
  await Promise.all([first, second]);
  const sent = fetchMock.mock.calls.map(([, { headers }]) => headers['access-token'] + headers.user_id);
  expect(sent).toEqual(['a1', 'b2']);
});
