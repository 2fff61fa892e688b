/*
 * Draws the steps of a run from top to bottom, each with a short link above it. Ordinary steps
 * become a StepRow, while the staff filter becomes a box of chips with a press handler of its own.
 * The run should come from runToShow, which puts the filter row in and fills the lists that are
 * mapped here.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { PayrollFilterStaffType, PayrollProcessStep, PayrollProject } from '#/api/clients/payrollTransfer';
import { LineIcon } from '#/ui/shapes/LineIcon';
import { Palette, Typography } from '#/ui/theme';
import { Chip } from '../frame/Chip';
import { PAYROLL_STEP_VALUE } from '../runs/runStatus';
import { currentStep } from './runSteps';
import { StepRow } from './StepRow';

interface StepListProps {
  run: PayrollProject;
  bankCode: string;
  today: string;
  onPressStep: (step: PayrollProcessStep) => void;
  onPressFilter: () => void;
}

/** The steps of a run as a chain, with an arrow where it goes on. */
export function StepList({ run, bankCode, today, onPressStep, onPressFilter }: StepListProps) {
  // The index counts the filter row too: with the first step done and the filter second, the
  // current step is at 2.
  const current = currentStep(run.processDtoList).index;
  return run.processDtoList.map((step, index) => {
    const isFilter = step.processValue === PAYROLL_STEP_VALUE.FILTER;
    // Below the first row, the link above such a row turns transparent to leave room for the
    // arrow; above the filter the gap stays without one.
    const followsCurrent = index === current + 1;
    return (
      <View key={step.processValue ?? `row ${index}`}>
        <View style={[styles.link, index === 0 && styles.first, index > 0 && followsCurrent && styles.gap]} />
        {isFilter ? (
          <TouchableOpacity accessibilityRole="button" onPress={onPressFilter} style={styles.filter}>
            <StaffTypes label="지급 :" types={run.payrollFilter.applyStaffTypes} />
            <StaffTypes label="제외 :" types={run.payrollFilter.exceptStaffTypes} />
          </TouchableOpacity>
        ) : (
          <StepRow
            step={step}
            isCurrent={index === current}
            bankCode={bankCode}
            today={today}
            onPress={() => onPressStep(step)}
          />
        )}
        {followsCurrent && !isFilter && (
          <View style={styles.marker}>
            <LineIcon name="downward" size={14} color={Palette.deepSkyBlue} />
          </View>
        )}
      </View>
    );
  });
}

/**
 * Keyed by position, so two types with the same description do not clash.
 */
function StaffTypes({ label, types }: { label: string; types: readonly PayrollFilterStaffType[] }) {
  return (
    <View style={styles.types}>
      <Text style={styles.label}>{label}</Text>
      {types.map(({ description }, index) => (
        <Chip key={index} text={description} />
      ))}
    </View>
  );
}

/**
 * The arrow, 14 high from -1, reaches beyond the link of 8 onto the row below, so it has to let
 * touches through.
 */
const styles = StyleSheet.create({
  link: { width: 2, height: 8, alignSelf: 'center', backgroundColor: Palette.lightPeriwinkle },
  first: { height: 16 },
  gap: { backgroundColor: 'transparent' },
  marker: { position: 'absolute', top: -1, alignSelf: 'center', pointerEvents: 'none' },
  filter: { gap: 8, padding: 12, borderWidth: 1, borderColor: Palette.lightPeriwinkle, borderRadius: 8 },
  types: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  label: { ...Typography.body2, color: Palette.dark },
});
