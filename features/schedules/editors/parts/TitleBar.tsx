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

export function TitleBar({ title, closeImage, onClose, children }: TitleBarProps) {
  return (
    <View style={styles.bar}>
      <View style={styles.third}>
        <CloseButton image={closeImage} onPress={onClose} />
      </View>
      <Text accessibilityRole="header" numberOfLines={1} style={[ScheduleEditorStyles.title, styles.third]}>
        {title}
      </Text>
      <View style={styles.third}>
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
  third: { flex: 1 },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 6, paddingRight: 8 },
});
