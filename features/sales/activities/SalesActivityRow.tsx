/*
 * Draws one activity of the sales team as a row to press: a picture, the message and the time
 * below it. The message arrives from activityTexts as words that already carry their style, so
 * this code only turns them into text elements and chooses the scene to open. The line to put
 * between rows is kept here as well.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { openScene } from '#/core/scenes';
import { fontFamily, Palette } from '#/ui/theme';
import { SalesProfileImage } from '../frame/SalesProfileImage';
import type { SalesActivityRecord } from '../service/records';
import { messageWords, timeLine } from './activityTexts';

/**
 * Contacts open without an argument, while calls and memos open the history of their lead. An
 * activity of another type is drawn as a button too, but pressing it opens nothing.
 */
function openActivity({ activityType, salesLeadId }: SalesActivityRecord): void {
  if (activityType === 'CONTACT') openScene('salesContact');
  if (activityType === 'CALL' || activityType === 'MEMO')
    openScene('salesHistoryDetail', { leadID: salesLeadId, onMainRefresh: () => {} });
}

/** Something that a member of the team has done. It leads to the contacts, or to its lead. */
export function SalesActivityRow({ activity }: { activity: SalesActivityRecord }) {
  return (
    <TouchableOpacity accessibilityRole="button" onPress={() => openActivity(activity)} style={styles.row}>
      <SalesProfileImage size={42} profileImage={activity.profileImg} />
      <View style={styles.texts}>
        <SalesActivityMessage activity={activity} />
        <Text style={styles.time}>{timeLine(activity)}</Text>
      </View>
    </TouchableOpacity>
  );
}

/**
 * The words are nested in one Text, so they wrap as a single paragraph and inherit its font. Each
 * gets back the space that was lost in splitting. Their place is the key, as the same word may
 * occur twice.
 */
function SalesActivityMessage({ activity }: { activity: SalesActivityRecord }) {
  return (
    <Text style={styles.message}>
      {messageWords(activity).map(({ text, isBold, color }, place) => (
        <Text key={place} style={[isBold && styles.bold, color !== undefined && { color }]}>
          {`${text} `}
        </Text>
      ))}
    </Text>
  );
}

export function ActivityLine() {
  return <View style={styles.line} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 20, paddingVertical: 14 },
  texts: { flex: 1, gap: 4 },
  message: { fontFamily, fontSize: 16, lineHeight: 22, color: Palette.black },
  bold: { fontWeight: 'bold' },
  time: { fontFamily, fontSize: 13, color: Palette.battleshipGrey },
  line: { height: 1, backgroundColor: Palette.lightPeriwinkle },
});
