import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { StoreListItem } from '#/state/storeGroups';
import { DEVICE_WINDOW } from '#/ui/deviceSize';
import { nanumSquare, Palette } from '#/ui/theme';
import { moduleOf } from '../moduleLabels';
import { inquiriesOf, statusOf } from './storeLabels';
import { storeNameOf } from './storeNames';

interface StoreCardProps {
  store: StoreListItem;
  onPress: () => void;
}

export function StoreCard({ store, onPress }: StoreCardProps) {
  const { label, icon } = moduleOf(store.module_type);
  const status = statusOf(store);
  const inquiries = inquiriesOf(store);
  return (
    <TouchableOpacity accessibilityRole="button" activeOpacity={0.7} onPress={onPress} style={styles.card}>
      <View style={styles.top}>
        <Image source={icon} style={styles.icon} />
        {inquiries !== '' && <Text style={styles.badge}>{inquiries}</Text>}
      </View>
      <Text numberOfLines={1} style={styles.name}>
        {storeNameOf(store)}
      </Text>
      <Text numberOfLines={1} style={styles.module}>
        {label}
      </Text>
      <Text numberOfLines={1} style={[styles.status, status.isUrgent && styles.urgent]}>
        {status.text}
      </Text>
    </TouchableOpacity>
  );
}

/** Two cards always fit side by side. */
export const minimumCardWidth = Math.min(164, DEVICE_WINDOW.PORTRAIT.width / 2 - 10);

const styles = StyleSheet.create({
  card: {
    flex: 1,
    minWidth: minimumCardWidth,
    minHeight: 164,
    padding: 14,
    borderWidth: 1,
    borderColor: Palette.lightPeriwinkle,
    borderRadius: 10,
    backgroundColor: Palette.white,
  },
  top: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    gap: 6,
    marginBottom: 14,
  },
  icon: { width: 40, height: 40 },
  badge: {
    fontFamily: nanumSquare.bold,
    flexShrink: 1,
    paddingHorizontal: 7,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: Palette.noticeRed,
    fontSize: 11,
    lineHeight: 20,
    color: Palette.white,
  },
  name: { fontFamily: nanumSquare.bold, fontSize: 16, lineHeight: 24, color: Palette.dark },
  module: { fontFamily: nanumSquare.regular, fontSize: 13, lineHeight: 20, color: Palette.battleshipGrey },
  status: { fontFamily: nanumSquare.regular, fontSize: 12, lineHeight: 18, color: Palette.black },
  urgent: { color: Palette.noticeRed },
});
