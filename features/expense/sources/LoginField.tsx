/*
 * Draws one titled input of a login, with an eye button beside it if the content is secret. The
 * text itself belongs to the caller, who gets each change through onChangeText, while the field
 * keeps only whether it is masked.
 */
import { useState } from 'react';
import { Image, Keyboard, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { lightImpact } from '#/platform/haptics';
import { ImageAssets } from '#/ui/images';
import { TextInput } from '#/ui/inputs/TextInput';
import { nanumSquare, Palette } from '#/ui/theme';
import { expenseColors } from '../frame/expenseColors';

/**
 * The title is drawn above the input and is also its accessibility label.
 */
export interface FieldTexts {
  title: string;
  placeholder: string;
}

interface LoginFieldProps extends FieldTexts {
  value: string;
  onChangeText: (text: string) => void;
  /** Masked until the eye beside it is pressed. */
  isSecret?: boolean;
  /**
   * Colours the border only, so the message itself is up to the caller.
   */
  hasError?: boolean;
}

export function LoginField({ title, placeholder, value, onChangeText, isSecret = false, hasError }: LoginFieldProps) {
  // isSecret is read on the first render only. A secret field starts masked and each press on the
  // eye flips it, while a plain field has no eye and so stays readable.
  const [isMasked, setIsMasked] = useState(isSecret);
  // Gives a light haptic tick with every change of the text, then passes it on.
  const change = (text: string) => {
    lightImpact();
    onChangeText(text);
  };
  // A login must go out as it was typed, so capitalising, correcting and spell checking are off.
  return (
    <View>
      <Text style={styles.title}>{title}</Text>
      <View style={[styles.box, hasError && styles.wrong]}>
        <TextInput
          accessibilityLabel={title}
          value={value}
          onChangeText={change}
          placeholder={placeholder}
          placeholderTextColor="#939393"
          secureTextEntry={isMasked}
          maxLength={150}
          autoCapitalize="none"
          autoComplete="off"
          autoCorrect={false}
          spellCheck={false}
          selectTextOnFocus={false}
          onSubmitEditing={() => Keyboard.dismiss()}
          style={styles.field}
        />
        {isSecret && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={isMasked ? '입력 내용 보기' : '입력 내용 숨기기'}
            onPress={() => setIsMasked(!isMasked)}
            style={styles.eye}
          >
            <Image
              source={isMasked ? ImageAssets.icon_eyes_off : ImageAssets.icon_eyes_on}
              resizeMode="contain"
              style={styles.eyeIcon}
            />
          </TouchableOpacity>
        )}
      </View>
    </View>
  );
}

/**
 * The wrong style changes just the colour of the box's border, so an error does not shift the
 * layout. The flexible field takes the width that the eye leaves.
 */
const styles = StyleSheet.create({
  title: { marginBottom: 20, fontFamily: nanumSquare.bold, fontSize: 17, color: Palette.black },
  box: { height: 50, flexDirection: 'row', alignItems: 'center', borderWidth: 1, borderColor: expenseColors.grey },
  wrong: { borderColor: Palette.paleRed },
  field: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    paddingHorizontal: 14,
    fontFamily: nanumSquare.regular,
    fontSize: 15,
    color: expenseColors.formText,
  },
  eye: { width: 40, height: 40, marginRight: 4, alignItems: 'center', justifyContent: 'center' },
  eyeIcon: { width: 24, height: 24 },
});
