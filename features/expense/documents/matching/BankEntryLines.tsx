import { Image, StyleSheet, Text, View } from 'react-native';
import { ImageAssets } from '#/ui/images';
import type { DepositWithdrawalRecord } from '../../service/matching';
import { wizardStyles } from '../wizard/wizardStyles';
import { bankEntryTexts } from './bankEntryTexts';

/** When, by which account, from or to whom, and how much. */
export function BankEntryLines({ entry, isChosen }: { entry: DepositWithdrawalRecord; isChosen: boolean }) {
  const { isDeposit, date, account, amount } = bankEntryTexts(entry);
  return (
    <View style={styles.lines}>
      <Text style={wizardStyles.smallText}>{date}</Text>
      <Text style={wizardStyles.smallText}>{account}</Text>
      <View style={styles.last}>
        <Text numberOfLines={1} style={[wizardStyles.name, wizardStyles.fill]}>
          {entry.transactionName}
        </Text>
        <Text style={[wizardStyles.name, isDeposit && wizardStyles.accent]}>{amount}</Text>
      </View>
      {isChosen && <Image source={ImageAssets.checkBlue} style={styles.check} />}
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { gap: 2, marginVertical: 15 },
  last: { flexDirection: 'row', gap: 10, marginTop: 6 },
  check: { position: 'absolute', top: 0, right: 0, width: 24, height: 24 },
});
