/*
 * Shows the writer's portrait and name, with the readers of the post below. A hiring post gets two
 * fixed labels that cannot be pressed, which fits postBodyOf: it gives such a post fixed readers
 * whatever the draft holds. For other posts the label is a button that calls onChooseReaders. The
 * label and the choice both belong to the caller.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { PUBLIC_SITE_DOMAIN } from '#/core/configuration';
import type { MyProfileData } from '#/domain/posts/timeLinePost';
import { Portrait } from '#/ui/profileImage/Portrait';
import { LineIcon } from '#/ui/shapes/LineIcon';
import { Palette, Typography } from '#/ui/theme';
import { quietGrey } from '../posts/postParts';

interface WriterRowProps {
  writer: MyProfileData;
  isHiring: boolean;
  /**
   * May be empty. The button then shows just its triangle, and a screen reader is given '조회권한
   * 설정하기' as its name.
   */
  readLabel: string;
  onChooseReaders: () => void;
}

/** Who writes, and for whom. */
export function WriterRow({ writer, isHiring, readLabel, onChooseReaders }: WriterRowProps) {
  return (
    <View style={styles.row}>
      <Portrait source={{ uri: writer.profileImage }} widthStyle={36} heightStyle={36} />
      <View style={styles.texts}>
        <Text style={styles.name}>{writer.userName}</Text>
        {isHiring ? (
          [`${PUBLIC_SITE_DOMAIN} 웹사이트`, '본트렐 직원앱 > 사업장 프로필 화면'].map((place) => (
            <View key={place} style={styles.box}>
              <Text style={styles.label}>{place}</Text>
            </View>
          ))
        ) : (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={readLabel || '조회권한 설정하기'}
            hitSlop={10}
            onPress={onChooseReaders}
            style={styles.box}
          >
            <Text style={styles.label}>{readLabel}</Text>
            <LineIcon name="triangle" size={16} color={quietGrey} />
          </Pressable>
        )}
      </View>
    </View>
  );
}

/**
 * The box may grow to the width of the column and no further. With flexShrink on the label, a long
 * one gives way inside the box and leaves room for the triangle.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  texts: { flex: 1, alignItems: 'flex-start', gap: 4 },
  name: { ...Typography.subtitle3, color: Palette.dark },
  box: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderWidth: 1,
    borderColor: Palette.lightPeriwinkle,
    borderRadius: 4,
  },
  label: { ...Typography.caption1, flexShrink: 1, color: quietGrey },
});
