/*
 * Lays out a bar with a close button at the left, a title in the middle and the caller's buttons
 * at the right. It only arranges them; what a press does is up to the handlers passed in.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type ImageRequireSource } from 'react-native';
import { Palette } from '#/ui/theme';
import { CloseButton } from './BarButton';
import { ScheduleEditorStyles } from './ScheduleEditorStyles';

interface TitleBarProps {
  title: string;
  closeImage: ImageRequireSource;
  onClose: () => void;
  /** The buttons at the right. */
  children: ReactNode;
}

/**
 * The two sides share the remaining width equally, which keeps the title centred however many
 * buttons there are. In a bar 800 wide the title takes at most 384, so each side has at least 208.
 */
export function TitleBar({ title, closeImage, onClose, children }: TitleBarProps) {
  return (
    <View style={styles.bar}>
      <View style={styles.side}>
        <CloseButton image={closeImage} onPress={onClose} />
      </View>
      <Text accessibilityRole="header" numberOfLines={1} style={[ScheduleEditorStyles.title, styles.title]}>
        {title}
      </Text>
      <View style={styles.side}>
        <View style={styles.buttons}>{children}</View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: Palette.lightPeriwinkle,
  },
  side: { flex: 1 },
  title: { maxWidth: '48%' },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 6, paddingRight: 8 },
});
