/*
 * Edits the wage and the note, in two sections that hand every edit to `change` as a partial set
 * of terms. They are tied together by `noteFirst`: a switch of the pay type sets it, and the note
 * then shows from its start until the field is focused or typed in, or an hourly or daily wage is
 * entered. Each pay type has its own amount in `wages`, so switching tabs loses none.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { SegmentedTabs } from '#/ui/choices/SegmentedTabs';
import { AmountInput } from '#/ui/inputs/AmountInput';
import { TextInput } from '#/ui/inputs/TextInput';
import { Palette, Typography } from '#/ui/theme';
import type { MinimumWages } from '../minimumWages';
import { payTypes, type ChangeTerms, type PayType, type Terms } from '../terms';
import { fieldStyles, InfoBox, Section } from './formParts';
import { tips } from './tips';

const payNames: Record<PayType, string> = { annual: '연봉', hourly: '시급', daily: '일급' };
/**
 * Follows the order of `payTypes`, so the index of a tab is also the index of its type.
 */
const payTabs = payTypes.map((type) => payNames[type]);

interface PaySectionProps extends Pick<Terms, 'payType' | 'wages'> {
  isPartTime: boolean;
  minimumWages: MinimumWages;
  change: ChangeTerms;
}

/**
 * The amount field is keyed by the pay type: each tab mounts a fresh one, and nothing held inside
 * it passes from one wage to another.
 */
export function PaySection({ payType, wages, isPartTime, minimumWages, change }: PaySectionProps) {
  // Read once when the section mounts, so it stays the same however long the form is open.
  const [year] = useState(() => new Date().getFullYear());
  const salaryTypeIndex = payTypes.indexOf(payType);
  const salaryTypeIndexChange = (index: number) => change({ payType: payTypes[index], noteFirst: true });
  // An undefined amount is stored as 0. `noteFirst` is left alone, since the annual wage is not
  // part of the pay clause.
  const changeYearlyAmount = (yearlyWage = 0) => change({ wages: { ...wages, annual: yearlyWage } });
  // Replaces only the wage of the open tab. `changedTerms` then writes the note anew when the
  // amount differs.
  const changeSalaryAmount = (wage = 0) => change({ wages: { ...wages, [payType]: wage }, noteFirst: false });
  return (
    <Section title="급여형태">
      <SegmentedTabs values={payTabs} selectedIndex={salaryTypeIndex} onChange={salaryTypeIndexChange} />
      <AmountInput
        key={payType}
        accessibilityLabel={payNames[payType]}
        suffix=" 원"
        amount={wages[payType]}
        onChangeAmount={payType === 'annual' ? changeYearlyAmount : changeSalaryAmount}
        style={[fieldStyles.rule, fieldStyles.text, styles.wage]}
      />
      {payType === 'annual' ? (
        <InfoBox {...tips.annualWage} />
      ) : (
        <InfoBox {...(isPartTime && tips.partTimeWage)}>
          <Text style={fieldStyles.info}>
            {`${year}년 최저임금: ${payNames[payType]} `}
            <Text style={styles.minimum}>
              {payType === 'hourly' ? minimumWages.minimumHourWage : minimumWages.minimumDailyWage}
            </Text>
            원
          </Text>
        </InfoBox>
      )}
    </Section>
  );
}

const noteTitle = '근로계약상 상세 급여조건 및 기타조항 추가';
/**
 * Kept outside the component so that each render passes the same object.
 */
const atStart = { start: 0, end: 0 };

export function NoteSection({ note, noteFirst, change }: Pick<Terms, 'note' | 'noteFirst'> & { change: ChangeTerms }) {
  // A given `selection` holds the cursor at the start, so it has to be let go before the user
  // types.
  const noteFocus = () => change({ noteFirst: false });
  const changeNote = (text: string) => change({ note: text, noteFirst: false });
  return (
    <Section title={noteTitle}>
      <TextInput
        multiline
        accessibilityLabel={noteTitle}
        placeholder="비고를 입력하여 주세요"
        selectTextOnFocus={false}
        selection={noteFirst ? atStart : undefined}
        value={note}
        onFocus={noteFocus}
        onChangeText={changeNote}
        style={styles.note}
      />
    </Section>
  );
}

const styles = StyleSheet.create({
  wage: { textAlign: 'right' },
  minimum: { color: Palette.noticeRed },
  note: {
    ...Typography.body2,
    // Android does not scroll a field inside a scrolling form: there it grows with the text.
    minHeight: 180,
    padding: 12,
    borderWidth: 1,
    borderColor: Palette.lightPeriwinkle,
    borderRadius: 4,
    textAlignVertical: 'top',
    color: Palette.dark,
  },
});
