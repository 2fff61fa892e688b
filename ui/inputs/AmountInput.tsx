import { useState } from 'react';
import { Keyboard, Platform } from 'react-native';
import { amountOf, figureOf, readFigure, showFigure, type AmountForm, type Figure } from './amountText';
import { TextInput, type TextInputProps } from './TextInput';

interface AmountInputProps extends AmountForm, Omit<TextInputProps, 'value' | 'onChangeText' | 'keyboardType'> {
  /** A whole amount, below 0 only with `allowsNegative`; nothing while the field is empty. */
  amount: number | undefined;
  onChangeAmount: (amount: number | undefined) => void;
}

const padWithMinus = Platform.OS === 'ios' ? 'numbers-and-punctuation' : 'numeric';

/** A field for an amount of money, with commas between the thousands and a sign before or after it. */
export function AmountInput({ amount, onChangeAmount, prefix, suffix, allowsNegative, ...others }: AmountInputProps) {
  const form = { prefix, suffix, allowsNegative };
  const [typed, setTyped] = useState<Figure>();
  // What is being typed shows as long as it stands for the owner's amount; some owners count an empty field as 0.
  const figure = typed !== undefined && (amountOf(typed) ?? 0) === (amount ?? 0) ? typed : figureOf(amount);

  const type = (text: string) => {
    const next = readFigure(text, figure, form);
    setTyped(next);
    onChangeAmount(amountOf(next));
  };

  return (
    <TextInput
      placeholder={showFigure('0', form)}
      onSubmitEditing={Keyboard.dismiss}
      {...others}
      keyboardType={allowsNegative ? padWithMinus : 'number-pad'}
      value={showFigure(figure, form)}
      onChangeText={type}
      onBlur={(event) => {
        setTyped(undefined);
        others.onBlur?.(event);
      }}
    />
  );
}
