import { Text, View, type TextStyle } from 'react-native';
import { wholeAmount } from '#/ui/text/wholeAmount';

export const getUnitWidth = (fontSize?: number) => (fontSize ? (fontSize / 30) * 2 : 2);

/** A unit stands closer to its number than a blank would put it. */
export function UnitText({ style, unit }: { style?: TextStyle; unit: string }) {
  return (
    <Text style={style}>
      <View style={{ width: getUnitWidth(style?.fontSize), height: 1 }} />
      {unit}
    </Text>
  );
}

export const PriceUnitText = ({ style }: { style?: TextStyle }) => <UnitText style={style} unit="원" />;

/** Whole won, without a sign. */
export function PriceText({ amount, style }: { amount: number; style?: TextStyle }) {
  return (
    <Text style={style}>
      {wholeAmount(Math.abs(amount))}
      <PriceUnitText style={style} />
    </Text>
  );
}
