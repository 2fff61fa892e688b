/*
 * Draws a pressable icon and a text field in one bordered row. The two are independent: a press on
 * the icon calls `onPress` without the text, which reaches the owner through the field's own
 * callbacks. Which icon shows depends on the two file properties, with the back arrow first, then
 * the pin, then the magnifier.
 */
import { Image, StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';
import { spokenName } from '#/ui/spokenNames';
import { buttonRadius, fontFamily, normalText, Palette } from '#/ui/theme';
import { TextInput, type FieldProps } from './TextInput';

/**
 * The file properties are tested for being truthy and never drawn; the images come from
 * `ImageAssets`.
 */
interface TextInputWithButtonProps extends FieldProps {
  /** The icon in front of the field was pressed. */
  onPress?: () => void;
  /** Anything here makes the icon a back arrow. */
  backIconFile?: unknown;
  /** Anything here makes it a place pin, unless it is a back arrow. */
  searchIconFile?: unknown;
  boxStyle?: StyleProp<ViewStyle>;
}

/** A bordered field to search with. */
export function TextInputWithButton({
  onPress,
  backIconFile,
  searchIconFile,
  boxStyle,
  ...field
}: TextInputWithButtonProps) {
  // The spoken name follows `backIconFile` alone, so the pin is announced as a search just like
  // the magnifier. In the field, what stands after `{...field}` cannot be changed by the caller.
  return (
    <View style={[styles.box, boxStyle]}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={backIconFile ? spokenName('back') : strings.search}
        onPress={onPress}
        style={styles.iconArea}
      >
        {backIconFile ? (
          <Image source={ImageAssets.icBack} style={styles.icon} />
        ) : searchIconFile ? (
          <Image source={ImageAssets.ic_place} style={styles.pin} />
        ) : (
          <Image source={ImageAssets.icon_search} style={styles.icon} />
        )}
      </TouchableOpacity>
      <TextInput
        accessibilityLabel={field.placeholder}
        {...field}
        numberOfLines={1}
        underlineColorAndroid="transparent"
        style={styles.field}
      />
    </View>
  );
}

/**
 * The icons are small, so `iconArea` gives them a square of 50 to press, and the field takes the
 * width that is left.
 */
const styles = StyleSheet.create({
  box: {
    height: 50,
    flexDirection: 'row',
    backgroundColor: 'transparent',
    borderWidth: 1,
    borderColor: Palette.gray3,
    borderRadius: buttonRadius,
  },
  iconArea: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 16, height: 16 },
  pin: { width: 14, height: 20 },
  field: { flex: 1, fontFamily, fontSize: normalText, backgroundColor: 'transparent', textAlignVertical: 'center' },
});
