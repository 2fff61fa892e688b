import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { copyText } from '#/platform/clipboard';
import { WhiteH50Button } from '#/ui/buttons/buttonKit';
import { ImageAssets } from '#/ui/images';
import { spokenName } from '#/ui/spokenNames';
import { wholeAmount } from '#/ui/text/wholeAmount';
import { ErrorLines, Fact, FactBox, StepHeading, StepScroll, StepTotal, TipBox } from '../../frame/stepParts';
import { StepScreen } from '../../frame/StepScreen';
import { taxStepTitle } from '../taxStep';
import { breakdownLine, type TaxBill } from './taxBill';
import { useWithholding } from './useWithholding';

declare module '#/core/scenes' {
  interface SceneProps {
    salaryWithHolding: {
      payrollId: number;
      /** False shows a sample and sends nothing. */
      isReal: boolean;
      processValue: number;
      /** The step's status as the list of runs knows it, which counts until the service has told its own. */
      status: number;
      needToUpdate?: boolean;
    };
  }
}

const penaltyTip = [
  '- 매월 10일전까지 귀속월의 원천세를 신고/납부 해야 합니다.',
  '- 원천징수 의무자가 납부기한까지 납부하지 않거나, 과소납부시',
  '미납 또는 과소납부한 세액에 대해 가산세가 부과됩니다.',
];

/** The withholding tax of a run: the national return, then the local one, then the payment. */
export function SalaryWithHoldingScreen(step: SceneProps['salaryWithHolding']) {
  const { load, isSending, button, mayEdit, editAmounts } = useWithholding(step);
  const bill = load.value;
  return (
    <StepScreen title={taxStepTitle} load={load} isBusy={isSending} button={button}>
      {bill && (
        <StepScroll>
          <StepHeading title={taxStepTitle} period={bill.period} />
          <StepTotal chips={['원천세 납부액']} total={`₩ ${wholeAmount(bill.total)}`} />
          {bill.hasError && <ErrorLines lines={['원천세 신고/납부 중 오류가 발생했습니다.']} />}
          {bill.penalty > 0 && (
            <>
              <ErrorLines lines={[`납부기한을 넘겨, 가산세액(₩${wholeAmount(bill.penalty)})이 부과됩니다.`]} />
              <TipBox title="본트렐 TIP [원천징수 관련 가산세]" lines={penaltyTip} />
            </>
          )}
          <PaymentFacts bill={bill} />
          {mayEdit && <WhiteH50Button text="납부정보(금액/계좌) 수정하기" onPress={editAmounts} />}
        </StepScroll>
      )}
    </StepScreen>
  );
}

function PaymentFacts({ bill }: { bill: TaxBill }) {
  const breakdown = breakdownLine(bill);
  return (
    <FactBox>
      <Fact text="출금구분 : 원천세 납부액" />
      {breakdown !== '' && <Fact text={breakdown} isSmall />}
      {bill.account !== '' && (
        <View style={styles.account}>
          <Fact text={`납부계좌번호 : ${bill.bankName} ${bill.account}`} />
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={spokenName('copy')}
            hitSlop={12}
            onPress={() => void copyText(bill.account)}
          >
            <Image source={ImageAssets.icContentCopy} style={styles.copy} />
          </TouchableOpacity>
        </View>
      )}
      <Fact text={`납부기한 : ${bill.dueDate}`} />
      <Fact text={`원천세 납부 예정일 : ${bill.dueDate}`} />
    </FactBox>
  );
}

const styles = StyleSheet.create({
  account: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  copy: { width: 20, height: 20 },
});
