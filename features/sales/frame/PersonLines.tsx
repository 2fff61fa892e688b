import { StyleSheet, Text, View } from 'react-native';
import { textOf } from '#/core/serverValues';
import { fontFamily, Palette } from '#/ui/theme';
import { SalesProfileImage } from './SalesProfileImage';

interface PersonLinesProps {
  profileImage?: string | null;
  isOwner?: boolean;
  name?: string | null;
  /** Under the name, when there is one. */
  detail?: string | null;
}

/** Somebody in a row of a list: the portrait, and beside it the name over a second line. */
export function PersonLines({ profileImage, isOwner, name, detail }: PersonLinesProps) {
  return (
    <View style={styles.person}>
      <SalesProfileImage size={42} profileImage={profileImage} isOwner={isOwner} />
      <View style={styles.lines}>
        <Text numberOfLines={1} style={styles.name}>
          {textOf(name)}
        </Text>
        {textOf(detail) !== '' && (
          <Text numberOfLines={1} style={styles.detail}>
            {detail}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  person: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  lines: { flex: 1, gap: 3 },
  name: { fontFamily, fontSize: 16, fontWeight: 'bold', color: Palette.black },
  detail: { fontFamily, fontSize: 14, color: Palette.battleshipGrey },
});
