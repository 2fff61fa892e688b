import { strings } from '#/core/texts/strings';
import { showAlert } from '#/platform/alert';

/** Asks whether only the selected days' schedules go, or all their later repetitions too. */
export function askWhatToDelete(onDelete: (isAll: boolean) => void, onCancel?: () => void): void {
  showAlert(strings.deleteThisSchedule, strings.deleteSameScheduleFuture, [
    { text: strings.deleteOnlySelectedEvents, onPress: () => onDelete(false) },
    { text: strings.deleteAllSubsequentRepeatSchedule, onPress: () => onDelete(true) },
    { text: strings.cancel, onPress: onCancel },
  ]);
}
