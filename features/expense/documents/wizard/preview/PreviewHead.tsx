import { Image, StyleSheet, Text, View } from 'react-native';
import { storeTime } from '#/core/time';
import { ImageAssets } from '#/ui/images';
import { wholeAmount } from '#/ui/text/wholeAmount';
import { nanumSquare, Palette } from '#/ui/theme';
import type { DocumentPreview } from '../../../service/drafts';
import { expenseIssueType, expensePurposeType, expenseRoutineType, expenseTaxType } from '../../documentValues';
import { wizardStyles } from '../wizardStyles';

/** From whom to whom, of what kind, and how much. */
export function PreviewHead({ preview }: { preview: DocumentPreview }) {
  const created = storeTime(preview.createdDate ?? null);
  const tags = [
    preview.recurringInfo?.planName,
    expenseTaxType(preview.taxType),
    expenseIssueType(preview.issueType),
    expensePurposeType(preview.purposeType),
    expenseRoutineType(preview.periodType),
  ].filter(Boolean);
  return (
    <View style={styles.head}>
      <View style={styles.parties}>
        <Text numberOfLines={2} style={[wizardStyles.name, styles.party]}>
          {preview.supplierCompanyName}
        </Text>
        <Image source={ImageAssets.backShape} style={styles.arrow} />
        <Text numberOfLines={2} style={[wizardStyles.name, styles.party]}>
          {preview.contractorCompanyName}
        </Text>
      </View>
      <Text
        style={wizardStyles.smallText}
      >{`작성일 : ${created.isValid() ? created.format('YYYY년 M월 D일') : ''}`}</Text>
      <View style={styles.tags}>
        {tags.map((tag, index) => (
          <View key={index} style={styles.tag}>
            <Text style={styles.tagText}>{tag}</Text>
          </View>
        ))}
      </View>
      <Text style={styles.total}>{`₩ ${wholeAmount(preview.totalAmount)}`}</Text>
      <Text style={wizardStyles.smallText}>{`(세액합계 : ₩${wholeAmount(preview.totalTaxAmount)} 포함)`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { gap: 6, paddingBottom: 10 },
  parties: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  party: { flexShrink: 1, minWidth: 0, fontSize: 18, lineHeight: 26 },
  arrow: { transform: [{ rotate: '180deg' }] },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginVertical: 6 },
  tag: { paddingHorizontal: 8, paddingVertical: 4, borderRadius: 3, backgroundColor: Palette.seaweed },
  tagText: { fontFamily: nanumSquare.bold, fontSize: 12, color: Palette.white },
  total: { fontFamily: nanumSquare.bold, fontSize: 28, color: Palette.deepSkyBlue },
});
