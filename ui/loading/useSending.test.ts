import { act } from '@testing-library/react-native';
import { popScene } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { reportFault } from '#/platform/faults';
import { alerts, renderSceneHook, router } from '#/testing/scene';
import { useSending, type Outcome, type Sending } from './useSending';

jest.mock('#/platform/faults');

type Work = (sending: Sending) => Promise<unknown>;

/** Presses a form's button for each work, one after the other, and tells how each press ended. */
async function pressFor(...works: Work[]): Promise<string[]> {
  const form = await renderSceneHook(useSending);
  const outcomes: Outcome<unknown>[] = [];
  for (const work of works) await act(async () => outcomes.push(await form.current.send(work)));
  expect(form.current.isSending).toBe(false);
  return outcomes.map(({ status }) => status);
}

const stayOpen: Work = async () => {};

it.each<[string, Work, string[]]>([
  ['a success that leaves the form open', stayOpen, ['done', 'done']],
  ['a refusal', () => Promise.reject('refused'), ['failed', 'done']],
  ['a success that closes the scene', async () => popScene(), ['done', 'ignored']],
  ['a failure that closes the scene', () => (popScene(), Promise.reject('offline')), ['failed', 'ignored']],
  ['a failure after the seal', ({ seal }) => (seal(), Promise.reject('no reload')), ['failed', 'ignored']],
])('the press after %s', async (_name, first, outcomes) => {
  expect(await pressFor(first, stayOpen)).toEqual(outcomes);
});

it('never sends again after a programming error, and makes it known', async () => {
  const fault = new TypeError('total of undefined');
  expect(await pressFor(() => Promise.reject(fault), stayOpen)).toEqual(['failed', 'ignored']);
  expect(reportFault).toHaveBeenCalledWith(fault);
  expect(alerts.told()).toEqual([strings.invalidAttempt]);
});

it('ignores a press that comes before the screen is drawn again', async () => {
  const form = await renderSceneHook(useSending);
  const post = jest.fn(async () => {});
  await act(() => Promise.all([form.current.send(post), form.current.send(post)]));
  expect(post).toHaveBeenCalledTimes(1);
});

it('goes on from the failed step while the input is the same, and starts afresh after a success', async () => {
  const calls: string[] = [];
  const save =
    (name: string, isRefused: boolean): Work =>
    async ({ step }) => {
      const id = await step('client', { name }, async () => calls.push(`client ${name}`));
      await step('contact', id, async () => (calls.push(`contact of ${id}`), isRefused && Promise.reject('refused')));
    };
  await pressFor(save('a', true), save('a', true), save('b', false), save('b', false));
  expect(calls).toEqual([
    ...['client a', 'contact of 1', 'contact of 1'],
    ...['client b', 'contact of 4'],
    ...['client b', 'contact of 6'],
  ]);
});

it.each<[string, Work]>([
  ['a success that leaves the form open', stayOpen],
  ['a lost answer', () => Promise.reject('offline')],
])('the scene below hears of the change after %s, once the user leaves', async (_name, work) => {
  const form = await renderSceneHook(() => useSending({ needToUpdate: true }));
  await act(() => form.current.send(work));
  expect(router.refresh).not.toHaveBeenCalled();
  popScene();
  await act(() => new Promise((resolve) => setTimeout(resolve, 5)));
  expect(router.refresh.mock.calls).toEqual([[{ needToUpdate: true }]]);
});

it.each([
  ['403 with a message', { return_code: 403, return_message: '이체 권한이 없습니다.' }, ['이체 권한이 없습니다.']],
  ['a reply that says nothing', {}, [strings.invalidAttempt]],
  ['a code that the screen has asked for', { return_code: 3000, return_message: '4/5' }, []],
  ['a text that the user has read', '거절', []],
])('tells what nobody has told yet: %s', async (_name, reason, told) => {
  expect(await pressFor(() => Promise.reject(reason))).toEqual(['failed']);
  expect(alerts.told()).toEqual(told);
});
