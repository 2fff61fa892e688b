import { keepCaret } from './keepCaret.web';

/** A bar stands for the caret. */
function rewrite(typed: string, shown: string): Promise<string> {
  const field = {
    value: typed.replace('|', ''),
    selectionStart: typed.indexOf('|'),
    setSelectionRange: (caret: number) => (field.selectionStart = caret),
  };
  keepCaret({ target: field } as never);
  field.value = shown;
  return new Promise((resolve) =>
    setTimeout(() => resolve(`${shown.slice(0, field.selectionStart)}|${shown.slice(field.selectionStart)}`)),
  );
}

it.each([
  ['19|23,456 원', '1,923,456 원', '1,9|23,456 원'],
  ['|23,456 원', '23,456 원', '|23,456 원'],
  ['91|,876 원', '91,876 원', '91|,876 원'],
  ['123,4567| 원', '1,234,567 원', '1,234,567| 원'],
  ['1,234 |', '123 원', '123| 원'],
  ['₩ |', '', '|'],
])('after %j has become %j the caret stands at %j', async (typed, shown, expected) => {
  expect(await rewrite(typed, shown)).toBe(expected);
});
