/*
 * Shows the caller's content above two answers, cancelling and agreeing, with a close icon unless
 * it is switched off. The popup keeps no state: a press on an answer or on the icon just calls the
 * owner's handler, and the popup stays until the owner sets `isVisible` to false. `onModalHide`
 * then marks the point from which another popup can follow.
 */
import type { ReactNode } from 'react';
import {
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type ColorValue,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { buttonFontSize, buttonHeight, buttonRadius, fontFamily, Palette } from '#/ui/theme';
import { BaseModal } from './BaseModal';
import { CloseIcon } from './CloseIcon';
import { popupStyles } from './popupStyles';

interface CancelOkModalProps {
  isVisible: boolean;
  /** Called when the popup has gone. */
  onModalHide?: () => void;
  /** The close icon is there unless `noClose` is set. */
  noClose?: boolean;
  /**
   * Needed wherever `noClose` is not set: the icon is drawn without a handler too, and then does
   * nothing.
   */
  onPressClose?: () => void;
  children?: ReactNode;
  /** The block that holds the buttons, for example a row. */
  buttonContainer?: StyleProp<ViewStyle>;
  cancelText: string;
  cancelBgColor?: ColorValue;
  cancelTextColor?: ColorValue;
  onPressCancel?: () => void;
  okText: string;
  bgColor?: ColorValue;
  onPressButton?: () => void;
}

/** Unlike in `TwoButtonModal`, cancelling comes first. */
export function CancelOkModal({
  isVisible,
  onModalHide,
  noClose,
  onPressClose,
  children,
  buttonContainer,
  cancelText,
  cancelBgColor = 'transparent',
  cancelTextColor = '#486079',
  onPressCancel,
  okText,
  bgColor = Palette.deepSkyBlue,
  onPressButton,
}: CancelOkModalProps) {
  // No `onPressOutside` is passed on, so a press beside the box or the back key leaves the popup
  // open. Because `contentStyle` is given, the content, the answers and the icon scroll together.
  // The icon comes last to lie over the content.
  return (
    <BaseModal isVisible={isVisible} onModalHide={onModalHide} contentStyle={popupStyles.content}>
      {children}
      <View style={buttonContainer}>
        <Answer text={cancelText} color={cancelTextColor} backgroundColor={cancelBgColor} onPress={onPressCancel} />
        <Answer text={okText} color="#fafafa" backgroundColor={bgColor} onPress={onPressButton} />
      </View>
      {!noClose && <CloseIcon onPress={onPressClose} />}
    </BaseModal>
  );
}

interface AnswerProps {
  text: string;
  color: ColorValue;
  backgroundColor: ColorValue;
  onPress?: () => void;
}

function Answer({ text, color, backgroundColor, onPress }: AnswerProps) {
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={[styles.button, { backgroundColor }]}>
      <Text style={[styles.text, { color }]}>{text}</Text>
    </TouchableOpacity>
  );
}

/**
 * In a row both answers start from the same basis and grow alike, so they become equally wide
 * whatever their labels. In a column the basis acts as the height instead. `minHeight` rather than
 * a fixed height lets a long or enlarged label make its button taller.
 */
const styles = StyleSheet.create({
  button: {
    flexGrow: 1,
    flexBasis: buttonHeight,
    minHeight: buttonHeight,
    justifyContent: 'center',
    borderRadius: buttonRadius,
  },
  text: { fontFamily, fontSize: buttonFontSize, textAlign: 'center' },
});
