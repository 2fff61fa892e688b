import { Keyboard } from 'react-native';
import { strings } from '#/core/texts/strings';
import { WheelPicker } from '#/ui/wheelPicker/WheelPicker';
import { CreateModal } from './CreateModal';
import { ScheduleCreateForm } from './ScheduleCreateForm';
import type { ScheduleCreateFormProps } from './useCreateForm';

/** The create form over an editor. It asks to be closed both when it is left and when it has a result. */
export function CreateFormModal({
  isVisible,
  createSchedule,
  onCloseCreateModal,
  ...form
}: ScheduleCreateFormProps & { isVisible: boolean }) {
  function close(): void {
    Keyboard.dismiss();
    WheelPicker.hide();
    onCloseCreateModal();
  }

  return (
    <CreateModal isVisible={isVisible} title={strings.createWorkSchedule} onBack={close}>
      <ScheduleCreateForm
        {...form}
        onCloseCreateModal={close}
        createSchedule={(result) => {
          close();
          createSchedule(result);
        }}
      />
    </CreateModal>
  );
}
