/*
 * Puts a title above an AmountInput and gives the same title to screen readers as its label. The
 * amount is held by the caller, with undefined for an empty field.
 */
import { Text, View } from 'react-native';
import { lightImpact } from '#/platform/haptics';
import { AmountInput } from '#/ui/inputs/AmountInput';
import { formStyles } from '../form/formStyles';

interface TitledAmountInputProps {
  title: string;
  placeholder: string;
  amount: number | undefined;
  onChangeAmount: (amount: number | undefined) => void;
}

/** A question whose answer is a whole number. */
export function TitledAmountInput({ title, onChangeAmount, ...field }: TitledAmountInputProps) {
  // Gives a light haptic tap on each change, then hands the amount on as it came, undefined
  // included.
  const change = (amount: number | undefined) => {
    lightImpact();
    onChangeAmount(amount);
  };
  return (
    <View>
      <Text style={formStyles.title}>{title}</Text>
      <AmountInput
        {...field}
        accessibilityLabel={title}
        onChangeAmount={change}
        selectTextOnFocus={false}
        style={[formStyles.field, formStyles.underline]}
      />
    </View>
  );
}
