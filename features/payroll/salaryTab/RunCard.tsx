/*
 * Draws one payroll run as a card with its facts, play button, cost and count of findings, and
 * below it the list of steps when unfolded. The run supplies the figures; what the cards share,
 * such as which run is unfolded or has its menu open, comes from the salary tab. The card keeps no
 * state of its own, so a press only calls a handler of the tab, and the change shows when new
 * props arrive.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { PayrollProject } from '#/api/clients/payrollTransfer';
import { numberOf } from '#/core/serverValues';
import { Backdrop } from '#/ui/layout/Backdrop';
import { LineIcon } from '#/ui/shapes/LineIcon';
import { Palette, Typography } from '#/ui/theme';
import { AlertBadge } from '../frame/AlertBadge';
import { Chip } from '../frame/Chip';
import { PlayControl } from './PlayControl';
import { RunCost } from './RunCost';
import { RunMenu } from './RunMenu';
import { currentStep, progressText, stepLabel } from './runSteps';
import { payPeriodText, runTitle, staffText } from './runTexts';
import { StepList } from './StepList';
import type { SalaryTab } from './useSalaryTab';

/**
 * The tab's props are not tied to a run, so the handlers for playing, findings, unfolding and
 * steps get the payrollId or the run itself here.
 */
export function RunCard({ run, ...tab }: SalaryTab['cards'] & { run: PayrollProject }) {
  const { payrollId, processDtoList: steps } = run;
  // The tab holds a single id for this, so unfolding another run folds this one. The menu works
  // the same way through showDeleteKeyProject.
  const isExpanded = tab.stretchProjectItem === payrollId;
  // The backdrop passes 0 in place of a payrollId, which matches no card as long as no run has
  // that id. The menu is the card's last child and so is painted over the rows before it; its two
  // handlers get no payrollId from here. The step list is mounted only while unfolded, so state
  // inside it does not survive folding.
  return (
    <Backdrop onPress={() => tab.onPressShowDelete(0)} style={styles.run}>
      <View style={styles.card}>
        <View style={styles.titleRow}>
          <Text numberOfLines={1} style={styles.title}>
            {runTitle(run)}
          </Text>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="프로젝트 메뉴"
            onPress={() => tab.onPressShowDelete(payrollId)}
            style={styles.more}
          >
            <LineIcon name="more" size={20} color={Palette.gray6} />
          </TouchableOpacity>
        </View>
        <View style={styles.body}>
          <View style={styles.facts}>
            <Text style={styles.fact}>{payPeriodText(run)}</Text>
            <Text style={styles.fact}>{staffText(run)}</Text>
            <Chip text={stepLabel(currentStep(steps).value, tab.bankCode)} />
          </View>
          <PlayControl status={run.status} spin={tab.spin} onPress={() => tab.onPressPlay(run.status, payrollId)} />
        </View>
        <RunCost paySum={numberOf(run.paySum)} withholdingSum={numberOf(run.withholdingSum)} />
        <TouchableOpacity accessibilityRole="button" onPress={() => tab.onPressAi(payrollId)} style={styles.findings}>
          <Text style={styles.checker}>본트렐 AI</Text>
          <Text style={styles.fact}>
            오류 <Text style={styles.errors}>{numberOf(run.validationErrorCount)}</Text>
          </Text>
          <Text style={[styles.fact, styles.wide]}>
            경고 <Text style={styles.warnings}>{numberOf(run.validationWarningCount)}</Text>
          </Text>
          <AlertBadge color={Palette.gray3} />
        </TouchableOpacity>
        <TouchableOpacity
          accessibilityRole="button"
          aria-expanded={isExpanded}
          onPress={() => tab.onPressStretch(payrollId)}
          style={styles.expand}
        >
          <Text style={styles.fact}>{`${isExpanded ? '접어보기(' : '펼쳐보기('}${progressText(steps)})`}</Text>
          <LineIcon name={isExpanded ? 'up' : 'down'} size={16} color={Palette.gray6} />
        </TouchableOpacity>
        {tab.showDeleteKeyProject === payrollId && (
          <RunMenu onDelete={tab.onPressDeleteProject} onComplete={tab.onPressCompleteProject} />
        )}
      </View>
      {isExpanded && (
        <StepList
          run={run}
          bankCode={tab.bankCode}
          today={tab.today}
          onPressStep={(step) => tab.onPressStep(run, step)}
          onPressFilter={() => tab.onPressPersonSetting(run)}
        />
      )}
    </Backdrop>
  );
}

/**
 * The flex on title cuts a long name short before it can push the menu button out, and the one on
 * wide moves the badge to the far end of its row. The minimum height of 44 keeps the fold button
 * easy to hit.
 */
const styles = StyleSheet.create({
  run: { paddingHorizontal: 16, marginBottom: 30 },
  card: { borderWidth: 1, borderColor: Palette.lightPeriwinkle, borderRadius: 8, backgroundColor: Palette.white },
  titleRow: { flexDirection: 'row', alignItems: 'center', paddingLeft: 16, paddingTop: 4 },
  title: { ...Typography.subtitle2, flex: 1, color: Palette.black },
  more: { padding: 12 },
  body: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  facts: { flex: 1, alignItems: 'flex-start', gap: 6 },
  fact: { ...Typography['font-13'], lineHeight: 18, color: Palette.gray6 },
  findings: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  checker: { ...Typography.subtitle3, color: Palette.black },
  wide: { flex: 1 },
  errors: { fontWeight: 'bold', color: Palette.noticeRed },
  warnings: { fontWeight: 'bold', color: Palette.black },
  expand: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Palette.lightPeriwinkle,
  },
});
