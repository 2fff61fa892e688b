/*
 * Fills the editors' TitleBar with the form's title, a closing image and a create button, and
 * passes both presses up to the caller.
 */
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';
import { BarButton } from '../parts/BarButton';
import { TitleBar } from '../parts/TitleBar';

interface ScheduleCreateFormHeaderProps {
  title: string;
  onClose: () => void;
  onCreate: () => void;
}

export function ScheduleCreateFormHeader({ title, onClose, onCreate }: ScheduleCreateFormHeaderProps) {
  return (
    <TitleBar title={title} closeImage={ImageAssets.scheduleClose} onClose={onClose}>
      <BarButton text={strings.create} control="formCreate" onPress={onCreate} />
    </TitleBar>
  );
}
