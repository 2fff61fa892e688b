import { Image, StyleSheet, Text, View } from 'react-native';
import { numberOf, textOf } from '#/core/serverValues';
import { storeTime } from '#/core/time';
import { ImageAssets } from '#/ui/images';
import { fontFamily, fontWeight, Palette } from '#/ui/theme';
import type { NoticePosting } from './notices';

export function NoticeRow({ notice }: { notice: NoticePosting }) {
  const time = storeTime(notice.created_at ?? null);
  return (
    <View style={styles.row}>
      <Image source={ImageAssets.itemQuendrix} style={styles.icon} />
      <View style={styles.texts}>
        <Text style={styles.contents}>{textOf(notice.contents)}</Text>
        {time.isValid() && <Text style={styles.time}>{time.format('MMM Do HH:mm:ss')}</Text>}
      </View>
      <View style={styles.markColumn}>
        {numberOf(notice.is_read) > 0 && (
          <View style={styles.mark}>
            <Text style={styles.markText}>N</Text>
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 16,
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderBottomColor: '#e5e7e9',
  },
  icon: { width: 40, height: 40, marginRight: 12 },
  texts: { flex: 1, gap: 4 },
  contents: { fontFamily, fontSize: 15, lineHeight: 21, color: Palette.dark },
  time: { fontFamily, fontSize: 13, color: '#738eab' },
  markColumn: { width: 48, alignItems: 'center' },
  mark: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 11,
    backgroundColor: Palette.noticeRed,
  },
  markText: { fontFamily, fontSize: 15, fontWeight: fontWeight('600'), color: Palette.white },
});
