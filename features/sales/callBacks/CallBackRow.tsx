/*
 * Lays out one planned call as a date box beside three lines: time and memo, the person to call,
 * and the staff member. The two lower lines are buttons that pass a phone number or a lead's id to
 * the callbacks, so the row itself neither dials nor navigates. The server's texts go through
 * textOf and its times through the formatters of callBackDays before they are shown.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';
import { fontFamily, Palette } from '#/ui/theme';
import { SalesProfileImage } from '../frame/SalesProfileImage';
import { calledBackText, plannedTimeText, type CallBackIssue } from './callBackDays';

export interface CallBackActions {
  /**
   * Gets leadPhone as the text that textOf made of it, not the raw field.
   */
  onPressCall: (phoneNumber: string) => void;
  onPressLead: (leadId: number) => void;
}

/** When a call is planned, with whom, and who makes it. */
export function CallBackRow({ issue, onPressCall, onPressLead }: CallBackActions & { issue: CallBackIssue }) {
  const { contact } = issue;
  const phoneNumber = textOf(issue.leadPhone);
  // The number stands in for the name only when the entry has no contact at all. The press calls
  // leadPhone in either case, not a number taken from the contact.
  const name = contact ? textOf(contact.name) : phoneNumber;
  // Also decides how the second button is read: with a username by the texts inside it, without
  // one by a fixed label.
  const username = textOf(issue.username);
  return (
    <View style={styles.row}>
      <View style={styles.dateBox}>
        <Text style={styles.date}>{issue.date}</Text>
        <Text style={styles.note}>{issue.day}</Text>
      </View>
      <View style={styles.lines}>
        <View style={styles.line}>
          <Text style={styles.time}>{plannedTimeText(issue.startTime)}</Text>
          <Text numberOfLines={2} style={[styles.note, styles.memo]}>
            {textOf(issue.memo)}
          </Text>
        </View>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={`${name} ${strings.makingAPhoneCall}`}
          onPress={() => onPressCall(phoneNumber)}
          style={styles.line}
        >
          <SalesProfileImage size={30} profileImage={contact?.profileImageUri} />
          <Text style={styles.name}>{name}</Text>
          <Image source={ImageAssets.call} style={styles.callIcon} />
        </TouchableOpacity>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={username ? undefined : '상세정보'}
          onPress={() => onPressLead(issue.salesStoreLeadId)}
          style={styles.line}
        >
          <SalesProfileImage size={30} profileImage={issue.profileImg} />
          <Text style={styles.name}>{username}</Text>
          <Text style={[styles.note, styles.calledBack]}>{calledBackText(issue.callbackStartDateTime)}</Text>
        </TouchableOpacity>
      </View>
    </View>
  );
}

/**
 * In the two lower lines the name starts from a basis of 0 and grows into what is left. Its
 * minWidth of 64 keeps it in view beside a long called-back text, which may shrink instead.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderWidth: 1, borderColor: Palette.lightPeriwinkle },
  dateBox: { width: 56, alignItems: 'center', justifyContent: 'center', gap: 2, backgroundColor: Palette.paleGreySix },
  date: { fontFamily, fontSize: 20, fontWeight: 'bold', color: Palette.dark },
  lines: { flex: 1, paddingHorizontal: 12, paddingVertical: 6 },
  line: { minHeight: 40, flexDirection: 'row', alignItems: 'center', gap: 8 },
  time: { fontFamily, fontSize: 14, fontWeight: 'bold', color: Palette.deepSkyBlue },
  note: { fontFamily, fontSize: 12, color: Palette.battleshipGrey },
  memo: { flex: 1, textAlign: 'right' },
  name: { flex: 1, minWidth: 64, fontFamily, fontSize: 15, color: Palette.black },
  calledBack: { flexShrink: 1 },
  callIcon: { width: 22, height: 22 },
});
