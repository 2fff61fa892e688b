/*
 * Draws one person of the transfer list with portrait, pay basis, amount and a chip for the state
 * of the transfer. Label and state come from transfer.ts; the row itself only decides how it joins
 * its neighbours.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { TransferStaffItem } from '#/api/clients/payrollTransfer';
import { Portrait } from '#/ui/profileImage/Portrait';
import { wholeAmount } from '#/ui/text/wholeAmount';
import { Palette, Typography } from '#/ui/theme';
import { Chip } from '../frame/Chip';
import { payTypeLabel, transferState } from './transfer';

interface TransferRowProps {
  person: TransferStaffItem;
  /** The rows at both ends close the frame that all of them share. */
  isFirst: boolean;
  isLast: boolean;
}

/**
 * Shows pay_sum, the wage after tax, and not payment_salary, which the same record also carries.
 */
export function TransferRow({ person, isFirst, isLast }: TransferRowProps) {
  return (
    <View style={[styles.row, isFirst && styles.first, isLast && styles.last]}>
      <Portrait source={{ uri: person.profile_img_url }} widthStyle={40} heightStyle={40} />
      <View style={styles.person}>
        <Text style={styles.strong}>{person.staff_name}</Text>
        <Text style={styles.payType}>{payTypeLabel(person.salary_type)}</Text>
      </View>
      <View style={styles.figures}>
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.strong}>
          ₩ {wholeAmount(person.pay_sum)}
        </Text>
        <Chip {...transferState(person)} />
      </View>
    </View>
  );
}

/**
 * A row has no top border of its own, so two neighbours share the single line drawn by the upper
 * one. The first row adds the missing top line and rounds its upper corners, the last rounds the
 * lower ones. A lone row is both first and last and so gets a closed frame.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 10,
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: Palette.lightPeriwinkle,
  },
  first: { borderTopWidth: 1, borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  last: { borderBottomLeftRadius: 8, borderBottomRightRadius: 8 },
  person: { flex: 1, minWidth: 76 },
  // On a small phone the state stands below the amount, so that the name keeps its room.
  figures: {
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: 8,
    rowGap: 4,
  },
  strong: { ...Typography.subtitle3, color: Palette.black },
  payType: { ...Typography.caption1, color: Palette.brownGreyFive },
});
