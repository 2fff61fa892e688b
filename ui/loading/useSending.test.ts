import { act } from '@testing-library/react-native';
import { popScene } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { reportFault } from '#/platform/faults';
import { alerts, renderSceneHook } from '#/testing/scene';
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
