import { Fragment, memo } from 'react';
import { Image, StyleSheet, Text, TouchableOpacity, View, type ImageRequireSource } from 'react-native';
import { listOf, textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';
import { fontFamily, Palette } from '#/ui/theme';
import { assigneeText } from '../assigneeText';
import { SalesProfileImage } from '../frame/SalesProfileImage';
import type { SalesLeadRecord, SalesLeadTag } from '../service/records';
import { channelLine } from './channelLine';

interface SalesLeadCardProps {
  lead: SalesLeadRecord;
  onPress: (lead: SalesLeadRecord) => void;
}

export const SalesLeadCard = memo(function SalesLeadCard({ lead, onPress }: SalesLeadCardProps) {
  const { contact, spam } = lead;
  const hasBand = Boolean(lead.latestHistorySummary || lead.inboundRoute || lead.leadAssignStaffs);
  return (
    <TouchableOpacity accessibilityRole="button" activeOpacity={0.8} onPress={() => onPress(lead)}>
      <View style={styles.box}>
        <View style={styles.about}>
          <View style={styles.person}>
            <SalesProfileImage size={63} profileImage={contact?.profileImageUri} />
            <View style={styles.nameAndTags}>
              <Text style={styles.name}>{textOf(contact ? contact.name : lead.subject)}</Text>
              <TagLine tags={listOf(lead.tags)} />
            </View>
          </View>
          <View style={styles.counts}>
            <Count icon={ImageAssets.unselectCall} name={strings.call} count={lead.callCount} />
            <Count icon={ImageAssets.comment} name={strings.memo} count={lead.memoCount} />
            <Count icon={ImageAssets.cloudUpload} name={strings.file} count={lead.recordCount} />
          </View>
        </View>
        <View style={styles.verdict}>
          <Image source={spam ? ImageAssets.spam : ImageAssets.icVerifiedUser} />
          <Text style={[styles.verdictText, spam && styles.red]}>{spam ? strings.spam : strings.relief}</Text>
        </View>
      </View>
      {hasBand && (
        <View style={styles.band}>
          <Text numberOfLines={1} style={styles.bandLine}>{`담당자 : ${assigneeText(lead) ?? '없음'}`}</Text>
          <Text numberOfLines={1} style={styles.bandLine}>
            {channelLine(lead)}
          </Text>
        </View>
      )}
      {lead.isNew === true && <Text style={[styles.newMark, styles.red]}>NEW</Text>}
    </TouchableOpacity>
  );
});

/** No-break spaces: a browser would draw ordinary ones as one. */
const blanks = '\u00a0'.repeat(3);
const noTags: SalesLeadTag[] = [{ tagId: 0, tagName: '태그없음' }];

/** One text, so that it can be cut off at its end. */
function TagLine({ tags }: { tags: SalesLeadTag[] }) {
  return (
    <Text numberOfLines={1} style={styles.tags}>
      {(tags.length > 0 ? tags : noTags).map(({ tagName, color }, index) => (
        <Fragment key={index}>
          {index > 0 && blanks}
          <Text style={[styles.chip, { backgroundColor: textOf(color) || Palette.deepSkyBlue }]}>
            {blanks + textOf(tagName) + blanks}
          </Text>
        </Fragment>
      ))}
    </Text>
  );
}

function Count({ icon, name, count }: { icon: ImageRequireSource; name: string; count?: number | null }) {
  return (
    <View style={styles.count}>
      <Image source={icon} style={styles.countIcon} />
      <Text style={styles.countText}>{`${name} ${textOf(count) || 0}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: 120,
    flexDirection: 'row',
    gap: 10,
    padding: 15,
    borderWidth: 1,
    borderColor: Palette.lightPeriwinkle,
  },
  about: { flex: 1, gap: 15 },
  person: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  nameAndTags: { flex: 1, gap: 6 },
  name: { fontFamily, fontSize: 18, fontWeight: 'bold', color: Palette.black },
  tags: { fontFamily, fontSize: 12, lineHeight: 20, color: Palette.dark },
  chip: { color: Palette.white },
  counts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  count: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  countIcon: { width: 16, height: 16 },
  countText: { fontFamily, fontSize: 13, color: '#9898ae' },
  verdict: { minWidth: 44, alignItems: 'center', justifyContent: 'center', gap: 4 },
  verdictText: { fontFamily, fontSize: 12, color: Palette.seaweed },
  red: { color: Palette.noticeRed },
  band: { paddingHorizontal: 15, paddingVertical: 10, backgroundColor: '#f1f8ff' },
  bandLine: { minHeight: 20, fontFamily, fontSize: 13, lineHeight: 20, color: Palette.metallicBlue },
  newMark: {
    position: 'absolute',
    top: -9,
    alignSelf: 'center',
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 9,
    borderColor: Palette.noticeRed,
    overflow: 'hidden',
    backgroundColor: Palette.white,
    fontFamily,
    fontSize: 11,
    lineHeight: 16,
  },
});
