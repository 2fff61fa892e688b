/*
 * Draws a keypad of shuffled digits and reports each press through `onPress`, digits already
 * encrypted. The layout stays the same from render to render until the owner of the ref calls
 * `refreshKeypad`. Size comes from the window's height and the bottom inset, worked out in one
 * hook that the keypad shares with the gap that can take its place.
 */
import { useImperativeHandle, useState, type Ref } from 'react';
import { Image, Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';
import { Palette, Typography } from '#/ui/theme';
import { encryptDigit } from './encryptedDigit';
import { BACKSPACE_CHAR, BLANK_KEY, shuffledRows } from './keyLayout';

export const KEYPAD_WINDOW_SIZE = 3 / 7;

export interface Keypad {
  refreshKeypad(): void;
}

interface PasscodeKeypadProps {
  /** Gets `BACKSPACE_CHAR` or an encrypted digit. Without it no key can be pressed. */
  onPress?: (value: string) => void;
  /**
   * The only way to get a new layout while the keypad stays mounted.
   */
  ref?: Ref<Keypad>;
}

function useKeypadSize() {
  const share = useWindowDimensions().height * KEYPAD_WINDOW_SIZE;
  const { bottom } = useSafeAreaInsets();
  // At a window height of 560 the share is 240, and four rows get 60 each. At 800 the share is
  // about 343, so both limits apply: 320 in height and 72 a key. The inset is added afterwards, so
  // it takes nothing from the keys.
  return { height: Math.min(320, share) + bottom, paddingBottom: bottom, keyHeight: Math.min(72, share / 4) };
}

/** Its digits are shuffled and show no touch, so that an onlooker learns nothing from where the finger goes. */
export function PasscodeKeypad({ onPress, ref }: PasscodeKeypadProps) {
  // The function itself is passed, not its result, so React calls it for the first render only.
  // Shuffling on each render would move the digits after every key typed.
  const [rows, setRows] = useState(shuffledRows);
  const { keyHeight, ...size } = useKeypadSize();
  useImperativeHandle(ref, () => ({ refreshKeypad: () => setRows(shuffledRows()) }), []);
  return (
    <View style={[styles.keypad, size]}>
      {rows.map((keys, row) => (
        <View key={row} style={[styles.row, { height: keyHeight }]}>
          {keys.map((label, place) => (
            <Key key={place} label={label} onPress={onPress} />
          ))}
        </View>
      ))}
    </View>
  );
}

/**
 * A digit is encrypted at the moment of the press, so its plain value does not reach the caller.
 * Backspace goes out as it is, which lets the receiver tell it from a digit.
 */
function Key({ label, onPress }: { label: string; onPress?: (value: string) => void }) {
  // The blank key keeps its width, or `space-around` would shift the other keys of its row.
  if (label === BLANK_KEY) return <View style={styles.key} />;
  const isBackspace = label === BACKSPACE_CHAR;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={isBackspace ? strings.delete : undefined}
      disabled={!onPress}
      onPress={() => onPress?.(isBackspace ? label : encryptDigit(label))}
      style={styles.key}
    >
      {isBackspace ? (
        <Image source={ImageAssets.numpadBackspace} style={styles.backspace} />
      ) : (
        <Text maxFontSizeMultiplier={1.3} selectable={false} style={styles.digit}>
          {label}
        </Text>
      )}
    </Pressable>
  );
}

/** Stands in for a hidden keypad, so that nothing above it moves. */
export function KeypadGap() {
  // Takes its height from the same hook as the keypad, inset included, so the two cannot drift
  // apart.
  return <View style={{ height: useKeypadSize().height }} />;
}

/**
 * With the text scaled to its limit of 1.3, a digit's line is about 53 high, which still fits a
 * key of 60.
 */
const styles = StyleSheet.create({
  keypad: { justifyContent: 'center', backgroundColor: Palette.white },
  row: { flexDirection: 'row', justifyContent: 'space-around' },
  key: { width: 72, alignItems: 'center', justifyContent: 'center' },
  backspace: { width: 30, height: 30 },
  digit: { ...Typography['font-33-500'], fontSize: 33.6, lineHeight: 40.8, color: Palette.black },
});
