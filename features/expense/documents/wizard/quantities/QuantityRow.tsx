import { memo } from 'react';
import { Image, StyleSheet, TouchableOpacity, View, type ImageSourcePropType } from 'react-native';
import { tell } from '#/ui/alerts';
import { ImageAssets } from '#/ui/images';
import { AmountInput } from '#/ui/inputs/AmountInput';
import { ProductSummary, type ProductSummaryProps } from '../ProductSummary';
import { wizardStyles } from '../wizardStyles';

interface QuantityRowProps extends ProductSummaryProps {
  documentItemId: number;
  count: number;
  onChange: (documentItemId: number, count: number) => unknown;
}

const most = 9999;

/** Every answer of the server brings all items anew, so the row takes plain values: it is drawn only when they change. */
export const QuantityRow = memo(function QuantityRow({
  documentItemId,
  count,
  onChange,
  ...product
}: QuantityRowProps) {
  const name = product.productName ?? '';

  function enter(next = 0) {
    if (next > most) void tell('10000 이상의 숫자를 입력할 수 없습니다.');
    else onChange(documentItemId, next);
  }

  return (
    <View style={styles.row}>
      <View style={wizardStyles.fill}>
        <ProductSummary {...product} />
      </View>
      <View style={[wizardStyles.box, styles.stepper]}>
        <Step
          name={`${name} 수량 줄이기`}
          icon={ImageAssets.btnMinus}
          onPress={() => count > 0 && onChange(documentItemId, count - 1)}
        />
        <AmountInput
          accessibilityLabel={`${name} 수량`}
          decimals={0}
          amount={count}
          onChangeAmount={enter}
          style={[wizardStyles.text, styles.count]}
        />
        <Step name={`${name} 수량 늘리기`} icon={ImageAssets.btnPlus} onPress={() => enter(count + 1)} />
      </View>
    </View>
  );
});

function Step({ name, icon, onPress }: { name: string; icon: ImageSourcePropType; onPress: () => unknown }) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={name}
      hitSlop={{ top: 8, bottom: 8 }}
      onPress={onPress}
      style={styles.step}
    >
      <Image source={icon} resizeMode="contain" style={styles.icon} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 15,
    borderBottomWidth: 1,
    borderBottomColor: wizardStyles.line.backgroundColor,
  },
  stepper: { width: 100, height: 36, flexDirection: 'row' },
  step: { width: 28, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 18, height: 18 },
  count: { flex: 1, minWidth: 0, padding: 0, fontSize: 14, lineHeight: 18, textAlign: 'center' },
});
