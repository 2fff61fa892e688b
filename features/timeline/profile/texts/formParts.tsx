/*
 * Building blocks for the profile form: a titled section, a text field and the pair of address
 * boxes. They hold no state; values come in as properties and edits go out through the caller's
 * handlers. The field and the address boxes share one box style, so they line up, and a grey
 * background marks what cannot be typed into.
 */
import type { ReactNode } from 'react';
import { Keyboard, StyleSheet, Text, TouchableOpacity, View, type TextInputProps } from 'react-native';
import { textOf } from '#/core/serverValues';
import { GrowingTextInput } from '#/ui/inputs/GrowingTextInput';
import { Palette, Typography } from '#/ui/theme';

export function Question({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.question}>
      <Text style={styles.title}>{title}</Text>
      {children}
    </View>
  );
}

/** Long text wraps, but the return key ends the typing. */
export function ProfileField({ value, ...others }: Omit<TextInputProps, 'value'> & { value: string | null }) {
  // The order of the properties matters. Those before the spread are defaults that a caller may
  // replace, while value and style come after it and cannot be overridden. A null value is turned
  // into text, which keeps the input controlled.
  return (
    <GrowingTextInput
      // Browsers know only this older name, and heed it only with a handler.
      blurOnSubmit
      onSubmitEditing={Keyboard.dismiss}
      returnKeyType="done"
      {...others}
      value={textOf(value)}
      style={[styles.box, styles.text]}
    />
  );
}

/**
 * Null and a blank text are treated alike: both show the label in the hint colour.
 */
interface FoundAddressProps {
  postalCode: string | null;
  address: string | null;
  onSearch: () => void;
}

/** What only the postcode search can fill in. */
export function FoundAddress({ postalCode, address, onSearch }: FoundAddressProps) {
  // Both boxes are plain Text, so the button is the one way to change them.
  return (
    <>
      <View style={styles.row}>
        <View style={[styles.box, styles.fixed, styles.fill]}>
          <Text style={[styles.text, !postalCode && styles.hint]}>{postalCode || '우편번호'}</Text>
        </View>
        <TouchableOpacity accessibilityRole="button" onPress={onSearch} style={styles.search}>
          <Text style={styles.searchText}>우편번호 찾기</Text>
        </TouchableOpacity>
      </View>
      <View style={[styles.box, styles.fixed]}>
        <Text style={[styles.text, !address && styles.hint]}>{address || '주소'}</Text>
      </View>
    </>
  );
}

/**
 * The box has a least height instead of a fixed one, so a field with wrapped text can grow past
 * 48.
 */
const styles = StyleSheet.create({
  question: { gap: 8, marginBottom: 24 },
  title: { ...Typography.subtitle2, color: Palette.dark },
  box: {
    minHeight: 48,
    paddingHorizontal: 12,
    paddingVertical: 13,
    borderWidth: 1,
    borderColor: Palette.lightPeriwinkle,
    borderRadius: 6,
  },
  fixed: { backgroundColor: Palette.greyGrey7 },
  text: { ...Typography.body2, color: Palette.dark },
  hint: { color: Palette.brownGreyThree },
  row: { flexDirection: 'row', gap: 8 },
  fill: { flex: 1 },
  search: { justifyContent: 'center', paddingHorizontal: 18, borderRadius: 6, backgroundColor: Palette.deepSkyBlue },
  searchText: { ...Typography.subtitle3, color: Palette.white },
});
