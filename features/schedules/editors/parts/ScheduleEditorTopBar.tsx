/*
 * Fills the common title bar with the revert and save buttons of a schedule editor. Both buttons
 * report to one handler, which tells them apart by the action it receives, while closing has a
 * handler of its own. Only the save button is given a control name.
 */
import { StyleSheet } from 'react-native';
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';
import { Palette } from '#/ui/theme';
import { BarButton } from './BarButton';
import { TitleBar } from './TitleBar';

export type EditorAction = 'revert' | 'save';

interface ScheduleEditorTopBarProps {
  title?: string;
  onPressButton: (action: EditorAction) => void;
  onPressClose: () => void;
}

export function ScheduleEditorTopBar({ title = '', onPressButton, onPressClose }: ScheduleEditorTopBarProps) {
  return (
    <TitleBar title={title} closeImage={ImageAssets.btn_navi_closed} onClose={onPressClose}>
      <BarButton text={strings.revert} style={styles.revert} onPress={() => onPressButton('revert')} />
      <BarButton text={strings.save} control="save" onPress={() => onPressButton('save')} />
    </TitleBar>
  );
}

const styles = StyleSheet.create({ revert: { width: 78, backgroundColor: Palette.midnight } });
