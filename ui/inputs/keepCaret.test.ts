/*
 * Runs the browser's `keepCaret` on a plain object that has just the members it reads and calls.
 */
import { keepCaret } from './keepCaret.web';

/** A bar stands for the caret. */
function rewrite(typed: string, shown: string): Promise<string> {
  const field = {
    value: typed.replace('|', ''),
    inputMode: /\d/.test(typed) ? 'numeric' : '',
    selectionStart: typed.indexOf('|'),
    setSelectionRange: (caret: number) => (field.selectionStart = caret),
  };
  // The typed text and caret are read during this call, and the shown text in a microtask after
  // it. So the value has to change right behind the call, as when the app rewrites the field.
  keepCaret({ target: field } as never);
  field.value = shown;
  // A timer fires after the waiting microtasks, so the caret has been put back by then.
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
  ['2|0,030 원', '20,030 원', '2|0,030 원'],
  ['1234.|', '1,234. 원', '1,234.| 원'],
  ['30|-23-45678', '302-34-5678', '30|2-34-5678'],
  ['309|1-23-45678', '309-12-34567', '309|-12-34567'],
  ['한빛 |카페', '한빛카페', '한빛|카페'],
])('after %j has become %j the caret stands at %j', async (typed, shown, expected) => {
  expect(await rewrite(typed, shown)).toBe(expected);
});
