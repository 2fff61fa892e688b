import { StyleSheet } from 'react-native';
import { strings } from '#/core/texts/strings';
import { storeTime } from '#/core/time';
import { DatePicker } from '#/ui/datePicker/DatePicker';
import type { MinimumWages } from '../minimumWages';
import type { ChangeTerms, Terms } from '../terms';
import { EmploymentSection } from './EmploymentSection';
import { fieldStyles, RuledInput, Section } from './formParts';
import { NoteSection, PaySection } from './paySections';
import { WorkDaysSection } from './WorkDaysSection';

interface StaffInfoEditFormProps {
  terms: Terms;
  change: ChangeTerms;
  isNewStaff: boolean;
  /** Pay is set here only in a workplace that is linked to the payroll-transfer service. */
  isTaxPermission: boolean;
  minimumWages: MinimumWages;
  addSchedule: () => void;
}

/** Each section is given its own values and never the whole terms, so that a key press draws only that section again. */
export function StaffInfoEditForm({
  terms,
  change,
  isNewStaff,
  isTaxPermission,
  minimumWages,
  addSchedule,
}: StaffInfoEditFormProps) {
  const { departName, positionName, employeeNo, schedules, breakRule, employmentType, periods, payType, wages } = terms;
  return (
    <>
      <TextSection name="departName" value={departName} change={change} />
      <TextSection name="positionName" value={positionName} change={change} />
      <TextSection name="employeeNo" value={employeeNo} change={change} />
      <WorkDaysSection schedules={schedules} breakRule={breakRule} change={change} addSchedule={addSchedule} />
      <EmploymentSection employmentType={employmentType} periods={periods} change={change} />
      {isTaxPermission && (
        <PaySection
          payType={payType}
          wages={wages}
          isPartTime={employmentType === 'partTime'}
          minimumWages={minimumWages}
          change={change}
        />
      )}
      {isTaxPermission && <NoteSection note={terms.note} noteFirst={terms.noteFirst} change={change} />}
      <DateSection title={isNewStaff ? '입사일' : '변경기준일'} enterDate={terms.enterDate} change={change} />
    </>
  );
}

const textFields = {
  departName: { title: '소속 / 부서', placeholder: '소속/부서를 입력하세요' },
  positionName: { title: '직급 / 직책 / 담당업무', placeholder: '직급/직책/담당업무를 입력하세요' },
  employeeNo: { title: '사번', placeholder: '001' },
};

function TextSection({ name, value, change }: { name: keyof typeof textFields; value: string; change: ChangeTerms }) {
  const { title, placeholder } = textFields[name];
  return (
    <Section title={title}>
      <RuledInput
        accessibilityLabel={title}
        placeholder={placeholder}
        value={value}
        onChangeText={(text) => change({ [name]: text })}
      />
    </Section>
  );
}

function DateSection({ title, enterDate, change }: { title: string; enterDate: number; change: ChangeTerms }) {
  const changeEnterDate = (_text: string, date: Date) =>
    change({ enterDate: storeTime(date).startOf('day').valueOf() });
  return (
    <Section title={title}>
      <DatePicker
        date={enterDate}
        dateFactory={storeTime}
        format={strings.YYYY_M_D}
        placeholder={strings.input}
        confirmBtnText={strings.confirm}
        cancelBtnText={strings.cancel}
        onDateChange={changeEnterDate}
        style={[styles.date, fieldStyles.rule]}
        customStyles={{ dateInput: styles.dateBox, dateText: styles.dateText }}
      />
    </Section>
  );
}

const styles = StyleSheet.create({
  date: { alignSelf: 'stretch' },
  dateBox: { alignItems: 'flex-start', paddingHorizontal: 0, borderWidth: 0 },
  dateText: { fontSize: 16 },
});
