import { useState, type ComponentProps } from 'react';
import { Keyboard, Platform } from 'react-native';
import { amountOf, figureOf, readFigure, showFigure, type AmountForm, type Figure } from './amountText';
import { TextInput } from './TextInput';

type FieldProps = Omit<ComponentProps<typeof TextInput>, 'value' | 'onChangeText' | 'keyboardType'>;

interface AmountInputProps extends AmountForm, FieldProps {
  /** Whole unless there are `decimals`, below 0 only with `allowsNegative`; nothing while the field is empty. */
  amount: number | undefined;
  onChangeAmount: (amount: number | undefined) => void;
}

const padWithMinus = Platform.OS === 'ios' ? 'numbers-and-punctuation' : 'numeric';

/** The field for every number that the app calculates with: an amount of money, or a count. */
export function AmountInput({
  amount,
  onChangeAmount,
  prefix,
  suffix,
  allowsNegative,
  decimals,
  ...others
}: AmountInputProps) {
  const form = { prefix, suffix, allowsNegative, decimals };
  const [typed, setTyped] = useState<Figure>();
  // What is being typed shows as long as it stands for the owner's amount; some owners count an empty field as 0.
  const isTyped = typed !== undefined && (amountOf(typed, form) ?? 0) === (amount ?? 0);
  const figure = isTyped ? typed : figureOf(amount, form);

  const type = (text: string) => {
    const next = readFigure(text, figure, form);
    if (next === figure) return;
    setTyped(next);
    onChangeAmount(amountOf(next, form));
  };

  const digitPad = decimals ? 'numeric' : 'number-pad';
  return (
    <TextInput
      placeholder={showFigure('0', form)}
      onSubmitEditing={Keyboard.dismiss}
      {...others}
      keyboardType={allowsNegative ? padWithMinus : digitPad}
      value={showFigure(figure, form)}
      onChangeText={type}
      onBlur={(event) => {
        setTyped(undefined);
        others.onBlur?.(event);
      }}
    />
  );
}
