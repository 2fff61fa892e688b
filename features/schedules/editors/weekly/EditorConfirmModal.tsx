/*
 * Asks before the editor's edits are saved or reverted, with title and text chosen by actionType.
 * The remaining props go straight to EditorDialog, while onClose becomes the handler of its close
 * image.
 */
import { StyleSheet } from 'react-native';
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';
import { HighlightText } from '#/ui/text/HighlightText';
import { fontWeight, Palette } from '#/ui/theme';
import { dialogText, EditorDialog } from '../parts/EditorDialog';
import type { EditorAction } from '../parts/ScheduleEditorTopBar';
import type { ConfirmationPopup } from '../parts/useConfirmation';

interface EditorConfirmModalProps extends ConfirmationPopup {
  actionType?: EditorAction;
  saveRequestPeriod?: string;
}

export function EditorConfirmModal({
  actionType = 'save',
  saveRequestPeriod = '',
  onClose,
  ...dialog
}: EditorConfirmModalProps) {
  // Any action but save gets the revert texts. For saving, the period is wrapped in double braces
  // before it is put into the sentence, and the result goes to HighlightText, which has a style of
  // its own for the highlighted part.
  const [title, text] =
    actionType === 'save'
      ? [
          strings.pleaseSave,
          strings.formatString(strings.YYYY_MM_DDToYYYY_MM_DDScheduleEdit, `{{${saveRequestPeriod}}}`),
        ]
      : [strings.revert, strings.revertAllEdits];
  return (
    <EditorDialog {...dialog} title={title} width={322} close={{ image: ImageAssets.closedGray, onPress: onClose }}>
      <HighlightText text={text} style={styles.text} highlightStyle={styles.period} />
    </EditorDialog>
  );
}

const styles = StyleSheet.create({
  text: { ...dialogText, fontWeight: 'normal' },
  period: { fontWeight: fontWeight('600'), color: Palette.deepSkyBlue },
});
