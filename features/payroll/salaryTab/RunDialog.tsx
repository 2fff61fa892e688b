/*
 * Draws a question as a modal: a close button, the title, the caller's content and one or two
 * answers below each other. It keeps no state, so a press does nothing but call the owner's
 * handler, and the dialog stays until the owner turns isVisible off.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';
import { BaseModal } from '#/ui/modals/BaseModal';
import { Palette, Typography } from '#/ui/theme';

interface RunDialogProps {
  isVisible: boolean;
  title: string;
  confirmText: string;
  /**
   * Confirming does not call onClose as well, so this handler must also see to the dialog's
   * visibility.
   */
  onConfirm: () => void;
  /** A second button, which does what the close button does. */
  declineText?: string;
  /**
   * Runs for the close button and for the second answer alike; the handler cannot tell which was
   * pressed.
   */
  onClose: () => void;
  onModalHide?: () => void;
  children?: ReactNode;
}

/** Closes by its own buttons alone: neither a tap beside it nor the back key answers its question. */
export function RunDialog({
  isVisible,
  title,
  confirmText,
  declineText,
  onConfirm,
  onClose,
  onModalHide,
  children,
}: RunDialogProps) {
  // The title is also the modal's accessibility label. An empty declineText, like an absent one,
  // gives no second answer.
  return (
    <BaseModal
      isVisible={isVisible}
      onModalHide={onModalHide}
      accessibilityLabel={title}
      boxStyle={styles.box}
      contentStyle={styles.content}
    >
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={strings.close}
        onPress={onClose}
        style={styles.close}
      >
        <Image source={ImageAssets.closePopup} />
      </TouchableOpacity>
      <View style={styles.question}>
        <Text style={styles.title}>{title}</Text>
        {children}
        <View style={styles.buttons}>
          <Answer text={confirmText} color={Palette.deepSkyBlue} onPress={onConfirm} />
          {declineText ? <Answer text={declineText} color={Palette.blueGrey} onPress={onClose} /> : null}
        </View>
      </View>
    </BaseModal>
  );
}

/**
 * The text is white whatever the colour, so the colour passed in has to be dark enough to read it
 * on.
 */
function Answer({ text, color, onPress }: { text: string; color: string; onPress: () => void }) {
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={[styles.button, { backgroundColor: color }]}>
      <Text style={styles.buttonText}>{text}</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  box: { borderRadius: 12 },
  close: { alignSelf: 'flex-start', padding: 14 },
  content: { paddingBottom: 16 },
  question: { gap: 20, paddingHorizontal: 16 },
  title: { ...Typography.subtitle1, lineHeight: 28, textAlign: 'center', color: Palette.black },
  buttons: { gap: 8 },
  button: { minHeight: 50, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
  buttonText: { ...Typography.subtitle2, color: Palette.white },
});
