import { act } from '@testing-library/react-native';

/** The next call of a mocked operation waits until the function that this gives is called with its answer. */
export function hold(operation: unknown) {
  let answer: (reply: unknown) => void = () => {};
  (operation as jest.Mock).mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  return (reply: unknown) => act(async () => answer(reply));
}
