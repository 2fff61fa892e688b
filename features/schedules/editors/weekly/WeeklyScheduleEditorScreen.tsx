/*
 * Lays out the real weekly editor and joins its parts to useWeeklyEditor, which supplies the week,
 * the edits, the cell handlers and the confirmation. Touches on the strip and the grid go to those
 * handlers, and the changed rows and selection come back as props. The screen itself keeps only
 * whether the create form is open and of which kind. The form hands its result to editor.insert,
 * and the confirmation dialog takes its wording from the confirmation's subject.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { Palette } from '#/ui/theme';
import { ScheduleSpinnerOverlay } from '../../ScheduleSpinnerOverlay';
import { CreateFormModal } from '../create/CreateFormModal';
import { EditorFloatingButtons } from '../parts/EditorFloatingButtons';
import { EditorFrame } from '../parts/EditorFrame';
import { ScheduleEditorGrid } from '../parts/ScheduleEditorGrid';
import { ScheduleEditorTopBar } from '../parts/ScheduleEditorTopBar';
import { TemplatePanel } from '../parts/TemplatePanel';
import { useCreateButton } from '../parts/useCreateButton';
import { WeekDateStrip } from '../parts/WeekDateStrip';
import { EditorConfirmModal } from './EditorConfirmModal';
import { useWeeklyEditor } from './useWeeklyEditor';

declare module '#/core/scenes' {
  interface SceneProps {
    /**
     * The tutorial scene takes this same type and opens the editor with startTime alone, so a
     * further required field would have to be supplied there too.
     */
    scheduleEdit: {
      /** The first instant of a Sunday at the workplace. */
      startTime: number;
    };
  }
}

/** The staff's schedules of a week, changed cell by cell and saved all at once. */
export function WeeklyScheduleEditorScreen({ startTime }: SceneProps['scheduleEdit']) {
  const { week, edit, cells, confirmation, ...editor } = useWeeklyEditor(startTime);
  // Called here and not beside the buttons, since these exist only while cells are selected and a
  // hook has to run on every render.
  const createButton = useCreateButton(editor.selectCell);
  // Closing changes isVisible alone and keeps isScheduleType, so the form does not switch to the
  // other kind on its way out.
  const [form, setForm] = useState({ isVisible: false, isScheduleType: false });
  // There are two busy states: isRootSpinnerShow goes to the whole frame, isSpinnerShow only to
  // the overlay within the grid. That overlay comes after the failure notice, so it lies on top of
  // it when both are shown.
  return (
    <EditorFrame
      isBusy={editor.isRootSpinnerShow}
      topBar={
        <ScheduleEditorTopBar
          title={strings.editScheduleForScheduler}
          onPressButton={editor.onPressButton}
          onPressClose={editor.onPressClose}
        />
      }
      days={
        <WeekDateStrip
          sunday={week.stripDate}
          isScrollable={editor.mayChangeWeek}
          onSwipe={week.onSwipe}
          onSelectColumn={cells.onSelectColumn}
        />
      }
      grid={
        <ScheduleEditorGrid
          rows={editor.rows}
          selectedCell={edit.selectedCell}
          isSticker={editor.isSticker}
          onSelectRow={cells.onSelectRow}
          onScheduleSelect={cells.onScheduleSelect}
          onScheduleSwitch={cells.onScheduleSwitch}
        >
          {editor.hasFailed && (
            <View style={styles.failure}>
              <LoadFailed onRetry={week.retry} />
            </View>
          )}
          <ScheduleSpinnerOverlay visible={editor.isSpinnerShow} />
        </ScheduleEditorGrid>
      }
      panel={
        <TemplatePanel
          templates={edit.template}
          editorState={cells.isSwapping ? 'SWITCH_ON' : 'INIT'}
          onScheduleInsert={editor.onScheduleInsert}
          onLongPressTemplate={editor.onLongPressTemplate}
        />
      }
    >
      {editor.selectCell > 0 && (
        <EditorFloatingButtons
          {...createButton}
          onPressCreate={(isScheduleType) => setForm({ isVisible: true, isScheduleType })}
          onPressDelete={editor.onPressDelete}
        />
      )}
      <CreateFormModal
        {...form}
        editorDate={week.editorDate}
        selectedCell={edit.selectedCell}
        createSchedule={editor.insert}
        onCloseCreateModal={() => setForm({ ...form, isVisible: false })}
      />
      <EditorConfirmModal
        {...confirmation.popup}
        actionType={confirmation.subject}
        saveRequestPeriod={edit.saveRequestPeriod}
      />
    </EditorFrame>
  );
}

/**
 * Fills its parent with opaque white, so no rows show through behind the retry notice.
 */
const styles = StyleSheet.create({ failure: { position: 'absolute', inset: 0, backgroundColor: Palette.white } });
