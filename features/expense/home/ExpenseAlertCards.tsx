/*
 * Shows a pressable card for each alert whose count in the server's reply is not 0. The table of
 * alerts drives it all: the loader joins each entry with its count and drops the zeros, and the
 * component draws what is left and reports a press by the entry's key. The page decides what a
 * press opens.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { numberOf, required } from '#/core/serverValues';
import { useCardLoad, type CardProps } from '#/domain/home/useCardLoad';
import { ImageAssets } from '#/ui/images';
import { nanumSquare, Palette } from '#/ui/theme';
import { getNotiCardInfo } from '../service/home';
import { payloadOf } from '../service/storeCall';
import { ExpenseHomeCardStyles as cardStyles } from './cards/ExpenseHomeCardStyles';

/**
 * The order here is the order on screen. The count of an entry names the field of the reply that
 * its badge is read from, and as const keeps those names literal, so the lookup in loadAlerts is
 * checked by type.
 */
const alerts = [
  {
    key: 'undefinedDepositCount',
    title: '미분류 입출금 내역이 있습니다.',
    content: '거래처(세금계산서)와 매칭 시켜주세요.',
    count: 'receivablesHistoryCount',
  },
  {
    key: 'closedBusinessCount',
    title: '폐업사업자 확인필요',
    content: '폐업사업자에게 발급된 내역이 있습니다.',
    count: 'closedCompanyDocumentCount',
  },
  {
    key: 'outstandingAmountCount',
    title: '미수금 내역 확인필요',
    content: '아직 입금확인이 안된 내역이 있습니다.',
    count: 'unclassifiedDepositCount',
  },
] as const;

/**
 * Derived from the table, so a new entry widens the type, and handlers that list the keys
 * exhaustively stop compiling until they cover it.
 */
export type AlertKey = (typeof alerts)[number]['key'];

async function loadAlerts() {
  const counts = required(payloadOf(await getNotiCardInfo()));
  return alerts.map((alert) => ({ ...alert, badge: numberOf(counts[alert.count]) })).filter(({ badge }) => badge !== 0);
}

/** What in the books waits for the owner to look at it. */
export function ExpenseAlertCards({
  refreshing,
  onPressUpperNotiCard,
}: CardProps & { onPressUpperNotiCard(key: AlertKey): void }) {
  // Until a load has brought a value there are no cards, but the block still renders and keeps its
  // vertical padding of 20 above and below.
  const { value: cards = [] } = useCardLoad(loadAlerts, refreshing);
  return (
    <View style={styles.block}>
      {cards.map(({ key, title, content, badge }) => (
        <TouchableOpacity
          key={key}
          accessibilityRole="button"
          onPress={() => onPressUpperNotiCard(key)}
          style={[cardStyles.card, styles.card]}
        >
          <View style={styles.texts}>
            <Text style={cardStyles.title}>{title}</Text>
            <Text style={cardStyles.note}>{content}</Text>
          </View>
          <View style={styles.badge}>
            <Text style={styles.count}>{badge}</Text>
          </View>
          <Image source={ImageAssets.btn_arrow_gray} />
        </TouchableOpacity>
      ))}
    </View>
  );
}

/**
 * The badge is a circle of 22 for a narrow count, and its padding stretches it into a pill for a
 * longer one.
 */
const styles = StyleSheet.create({
  block: { gap: 10, paddingVertical: 20 },
  card: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 16, paddingLeft: 20, paddingRight: 12 },
  texts: { flex: 1, gap: 4 },
  badge: {
    minWidth: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 7,
    borderRadius: 11,
    backgroundColor: Palette.noticeRed,
  },
  count: { fontFamily: nanumSquare.bold, fontSize: 12, color: Palette.white },
});
