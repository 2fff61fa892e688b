import { StyleSheet, Text, View } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { BottomButton } from '#/ui/buttons/BottomButton';
import { AmountInput } from '#/ui/inputs/AmountInput';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { FormScreen } from '#/ui/layout/FormScreen';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { wholeAmount } from '#/ui/text/wholeAmount';
import { Palette, Typography } from '#/ui/theme';
import { tones } from '../../frame/payrollColors';
import { StepHeading, stepMargins } from '../../frame/stepParts';
import { nationalTaxes, taxNames } from '../taxKinds';
import { taxStepTitle } from '../taxStep';
import { useTaxCorrection } from './useTaxCorrection';

declare module '#/core/scenes' {
  interface SceneProps {
    /** `dDate` is the day on which the tax is due, YYYY-MM-DD. */
    salaryWithHoldingModify: { payrollId: number; dDate: string };
  }
}

/** The owner corrects the taxes of a run before they are filed. */
export function SalaryWithHoldingModifyScreen(run: SceneProps['salaryWithHoldingModify']) {
  const { correction, isBusy, hasFailed, reload, changeAmount, save } = useTaxCorrection(run);
  return (
    <FormScreen
      header={<CloseTitleHeader title={taxStepTitle} />}
      footer={<BottomButton text="저장" onPress={save} />}
      isBusy={isBusy}
      contentStyle={stepMargins}
    >
      <StepHeading title="납부정보 수정" />
      {hasFailed && <LoadFailed onRetry={reload} />}
      {correction &&
        nationalTaxes.map((tax, index) => (
          <TaxField
            key={tax}
            caption={`${index + 1}. 납부할 ${taxNames[tax]} 금액을 입력하세요.`}
            amount={correction.amounts[tax]}
            penalty={correction.penalties[tax]}
            onChangeAmount={(amount) => changeAmount(tax, amount)}
          />
        ))}
    </FormScreen>
  );
}

interface TaxFieldProps {
  caption: string;
  amount: number;
  penalty: number;
  onChangeAmount: (amount: number | undefined) => void;
}

function TaxField({ caption, amount, penalty, onChangeAmount }: TaxFieldProps) {
  return (
    <View style={styles.tax}>
      <Text style={styles.caption}>{caption}</Text>
      <AmountInput
        accessibilityLabel={caption}
        prefix="₩ "
        amount={amount || undefined}
        onChangeAmount={onChangeAmount}
        style={styles.field}
      />
      {penalty > 0 && <Text style={styles.penalty}>{`+ 가산세액 : ₩${wholeAmount(penalty)}`}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  tax: { marginTop: 28 },
  caption: { ...Typography.subtitle3, color: Palette.dark },
  field: {
    ...Typography['font-20'],
    height: 48,
    borderBottomWidth: 2,
    borderBottomColor: Palette.deepSkyBlue,
    color: Palette.black,
  },
  penalty: { ...Typography.caption1, marginTop: 6, color: tones.red.color },
});
