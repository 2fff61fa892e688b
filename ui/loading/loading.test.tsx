import { act, render, renderHook, screen } from '@testing-library/react-native';
import { strings } from '#/core/texts/strings';
import { reportFault } from '#/platform/faults';
import { AppLayers } from '#/ui/layers/AppLayers';
import { LoadingOverlay } from './LoadingOverlay';
import { useLoad } from './useLoad';

jest.mock('#/platform/faults');

it('shows one veil until the last that asked for it is done', () => {
  const app = (first: boolean, second: boolean) => (
    <AppLayers>
      <LoadingOverlay visible={first} textContent="동기화 중" />
      <LoadingOverlay visible={second} />
    </AppLayers>
  );
  const veils = () => screen.queryAllByRole('progressbar').map((veil) => veil.props.accessibilityLabel as string);
  render(app(true, true));
  expect(veils()).toEqual(['동기화 중']);
  screen.rerender(app(false, true));
  expect(veils()).toEqual([strings.waitASecond]);
  screen.rerender(app(false, false));
  expect(veils()).toEqual([]);
});

/** Requests that are answered by hand, in any order. */
function createServer() {
  const waiting: { resolve(value: string): void; reject(reason: unknown): void }[] = [];
  const request = () => new Promise<string>((resolve, reject) => waiting.push({ resolve, reject }));
  const answer = (index: number, value: string) => act(async () => waiting[index]!.resolve(value));
  const fail = (index: number, reason: unknown = 'refused') => act(async () => waiting[index]!.reject(reason));
  return { request, answer, fail, asked: () => waiting.length };
}

it('counts only the newest reply and remembers a failed load', async () => {
  const server = createServer();
  const { result, rerender } = renderHook(({ month }: { month: number }) => useLoad(server.request, [month]), {
    initialProps: { month: 5 },
  });
  rerender({ month: 6 });
  await server.answer(1, 'June');
  await server.answer(0, 'May');
  expect(result.current).toMatchObject({ value: 'June', isLoaded: true });

  rerender({ month: 7 });
  expect(result.current).toMatchObject({ value: undefined, isLoaded: false, isLoading: true });
  await server.fail(2);
  expect(result.current).toMatchObject({ value: undefined, isLoaded: false, hasFailed: true, reason: 'refused' });

  let again: Promise<string | undefined> | undefined;
  act(() => {
    again = result.current.reload();
  });
  await server.answer(3, 'July');
  expect(await again).toBe('July');
  expect(result.current).toMatchObject({ value: 'July', isLoaded: true, hasFailed: false });
});

it('keeps what the user has changed over a reply that was asked for before', async () => {
  const server = createServer();
  const { result } = renderHook(() => useLoad(server.request));
  await server.answer(0, 'stored');
  act(() => result.current.refresh());
  act(() => result.current.setValue((value) => `${value} and changed`));
  await server.answer(1, 'stored');
  expect(result.current).toMatchObject({ value: 'stored and changed', isLoaded: true, isRefreshing: false });
});

it('acts only on a loaded value, loads again in place of acting, and reports a programming error', async () => {
  const server = createServer();
  const { result } = renderHook(() => useLoad(server.request));
  const pay = jest.fn();
  const press = () => act(() => void result.current.whenLoaded(pay));
  press();
  const fault = new TypeError('sum of undefined');
  await server.fail(0, fault);
  expect(jest.mocked(reportFault).mock.calls).toEqual([[fault]]);
  press();
  press();
  await server.answer(1, 'wages');
  expect([server.asked(), pay.mock.calls]).toEqual([2, []]);
  press();
  expect(pay.mock.calls).toEqual([['wages']]);
});
