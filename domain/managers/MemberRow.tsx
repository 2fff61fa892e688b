import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { Portrait } from '#/ui/profileImage/Portrait';
import { nanumSquare, Palette } from '#/ui/theme';

interface MemberRowProps {
  /** A full address; the placeholder stands in without one. */
  imageAddress?: string;
  /** In place of that, for pictures that are kept elsewhere. */
  portrait?: ReactNode;
  title: string;
  email: string;
  /** Of somebody who has not joined yet. */
  invitation?: 'sent' | 'expired';
  onPress?: () => void;
}

const badges = {
  sent: { text: '초대코드 발송', color: Palette.deepSkyBlue, backgroundColor: 'rgba(0, 125, 255, 0.12)' },
  expired: { text: '초대코드 만료', color: Palette.noticeRed, backgroundColor: '#f6e0e5' },
};

/** Somebody who helps to run a workplace, or is invited to. */
export function MemberRow({ imageAddress, portrait, title, email, invitation, onPress }: MemberRowProps) {
  const badge = invitation && badges[invitation];
  return (
    <TouchableOpacity accessibilityRole={onPress && 'button'} disabled={!onPress} onPress={onPress} style={styles.row}>
      {portrait ?? <Portrait source={{ uri: imageAddress }} widthStyle={42} heightStyle={42} />}
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <Text numberOfLines={1} style={styles.email}>
          {email}
        </Text>
      </View>
      {badge && (
        <View style={[styles.badge, { backgroundColor: badge.backgroundColor }]}>
          <Text style={[styles.badgeText, { color: badge.color }]}>{badge.text}</Text>
        </View>
      )}
    </TouchableOpacity>
  );
}

/** Between two rows, and below the last. */
export function MemberRowLine() {
  return <View style={styles.line} />;
}

const styles = StyleSheet.create({
  row: { height: 74, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 20 },
  texts: { flex: 1, gap: 4 },
  title: { fontFamily: nanumSquare.bold, fontSize: 16, color: Palette.black },
  email: { fontFamily: nanumSquare.regular, fontSize: 14, color: Palette.battleshipGrey },
  badge: { paddingHorizontal: 8, paddingVertical: 5, borderRadius: 3 },
  badgeText: { fontFamily: nanumSquare.regular, fontSize: 12 },
  line: { height: 1, marginHorizontal: 20, backgroundColor: Palette.whiteGrey },
});
