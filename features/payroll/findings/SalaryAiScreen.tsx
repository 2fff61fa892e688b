import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { getPayrollValidation } from '#/api/clients/payrollTransfer';
import type { SceneProps } from '#/core/scenes';
import { recordsOf } from '#/core/serverValues';
import { DEVICE_SCREEN } from '#/ui/deviceSize';
import { ImageAssets } from '#/ui/images';
import { Palette, Typography } from '#/ui/theme';
import { AlertBadge } from '../frame/AlertBadge';
import { tones } from '../frame/payrollColors';
import { Fact, StepHeading } from '../frame/stepParts';
import { StepScreen } from '../frame/StepScreen';
import { useStepLoad } from '../runs/useStepLoad';
import { findingGroups, type FindingGroup } from './findingGroups';
import { sampleFindings } from './sampleFindings';

declare module '#/core/scenes' {
  interface SceneProps {
    salaryAi: { payrollId: number; isReal: boolean };
  }
}

/** What the service has found wrong or doubtful in a run, step by step. */
export function SalaryAiScreen({ payrollId, isReal }: SceneProps['salaryAi']) {
  const findings = useStepLoad(
    isReal,
    async () => recordsOf((await getPayrollValidation(payrollId)).response),
    () => sampleFindings,
  );
  return (
    <StepScreen title="본트렐 AI" load={findings} button={{ text: '확인' }}>
      <ScrollView>
        <View style={styles.heading}>
          <StepHeading title="본트렐 AI" />
        </View>
        <Image source={ImageAssets.salaryAi} resizeMode="contain" style={styles.picture} />
        {findingGroups(findings.value ?? []).map((group) => (
          <Group key={group.heading} {...group} />
        ))}
      </ScrollView>
    </StepScreen>
  );
}

function Group({ heading, isEmpty, warnings, errors }: FindingGroup) {
  return (
    <View style={styles.group}>
      <Text style={styles.groupHeading}>{isEmpty ? '' : heading}</Text>
      <Block label="경고" color="#ffe730" lines={warnings} />
      {warnings.length > 0 && errors.length > 0 && <View style={styles.divider} />}
      <Block label="오류" color={tones.red.color} lines={errors} />
    </View>
  );
}

function Block({ label, color, lines }: { label: string; color: string; lines: string[] }) {
  if (lines.length === 0) return null;
  return (
    <View style={styles.block}>
      <AlertBadge color={color} label={label} />
      <View style={styles.lines}>
        {lines.map((line, index) => (
          <Fact key={index} text={line} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { paddingHorizontal: 16, paddingTop: 24, paddingBottom: 12 },
  // On a wide screen the picture's own background colour goes on beside it.
  picture: { width: DEVICE_SCREEN.PORTRAIT.width, height: 308, alignSelf: 'center', backgroundColor: '#eff7ff' },
  group: { gap: 12, padding: 16 },
  groupHeading: { ...Typography.subtitle1, minHeight: 24, color: Palette.black },
  divider: { height: StyleSheet.hairlineWidth, backgroundColor: Palette.lightPeriwinkle },
  block: { flexDirection: 'row', gap: 10 },
  lines: { flex: 1, gap: 4 },
});
