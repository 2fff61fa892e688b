/*
 * Shows one run's wage transfers: a header with the total, the planned date and a count line, then
 * a row for each person. useStepLoad receives both the server load and the sample, and its result
 * feeds the list, while StepScreen gets the load itself.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { wholeAmount } from '#/ui/text/wholeAmount';
import { transferCountLine } from '../frame/payTexts';
import { Fact, FactBox, StepHeading, StepTotal } from '../frame/stepParts';
import { StepScreen } from '../frame/StepScreen';
import { PAYROLL_STEP_VALUE } from '../runs/runStatus';
import { useStepLoad } from '../runs/useStepLoad';
import { emptyTransfer, loadTransfer, sampleTransfer } from './transfer';
import { TransferRow } from './TransferRow';

/**
 * Merges this scene's props into the shared SceneProps interface, so the scene's name and props
 * are known to the type checker.
 */
declare module '#/core/scenes' {
  interface SceneProps {
    salaryTransfer: { payrollId: number; isReal: boolean; nowProcessValue: number };
  }
}

/** Who has been paid and who not yet. The order itself is placed with the deposit. */
export function SalaryTransferScreen({ payrollId, isReal, nowProcessValue }: SceneProps['salaryTransfer']) {
  const load = useStepLoad(isReal, () => loadTransfer(payrollId), sampleTransfer);
  // Before a value is there, the empty transfer fills the same layout with a total of 0 and no
  // rows.
  const { run, total, plannedDate, staff } = load.value ?? emptyTransfer();
  // Changes only the button's text. Samples never read as under way, whatever nowProcessValue
  // says.
  const isUnderWay = isReal && nowProcessValue === PAYROLL_STEP_VALUE.TRANSFER;
  return (
    <StepScreen title="급여이체" load={load} button={{ text: isUnderWay ? '이체처리중' : '확인' }}>
      <FlatList
        data={staff}
        renderItem={({ item, index }) => (
          <TransferRow person={item} isFirst={index === 0} isLast={index === staff.length - 1} />
        )}
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <View style={styles.header}>
            <StepHeading title="급여이체" period={run} />
            <StepTotal chips={['세후급여']} total={`₩${wholeAmount(total)}`} />
            <FactBox>
              <Fact text="출금구분 : 세후급여" />
              <Fact text={`급여이체 예정일 : ${plannedDate}`} />
              <Fact text={transferCountLine(run)} />
            </FactBox>
          </View>
        }
      />
    </StepScreen>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 16, paddingVertical: 24 },
  header: { gap: 20, marginBottom: 20 },
});
