import { useState } from 'react';
import { StyleSheet, Text, useWindowDimensions } from 'react-native';
import { strings } from '#/core/texts/strings';
import { TextInput } from '#/ui/inputs/TextInput';
import { OneButtonModal } from '#/ui/modals/OneButtonModal';
import { Palette, Typography } from '#/ui/theme';

interface ReasonFieldProps {
  /** What the field holds when the popup opens. */
  reason: string;
  placeholder?: string;
  /** A change that would make the reason longer is refused whole, so that nothing is sent cut. */
  longest?: number;
  onChangeReason: (reason: string) => void;
}

export interface DenialReasonModalProps extends ReasonFieldProps {
  isVisible: boolean;
  onClose: (isConfirmed: boolean) => void;
  onModalHide?: () => void;
}

/** Asks what to tell the member of staff whose request is turned down. */
export function DenialReasonModal({ isVisible, onClose, onModalHide, ...field }: DenialReasonModalProps) {
  return (
    <OneButtonModal
      isVisible={isVisible}
      avoidKeyboard
      Text14
      okText={strings.sendMsgToStaff}
      onPressButton={() => onClose(true)}
      onPressClose={() => onClose(false)}
      onModalHide={onModalHide}
    >
      <Text accessibilityRole="header" style={styles.title}>
        {strings.enterReasonForDeny}
      </Text>
      <ReasonField {...field} />
    </OneButtonModal>
  );
}

/** Keeps its own text: what comes from outside the popup arrives a moment later, and the caret would jump. */
function ReasonField({ reason, placeholder = '', longest = Infinity, onChangeReason }: ReasonFieldProps) {
  const { height } = useWindowDimensions();
  const [text, setText] = useState(reason);

  function change(typed: string): void {
    if (typed.length > longest) return;
    setText(typed);
    onChangeReason(typed);
  }

  return (
    <TextInput
      multiline
      selectTextOnFocus={false}
      value={text}
      onChangeText={change}
      placeholder={placeholder}
      accessibilityLabel={strings.reasonForRejection}
      style={[styles.field, { height: Math.floor(height / 5) }]}
    />
  );
}

const styles = StyleSheet.create({
  title: { ...Typography.subtitle1, marginTop: 24, textAlign: 'center', color: Palette.midnight },
  field: {
    ...Typography['font-14'],
    alignSelf: 'stretch',
    marginVertical: 16,
    padding: 10,
    borderWidth: 1,
    borderColor: Palette.lightPeriwinkle,
    textAlignVertical: 'top',
    color: Palette.midnight,
  },
});
