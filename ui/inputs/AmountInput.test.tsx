/*
 * Drives `AmountInput` as an owner would: a small component keeps the amount in state and passes
 * it back, so each edit goes from the text to a figure, to the owner's amount and to the shown
 * text again. The first tables send whole texts and compare what shows while typing, what the
 * owner holds and what is left after blur. The last table works key by key from a caret, because
 * there the place of each key depends on where the previous rewrite left the caret.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AmountInput } from './AmountInput';
import type { AmountForm } from './amountText';

/**
 * The sign starts with a space, so deleting once from the end of "1,234 원" reports "1,234 ". That
 * is the shown text less its last character, which the field takes as a wish to delete the 4.
 */
const won = { suffix: ' 원' };

function renderField(first: number | undefined, form: AmountForm) {
  const held = jest.fn();
  function Field() {
    const [amount, setAmount] = useState(first);
    // Runs at each render, so the mock's last call holds the owner's current amount, also when
    // that is undefined.
    held(amount);
    return <AmountInput {...form} amount={amount} onChangeAmount={setAmount} accessibilityLabel="field" />;
  }
  render(<Field />);
  const field = () => screen.getByLabelText('field');
  // These are functions because the field is drawn anew after each edit; a value read once would
  // go stale.
  return { field, shown: () => field().props.value as string, held: () => held.mock.lastCall[0] as number | undefined };
}

/** Each edit is the whole text as the field reports it. Gives what is shown and what the owner holds, then what stays. */
function edit(first: number | undefined, edits: string[], form: AmountForm = won) {
  const { field, shown, held } = renderField(first, form);
  for (const text of edits) fireEvent.changeText(field(), text);
  const whileTyping = shown();
  fireEvent(field(), 'blur');
  return [whileTyping, held(), shown()];
}

// Columns: the case, the first amount, the edits, the text while typing, the amount held, and the
// text after blur where it differs. "0,030 원" is kept as the figure "0030" and shows as typed,
// while the owner gets 30; blur drops the typed figure, and "30 원" is drawn from the amount. In
// "12.000 원" the point has three digits behind it at last, so it counts as a thousands sign and 12
// becomes 12000.
it.each<[string, number | undefined, string[], string, number | undefined, string?]>([
  ['a digit typed at the end', 1234, ['1,2345 원'], '12,345 원', 12345],
  ['a digit typed behind the sign', 1234, ['1,234 원5'], '12,345 원', 12345],
  ['the sign deleted from the end', 1234, ['1,234 '], '123 원', 123],
  ['the last digit deleted', 1, ['1 '], '', undefined],
  ['a digit deleted within', 1234, ['1,34 원'], '134 원', 134],
  ['the first digit deleted', 10030, ['0,030 원'], '0,030 원', 30, '30 원'],
  ['the first digit of a round sum deleted', 2_000_000, [',000,000 원'], '000,000 원', 0, '0 원'],
  ['the amount that stands there, pasted over it', 11_000, ['11,000', '11000', '11,000원'], '11,000 원', 11_000],
  ['a pasted amount with cents', undefined, ['1,234.00'], '1,234.00 원', 1234, '1,234 원'],
  ['a pasted amount with points between thousands', undefined, ['1.234.567'], '1,234,567 원', 1234567],
  ['the same with cents', undefined, ['1.234,56 €'], '1,234 원', 1234],
  ['a pasted result of a division', undefined, ['33333.333'], '33,333.333 원', 33333, '33,333 원'],
  ['a point typed between thousands', 12, ['12. 원', '12.0 원', '12.00 원', '12.000 원'], '12,000 원', 12000],
  ['a second one', 1200, ['1,200. 원', '1,200.0 원', '1,200.00 원', '1,200.000 원'], '1,200,000 원', 1_200_000],
  ['a change of a stored fraction', 1000.125, ['1,0001 원'], '10,001 원', 10001],
  ['a minus where none belongs', 7, ['-500'], '7 원', 7],
  ['a digit deleted from a stored minus', -500, ['-500 '], '-50 원', -50],
  ['letters', undefined, ['12a'], '12 원', 12],
  ['more digits than a number holds', 7, ['12345678901234567'], '7 원', 7],
])('takes %s', (_case, first, edits, shown, amount, left = shown) => {
  expect(edit(first, edits)).toEqual([shown, amount, left]);
});

