/*
 * Shows the create form with fixed values and leads through it in four steps: title, times,
 * create, confirm. A touch on a box fills in its sample value, says so in a toast and pauses
 * before the next step. Creating opens the summary over the form; confirming it calls onCreated,
 * which moves the step on and so hides the summary. Only when that has gone does onClose close the
 * form beneath.
 */
import { useState } from 'react';
import { Pressable } from 'react-native';
import { strings } from '#/core/texts/strings';
import { CreateModal } from '../create/CreateModal';
import { NameBox, NameButton } from '../create/formBoxes';
import { workKinds } from '../create/formValues';
import { ScheduleCreateConfirmModal } from '../create/ScheduleCreateConfirmModal';
import { ScheduleCreateFormBody } from '../create/ScheduleCreateFormBody';
import { ScheduleCreateFormHeader } from '../create/ScheduleCreateFormHeader';
import { HighlightContext } from '../parts/Halo';
import { sampleTimes } from './sampleWeeks';
import { errorTutorial, followGuide, Step } from './steps';
import { TutorialFormTooltip } from './TutorialFormTooltip';
import type { Guide } from './useGuide';

interface TutorialCreateFormProps {
  /**
   * This must be the screen's own guide. A second useGuide would count its steps apart, and the
   * form would never reach the ones it waits for.
   */
  guide: Guide;
  /** The summary is confirmed. */
  onCreated: () => void;
  /** The summary has gone. */
  onClose: () => void;
}

export function TutorialCreateModal({ isVisible, ...form }: TutorialCreateFormProps & { isVisible: boolean }) {
  return (
    <CreateModal isVisible={isVisible} title={strings.workScheduleCreationTutorial}>
      <TutorialCreateForm {...form} />
    </CreateModal>
  );
}

/** The editor's form, in which a touch fills in the sample's values. */
function TutorialCreateForm({ guide, onCreated, onClose }: TutorialCreateFormProps) {
  const { step, isTooltipShown, highlight, at, increaseStep, pause } = guide;
  // Name and time are only for display here and in the summary. onCreated takes no values: the
  // schedule that lands in the grid is built in sampleWeeks from the same string and sampleTimes,
  // so the two have to stay alike.
  const [name, setName] = useState('');
  // Differs from sampleTimes on purpose of the step: the touch visibly turns 08:00–09:00 into
  // 09:00–18:00.
  const [time, setTime] = useState({ startTime: '08:00', endTime: '09:00' });

  // The step changes only when the pause ends, so another touch within that second runs this again
  // with the same value. The extra timer cannot move the guide back, because increaseStep keeps
  // the higher step.
  const enterTitle = at(Step.enterTitle, () => {
    setName(strings.exampleScheduleTemplate);
    errorTutorial('title');
    pause(Step.enterTimes);
  });

  const enterTimes = at(Step.enterTimes, () => {
    setTime(sampleTimes);
    errorTutorial('time');
    pause(Step.create);
  });

  return (
    <HighlightContext value={highlight}>
      <ScheduleCreateFormHeader
        title={strings.workScheduleCreationTutorial}
        onClose={followGuide}
        onCreate={at(Step.create, () => increaseStep(Step.confirm))}
      />
      <ScheduleCreateFormBody
        kinds={workKinds()}
        kindIndex={0}
        onChooseKind={followGuide}
        repeat={{ endDate: null, onPress: followGuide }}
        time={time}
        onPressTime={enterTimes}
        nameBox={
          // The whole box pulses, so all of it takes the touch.
          <Pressable accessible={false} tabIndex={-1} onPress={enterTitle}>
            <NameBox label={strings.title}>
              <NameButton name={name} placeholder={strings.shiftName} onPress={enterTitle} />
            </NameBox>
          </Pressable>
        }
      >
        {step < Step.confirm && <TutorialFormTooltip step={step} isShown={isTooltipShown} />}
      </ScheduleCreateFormBody>
      <ScheduleCreateConfirmModal
        isVisible={step === Step.confirm}
        summary={{ kindLabel: strings.work, name, time, endDate: null, labels: [] }}
        highlight={highlight}
        tooltip={<TutorialFormTooltip step={step} isShown />}
        onConfirm={at(Step.confirm, onCreated)}
        onClose={followGuide}
        onModalHide={onClose}
      />
    </HighlightContext>
  );
}
