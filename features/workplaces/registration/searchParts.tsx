/** What the searches for a workplace, at home and abroad, have in common. */
import { Image, Pressable, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';
import { TextInputWithButton } from '#/ui/inputs/TextInputWithButton';
import { fontFamily, Palette } from '#/ui/theme';
import { MainButton } from '../MainButton';

interface NameSearchInputProps {
  text: string;
  autoFocus?: boolean;
  /**
   * Receives the text after cleaning, not as it was typed.
   */
  onChangeText: (text: string) => void;
  onSearch: () => void;
}

/** Control characters and emoji, which no name of a business holds. */
const unsearchable = /\p{Cc}|\p{Extended_Pictographic}|\p{Regional_Indicator}|\p{Emoji_Modifier}|\u200d|\ufe0f/gu;

/**
 * The parent owns the text. What is typed is cleaned before it is handed up, so "Cafe☕ 2" arrives
 * as "Cafe 2", and the field then shows that value. Digits stay, as `Extended_Pictographic` leaves
 * them out where `\p{Emoji}` would match them. The button and the keyboard's submit key both start
 * the same search.
 */
export function NameSearchInput({ text, autoFocus, onChangeText, onSearch }: NameSearchInputProps) {
  return (
    <TextInputWithButton
      value={text}
      autoFocus={autoFocus}
      placeholder={strings.searchStoreName}
      onChangeText={(typed) => onChangeText(typed.replace(unsearchable, ''))}
      onPress={onSearch}
      onSubmitEditing={onSearch}
    />
  );
}

/**
 * Offers a way on when the wanted workplace is not among the results. The icon is left out unless
 * asked for.
 */
export function NotFoundLink({ hasIcon = false, onPress }: { hasIcon?: boolean; onPress: () => void }) {
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.link}>
      {hasIcon && <Image source={ImageAssets.btn_help} style={styles.help} />}
      <Text style={styles.linkText}>{strings.anyResults}</Text>
    </TouchableOpacity>
  );
}

/**
 * Stands in place of the list. It does not look at the results itself, so the caller decides when
 * there are none.
 */
export function NoResult({ onCreate }: { onCreate: () => void }) {
  return (
    <View style={styles.noResult}>
      <Text style={styles.noResultText}>{strings.noResultCreateStore}</Text>
      <MainButton text={strings.addStore} onPress={onCreate} />
    </View>
  );
}

interface ResultCardProps {
  name: string;
  address: string;
  isHighlighted?: boolean;
  onPress: () => void;
}

/**
 * Name and address pass through `textOf` before they are drawn, so the card does not rest on their
 * declared types alone. `highlighted` comes last in the style array and replaces only the border
 * colour; when the flag is false, React Native skips the entry.
 */
export function ResultCard({ name, address, isHighlighted = false, onPress }: ResultCardProps) {
  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={[styles.card, isHighlighted && styles.highlighted]}>
      <Text style={styles.name}>{textOf(name)}</Text>
      <Text style={styles.address}>{textOf(address)}</Text>
    </Pressable>
  );
}

/**
 * Shared with the search screens, unlike the styles below. The larger bottom padding lets the last
 * card scroll clear of the edge.
 */
export const searchLayout = StyleSheet.create({
  list: { padding: 16, paddingBottom: 40 },
  header: { gap: 10 },
});

/**
 * `flexShrink` lets a long link text wrap beside its icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  link: { minHeight: 44, flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: 6 },
  help: { width: 18, height: 18 },
  linkText: { flexShrink: 1, fontFamily, fontSize: 13, color: Palette.metallicBlue, textDecorationLine: 'underline' },
  noResult: { gap: 24, marginTop: 40 },
  noResultText: { fontFamily, fontSize: 15, lineHeight: 23, color: Palette.metallicBlue, textAlign: 'center' },
  card: {
    gap: 4,
    marginBottom: 10,
    padding: 16,
    borderWidth: 1,
    borderColor: Palette.lightPeriwinkle,
    borderRadius: 3,
  },
  highlighted: { borderColor: 'rgb(3, 169, 244)' },
  name: { fontFamily, fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: Palette.dark },
  address: { fontFamily, fontSize: 13, lineHeight: 19, color: Palette.metallicBlue },
});
