/*
 * Lays out the editor of the pay policy around a choice that usePayPolicy holds. A press on a day
 * goes to the hook, and the changed choice comes back to the step bar, the calendar and the
 * confirmation. The next button doesn't save by itself but asks for confirmation first.
 */
import { ScrollView, StyleSheet } from 'react-native';
import type { Id } from '#/api/clients/endpoint';
import type { SceneProps } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import type { WalkThroughStepProps } from '#/domain/walkthrough/steps';
import { Screen } from '#/ui/layout/Screen';
import { MainButton } from '../../MainButton';
import { PolicyIntro } from '../PolicyIntro';
import { ConfirmationPopup, MonthChoicePopup } from './payPolicyPopups';
import { PayPolicyStepBar } from './PayPolicyStepBar';
import { PolicyDayCalendar } from './PolicyDayCalendar';
import { usePayPolicy } from './usePayPolicy';

/**
 * Merges payPolicy into the shared SceneProps, so that opening this scene is checked against these
 * properties. The interface has to keep that name, or it would no longer merge.
 */
declare module '#/core/scenes' {
  interface SceneProps {
    payPolicy: WalkThroughStepProps & {
      /** The chosen workplace when there is none. */
      store_id?: Id;
      /** The scene below, which is told of the save. */
      prevSceneName?: 'storePayPolicy' | 'dashboard';
    };
  }
}

/** Sets the pay day, then the first day of the payroll period. */
export function PayPolicyScreen(properties: SceneProps['payPolicy']) {
  const { choice, isSending, canGoOn, pressDay, askForConfirmation, monthPopup, confirmationPopup } =
    usePayPolicy(properties);
  // The button stands outside the ScrollView and so stays in view while the calendar scrolls. The
  // step bar follows payDate alone: clearing the choice takes it back to the first step.
  return (
    <Screen isBusy={isSending}>
      <ScrollView contentContainerStyle={styles.column}>
        <PolicyIntro
          title={strings.payPolicy}
          text={strings.payPolicyHeaderDesc}
          highlight={strings.payPolicyHeaderDescHighlight}
        />
        <PayPolicyStepBar nextStage={choice.payDate !== null} />
        <PolicyDayCalendar choice={choice} onPressDay={pressDay} />
      </ScrollView>
      <MainButton text={strings.next} disabled={!canGoOn} onPress={askForConfirmation} style={styles.button} />
      <MonthChoicePopup {...monthPopup} />
      <ConfirmationPopup {...confirmationPopup} choice={choice} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  column: { gap: 20, padding: 16 },
  button: { margin: 16 },
});
