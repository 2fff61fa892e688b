/*
 * Lays out the editor: a header with the title, the scrolling rows, and a button below them. All
 * state and sending live in `useWorkRecordEditor`, and the rows call its handlers through
 * `WorkLogList`.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { FilledButton } from '#/ui/buttons/FilledButton';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { Screen } from '#/ui/layout/Screen';
import { Palette } from '#/ui/theme';
import { useWorkRecordEditor } from './useWorkRecordEditor';
import { WorkLogList } from './WorkLogList';

/** Corrects, adds and removes a staff member's work records of a day, or creates a single one. */
export function WorkRecordEditScreen(props: SceneProps['workRecordAndCalendarEdit']) {
  const editor = useWorkRecordEditor(props);
  // The hook fixes this when the scene opens, so title, rows and button cannot switch mode
  // halfway.
  const isCreating = editor.byCreateWorkLogButton;
  const title = isCreating ? strings.createWorkRecord : strings.editWorkRecord;
  // The footer stands outside the `ScrollView`, so the button stays in reach however many rows
  // there are. It sends the first row through `createRolls` when creating and all rows through
  // `updateRollsList` when saving. `isSending` marks the whole screen busy, not just the button.
  return (
    <Screen header={<CloseTitleHeader title={title} backAction={editor.onPressBack} />} isBusy={editor.isSending}>
      <ScrollView>
        <WorkLogList
          workLogs={editor.workLogs}
          byCreateWorkLogButton={isCreating}
          selectedDate={editor.selectedDate}
          isEndTooEarly={editor.isEndTooEarly}
          onChangeWorkLog={editor.changeWorkLog}
          onRemoveWorkLog={(key) => void editor.removeWorkLog(key)}
          onPressAddWorkLogButton={editor.onPressAddWorkLogButton}
        />
      </ScrollView>
      <View style={styles.footer}>
        <FilledButton
          buttonText={isCreating ? strings.create : strings.save}
          fontSize={17}
          disable={!editor.isValidToSave}
          bgColor={editor.isValidToSave ? Palette.deepSkyBlue : '#eaebed'}
          activeBgColor={Palette.deepSkyBlue}
          onPress={isCreating ? editor.onPressCreateWorkLogButton : editor.onPressSaveButton}
        />
      </View>
    </Screen>
  );
}

/**
 * The white background sets the footer apart from the rows that scroll above it.
 */
const styles = StyleSheet.create({ footer: { padding: 16, backgroundColor: Palette.white } });
