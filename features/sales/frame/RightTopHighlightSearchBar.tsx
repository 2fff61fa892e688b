/*
 * Draws a text field over a stretched background image, with an icon at its end. The text belongs
 * to the caller: value comes in, changes go out through onChangeText, and the done key only puts
 * the keyboard away.
 */
import { Image, ImageBackground, Keyboard, StyleSheet } from 'react-native';
import { ImageAssets } from '#/ui/images';
import { TextInput } from '#/ui/inputs/TextInput';
import { Palette } from '#/ui/theme';

interface SearchBarProps {
  value: string;
  /**
   * Also the field's accessibility label, so the field keeps a name once typed text has replaced
   * the hint.
   */
  placeHolder: string;
  onChangeText: (text: string) => void;
}

/** The search follows the typing: the icon is no button. */
export function RightTopHighlightSearchBar({ value, placeHolder, onChangeText }: SearchBarProps) {
  return (
    <ImageBackground
      source={ImageAssets.searchBackground}
      resizeMode="stretch"
      style={styles.bar}
      imageStyle={styles.ground}
    >
      <TextInput
        value={value}
        onChangeText={onChangeText}
        placeholder={placeHolder}
        accessibilityLabel={placeHolder}
        placeholderTextColor="#ced0d4"
        underlineColorAndroid="transparent"
        autoCapitalize="none"
        returnKeyType="done"
        selectTextOnFocus={false}
        onSubmitEditing={Keyboard.dismiss}
        style={styles.field}
      />
      <Image source={ImageAssets.searchFill} style={styles.icon} />
    </ImageBackground>
  );
}

/**
 * The insets are margins of the children, 15 before the field and 18 after the icon. alignSelf
 * stretch gives the field the full height of the bar to press.
 */
const styles = StyleSheet.create({
  // No padding here: on phones it would make the ground narrower than the bar.
  bar: { height: 60, flexDirection: 'row', alignItems: 'center', gap: 15 },
  ground: { width: '100%', height: '100%' },
  field: { flex: 1, minWidth: 0, alignSelf: 'stretch', marginLeft: 15, padding: 0, fontSize: 16, color: Palette.black },
  icon: { width: 20, height: 20, marginRight: 18 },
});
