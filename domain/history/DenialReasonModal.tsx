/*
 * A modal with a text field for the reason of a refusal. It keeps no state: the owner holds the
 * text and the visibility, gets each accepted change through `onChangeReason`, and learns through
 * `onClose` how the modal was left.
 */
import { StyleSheet, Text, useWindowDimensions } from 'react-native';
import { strings } from '#/core/texts/strings';
import { TextInput } from '#/ui/inputs/TextInput';
import { OneButtonModal } from '#/ui/modals/OneButtonModal';
import { Palette, Typography } from '#/ui/theme';

interface ReasonFieldProps {
  reason: string;
  placeholder?: string;
  /** A change that would make the reason longer is refused whole, so that nothing is sent cut. */
  longest?: number;
  onChangeReason: (reason: string) => void;
}

export interface DenialReasonModalProps extends ReasonFieldProps {
  isVisible: boolean;
  /**
   * True from the button that sends the message, false from closing. The modal does not hide
   * itself; the owner has to turn `isVisible` off.
   */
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

/**
 * With a `longest` of 10 and a reason of 8 characters, pasting 5 more makes 13: nothing is
 * reported and `value` stays at the 8. The count is JavaScript's string length, in which an emoji
 * takes two or more. Without `longest` there is no limit.
 */
function ReasonField({ reason, placeholder = '', longest = Infinity, onChangeReason }: ReasonFieldProps) {
  // A fifth of the window, rounded down: 168 of 844. It follows the window when that turns or is
  // resized.
  const { height } = useWindowDimensions();
  return (
    <TextInput
      multiline
      selectTextOnFocus={false}
      value={reason}
      onChangeText={(typed) => typed.length <= longest && onChangeReason(typed)}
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
