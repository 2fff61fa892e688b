/** The bordered rows of the inquiry. */
import { useRef } from 'react';
import { Image, Pressable, StyleSheet, Text, View, type TextInput as Field } from 'react-native';
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';
import { AmountInput } from '#/ui/inputs/AmountInput';
import { TextInput, type TextInputProps } from '#/ui/inputs/TextInput';
import { HighlightText } from '#/ui/text/HighlightText';
import { Palette, Typography } from '#/ui/theme';

/**
 * The caller's props come after the defaults and can override them, but the style comes last and
 * stays the row's own. The part of the label in double braces is the star that takes the red
 * highlight style. The text turns bold as soon as there is a value.
 */
export function ContactBox({ label, ...input }: { label: string } & TextInputProps) {
  return (
    <View style={styles.box}>
      <HighlightText text={`${label} {{*}}`} style={styles.label} highlightStyle={styles.needed} />
      <TextInput
        accessibilityLabel={label}
        autoCorrect={false}
        selectTextOnFocus={false}
        {...input}
        style={[styles.input, Boolean(input.value) && styles.filled]}
      />
    </View>
  );
}

/**
 * Has no handler, since the workplace cannot be changed here. The later styles win, so the fixed
 * style recolours the border that the box style sets.
 */
export function WorkplaceBox({ name }: { name: string }) {
  return (
    <View style={[styles.box, styles.high, styles.fixed]}>
      <Text style={styles.label}>{strings.storeName}</Text>
      <Text numberOfLines={1} style={styles.workplace}>{`${name} / ${strings.CorporationText}`}</Text>
    </View>
  );
}

/**
 * An empty size means that none is chosen yet: the row then shows the hint in a paler colour. The
 * whole row is the button, not just the arrow.
 */
export function SizeBox({ size, onPress }: { size: string; onPress: () => void }) {
  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={[styles.box, styles.high]}>
      <Text style={[styles.size, !size && styles.unchosen]}>{size || strings.businessSizeAndPeople}</Text>
      <Text style={styles.label}>{strings.select}</Text>
      <Image source={ImageAssets.btn_arrow_gray} style={styles.arrow} />
    </Pressable>
  );
}

interface CountBoxProps {
  /**
   * An empty string stands for no count; 0 is a number and is passed on as such.
   */
  count: number | '';
  onChangeStoreCount: (count: number | undefined) => void;
  /** A press beside the field, which then takes the focus. */
  onSelectStoreCount: () => void;
}

/**
 * The field fills only part of the row, so the surrounding Pressable passes a press on the label
 * or the padding on to it. AmountInput gets undefined for an empty count, and takes no decimals
 * and at most 9 characters.
 */
export function CountBox({ count, onChangeStoreCount, onSelectStoreCount }: CountBoxProps) {
  const storeCountRef = useRef<Field>(null);
  const focusField = () => {
    // Runs before the focus moves, so that the caller can put away what is open, here the wheel
    // picker, before the keyboard comes. The ref is null until the field is mounted, hence the
    // optional call.
    onSelectStoreCount();
    storeCountRef.current?.focus();
  };
  return (
    // Screen readers and the keyboard go straight to the field.
    <Pressable accessible={false} tabIndex={-1} onPress={focusField} style={[styles.box, styles.high]}>
      <Text style={styles.label}>{strings.numberOfWorkplaceForKelvo}</Text>
      <AmountInput
        ref={storeCountRef}
        accessibilityLabel={strings.numberOfWorkplaceForKelvo}
        placeholder={strings.numberOfWorkplaceForKelvo}
        decimals={0}
        maxLength={9}
        amount={count === '' ? undefined : count}
        onChangeAmount={onChangeStoreCount}
        style={styles.input}
      />
    </Pressable>
  );
}

/**
 * The handlers, such as the onFocus that hides the picker, arrive through the spread; a style
 * passed in would be replaced.
 */
export function MessageBox(input: TextInputProps) {
  return (
    <TextInput
      accessibilityLabel={strings.pleaseWriteYourQuestion}
      placeholder={strings.pleaseWriteYourQuestion}
      multiline
      selectTextOnFocus={false}
      {...input}
      style={styles.message}
    />
  );
}

/**
 * Shared by the rows and the message field, which is no row and so cannot take the box style.
 */
const frame = { paddingHorizontal: 14, borderWidth: 1, borderColor: Palette.lightPeriwinkle, borderRadius: 3 };

const styles = StyleSheet.create({
  box: { ...frame, minHeight: 50, flexDirection: 'row', alignItems: 'center', gap: 8 },
  high: { minHeight: 52 },
  fixed: { borderColor: Palette.paleGrey, backgroundColor: Palette.paleGrey },
  label: { ...Typography['font-15'], maxWidth: '65%', color: Palette.metallicBlue },
  needed: { color: Palette.red },
  input: {
    flex: 1,
    minWidth: 0,
    alignSelf: 'stretch',
    padding: 0,
    textAlign: 'right',
    fontSize: 15,
    color: Palette.dark,
  },
  filled: { fontWeight: 'bold' },
  workplace: { ...Typography['font-15-600'], flex: 1, textAlign: 'right', color: Palette.dark },
  size: { ...Typography['font-15'], flex: 1, color: Palette.black },
  unchosen: { color: Palette.brownGreyThree },
  arrow: { width: 16, height: 16 },
  message: { ...frame, height: 250, paddingVertical: 14, textAlignVertical: 'top', fontSize: 15, color: Palette.dark },
});
