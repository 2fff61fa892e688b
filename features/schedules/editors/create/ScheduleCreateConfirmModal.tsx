/*
 * Shows what is about to be created in an EditorDialog, where it can be confirmed or dismissed;
 * the summary is words only, and the popup props carry the actions.
 */
import { StyleSheet, Text } from 'react-native';
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';
import { dialogText, EditorDialog, type EditorDialogProps } from '../parts/EditorDialog';
import type { ConfirmationPopup } from '../parts/useConfirmation';
import type { ScheduleCreateResult } from './formValues';

interface Summary extends Pick<ScheduleCreateResult, 'name' | 'time' | 'endDate'> {
  kindLabel: string;
  /** The days on which it repeats. */
  labels: readonly string[];
}

type ScheduleCreateConfirmModalProps = ConfirmationPopup &
  Pick<EditorDialogProps, 'highlight' | 'tooltip'> & { summary: Summary };

/**
 * Takes onClose out of the popup props, since EditorDialog expects it within close, beside the
 * corner image; the rest go through untouched. With a null endDate the line about repetition is
 * left out and labels go unused.
 */
export function ScheduleCreateConfirmModal({ summary, onClose, ...dialog }: ScheduleCreateConfirmModalProps) {
  const { kindLabel, name, time, endDate, labels } = summary;
  return (
    <EditorDialog
      {...dialog}
      title={strings.createASchedule}
      close={{ image: ImageAssets.btn_popup_closed, onPress: onClose }}
    >
      <Text style={dialogText}>
        {`[${kindLabel}]\u00A0`}
        <Text style={styles.schedule}>{`${name} (${time.startTime} - ${time.endTime})`}</Text>
      </Text>
      {endDate ? (
        <Text style={dialogText}>{strings.formatString(strings.YYYY_MM_DDRepeated, labels.join(', '), endDate)}</Text>
      ) : null}
    </EditorDialog>
  );
}

const styles = StyleSheet.create({ schedule: { color: '#00abfb' } });
