/*
 * Draws the payroll settings of one member of staff as a run of numbered sections. Values come
 * down in two groups: `facts`, which are only shown, and `settings`, which can be edited. Nothing
 * is kept in state here: an edit goes back up as a partial record through `change`, or, for an
 * amount in a pay column, through `changeDeductValue` together with its place in the array. The
 * titles up to 9 have fixed numbers, while the sections below the pay columns are numbered from
 * the count of columns.
 */
import type { ChangeSettings, SettingFacts, Settings } from '../settings';
import { AllowanceSection, ApplicabilitySection, IncomeTypeSection, InsuranceSection } from './choiceSections';
import { ColumnSection, DependentsSection, FactLine, FamilySection, RemunerationSection } from './figureSections';
import { notes } from './notes';

interface SalarySettingFormProps {
  facts: SettingFacts;
  settings: Settings;
  change: ChangeSettings;
  /**
   * The index is the column's place in `settings.deductArray`, not its id, so it must come from
   * the same array that is drawn. The amount is undefined while the field is empty.
   */
  changeDeductValue: (amount: number | undefined, index: number) => void;
}

/**
 * Titles 1 to 9 are written out by hand below, so the columns start at 10. Whoever adds or removes
 * a fixed section above them must change this number too.
 */
const firstColumnNumber = 10;

/** Each section is given only its own values, so that a key press draws no other. */
export function SalarySettingForm({ facts, settings, change, changeDeductValue }: SalarySettingFormProps) {
  // Each of the workplace's own pay columns takes a number.
  const next = firstColumnNumber + settings.deductArray.length;
  // With two columns, these take 10 and 11, `next` is 12 and the last section, `next + 6`, is 18.
  // Without columns `next` is 10 and the numbering runs on from 9 with no gap.
  return (
    <>
      <FactLine title="1. 급여형태" value={facts.salaryType} />
      <FactLine title="2. 급여명세서" value={facts.canSeeSalary} />
      <IncomeTypeSection
        incomeType={settings.incomeType}
        withHoldingIndex={settings.withHoldingIndex}
        change={change}
      />
      <ApplicabilitySection
        title="4. 국외근로"
        name="overseaWorkIndex"
        index={settings.overseaWorkIndex}
        change={change}
      />
      <AllowanceSection
        title="5. 연장근무수당"
        name="overWorkIndex"
        index={settings.overWorkIndex}
        companyPay={facts.overWorkCompanyPay}
        change={change}
      />
      <AllowanceSection
        title="6. 야간근무수당"
        name="nightWorkIndex"
        index={settings.nightWorkIndex}
        companyPay={facts.nightWorkCompanyPay}
        change={change}
      />
      <AllowanceSection
        title="7. 휴일근무수당"
        name="holidayWorkIndex"
        index={settings.holidayWorkIndex}
        companyPay={facts.holidayWorkCompanyPay}
        change={change}
      />
      <AllowanceSection
        title="8. 주휴수당"
        name="weeklyWorkIndex"
        index={settings.weeklyWorkIndex}
        companyPay={facts.weeklyWorkCompanyPay}
        change={change}
      />
      <AllowanceSection
        title="9. 연차수당"
        name="annualWorkIndex"
        index={settings.annualWorkIndex}
        companyPay={facts.annualWorkCompanyPay}
        change={change}
      />
      {settings.deductArray.map(({ name, value }, index) => (
        <ColumnSection
          key={index}
          number={firstColumnNumber + index}
          name={name}
          value={value}
          index={index}
          changeDeductValue={changeDeductValue}
        />
      ))}
      <ApplicabilitySection
        title={`${next}. 중소기업 취업자 소득세 감면 대상`}
        name="supportSmallCompanyIndex"
        index={settings.supportSmallCompanyIndex}
        note={notes.smallBusiness}
        change={change}
      />
      <DependentsSection number={next + 1} dependentArray={facts.dependentArray} />
      <FamilySection number={next + 2} dependencyNum={facts.dependencyNum} underTwenty={facts.underTwenty} />
      <InsuranceSection
        number={next + 3}
        nationalPension={settings.nationalPension}
        healthInsurance={settings.healthInsurance}
        hireInsurance={settings.hireInsurance}
        change={change}
      />
      <RemunerationSection
        number={next + 4}
        name="nationalPensionAmount"
        amount={settings.nationalPensionAmount}
        change={change}
      />
      <RemunerationSection
        number={next + 5}
        name="healthInsuranceAmount"
        amount={settings.healthInsuranceAmount}
        change={change}
      />
      <RemunerationSection
        number={next + 6}
        name="hireInsuranceAmount"
        amount={settings.hireInsuranceAmount}
        change={change}
      />
    </>
  );
}
