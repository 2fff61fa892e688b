/*
 * Shows a workplace's commute policy for editing, either as a step of the walk-through or as a
 * settings page. The hook holds the loaded rules and the user's changes; rows and switch read from
 * the rules and hand back partial changes, and the main button saves them. The property
 * step.walkThrough decides between an introduction with a next button and a date section with a
 * save button. The screen itself remembers only which explanation is open.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import type { WalkThroughStepProps } from '#/domain/walkthrough/steps';
import { OnOffSwitch } from '#/ui/choices/OnOffSwitch';
import { DEVICE_SCREEN } from '#/ui/deviceSize';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { Screen } from '#/ui/layout/Screen';
import { navBarHeight } from '#/ui/theme';
import { MainButton } from '../../MainButton';
import { PolicyIntro } from '../PolicyIntro';
import { breakText, roundingText } from '../policyTexts';
import { ApplyDateSection } from './ApplyDateSection';
import { CommutePolicyInfoModal, type PolicyTopic } from './CommutePolicyInfoModal';
import { askForBreakRule, askForRounding } from './policyWheels';
import { RuleRow, RuleSection, ruleStyles } from './ruleParts';
import { useCommuteTimePolicy } from './useCommuteTimePolicy';

/**
 * Declaration merging adds this page's props and its refresh flag to the shared scene types. The
 * flag's name has to stay the same as in useCommuteTimePolicy, which passes it to useSending.
 */
declare module '#/core/scenes' {
  interface SceneProps {
    payDayFromStoreInfoSetting: WalkThroughStepProps;
  }
  interface SceneRefresh {
    /** The commute policy was saved. */
    successChangePolicy: boolean;
  }
}

/** How clock times are rounded into work time, which breaks are taken off it, and from when on. */
export function CommuteTimePolicyScreen(step: WalkThroughStepProps) {
  // The rules have fallback values while nothing is loaded, so the page needs no check for a
  // missing policy.
  const { rules, change, hasFailed, reload, isSending, save } = useCommuteTimePolicy(step);
  // Undefined while no explanation is open.
  const [topic, setTopic] = useState<PolicyTopic>();
  // The policy holds the switch as 1 or 0. Turning it off changes only this field: unit_time and
  // break_time keep their values, the disabled row still shows them, and turning it on again
  // brings back the same rule.
  const hasBreaks = rules.break_time_on_off === 1;
  // A failed load puts the retry above the form and does not replace it. Check-in and check-out
  // are rounded separately, by enuri_time and enuri_time_e. Without the date section, the
  // walk-through saves apply_date as it was loaded, or the moment of loading where the server had
  // none.
  return (
    <Screen isBusy={isSending}>
      <ScrollView contentContainerStyle={styles.column}>
        {hasFailed && <LoadFailed onRetry={reload} style={styles.failure} />}
        {step.walkThrough && (
          <PolicyIntro
            title={strings.commuteWalkthroughSubtitle}
            text={strings.commuteWalkthroughDesc}
            highlight={strings.commuteWalkthroughDescHighlight}
          />
        )}
        <RuleSection
          title={strings.enuriTimeSetting}
          info={{ question: strings.enuriTimeIs, onPress: () => setTopic('approvedTime') }}
        >
          <RuleRow
            text={`${strings.checkIn}    ${roundingText(rules.enuri_time)}`}
            onPress={() =>
              askForRounding(strings.checkInTime, rules.enuri_time, (enuri_time) => change({ enuri_time }))
            }
          />
          <RuleRow
            text={`${strings.checkOut}    ${roundingText(rules.enuri_time_e)}`}
            onPress={() =>
              askForRounding(strings.checkOutTime, rules.enuri_time_e, (enuri_time_e) => change({ enuri_time_e }))
            }
          />
          <Text style={ruleStyles.note}>{`* ${strings.storeEnuriExplanation}`}</Text>
        </RuleSection>
        <RuleSection
          title={strings.breakTimeSetting}
          info={{ question: strings.breakTimeIs, onPress: () => setTopic('breakTime') }}
          control={
            <OnOffSwitch
              accessibilityLabel={strings.breakTimeSetting}
              value={hasBreaks}
              onValueChange={(isOn) => change({ break_time_on_off: isOn ? 1 : 0 })}
            />
          }
        >
          <RuleRow
            text={breakText(rules.unit_time, rules.break_time)}
            disabled={!hasBreaks}
            onPress={() => askForBreakRule(rules, change)}
          />
        </RuleSection>
        {step.walkThrough ? (
          <View style={styles.space} />
        ) : (
          <ApplyDateSection applyDate={rules.apply_date} onChange={(apply_date) => change({ apply_date })} />
        )}
        <MainButton text={step.walkThrough ? strings.next : strings.save} onPress={save} />
      </ScrollView>
      <CommutePolicyInfoModal topic={topic} onClose={() => setTopic(undefined)} />
    </Screen>
  );
}

/**
 * The space stands where the settings page has its date section. It is 6.5 percent of the portrait
 * height without the navigation bar: a height of 800 and a bar of 50 would give 0.065 * 750 =
 * 48.75.
 */
const styles = StyleSheet.create({
  column: { gap: 24, padding: 16 },
  failure: { padding: 0 },
  space: { height: 0.065 * (DEVICE_SCREEN.PORTRAIT.height - navBarHeight) },
});
