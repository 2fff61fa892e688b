/*
 * Draws the weekly editor's parts around a made-up sample instead of stored schedules. useTutorial
 * owns the sample, the step and which overlay is open; each part gets a slice of that state and
 * hands touches back to its handlers, which either act and move the step on or show the toast that
 * asks to follow the guide. The controls to press at the current step reach the parts through
 * HighlightContext, together with the pulse. Two message dialogs frame the run: the greeting leads
 * to the first step, and the closing one calls finish, which replaces this scene with the real
 * editor.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { dialogText, EditorDialog, type EditorDialogProps } from '../parts/EditorDialog';
import { EditorFloatingButtons } from '../parts/EditorFloatingButtons';
import { EditorFrame } from '../parts/EditorFrame';
import { HighlightContext } from '../parts/Halo';
import { ScheduleEditorGrid } from '../parts/ScheduleEditorGrid';
import { ScheduleEditorTopBar } from '../parts/ScheduleEditorTopBar';
import { TemplatePanel } from '../parts/TemplatePanel';
import { WeekDateStrip } from '../parts/WeekDateStrip';
import { shownRows } from './sampleWeeks';
import { followGuide, Step } from './steps';
import { TutorialCreateModal } from './TutorialCreateModal';
import { TutorialStepTooltip } from './TutorialStepTooltip';
import { useTutorial } from './useTutorial';

declare module '#/core/scenes' {
  // The type is borrowed from scheduleEdit because finish passes startTime on unchanged, so both
  // scenes must accept the same value.
  interface SceneProps {
    /** It hands them on to the editor, which takes its place at the end. */
    scheduleTutorial: SceneProps['scheduleEdit'];
  }
}

/** Leads through the weekly editor, on its own parts and with sample staff. The only way out is its end. */
export function ScheduleTutorialScreen({ startTime }: SceneProps['scheduleTutorial']) {
  // What stays in tutorial are the handlers and selectCell, the number of selected cells. The
  // floating buttons hang on that number: selecting the first cell brings them up, and placing the
  // template clears the selection and so takes them away.
  const { guide, weeks, sample, open, ...tutorial } = useTutorial(startTime);
  const { step } = guide;
  // The order of the frame's children matters: the dim layer comes after the floating buttons and
  // covers them, while the tooltip follows it and stays bright. The closing message needs both the
  // save step and open, so it goes as soon as finish moves the step to done.
  return (
    <HighlightContext value={guide.highlight}>
      <EditorFrame
        topBar={
          <ScheduleEditorTopBar
            title={`${strings.editScheduleForScheduler} ${strings.tutorial}`}
            onPressButton={tutorial.onPressButton}
            onPressClose={followGuide}
          />
        }
        days={
          <WeekDateStrip
            sunday={weeks[sample.pageIndex]!}
            onlyWeeks={weeks}
            isScrollable={step === Step.swipeWeek}
            onSwipe={tutorial.onCalendarMove}
            onSelectColumn={tutorial.onSelectColumn}
          />
        }
        grid={
          <ScheduleEditorGrid
            rows={shownRows(sample)}
            selectedCell={sample.selectedCell}
            isScrollable={false}
            onSelectRow={tutorial.onSelectRow}
            onScheduleSelect={tutorial.onScheduleSelect}
            onScheduleSwitch={followGuide}
          />
        }
        panel={
          <TemplatePanel
            templates={sample.templateData}
            onScheduleInsert={tutorial.onScheduleInsert}
            onLongPressTemplate={tutorial._showDatePicker}
          />
        }
      >
        {tutorial.selectCell > 0 && (
          <EditorFloatingButtons
            craBtnSpread={open === 'choices'}
            toggleEditorBtn={tutorial.toggleEditorBtn}
            onPressCreate={tutorial.onPressCreate}
            onPressDelete={tutorial.onPressDelete}
          />
        )}
        {/* The picker's own dark layer would lie over the tooltip. */}
        {open === 'picker' && <Pressable accessible={false} tabIndex={-1} onPress={followGuide} style={styles.dim} />}
        <TutorialStepTooltip step={step} isShown={guide.isTooltipShown} />
        <TutorialCreateModal
          isVisible={open === 'form'}
          guide={guide}
          onCreated={tutorial.onCreated}
          onClose={tutorial.closeForm}
        />
        <TutorialMessageModal
          isVisible={step === Step.readGreeting}
          title={strings.tutorialProgressGuide}
          text={strings.followGuideComplete}
          onConfirm={() => guide.increaseStep(Step.selectCells)}
        />
        <TutorialMessageModal
          isVisible={step === Step.save && open === 'endMessage'}
          title={strings.congratulationsFinishTutorial}
          text={strings.temporaryScheduleCreatedTutorialDeleted}
          onConfirm={tutorial.finish}
        />
      </EditorFrame>
    </HighlightContext>
  );
}

/**
 * The callers pass no onClose, so the dialog gets nothing but a confirm handler, and the script
 * goes on only through it.
 */
function TutorialMessageModal({ text, ...dialog }: Omit<EditorDialogProps, 'children'> & { text: string }) {
  return (
    <EditorDialog {...dialog}>
      <Text style={dialogText}>{text}</Text>
    </EditorDialog>
  );
}

const styles = StyleSheet.create({ dim: { position: 'absolute', inset: 0, backgroundColor: 'rgba(0, 0, 0, 0.3)' } });
