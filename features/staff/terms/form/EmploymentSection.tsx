import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { SegmentedTabs } from '#/ui/choices/SegmentedTabs';
import { ImageAssets } from '#/ui/images';
import { AmountInput } from '#/ui/inputs/AmountInput';
import { Palette, Typography } from '#/ui/theme';
import { employmentTypes, type ChangeTerms, type Period, type Periods, type Terms } from '../terms';
import { fieldStyles, InfoBox, Section } from './formParts';
import { tips } from './tips';

interface EmploymentSectionProps extends Pick<Terms, 'employmentType' | 'periods'> {
  change: ChangeTerms;
}

export function EmploymentSection({ employmentType, periods, change }: EmploymentSectionProps) {
  const { contract, probation } = periods[employmentType];
  const employeeTypeIndex = employmentTypes.indexOf(employmentType);
  const employeeTypeIndexChange = (index: number) =>
    change({ employmentType: employmentTypes[index], noteFirst: true });
  const changePeriods = (changed: Partial<Periods>) =>
    change({ periods: { ...periods, [employmentType]: { contract, probation, ...changed } } });
  return (
    <Section title="고용형태">
      <SegmentedTabs
        values={['정규직', '단시간', '기간제']}
        selectedIndex={employeeTypeIndex}
        onChange={employeeTypeIndexChange}
      />
      {employmentType !== 'regular' && (
        <PeriodBlock
          kind="contract"
          label={`계약기간(입사일로부터 ${contract.months}개월)`}
          period={contract}
          isFixed={employmentType === 'fixedTerm'}
          tip={tips[employmentType]}
          onChange={(changed) => changePeriods({ contract: changed })}
        />
      )}
      <PeriodBlock
        kind="probation"
        label="수습기간 적용"
        period={probation}
        tip={tips.probation}
        onChange={(changed) => changePeriods({ probation: changed })}
      />
    </Section>
  );
}

interface PeriodBlockProps {
  kind: keyof Periods;
  label: string;
  period: Period;
  /** It cannot be switched off. */
  isFixed?: boolean;
  tip: { title: string; text: string };
  onChange: (period: Period) => void;
}

/** Probation counts whole months only. */
const decimals = { contract: 3, probation: 0 };
const fieldNames = { contract: '계약기간 개월 수', probation: '수습기간 개월 수' };

function PeriodBlock({ kind, label, period: { isOn, months }, isFixed = false, tip, onChange }: PeriodBlockProps) {
  return (
    <>
      <TouchableOpacity
        accessibilityRole="checkbox"
        aria-checked={isOn}
        disabled={isFixed}
        onPress={() => onChange({ isOn: !isOn, months })}
        style={styles.switch}
      >
        <Image source={isOn ? ImageAssets.icCheckCircle : ImageAssets.icUnCheckCircle} style={styles.check} />
        <Text numberOfLines={1} style={styles.label}>
          {label}
        </Text>
      </TouchableOpacity>
      {isOn && (
        <>
          <View style={[styles.months, fieldStyles.rule]}>
            <AmountInput
              accessibilityLabel={fieldNames[kind]}
              decimals={decimals[kind]}
              maxLength={5}
              amount={months}
              onChangeAmount={(typed = 0) => onChange({ isOn, months: typed })}
              style={[fieldStyles.text, styles.monthsField]}
            />
            <Text style={styles.label}>개월</Text>
          </View>
          <InfoBox {...tip} />
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  switch: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
  check: { width: 24, height: 24 },
  label: { ...Typography.body1, flexShrink: 1, color: Palette.dark },
  months: { flexDirection: 'row', alignItems: 'center' },
  monthsField: { flex: 1, minWidth: 0, textAlign: 'center' },
});
