/*
 * Puts the caller's content above a single button, with an optional line under the button and an
 * optional close icon. Presses go to the owner's handlers and change nothing here: the popup
 * leaves when the owner takes `isVisible` back. The content scrolls together with the button, so
 * the button can still be reached when large text makes the popup higher than the screen.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View, type ColorValue, type ImageSourcePropType } from 'react-native';
import { FButton } from '#/ui/buttons/FButton';
import { HighlightText } from '#/ui/text/HighlightText';
import { fontFamily, Palette } from '#/ui/theme';
import { BaseModal } from './BaseModal';
import { CloseIcon } from './CloseIcon';
import { popupStyles } from './popupStyles';

interface OneButtonModalProps {
  isVisible: boolean;
  /** Called when the popup has gone. */
  onModalHide?: () => void;
  avoidKeyboard?: boolean;
  /** With it the popup has a close icon. */
  onPressClose?: () => void;
  /**
   * Comes before the button and brings its own layout; the popup adds just the common padding
   * around it.
   */
  children?: ReactNode;
  okText: string;
  /** The smaller label. */
  Text14?: boolean;
  onPressButton?: () => void;
  disable?: boolean;
  /**
   * The colour at rest. The active colour is fixed, so a button given another colour here still
   * turns to the default blue.
   */
  bgColor?: ColorValue;
  /** A picture before the label. */
  isIcon?: ImageSourcePropType;
  /** Under the button; its words between "{{" and "}}" are bold. */
  bottomText?: string;
  bottomTextColor?: ColorValue;
}

export function OneButtonModal({
  isVisible,
  onModalHide,
  avoidKeyboard,
  onPressClose,
  children,
  okText,
  Text14,
  onPressButton,
  disable,
  bgColor = Palette.deepSkyBlue,
  isIcon,
  bottomText,
  bottomTextColor,
}: OneButtonModalProps) {
  // Applies to a plain label only. With `isIcon` the label is drawn with its own text style, and
  // `Text14` has no effect.
  const Label = Text14 ? FButton.Text14 : FButton.MainText;
  // `onPressClose` is tied to the icon alone: it is not passed as `onPressOutside`, so the back
  // key and a press beside the box do not call it. The line under the button is chosen with a
  // conditional that ends in null, because an empty string left by `&&` would be a bare text
  // outside a `Text`, which React Native does not accept.
  return (
    <BaseModal
      isVisible={isVisible}
      onModalHide={onModalHide}
      avoidKeyboard={avoidKeyboard}
      contentStyle={popupStyles.content}
    >
      {children}
      <FButton
        rounded
        style={popupStyles.button}
        bgColor={bgColor}
        activeBgColor={Palette.deepSkyBlue}
        disable={disable}
        isIcon={Boolean(isIcon)}
        onPress={onPressButton}
      >
        {isIcon ? (
          <View style={styles.iconLabel}>
            <Image source={isIcon} style={styles.icon} />
            <Text style={styles.iconText}>{okText}</Text>
          </View>
        ) : (
          <Label>{okText}</Label>
        )}
      </FButton>
      {bottomText ? (
        <HighlightText
          text={bottomText}
          style={[styles.bottomText, { color: bottomTextColor }]}
          highlightStyle={styles.bold}
        />
      ) : null}
      {onPressClose && <CloseIcon onPress={onPressClose} />}
    </BaseModal>
  );
}

/**
 * `iconLabel` has a fixed height of 48 and centres picture and words as one group, with 5 between
 * them.
 */
const styles = StyleSheet.create({
  iconLabel: { height: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  icon: { width: 14, height: 14, marginRight: 5 },
  iconText: { fontFamily, color: Palette.white },
  bottomText: { fontSize: 13, fontWeight: '300', textAlign: 'center', marginTop: 16, marginBottom: 10 },
  bold: { fontWeight: 'bold' },
});
