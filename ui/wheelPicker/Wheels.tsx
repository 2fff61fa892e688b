import { StyleSheet, View } from 'react-native';
import { Palette } from '#/ui/theme';
import { Wheel, type WheelLook } from './Wheel';
import type { WheelPosition } from './wheelPositions';
import { WheelText } from './WheelText';

interface WheelsProps {
  wheels: readonly WheelPosition[];
  onTurn: (column: number, index: number) => void;
  /** Shares of the width; default: equal ones. */
  widths?: readonly number[];
  /** What a screen reader calls each wheel. */
  labels?: readonly (string | undefined)[];
  look: WheelLook;
}

/** Wheels side by side, with the band over the chosen entries. A wheel with one entry is a text that stands still. */
export function Wheels({ wheels, onTurn, widths = [], labels = [], look }: WheelsProps) {
  const { rowHeight, visibleRows } = look;
  const firstToTurn = wheels.findIndex(({ items }) => items.length > 1);
  return (
    <View style={styles.row}>
      {wheels.map(({ items, index }, column) => (
        <View key={column} style={[styles.column, { flex: widths[column] ?? 1 }]}>
          {items.length > 1 ? (
            <Wheel
              items={items}
              index={index}
              onTurn={(row) => onTurn(column, row)}
              label={labels[column]}
              look={look}
              takesFocus={column === firstToTurn}
            />
          ) : (
            <WheelText text={items[index] ?? ''} look={look} numberOfLines={3} />
          )}
        </View>
      ))}
      <View style={[styles.band, { height: rowHeight, top: ((visibleRows - 1) / 2) * rowHeight }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: 12 },
  column: { justifyContent: 'center' },
  band: {
    position: 'absolute',
    left: 12,
    right: 12,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Palette.lightPeriwinkle,
    pointerEvents: 'none',
  },
});
