/*
 * Draws the fixed notes above the preview: where the page appears, why filling it in pays off, and
 * that a preview follows. It takes no props and keeps no state.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Palette, Typography } from '#/ui/theme';

/** Tells the owner where the page is seen. */
export function ProfileGuide() {
  // The line with the break is a string in braces because JSX text would fold the line break and
  // the indent into a single space.
  return (
    <View style={styles.guide}>
      <Notice text="사업장 설정 안내" />
      <View>
        <Text style={styles.line}>- 설정된 화면은 아래와 같은 곳에 노출됩니다.</Text>
        <Text style={styles.line}>
          - <Text style={styles.places}>직원앱 입사지원 화면 / 구글 검색 / 네이버 검색 / 다음 검색</Text>
        </Text>
        <Text style={styles.line}>
          {'- 아래와 같은 설정을 환료하시면, 좀더 많은 페이지 조회수를 \n   얻으실 수 있습니다.'}
        </Text>
        <Text style={styles.line}>- 사업장을 홍보하는 홈페이지로 활용해보세요.</Text>
      </View>
      <Notice text="미리보기 화면 입니다." />
    </View>
  );
}

/**
 * The mark is hidden from screen readers, which get only the text. It also ignores the font scale,
 * since enlarged it would outgrow its circle, fixed at 16.
 */
function Notice({ text }: { text: string }) {
  return (
    <View style={styles.notice}>
      <View aria-hidden style={styles.circle}>
        <Text allowFontScaling={false} style={styles.mark}>
          !
        </Text>
      </View>
      <Text style={styles.heading}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  guide: { gap: 10, padding: 18, backgroundColor: Palette.whiteTwo },
  line: { ...Typography.caption1, color: Palette.battleshipGrey },
  places: { color: Palette.deepSkyBlue },
  notice: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  circle: {
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Palette.noticeRed,
  },
  mark: { ...Typography.caption2, color: Palette.white },
  heading: { ...Typography.subtitle3, color: Palette.dark },
});
