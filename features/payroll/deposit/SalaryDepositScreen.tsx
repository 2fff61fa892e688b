import type { SceneProps } from '#/core/scenes';
import { textOf } from '#/core/serverValues';
import { wholeAmount } from '#/ui/text/wholeAmount';
import { transferCountLine } from '../frame/payTexts';
import { ErrorLines, Fact, FactBox, StepHeading, StepScroll, StepTotal } from '../frame/stepParts';
import { StepScreen } from '../frame/StepScreen';
import { findingLines } from '../runs/findingLines';
import { accountLine, splitLine } from './deposit';
import { useDeposit } from './useDeposit';

declare module '#/core/scenes' {
  interface SceneProps {
    /** `status` is that of the deposit step, as the payroll tab knows it. */
    salaryDeposit: { payrollId: number; isReal: boolean; status: number; processValue: number };
  }
}

/** What has to be paid in for a run, and the button that orders the transfer of its wages. */
export function SalaryDepositScreen(properties: SceneProps['salaryDeposit']) {
  const { run, withdrawal, findings, load, isSending, button } = useDeposit(properties);
  const includesTax = Boolean(withdrawal.tax_declare_enabled);
  const parts = includesTax ? ['세후급여', '원천세 납부액'] : ['세후급여'];
  return (
    <StepScreen title="급여총액 입금" load={load} isBusy={isSending} button={button}>
      <StepScroll>
        <StepHeading title="급여총액 입금" period={run} />
        <StepTotal chips={parts} total={`₩${wholeAmount(withdrawal.view_trd_amt)}`} />
        <ErrorLines lines={findingLines(findings, 'ERROR')} />
        <FactBox>
          <Fact text={`출금구분 : ${parts.join(' + ')}`} />
          <Fact text={splitLine(withdrawal)} isSmall />
          <Fact text={accountLine(withdrawal)} />
          <Fact text={`급여이체 예정일 : ${textOf(withdrawal.salary_withdraw_dday)}`} />
          <Fact text={transferCountLine(run)} />
          {includesTax && <Fact text={`원천세 납부 예정일 : ${textOf(withdrawal.withholding_dday)}`} />}
        </FactBox>
      </StepScroll>
    </StepScreen>
  );
}
