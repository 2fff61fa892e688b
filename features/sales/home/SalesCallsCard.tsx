/*
 * Draws four call counts as a grid of two by two inside a titled card. The refreshing flag goes
 * into useCardLoad together with getCalls, and the counts that come back are looked up by the kind
 * of each cell. While loading, TitledCard shows a spinner in place of the grid.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { useCardLoad, type CardProps } from '#/domain/home/useCardLoad';
import { DEVICE_SCREEN } from '#/ui/deviceSize';
import { ImageAssets } from '#/ui/images';
import { wholeAmount } from '#/ui/text/wholeAmount';
import { nanumSquare, Palette } from '#/ui/theme';
import { getCalls } from '../service/SalesService';
import { TitledCard } from './TitledCard';

/**
 * The order is the place in the grid: 0 and 1 form the upper row, 2 and 3 the lower. A kind is a
 * key of the counts and an icon a key of ImageAssets; `as const` keeps them literal, so that both
 * lookups are type-checked.
 */
const cells = [
  { kind: 'inbound', label: 'Inbound', icon: 'inboundCalls' },
  { kind: 'outbound', label: 'Outbound', icon: 'outboundCalls' },
  { kind: 'missed', label: 'Missed', icon: 'missedCalls' },
  { kind: 'recorded', label: 'Recorded', icon: 'cloudCheckBlack' },
] as const;

/** How many calls came in, went out, were missed and were recorded. */
export function SalesCallsCard({ refreshing }: CardProps) {
  const { value: counts, isLoading } = useCardLoad(getCalls, refreshing);
  // Without counts the child has to be undefined and not null: TitledCard would draw an empty
  // panel around null.
  return (
    <TitledCard title="Calls" isLoading={isLoading}>
      {counts ? (
        <View style={styles.grid}>
          {cells.map(({ kind, label, icon }, place) => (
            <View key={kind} accessible style={[styles.cell, place % 2 > 0 && styles.right, place > 1 && styles.lower]}>
              <View style={styles.heading}>
                <View style={styles.iconBox}>
                  <Image source={ImageAssets[icon]} style={styles.icon} />
                </View>
                <Text style={styles.label}>{`${label}\nCalls`}</Text>
              </View>
              <Text style={styles.count}>{wholeAmount(counts[kind])}</Text>
            </View>
          ))}
        </View>
      ) : undefined}
    </TitledCard>
  );
}

/**
 * The borders form a cross between the cells: place 1 has a left line, place 2 a top line, place 3
 * both and place 0 none. The height takes off the page's padding of 20 on either side and halves
 * the rest, so a portrait width of 400 gives 180 and the cells are nearly square.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: {
    width: '50%',
    height: (DEVICE_SCREEN.PORTRAIT.width - 40) / 2,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 18,
    borderColor: Palette.lightPeriwinkle,
  },
  right: { borderLeftWidth: 1 },
  lower: { borderTopWidth: 1 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  iconBox: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: '#f6f8fb',
  },
  icon: { width: 20, height: 20 },
  label: { minWidth: 66, fontFamily: nanumSquare.regular, fontSize: 14, lineHeight: 19, color: Palette.black },
  count: { fontFamily: nanumSquare.bold, fontSize: 30, color: Palette.black },
});
