/*
 * Shows a card with a title, the caller's text and the caller's button. It has no way of closing
 * itself: the button that is passed in has to lead to isVisible becoming false.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { BaseModal } from '#/ui/modals/BaseModal';
import { Palette, Typography } from '#/ui/theme';

interface ThankYouModalProps {
  isVisible: boolean;
  title: string;
  button: ReactNode;
  onModalHide: () => void;
  /** What happens next. */
  children: ReactNode;
}

/** Confirms that a request has reached the maker's consultants. */
export function ThankYouModal({ isVisible, title, button, onModalHide, children }: ThankYouModalProps) {
  // The title is used twice, as the name of the whole modal for a screen reader and as the visible
  // heading. Several children are kept apart by the gap of their container, so they need no
  // margins.
  return (
    <BaseModal
      isVisible={isVisible}
      onModalHide={onModalHide}
      accessibilityLabel={title}
      boxStyle={styles.card}
      contentStyle={styles.content}
    >
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <View style={styles.texts}>{children}</View>
      {button}
    </BaseModal>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 16 },
  content: { padding: 24, paddingTop: 36 },
  title: { ...Typography['font-22-bold'], textAlign: 'center', color: Palette.dark },
  texts: { gap: 12, marginTop: 18, marginBottom: 28 },
});
