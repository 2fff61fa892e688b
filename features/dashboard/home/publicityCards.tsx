/** The two cards that invite the owner to make the workplace known. */
import { Image, StyleSheet, Text, TouchableOpacity, View, type ImageRequireSource } from 'react-native';
import { ImageAssets } from '#/ui/images';
import { Palette, Typography } from '#/ui/theme';
import { cardStyles } from '../cardStyles';

/**
 * Only the texts and the picture are fixed here; where a tap leads is up to the caller.
 */
export function ProfilePageCard({ onPress }: { onPress: () => void }) {
  return (
    <PublicityCard
      title="사업장 프로필 페이지 관리"
      line="우리 사업장 만의 홈페이지를 꾸며보세요!."
      picture={ImageAssets.dashProfileManagement}
      onPress={onPress}
    />
  );
}

/**
 * Differs from the profile card in its tag, which PublicityCard sets beside the title.
 */
export function PostingCard({ onPress }: { onPress: () => void }) {
  return (
    <PublicityCard
      title="사업장 소식 포스팅"
      tag="NEW"
      line="소식을 업데이트해 사업장을 홍보하세요!"
      picture={ImageAssets.posting}
      onPress={onPress}
    />
  );
}

/**
 * Without a tag the title is followed directly by the arrow.
 */
interface PublicityCardProps {
  title: string;
  tag?: string;
  line: string;
  picture: ImageRequireSource;
  onPress: () => void;
}

/**
 * The whole card is one button, so a tap on the picture or the arrow counts as well. The card's
 * own style comes last in the list and so wins over the shared ones where both set the same
 * property.
 */
function PublicityCard({ title, tag, line, picture, onPress }: PublicityCardProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.8}
      onPress={onPress}
      style={[cardStyles.box, cardStyles.row, styles.card]}
    >
      <View style={styles.texts}>
        <View style={styles.titleRow}>
          <Text style={cardStyles.title}>{title}</Text>
          {tag ? <Text style={styles.tag}>{tag}</Text> : null}
          <Image source={ImageAssets.iconArrowRight} />
        </View>
        <Text style={cardStyles.line}>{line}</Text>
      </View>
      <Image source={picture} />
    </TouchableOpacity>
  );
}

/**
 * The texts take the width that the picture leaves, as they have flex 1.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: 10 },
  texts: { flex: 1, gap: 2 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  tag: { ...Typography.subtitle4, color: Palette.noticeRed },
});
