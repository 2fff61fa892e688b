import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { Screen } from '#/ui/layout/Screen';
import { BaseModal } from '#/ui/modals/BaseModal';
import { Palette } from '#/ui/theme';

interface PageModalProps {
  title: string;
  /** A title too long for the header is left to the content to show. */
  hasTitleInHeader?: boolean;
  isVisible: boolean;
  onPressClose: () => void;
  onModalHide?: () => void;
  children: ReactNode;
}

/** A popup that fills the screen like a scene. */
export function PageModal({ title, hasTitleInHeader = true, onPressClose, children, ...modal }: PageModalProps) {
  // More than there is room for: the box shrinks to what the screen has.
  const height = useWindowDimensions().height * 2;
  return (
    <BaseModal
      {...modal}
      accessibilityLabel={title}
      onPressOutside={onPressClose}
      backdropColor={Palette.modalBackdrop}
      style={styles.frame}
      boxStyle={[styles.page, { height }]}
    >
      <Screen header={<CloseTitleHeader title={hasTitleInHeader ? title : undefined} backAction={onPressClose} />}>
        {children}
      </Screen>
    </BaseModal>
  );
}

const styles = StyleSheet.create({ frame: { padding: 0 }, page: { borderRadius: 0 } });
