import { Keyboard } from 'react-native';
import { readAmount, showAmount } from './amountText';
import { keepCaret } from './keepCaret';
import { TextInput, type TextInputProps } from './TextInput';

interface AmountInputProps extends Omit<TextInputProps, 'value' | 'onChange' | 'onChangeText' | 'keyboardType'> {
  /** A whole amount, not below 0; nothing while the field is empty. */
  amount: number | undefined;
  onChangeAmount: (amount: number | undefined) => void;
  prefix?: string;
  suffix?: string;
}

/** A field for an amount of money, with commas between the thousands and a sign before or after it. */
export function AmountInput({ amount, onChangeAmount, prefix, suffix, ...others }: AmountInputProps) {
  const signs = { prefix, suffix };
  return (
    <TextInput
      placeholder={showAmount(0, signs)}
      onSubmitEditing={Keyboard.dismiss}
      {...others}
      keyboardType="number-pad"
      value={showAmount(amount, signs)}
      onChange={keepCaret}
      onChangeText={(typed) => onChangeAmount(readAmount(typed, amount, signs))}
    />
  );
}
