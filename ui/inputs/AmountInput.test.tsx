import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AmountInput } from './AmountInput';

/** Each edit is the whole text as the field reports it. Gives what is shown and what the owner holds, then what stays. */
function edit(first: number | undefined, edits: string[], allowsNegative = false) {
  const held = jest.fn();
  function Field() {
    const [amount, setAmount] = useState(first);
    held(amount);
    return <AmountInput amount={amount} onChangeAmount={setAmount} suffix=" 원" allowsNegative={allowsNegative} />;
  }
  render(<Field />);
  const field = () => screen.getByPlaceholderText('0 원');
  for (const text of edits) fireEvent.changeText(field(), text);
  const shown = field().props.value as string;
  fireEvent(field(), 'blur');
  return [shown, held.mock.lastCall[0] as number | undefined, field().props.value as string];
}

it.each<[string, number | undefined, string[], string, number | undefined, string?]>([
  ['a digit typed at the end', 1234, ['1,2345 원'], '12,345 원', 12345],
  ['a digit typed behind the sign', 1234, ['1,234 원5'], '12,345 원', 12345],
  ['the sign deleted from the end', 1234, ['1,234 '], '123 원', 123],
  ['the last digit deleted', 1, ['1 '], '', undefined],
  ['a digit deleted within', 1234, ['1,34 원'], '134 원', 134],
  ['the first digit deleted', 10030, ['0,030 원'], '0,030 원', 30, '30 원'],
  ['the first digit of a round sum deleted', 2_000_000, [',000,000 원'], '000,000 원', 0, '0 원'],
  ['a pasted amount with cents', undefined, ['1,234.00'], '1,234.00 원', 1234, '1,234 원'],
  ['a pasted amount with points between thousands', undefined, ['1.234.567'], '1,234,567 원', 1234567],
  ['a minus where none belongs', 7, ['-500'], '7 원', 7],
  ['letters', undefined, ['12a'], '12 원', 12],
  ['more digits than a number holds', 7, ['12345678901234567'], '7 원', 7],
])('takes %s', (_case, first, edits, shown, amount, left = shown) => {
  expect(edit(first, edits)).toEqual([shown, amount, left]);
});

it('takes a minus where amounts have no lower limit', () => {
  expect(edit(undefined, ['-'], true)).toEqual(['-', undefined, '']);
  expect(edit(undefined, ['-', '-5', '-5000 원'], true)).toEqual(['-5,000 원', -5000, '-5,000 원']);
});
