import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { EmploymentHistoryItem } from '#/api/clients/staff';
import { textOf } from '#/core/serverValues';
import { ImageAssets } from '#/ui/images';
import { Palette, Typography } from '#/ui/theme';
import { periodText } from '../employmentFacts';

export interface HistoryHandlers {
  onPressContractPdf: (contractId: number) => void;
  onPressReport: (item: EmploymentHistoryItem) => void;
}

/** One employment, with its labour contract and its report to the social insurances. */
export function EmploymentHistoryRow({
  item,
  onPressContractPdf,
  onPressReport,
}: HistoryHandlers & { item: EmploymentHistoryItem }) {
  const { contract_id: contractId } = item;
  return (
    <View style={styles.row}>
      <View style={styles.line}>
        <Text numberOfLines={1} style={[styles.half, styles.dimmed]}>
          {periodText(item)}
        </Text>
        <Text numberOfLines={1} style={[styles.half, styles.dimmed]}>
          {textOf(item.company_address)}
        </Text>
      </View>
      <View style={styles.line}>
        <Text numberOfLines={1} style={[styles.half, styles.company]}>
          {textOf(item.company_name)}
        </Text>
        <Text numberOfLines={1} style={[styles.half, styles.text]}>
          {textOf(item.rank)}
        </Text>
      </View>
      <View style={[styles.line, styles.buttons]}>
        {contractId ? <ContractPdfButton onPress={() => onPressContractPdf(contractId)} /> : null}
        <InsuranceReportButton hasLeft={Boolean(item.resign_date)} onPress={() => onPressReport(item)} />
      </View>
    </View>
  );
}

function ContractPdfButton({ onPress }: { onPress: () => void }) {
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.button}>
      <Image source={ImageAssets.pdfImage} />
      <Text style={styles.text}>근로계약서</Text>
      <Image source={ImageAssets.iconArrowRight} />
    </TouchableOpacity>
  );
}

function InsuranceReportButton({ hasLeft, onPress }: { hasLeft: boolean; onPress: () => void }) {
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.button}>
      <Text style={styles.text}>{hasLeft ? '4대보험 상실신고' : '4대보험 취득신고'}</Text>
      <Image source={ImageAssets.right} style={styles.arrow} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { gap: 4, paddingHorizontal: 20, paddingTop: 18 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  half: { maxWidth: '50%' },
  dimmed: { ...Typography.caption1, color: Palette.battleshipGrey },
  company: { ...Typography.subtitle2, color: Palette.dark },
  text: { ...Typography.body2, color: Palette.dark },
  buttons: { flexWrap: 'wrap', gap: 6, marginTop: 6 },
  button: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 9,
    borderWidth: 1,
    borderColor: Palette.lightPeriwinkle,
    borderRadius: 4,
  },
  arrow: { width: 16, height: 16 },
});
