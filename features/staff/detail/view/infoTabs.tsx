/** The rows of the three tabs. */
import { StyleSheet } from 'react-native';
import { domesticPhoneNumber } from '#/core/phoneNumber';
import { DashedLine } from '#/ui/shapes/DashedLine';
import { Palette } from '#/ui/theme';
import { appliesText, paidText } from '../../payRecords';
import type { EmploymentFacts } from '../employmentFacts';
import type { PayFacts } from '../payFacts';
import type { ProfileFacts } from '../profileFacts';
import { EmploymentHistoryRow, type HistoryHandlers } from './EmploymentHistoryRow';
import { InfoRow } from './InfoRow';

/**
 * The phone handler is split from the props so that the rest is the profile alone. Only the phone
 * row receives it, and the number passes through domesticPhoneNumber first.
 */
export function BasicRows({ onPressPhone, ...profile }: ProfileFacts & { onPressPhone: () => void }) {
  return (
    <>
      <InfoRow label="이름" value={profile.name} />
      <InfoRow label="전화번호" value={domesticPhoneNumber(profile.phoneNumber)} onPress={onPressPhone} />
      <InfoRow label="이메일 주소" value={profile.emailAddress} />
      <InfoRow label="주소" value={profile.homeAddress} />
      <InfoRow label="국적" value={profile.nationality} />
      <InfoRow label="장애여부" value={appliesText(profile.isDisability)} />
    </>
  );
}

/**
 * The two handlers are taken out of the facts and handed on unchanged to each history row. The
 * four fixed rows and the dashed line are there even when there are no employments. History rows
 * are keyed by position, so state kept inside a row would stay with its place, not its employment,
 * if the list were reordered.
 */
export function EmploymentRows({ onPressContractPdf, onPressReport, ...facts }: EmploymentFacts & HistoryHandlers) {
  return (
    <>
      <InfoRow label="고용형태" value={facts.employeeType} />
      <InfoRow label="재직상태" value={facts.hireType} />
      <InfoRow label="사번" value={facts.employeeNumber} />
      <InfoRow label="소정근로" value={facts.employeeFormat} />
      <DashedLine dash={3} color={Palette.cloudyGrey} style={styles.dashes} />
      {facts.employments.map((item, index) => (
        <EmploymentHistoryRow
          key={index}
          item={item}
          onPressContractPdf={onPressContractPdf}
          onPressReport={onPressReport}
        />
      ))}
    </>
  );
}

/**
 * Joins the names into one value, so ['A', 'B'] reads "A / B". An empty list gives null, which
 * leaves out the label too.
 */
function ColumnsRow({ label, names }: { label: string; names: string[] }) {
  return names.length > 0 ? <InfoRow label={label} value={names.join(' / ')} lines={6} /> : null;
}

/**
 * Two rows depend on the facts: the insurances need at least one name, and the withholding rate
 * needs exactly this income type. The test is "length > 0" because a bare length of 0 would be
 * rendered as a text node, which React Native does not accept outside a Text. The three lists at
 * the end leave themselves out when empty.
 */
export function PayRows(pay: PayFacts) {
  return (
    <>
      <InfoRow label="급여형태" value={pay.salaryType} />
      {pay.insuranceArray.length > 0 && (
        <InfoRow label="4대보험" value={`${pay.insuranceArray.join(' / ')} 보험 가입`} />
      )}
      <InfoRow label="소득유형" value={pay.incomeType} />
      {pay.incomeType === '근로소득' && <InfoRow label="원천징수세율" value={pay.withHoldingText} />}
      <InfoRow label="국외근로" value={appliesText(pay.overSeaState)} />
      <InfoRow label="연장근무수당" value={paidText(pay.overTimePay)} />
      <InfoRow label="야간근무수당" value={paidText(pay.nightPay)} />
      <InfoRow label="휴일근무수당" value={paidText(pay.holidayPay)} />
      <InfoRow label="주휴수당" value={paidText(pay.weeklyPay)} />
      <InfoRow label="연차수당" value={paidText(pay.annualPay)} />
      <ColumnsRow label="비과세 수당" names={pay.taxFreeArray} />
      <ColumnsRow label="기타 수당" names={pay.taxNoFreeArray} />
      <ColumnsRow label="공제 항목" names={pay.taxDeductArray} />
      <InfoRow label={'중소기업취업\n소득세 감면'} value={appliesText(pay.smallCompanyDeduction)} />
      <InfoRow
        label="부양가족수"
        value={`본인포함 ${pay.dependentsCount}명\n(7세 ~ 20세 자녀 ${pay.underTwentyDependentCount}명)`}
      />
    </>
  );
}

const styles = StyleSheet.create({ dashes: { marginHorizontal: 20, marginTop: 12 } });
