/*
 * Stretches a BaseModal box to the window's full height and shows the form inside a headless
 * Screen, handing visibility, title and the back action straight to the modal.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { Screen } from '#/ui/layout/Screen';
import { BaseModal } from '#/ui/modals/BaseModal';

interface CreateModalProps {
  isVisible: boolean;
  title: string;
  /** The back key. */
  onBack?: () => void;
  /** Mounted anew at each opening. */
  children: ReactNode;
}

/** Covers the whole editor with a form. */
export function CreateModal({ isVisible, title, onBack, children }: CreateModalProps) {
  // Read from the hook, so the box is resized when the phone is turned.
  const { height } = useWindowDimensions();
  return (
    <BaseModal
      isVisible={isVisible}
      accessibilityLabel={title}
      onPressOutside={onBack}
      style={styles.frame}
      boxStyle={[styles.box, { height }]}
    >
      <Screen isHeadless>{children}</Screen>
    </BaseModal>
  );
}

const styles = StyleSheet.create({ frame: { padding: 0 }, box: { borderRadius: 0 } });
