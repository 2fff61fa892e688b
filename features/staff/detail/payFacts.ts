/** What the staff detail's pay tab shows. */
import type { StaffDeductionSetting } from '#/api/clients/payrollTax';
import { numberOf, textOf } from '#/core/serverValues';
import { incomeTypes, paidAllowances, payBasisText, withholdingRatios } from '../payRecords';
import type { LoadedRecords } from './staffRecords';

function insuranceNames(insurance: StaffDeductionSetting['settingInsurance'] | undefined): string[] {
  return [
    ...(insurance?.pensionInsurance?.enabled ? ['국민'] : []),
    // Long-term care comes with health insurance.
    ...(insurance?.healthInsurance?.enabled ? ['건강', '장기요양'] : []),
    ...(insurance?.employInsurance?.enabled ? ['고용'] : []),
  ];
}

export type PayFacts = ReturnType<typeof payFacts>;

export function payFacts({ employment, contract, allowance, deduction, staffData, columns = [] }: LoadedRecords) {
  const withholding = deduction?.settingWithholding;
  const ratio = withholdingRatios.find(({ deductionRatio }) => deductionRatio === withholding?.deductionRatio);
  const columnNames = (wanted: string) => columns.filter(({ type }) => type === wanted).map(({ name }) => textOf(name));
  return {
    salaryType: payBasisText(employment),
    insuranceArray: insuranceNames(deduction?.settingInsurance),
    incomeType: incomeTypes.find(({ taxType }) => taxType === contract?.taxType)?.label ?? '',
    withHoldingText: ratio?.label ?? '',
    overSeaState: staffData?.isOverseasWork === true,
    ...paidAllowances(allowance),
    taxFreeArray: columnNames('TAX_FREE'),
    taxNoFreeArray: columnNames('TAXABLE'),
    taxDeductArray: columnNames('DEDUCT'),
    smallCompanyDeduction: withholding?.smallBusinessTaxReduction === true,
    dependentsCount: numberOf(withholding?.dependents?.numberOfDependents),
    underTwentyDependentCount: numberOf(withholding?.dependents?.numberOfChildrenUnderTwenty),
  };
}
