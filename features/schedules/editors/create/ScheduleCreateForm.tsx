/*
 * Draws the form for a new shift or time off and wires its parts to the state in useCreateForm.
 * Choices, names and times go into that hook through its callbacks and come back as values at the
 * next render. Pressing create makes the hook check the name; if it passes, a summary appears and
 * the confirm dialog is drawn beside the form.
 */
import { Image, Pressable, StyleSheet, Text } from 'react-native';
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';
import { TextInput } from '#/ui/inputs/TextInput';
import { Palette, Typography } from '#/ui/theme';
import { fieldText, NameBox, NameButton } from './formBoxes';
import { ScheduleCreateConfirmModal } from './ScheduleCreateConfirmModal';
import { ScheduleCreateFormBody } from './ScheduleCreateFormBody';
import { ScheduleCreateFormHeader } from './ScheduleCreateFormHeader';
import { useCreateForm, type ScheduleCreateFormProps } from './useCreateForm';

/** Describes one new shift or time off for the selected cells. It stores nothing itself. */
export function ScheduleCreateForm(props: ScheduleCreateFormProps) {
  const { isScheduleType, hideRepeat = false, onCloseCreateModal } = props;
  const form = useCreateForm(props);
  // Heads the name box and also names the text input for screen readers. For time off that input
  // is mounted by the press on the toggle, so autoFocus takes effect there; for work isDirectInput
  // stays false and the field waits for a tap.
  const label = isScheduleType ? strings.title : strings.content;
  // Reaches the body for work only, and then only if hideRepeat is false. Otherwise the body gets
  // undefined and leaves the control out, so endDate stays null.
  const repeat = { endDate: form.endDate, onPress: form.pickRepeatEnd, onRemove: form.removeRepeatEnd };
  return (
    <>
      <ScheduleCreateFormHeader
        title={strings.createWorkSchedule}
        onClose={onCloseCreateModal}
        onCreate={form.create}
      />
      <ScheduleCreateFormBody
        kinds={form.kinds}
        kindIndex={form.kindIndex}
        onChooseKind={form.chooseKind}
        repeat={isScheduleType && !hideRepeat ? repeat : undefined}
        time={form.time}
        openTime={form.openTime}
        onPressTime={form.pickTime}
        nameBox={
          <NameBox
            label={label}
            corner={!isScheduleType && <DirectInputToggle isOn={form.isDirectInput} onPress={form.toggleDirectInput} />}
          >
            {isScheduleType || form.isDirectInput ? (
              <TextInput
                accessibilityLabel={label}
                value={form.name}
                placeholder={form.kind.placeholder}
                onChangeText={form.typeName}
                onBlur={form.leaveName}
                autoFocus={form.isDirectInput}
                autoCorrect={false}
                selectTextOnFocus={false}
                disableFullscreenUI
                returnKeyType="done"
                style={styles.input}
              />
            ) : (
              <NameButton name={form.name} placeholder={strings.selectForSchdeuler} onPress={form.pickContent} />
            )}
          </NameBox>
        }
      />
      {form.summary && <ScheduleCreateConfirmModal summary={form.summary} {...form.popup} />}
    </>
  );
}

/**
 * Picture and words are one checkbox; it shows isOn and leaves the change to the hook.
 */
function DirectInputToggle({ isOn, onPress }: { isOn: boolean; onPress: () => void }) {
  return (
    <Pressable accessibilityRole="checkbox" aria-checked={isOn} hitSlop={8} onPress={onPress} style={styles.toggle}>
      <Image source={isOn ? ImageAssets.btn_checkbox_on : ImageAssets.btn_checkbox_off} style={styles.checkbox} />
      <Text style={styles.toggleText}>{strings.inputDirectly}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  input: { ...fieldText, height: 32, padding: 0 },
  toggle: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  checkbox: { width: 18, height: 18 },
  toggleText: { ...Typography.caption1, color: Palette.gray6 },
});
