import { ScrollView, StyleSheet, Text } from 'react-native';
import { textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { Palette, Typography } from '#/ui/theme';
import type { SalesHistoryItem } from '../historyItem';
import { PageModal } from '../frame/PageModal';

interface SmsHistoryModalProps {
  smsItem?: SalesHistoryItem;
  isVisible: boolean;
  onPressCancel: () => void;
}

/** A text message in full. */
export function SmsHistoryModal({ smsItem, isVisible, onPressCancel }: SmsHistoryModalProps) {
  if (!smsItem) return null;
  return (
    <PageModal title="SMS" isVisible={isVisible} onPressClose={onPressCancel}>
      <ScrollView contentContainerStyle={styles.lines}>
        <Text style={styles.line}>{strings.salesSender + textOf(smsItem.createdUserName)}</Text>
        <Text selectable style={styles.line}>
          {strings.salesSMSPhoneNumber + smsItem.receivePhone}
        </Text>
        <Text selectable style={styles.line}>
          {strings.salesContent + textOf(smsItem.body)}
        </Text>
      </ScrollView>
    </PageModal>
  );
}

const styles = StyleSheet.create({
  lines: { gap: 12, padding: 20 },
  line: { ...Typography.body1, color: Palette.black },
});
