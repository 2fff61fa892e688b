/** The row of buttons under the portrait. */
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { ImageAssets } from '#/ui/images';
import { Palette, Typography } from '#/ui/theme';
import { leaveUnit, type LeaveBalance } from '../leave/leaveBalance';

interface Pressed {
  onPress: () => void;
}

export function ActionRow({ children }: { children: ReactNode }) {
  return <View style={styles.row}>{children}</View>;
}

function Action({ label, onPress, children }: Pressed & { label: string; children: ReactNode }) {
  return (
    <TouchableOpacity accessibilityRole="button" onPress={() => onPress()} style={styles.action}>
      <View style={styles.sign}>{children}</View>
      <Text style={styles.label}>{label}</Text>
    </TouchableOpacity>
  );
}

export function StatusAction({ isHoliday, onPress }: Pressed & { isHoliday: boolean }) {
  return (
    <Action label={isHoliday ? '휴직중' : '재직중'} onPress={onPress}>
      <Image source={ImageAssets.icSettingsPower} />
    </Action>
  );
}

export function WorkRecordAction({ onPress }: Pressed) {
  return (
    <Action label="근무기록 조회" onPress={onPress}>
      <Image source={ImageAssets.icAccessAlarm} />
    </Action>
  );
}

export function AlarmAction({ isAlarm, onPress }: Pressed & { isAlarm: boolean }) {
  return (
    <Action label={isAlarm ? '알림 ON' : '알림 OFF'} onPress={onPress}>
      <Image source={isAlarm ? ImageAssets.icBellBlue : ImageAssets.icBell} />
    </Action>
  );
}

export function AnnualLeaveAction({ annualLeaveType, annualCount, onPress }: Pressed & LeaveBalance) {
  return (
    <Action label={`잔여연차(${leaveUnit(annualLeaveType)})`} onPress={onPress}>
      {annualLeaveType > 0 ? (
        <Text numberOfLines={1} style={styles.count}>
          {annualCount}
        </Text>
      ) : (
        <Text style={styles.missing}>입력필요</Text>
      )}
    </Action>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: 16, paddingHorizontal: 4 },
  action: { flex: 1, alignItems: 'center', gap: 4, paddingVertical: 6 },
  sign: { minHeight: 28, justifyContent: 'center' },
  label: { ...Typography.caption1, textAlign: 'center', color: Palette.battleshipGrey },
  count: { ...Typography['font-18-bold'], color: Palette.deepSkyBlue },
  missing: { ...Typography.body2, textDecorationLine: 'underline', color: Palette.deepSkyBlue },
});
