/*
 * Draws a text input over a stretched background picture, with an icon after it. The text is held
 * by the parent: it comes in as value, and each change goes out through onChangeText after a light
 * vibration.
 */
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { lightImpact } from '#/platform/haptics';
import { ImageAssets } from '#/ui/images';
import { TextInput } from '#/ui/inputs/TextInput';
import { nanumSquare } from '#/ui/theme';
import { expenseColors } from './expenseColors';

interface ExpenseSearchFieldProps {
  /**
   * Also read out as the field's accessibility label.
   */
  placeholder: string;
  icon?: ImageSourcePropType;
  value: string;
  onChangeText: (text: string) => void;
}

/** The search field over a list. It fills the width it is given. */
export function ExpenseSearchField({
  placeholder,
  icon = ImageAssets.searchFill,
  value,
  onChangeText,
}: ExpenseSearchFieldProps) {
  // Deleting a character counts as a change too and vibrates as well.
  const change = (text: string) => {
    lightImpact();
    onChangeText(text);
  };
  return (
    <View style={styles.frame}>
      <Image source={ImageAssets.searchBackground} resizeMode="stretch" style={styles.ground} />
      <TextInput
        accessibilityLabel={placeholder}
        placeholder={placeholder}
        value={value}
        onChangeText={change}
        returnKeyType="done"
        autoCapitalize="none"
        autoCorrect={false}
        selectTextOnFocus={false}
        style={styles.field}
      />
      <Image source={icon} style={styles.icon} />
    </View>
  );
}

/**
 * The automatic width and height override the picture's own size, so that the four insets can
 * stretch it over the frame. The field's zIndex keeps it above that picture.
 */
const styles = StyleSheet.create({
  frame: { height: 60, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 18 },
  ground: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, width: 'auto', height: 'auto' },
  field: {
    flex: 1,
    minWidth: 0,
    height: 44,
    zIndex: 1,
    fontFamily: nanumSquare.regular,
    fontSize: 14,
    color: expenseColors.formText,
  },
  icon: { width: 24, height: 24 },
});