// A lone minus has no digit, so it shows without the suffix and stands for no amount. It stays
// while typing because an undefined amount matches an undefined one, and blur clears it.
it('takes a minus where amounts have no lower limit', () => {
  const form = { ...won, allowsNegative: true };
  expect(edit(undefined, ['-'], form)).toEqual(['-', undefined, '']);
  expect(edit(undefined, ['-', '-5', '-5000 원'], form)).toEqual(['-5,000 원', -5000, '-5,000 원']);
});

// With 2 decimals "1,505" is cut to "1,50" and keeps its comma until blur shows 1.5. With 0
// decimals "2.5" may stand while it is typed, but the owner gets 2. "000" has to survive as text,
// or the 2 put before it would give 2 and not 2000.
it.each<[number, number, string[], string, number | undefined, string?]>([
  [2, 1, ['1.', '1.0', '1.05', '1.055'], '1.05', 1.05],
  [2, 1, ['1,', '1,5', '1,505'], '1,50', 1.5, '1.5'],
  [2, 1, ['1.5.'], '1.5', 1.5],
  [0, 7, ['2.', '2.5'], '2.5', 2, '2'],
  [0, 1000, ['000', '2000'], '2000', 2000],
])('a count with %i decimals, first %d, takes %j', (decimals, first, edits, shown, amount, left = shown) => {
  expect(edit(first, edits, { decimals })).toEqual([shown, amount, left]);
});

/** Where the caret of a phone's field goes when the app puts a text of another length in place of the typed one. */
const rewrites = {
  // In proportion.
  android: (caret: number, typed: number, shown: number) => Math.trunc((caret / typed) * shown),
  // As far from the end as before.
  ios: (caret: number, typed: number, shown: number) => Math.max(0, caret + shown - typed),
};

// Runs the same keys under both ways of moving the caret, so the amount must come out right
// whichever one the system uses.
describe.each(Object.entries(rewrites))('on %s', (_system, moveCaret) => {
  /** The bar stands for the caret, and "<" for a press of the key that deletes. */
  it.each<[string, number, string, AmountForm?]>([
    ['10,030| 원', 10320, '<<<320'],
    ['9,123|,456 원', 9_178_456, '<<78'],
    ['1|,000,000 원', 2_000_000, '<2'],
    ['1,234 원|', 1256, '<<56'],
    ['3|', 6, '<6', { decimals: 0 }],
  ])('%s becomes %i by the keys %s', (start, amount, keys, form = won) => {
    const { field, shown, held } = renderField(Number(start.replace(/\D/g, '')), form);
    let caret = start.indexOf('|');
    for (const key of keys) {
      // A deletion takes the character before the caret, so a row must not press "<" with the
      // caret at 0.
      const kept = key === '<' ? shown().slice(0, caret - 1) : shown().slice(0, caret) + key;
      const text = kept + shown().slice(caret);
      // A new mock for each key, so that a call made for an earlier key is not taken for this one.
      const setSelection = jest.fn();
      act(() => {
        const selection = { start: kept.length, end: kept.length };
        // The change event comes first, since it records the typed text and caret that the
        // rewritten text is compared with. The outer `act` draws the result of both events before
        // the caret is read.
        fireEvent(field(), 'change', { target: { setSelection }, nativeEvent: { text, selection } });
        fireEvent.changeText(field(), text);
      });
      // A caret set by the field wins; otherwise the system's rule applies. In "1,234 원|" the
      // first "<" gives "123 원" with the caret set to 3, the second gives "12 원" with it at 2, and
      // 5 and 6 then make 1256.
      caret = setSelection.mock.lastCall?.[0] ?? moveCaret(kept.length, text.length, shown().length);
    }
    expect(held()).toBe(amount);
  });
});
