import { useState } from 'react';
import { getScheduleTemplate } from '#/api/clients/schedules';
import { useOwnScene } from '#/core/ownScene';
import type { SceneProps } from '#/core/scenes';
import { requiredStoreId } from '#/core/storage/currentIds';
import { strings } from '#/core/texts/strings';
import { showAlert } from '#/platform/alert';
import { usePressGuard } from '#/ui/buttons/usePressGuard';
import { useLoad } from '#/ui/loading/useLoad';
import { showToast } from '#/ui/toast/showToast';
import { selectedWeekdays } from '../../engine/cells';
import { formatTemplate } from '../../engine/templates';
import type { Chip } from '../parts/ScheduleChip';
import type { EditorAction } from '../parts/ScheduleEditorTopBar';
import { deleteSelected, emptyWeek, insertTemplate, patternOf, reverted, unmarked } from './contractWeek';

async function loadTemplates(): Promise<Chip[]> {
  const storeId = await requiredStoreId();
  return formatTemplate(await getScheduleTemplate(storeId)).template;
}

export function useContractEditor(getSchedule: SceneProps['contractScheduleEdit']['getSchedule']) {
  const scene = useOwnScene();
  const { value: saved = [], isLoading } = useLoad(loadTemplates);
  const [week, setWeek] = useState(emptyWeek);
  const selectCell = selectedWeekdays(week.marks).length;
  // Whoever gets the pattern closes a scene, and must not close two.
  const handOver = usePressGuard()(getSchedule);

  function onScheduleInsert(template: Chip): void {
    if (selectCell === 0) showToast(strings.selectCellEditFirst);
    else setWeek(insertTemplate(week, template));
  }

  function onPressDelete(): void {
    showAlert(strings.deleteThisSchedule, '', [
      { text: strings.deleteOnlySelectedEvents, onPress: () => setWeek(deleteSelected) },
      { text: strings.cancel },
    ]);
  }

  function onPressButton(action: EditorAction): void {
    if (action === 'revert') return setWeek(reverted);
    void handOver(patternOf(week), () => scene.close());
    setWeek(unmarked);
  }

  const templates = [...saved, ...week.ownTemplates];
  return { week, setWeek, selectCell, templates, isLoading, onScheduleInsert, onPressDelete, onPressButton };
}
