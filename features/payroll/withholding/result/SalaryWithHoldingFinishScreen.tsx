/*
 * Shows what was filed for a payroll run: its period, the total, whether it is paid, and how each
 * tax is to be paid. A single load reads the run's header and the filing together, and its result
 * is handed down to small components that keep no state. Until it arrives there are only a heading
 * without a period and the button; a failed load adds a way to retry. Sums and sentences come from
 * filedTaxes, so only the layout is decided here.
 */
import { StyleSheet, Text, View } from 'react-native';
import { getTaxPaymentWaiting, type TaxPaymentResult } from '#/api/clients/payrollTax';
import { getCommonPayrollInfo } from '#/api/clients/payrollTransfer';
import { useOwnScene } from '#/core/ownScene';
import type { SceneProps } from '#/core/scenes';
import { recordsOf, required, textOf } from '#/core/serverValues';
import { BottomButton } from '#/ui/buttons/BottomButton';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { Screen } from '#/ui/layout/Screen';
import { useLoad } from '#/ui/loading/useLoad';
import { wholeAmount } from '#/ui/text/wholeAmount';
import { Palette, Typography } from '#/ui/theme';
import { Chip } from '../../frame/Chip';
import { tones } from '../../frame/payrollColors';
import { runHasChanged } from '../../frame/stepEnd';
import { Fact, FactBox, StepHeading, StepScroll, StepTotal } from '../../frame/stepParts';
import { taxStepTitle } from '../taxStep';
import { filedTotal, paymentLines, summaryText } from './filedTaxes';

/**
 * Declaration merging adds the scene to the shared SceneProps, from which the component takes the
 * type of its props.
 */
declare module '#/core/scenes' {
  interface SceneProps {
    salaryWithHoldingFinish: { payrollId: number };
  }
}

/**
 * Both requests start at once, and if one fails the whole load fails, so amounts are never shown
 * without their period. The list passes through recordsOf before it replaces the one in the
 * response, because the total, the summary and the rows all iterate over it. A missing response
 * spreads to nothing, which leaves a result without a status.
 */
async function loadFiling(payrollId: number) {
  const [header, { response }] = await Promise.all([getCommonPayrollInfo(payrollId), getTaxPaymentWaiting(payrollId)]);
  const taxPaymentSummaries = recordsOf(response?.taxPaymentSummaries);
  return { period: required(header.response), result: { ...response, taxPaymentSummaries } };
}

/** What was filed for a run, and whether it is paid. Nothing is claimed before it has been read. */
export function SalaryWithHoldingFinishScreen({ payrollId }: SceneProps['salaryWithHoldingFinish']) {
  const { value: filing, isLoading, hasFailed, reload } = useLoad(() => loadFiling(payrollId));
  const scene = useOwnScene();
  // Shared by the header and the bottom button. It hands over runHasChanged in either case, even
  // when the filing could not be read.
  const close = () => scene.close(runHasChanged);
  return (
    <Screen header={<CloseTitleHeader title={taxStepTitle} backAction={close} />} isBusy={isLoading}>
      <StepScroll>
        <StepHeading title={taxStepTitle} period={filing?.period} />
        {hasFailed && <LoadFailed onRetry={reload} />}
        {filing && (
          <>
            <StepTotal
              chips={['원천세 납부액']}
              total={`₩ ${wholeAmount(filedTotal(filing.result.taxPaymentSummaries))}`}
            />
            <PaymentStatus isPaid={filing.result.taxPaymentStatus === 1} />
            <FilingFacts {...filing.result} />
          </>
        )}
      </StepScroll>
      <BottomButton text="확인" onPress={close} />
    </Screen>
  );
}

/**
 * Only a status of exactly 1 arrives here as paid; a missing one reads as filed and waiting for
 * payment. Both states are green, so the wording alone tells them apart.
 */
function PaymentStatus({ isPaid }: { isPaid: boolean }) {
  return (
    <View style={styles.status}>
      <Chip tone="green" text={isPaid ? '신고/납부완료' : '신고완료/납부대기'} />
      <Text style={styles.statusText}>
        {isPaid ? '원천세 신고 및 납부가 완료되었습니다.' : '원천시 신고완료 및 납부대기 상태입니다.'}
      </Text>
    </View>
  );
}

/**
 * The summary line is left out only for an empty list, as entries without amounts still give '()'.
 * Each entry gets a block of its own, and all blocks share the one payment date of the filing.
 */
function FilingFacts({ taxPaymentSummaries: entries, withholdingTaxReceiptDate, taxPaymentDate }: TaxPaymentResult) {
  const summary = summaryText(entries);
  return (
    <FactBox>
      <View style={styles.content}>
        <Fact text="신고내용 : " />
        <View style={styles.taxes}>
          <Fact text="국세(소득세) / 지방세(지방소득세)" />
          {summary !== '' && <Fact text={summary} isSmall />}
        </View>
      </View>
      <Fact text={`신고일시 : ${textOf(withholdingTaxReceiptDate)}`} />
      <Fact text="신고기관 : 국세청 홈택스" />
      {entries.map((entry, place) => (
        <View key={place} style={styles.entry}>
          {paymentLines(entry, taxPaymentDate).map((line, index) => (
            <Fact key={index} text={line} />
          ))}
        </View>
      ))}
    </FactBox>
  );
}

const styles = StyleSheet.create({
  status: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  statusText: { ...Typography.caption1, flex: 1, color: tones.green.color },
  content: { flexDirection: 'row' },
  taxes: { flex: 1 },
  entry: { gap: 8, paddingTop: 8, borderTopWidth: 1, borderTopColor: Palette.whiteGrey },
});
