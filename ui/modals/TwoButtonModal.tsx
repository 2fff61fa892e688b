/*
 * Lays out a popup of the caller's children, a confirming and a cancelling FButton, and a close
 * icon. It keeps no state: visibility comes from the owner, and presses go back through three
 * callbacks. Nothing here changes isVisible on a press, so a handler that should close the popup
 * has to make its owner do it.
 */
import type { ReactNode } from 'react';
import { View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';
import { FButton } from '#/ui/buttons/FButton';
import { Palette } from '#/ui/theme';
import { BaseModal } from './BaseModal';
import { CloseIcon } from './CloseIcon';
import { popupStyles } from './popupStyles';

interface TwoButtonModalProps {
  isVisible: boolean;
  /** Called when the popup has gone. */
  onModalHide?: () => void;
  /** The close icon is there unless `noClose` is set. */
  noClose?: boolean;
  onPressClose?: () => void;
  children?: ReactNode;
  /** The block that holds the buttons, for example a row. */
  buttonContainer?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  rounded?: boolean;
  disable?: boolean;
  okText: string;
  Text14?: boolean;
  bgColor?: ColorValue;
  onPressButton?: () => void;
  cancelText: string;
  cancelText14?: boolean;
  /**
   * Takes effect only without cancelText14, since the Text14 label is not given the underline.
   */
  cancelUnderline?: boolean;
  cancelBgColor?: ColorValue;
  /** The label keeps the colour of its text part. */
  cancelTextColor?: ColorValue;
  onPressCancel?: () => void;
}

export function TwoButtonModal({
  isVisible,
  onModalHide,
  noClose,
  onPressClose,
  children,
  buttonContainer,
  buttonStyle,
  rounded,
  disable,
  okText,
  Text14,
  bgColor = Palette.deepSkyBlue,
  onPressButton,
  cancelText,
  cancelText14,
  cancelUnderline,
  cancelBgColor = 'transparent',
  onPressCancel,
}: TwoButtonModalProps) {
  // Capitalised because JSX reads a lower-case tag as a built-in element, not as a variable.
  const OkLabel = Text14 ? FButton.Text14 : FButton.MainText;
  // Both buttons get the same flags, so disable goes to the cancelling one too, but not to the
  // close icon. In the style list the later entry wins: a height in buttonStyle replaces the one
  // from popupStyles.
  const shared = { disable, rounded, style: [popupStyles.button, buttonStyle], containerStyle: popupStyles.buttonRow };
  return (
    <BaseModal isVisible={isVisible} onModalHide={onModalHide} contentStyle={popupStyles.content}>
      {children}
      <View style={buttonContainer}>
        <FButton {...shared} bgColor={bgColor} activeBgColor={Palette.deepSkyBlue} onPress={onPressButton}>
          <OkLabel>{okText}</OkLabel>
        </FButton>
        <FButton {...shared} bgColor={cancelBgColor} onPress={onPressCancel}>
          {cancelText14 ? (
            <FButton.Text14>{cancelText}</FButton.Text14>
          ) : (
            <FButton.CancelText underline={cancelUnderline}>{cancelText}</FButton.CancelText>
          )}
        </FButton>
      </View>
      {!noClose && <CloseIcon onPress={onPressClose} />}
    </BaseModal>
  );
}
