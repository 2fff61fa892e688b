/*
 * Draws one workplace as a single pressable row: the module's icon at the left, then the
 * workplace's name over its status, then the module's label. The texts and the icon are all
 * derived from `store` by helper functions on each render, and the row keeps no state. Where a
 * press leads is left to the caller.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { StoreListItem } from '#/state/storeGroups';
import { nanumSquare, Palette } from '#/ui/theme';
import { moduleOf } from '../moduleLabels';
import { statusOf } from './storeLabels';
import { storeNameOf } from './storeNames';

interface StoreRowProps {
  store: StoreListItem;
  /**
   * Gets no argument, so whoever draws the row has to bind it to this row's store.
   */
  onPress: () => void;
}

export function StoreRow({ store, onPress }: StoreRowProps) {
  const { label, icon } = moduleOf(store.module_type);
  // Text and colour come from the same result and so cannot disagree. An invited EXPENSE workplace
  // with an id gets its text in red, an invited SALES one the same text in the ordinary colour,
  // and an HR one an empty text.
  const status = statusOf(store);
  return (
    <TouchableOpacity accessibilityRole="button" activeOpacity={0.7} onPress={onPress} style={styles.row}>
      <View style={styles.iconColumn}>
        <Image source={icon} style={styles.icon} />
      </View>
      <View style={styles.description}>
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.name}>
            {storeNameOf(store)}
          </Text>
          <Text numberOfLines={1} style={[styles.status, status.isUrgent && styles.urgent]}>
            {status.text}
          </Text>
        </View>
        <View style={styles.module}>
          <Text numberOfLines={1} style={styles.moduleText}>
            {label}
          </Text>
        </View>
      </View>
    </TouchableOpacity>
  );
}

/**
 * The module wraps below the name when the two do not fit side by side: 120 for the texts, a gap
 * of 4 and 76 for the module need 200, or 224 with the padding. With the icon column of 59 and the
 * two borders, that happens in rows narrower than 285.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 76,
    marginBottom: 20,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: Palette.lightPeriwinkle,
    borderRadius: 10,
    backgroundColor: Palette.white,
  },
  iconColumn: {
    width: 59,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    borderRightWidth: 1,
    borderRightColor: Palette.veryLightPink,
  },
  icon: { width: 40, height: 40 },
  // On a narrow screen the module stands below the name, which would otherwise have no room.
  description: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4, padding: 12 },
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 120 },
  name: { fontFamily: nanumSquare.bold, fontSize: 16, lineHeight: 24, color: Palette.dark },
  status: { fontFamily: nanumSquare.regular, fontSize: 12, lineHeight: 18, color: Palette.black },
  urgent: { color: Palette.noticeRed },
  module: {
    width: 76,
    minHeight: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: Palette.paleGreyTwo,
  },
  moduleText: { fontFamily: nanumSquare.regular, fontSize: 12, lineHeight: 18, color: Palette.deepSkyBlue },
});
