import { useState } from 'react';
import { popScene, type SceneProps } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { CreateFormModal } from '../create/CreateFormModal';
import { EditorFloatingButtons } from '../parts/EditorFloatingButtons';
import { EditorFrame } from '../parts/EditorFrame';
import { ScheduleEditorGrid } from '../parts/ScheduleEditorGrid';
import { ScheduleEditorTopBar } from '../parts/ScheduleEditorTopBar';
import { TemplatePanel } from '../parts/TemplatePanel';
import { useCreateButton } from '../parts/useCreateButton';
import { insertFromForm, longPressDay, pressDay, toggleRow, toggleWeekday } from './contractWeek';
import { ContractWeekdayHeader } from './ContractWeekdayHeader';
import { useContractEditor } from './useContractEditor';

/** Composes the weekly working hours of one person's contract. It always begins empty, and stores nothing itself. */
export function ContractScheduleEditScreen({ userName, user_id, getSchedule }: SceneProps['contractScheduleEdit']) {
  const { week, setWeek, selectCell, ...editor } = useContractEditor(getSchedule);
  const createButton = useCreateButton(selectCell);
  const [isFormShown, setFormShown] = useState(false);
  const [editorDate] = useState(Date.now);
  const selectedCell = { 0: week.marks };
  return (
    <EditorFrame
      isBusy={editor.isLoading}
      topBar={
        <ScheduleEditorTopBar
          title={strings.editScheduleForScheduler}
          onPressButton={editor.onPressButton}
          onPressClose={popScene}
        />
      }
      days={<ContractWeekdayHeader onPress={(weekday) => setWeek(toggleWeekday(week, weekday))} />}
      grid={
        <ScheduleEditorGrid
          rows={[{ id: user_id, name: userName, weekArray: week.days.map((list) => ({ list })) }]}
          selectedCell={selectedCell}
          onSelectRow={() => setWeek(toggleRow)}
          onScheduleSelect={({ weekIndex }) => setWeek(pressDay(week, weekIndex))}
          onScheduleSwitch={({ weekIndex }) => setWeek(longPressDay(week, weekIndex))}
        />
      }
      panel={
        <TemplatePanel
          templates={editor.templates}
          editorState={week.switchDay === undefined ? 'INIT' : 'SWITCH_ON'}
          onScheduleInsert={editor.onScheduleInsert}
        />
      }
    >
      {selectCell > 0 && (
        <EditorFloatingButtons
          {...createButton}
          offersTimeOff={false}
          onPressCreate={() => setFormShown(true)}
          onPressDelete={editor.onPressDelete}
        />
      )}
      <CreateFormModal
        isVisible={isFormShown}
        isScheduleType
        hideRepeat
        editorDate={editorDate}
        selectedCell={selectedCell}
        createSchedule={(result) => setWeek(insertFromForm(week, result))}
        onCloseCreateModal={() => setFormShown(false)}
      />
    </EditorFrame>
  );
}
