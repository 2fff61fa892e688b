import { act, render, renderHook, screen } from '@testing-library/react-native';
import { strings } from '#/core/texts/strings';
import { AppLayers } from '#/ui/layers/AppLayers';
import { LoadingOverlay } from './LoadingOverlay';
import { useLoad } from './useLoad';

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
  const fail = (index: number) => act(async () => waiting[index]!.reject('refused'));
  return { request, answer, fail };
}

it('counts only the newest reply and remembers a failed load', async () => {
  const server = createServer();
  const { result, rerender } = renderHook(({ month }: { month: number }) => useLoad(server.request, month), {
    initialProps: { month: 5 },
  });
  rerender({ month: 6 });
  await server.answer(1, 'June');
  await server.answer(0, 'May');
  expect(result.current).toMatchObject({ value: 'June', isLoaded: true });

  rerender({ month: 7 });
  expect(result.current).toMatchObject({ value: 'June', isLoaded: false, isLoading: true });
  await server.fail(2);
  expect(result.current).toMatchObject({ value: 'June', isLoaded: false, hasFailed: true });

  let again: Promise<string | undefined> | undefined;
  act(() => {
    again = result.current.reload();
  });
  await server.answer(3, 'July');
  expect(await again).toBe('July');
  expect(result.current).toMatchObject({ value: 'July', isLoaded: true, hasFailed: false });
});
