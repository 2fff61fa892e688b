/*
 * Shows one badge for a day's work: a date check is a warning icon above red text, the others are
 * white text in a red box.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';
import { Palette, Typography } from '#/ui/theme';

/**
 * 'absence' and 'late' are also keys of `strings`. A new value needs a text under its own name, or
 * a branch of its own in `RecordBadge`.
 */
export type Badge = 'absence' | 'late' | 'dateCheck';

function DateCheckBadge({ text }: { text: string }) {
  return (
    <View style={styles.dateCheck}>
      <Image source={ImageAssets.ic_warning} style={styles.warning} />
      <Text style={styles.dateCheckText}>{text}</Text>
    </View>
  );
}

/** What is wrong with a day's work. */
export function RecordBadge({ badge }: { badge: Badge }) {
  // This case leaves first because its text has another key, `noticeDateConfirm`.
  if (badge === 'dateCheck') return <DateCheckBadge text={strings.noticeDateConfirm} />;
  return (
    <View style={styles.box}>
      <Text style={styles.boxText}>{strings[badge]}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    minWidth: 44,
    minHeight: 22,
    paddingHorizontal: 6,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 3,
    backgroundColor: Palette.noticeRed,
  },
  boxText: { ...Typography.subtitle4, color: Palette.white },
  dateCheck: { alignItems: 'center', gap: 2 },
  warning: { width: 16, height: 16 },
  dateCheckText: { ...Typography.caption2, color: Palette.noticeRed },
});
