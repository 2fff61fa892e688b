/*
 * Shows an address as a read-only main line with a search button beside it, and a typed detail
 * line below. Both texts belong to the parent: they come in as values, and typing in the detail
 * line goes back through its handler. Pressing the button only calls the parent, which has to run
 * the search and pass the found address back as the new value.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { ImageAssets } from '#/ui/images';
import { TextInput } from '#/ui/inputs/TextInput';
import { formStyles } from './formStyles';

interface AddressSearchInputProps {
  title: string;
  placeholder: string;
  detailPlaceholder: string;
  value: string;
  detailValue: string;
  onChangeText?: (text: string) => void;
  onChangeDetailText: (text: string) => void;
  /** The search icon was pressed. */
  onPress: () => void;
}

/** An address in two lines: the first comes from the postcode search, the second is typed. */
export function AddressSearchInput({
  title,
  placeholder,
  detailPlaceholder,
  value,
  detailValue,
  onChangeText,
  onChangeDetailText,
  onPress,
}: AddressSearchInputProps) {
  // The main field has the title as its accessible name and the detail field has its own
  // placeholder, so the two can be told apart although one title stands above both.
  return (
    <View>
      <Text style={formStyles.title}>{title}</Text>
      <View style={[styles.row, formStyles.underline]}>
        <TextInput
          accessibilityLabel={title}
          readOnly
          value={value}
          onChangeText={onChangeText}
          placeholder={placeholder}
          selectTextOnFocus={false}
          style={[formStyles.field, styles.mainLine]}
        />
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="주소검색"
          onPress={onPress}
          style={styles.search}
        >
          <Image source={ImageAssets.searchFill} style={styles.icon} />
        </TouchableOpacity>
      </View>
      <TextInput
        accessibilityLabel={detailPlaceholder}
        value={detailValue}
        onChangeText={onChangeDetailText}
        placeholder={detailPlaceholder}
        selectTextOnFocus={false}
        style={[formStyles.field, formStyles.underline, styles.detailLine]}
      />
    </View>
  );
}

/**
 * The main line takes what the fixed 44 of the button leaves, and may shrink below the width of a
 * long address instead of pushing the button out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  mainLine: { flex: 1, minWidth: 0 },
  search: { width: 44, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 16, height: 16 },
  detailLine: { marginTop: 10 },
});
