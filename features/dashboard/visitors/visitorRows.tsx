/** What the visitor card asks the owner to do. */
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, TouchableOpacity } from 'react-native';
import { ImageAssets } from '#/ui/images';
import { Palette, Typography } from '#/ui/theme';
import { cardStyles } from '../cardStyles';

export function NewApplicantsRow({ count, onPress }: { count: number; onPress: () => void }) {
  if (count === 0) return null;
  return (
    <Row onPress={onPress}>
      <Text style={styles.text}>
        신규입사 지원자가 <Text style={styles.count}>{count}명</Text> 있습니다.
      </Text>
    </Row>
  );
}

export function CompletionRow({ percent, onPress }: { percent: number; onPress: () => void }) {
  if (percent === 100) return null;
  return (
    <Row onPress={onPress}>
      <Text style={styles.text}>설정을 완료해 방문자를 늘려보세요.</Text>
      <Text style={styles.badge}>{percent}% 완료</Text>
    </Row>
  );
}

function Row({ onPress, children }: { onPress: () => void; children: ReactNode }) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.8}
      onPress={onPress}
      style={[cardStyles.row, styles.row]}
    >
      {children}
      <Image source={ImageAssets.btn_arrow_gray} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: 12, borderTopWidth: 1, borderTopColor: Palette.veryLightPink },
  text: { ...Typography.body2, flex: 1, color: Palette.dark },
  count: { ...Typography.subtitle3, color: Palette.noticeRed },
  badge: {
    ...Typography.subtitle4,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 11,
    overflow: 'hidden',
    color: Palette.white,
    backgroundColor: Palette.seaweed,
  },
});
