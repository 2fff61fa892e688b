import { StyleSheet, Text, View } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { FormScreen } from '#/ui/layout/FormScreen';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { wholeAmount } from '#/ui/text/wholeAmount';
import { formStyles } from '../../../partners/form/formStyles';
import { priceLine } from '../rowTexts';
import { StepButtons } from '../StepButtons';
import { WizardHeader } from '../WizardHeader';
import { wizardStyles } from '../wizardStyles';
import { QuantityRow } from './QuantityRow';
import { useQuantities } from './useQuantities';

/** The fourth step: how many of each. Every change is saved at once, and the server works out the totals. */
export function TaxBillFourthProcessScreen(properties: SceneProps['taxBillFourthProcess']) {
  const { title, saved, countOf, change, isReading, hasFailed, read, canGoOn, goOn } = useQuantities(properties);
  return (
    <FormScreen
      header={<WizardHeader title={`${title}_상품/품목 수량선택`} />}
      footer={<StepButtons canGoOn={canGoOn} onNext={goOn} />}
      isBusy={isReading}
      isRigid
    >
      <Text style={formStyles.title}>3. 상품/품목의 수량을 선택해주세요.</Text>
      {saved?.documentItems.map((item) => (
        <QuantityRow
          key={item.documentItemId}
          documentItemId={item.documentItemId}
          productName={item.productName}
          productImage={item.productImage}
          details={priceLine(item.unitPrice, item)}
          count={countOf(item)}
          onChange={change}
        />
      ))}
      {hasFailed && <LoadFailed onRetry={read} />}
      <View style={styles.totals}>
        <Total label="공급가액" amount={saved?.totalSupplyAmount} />
        <Total label="부가세(10%)" amount={saved?.totalTaxAmount} />
        <Total label="총합계" amount={saved?.totalAmount} isBold />
      </View>
    </FormScreen>
  );
}

function Total({ label, amount, isBold }: { label: string; amount: number | undefined; isBold?: boolean }) {
  const style = isBold ? wizardStyles.name : wizardStyles.text;
  return (
    <View accessible style={styles.total}>
      <Text style={style}>{label}</Text>
      <Text style={style}>{`₩${wholeAmount(amount)}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  totals: { alignSelf: 'flex-end', minWidth: 220, gap: 8, marginTop: 20 },
  total: { flexDirection: 'row', justifyContent: 'space-between', gap: 20 },
});
