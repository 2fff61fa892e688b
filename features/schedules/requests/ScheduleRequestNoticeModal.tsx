import { StyleSheet, Text, useWindowDimensions } from 'react-native';
import { strings } from '#/core/texts/strings';
import { TextInput } from '#/ui/inputs/TextInput';
import { OneButtonModal } from '#/ui/modals/OneButtonModal';
import { Palette, Typography } from '#/ui/theme';

interface NoticeModalProps {
  isVisible: boolean;
  reason: string;
  onChangeReason: (reason: string) => void;
  onClose: (isConfirmed: boolean) => void;
  onModalHide: () => void;
}

/** Asks what to tell the member of staff whose request is rejected. */
export function ScheduleRequestNoticeModal({
  isVisible,
  reason,
  onChangeReason,
  onClose,
  onModalHide,
}: NoticeModalProps) {
  const { height } = useWindowDimensions();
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
      <TextInput
        multiline
        selectTextOnFocus={false}
        value={reason}
        onChangeText={onChangeReason}
        placeholder={`${strings.reasonForRejection}...`}
        accessibilityLabel={strings.reasonForRejection}
        style={[styles.field, { height: Math.floor(height / 5) }]}
      />
    </OneButtonModal>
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
