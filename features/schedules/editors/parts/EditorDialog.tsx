/*
 * Draws the editors' popup on top of BaseModal: title, content and confirm button in a scroll
 * view, and a tooltip outside it. It is controlled by the caller: confirm and close only report
 * the press, and the dialog stays until isVisible changes.
 */
import type { ReactNode } from 'react';
import { Platform, ScrollView, StyleSheet, Text, View, type ImageRequireSource } from 'react-native';
import { strings } from '#/core/texts/strings';
import { FilledButton } from '#/ui/buttons/FilledButton';
import { BaseModal } from '#/ui/modals/BaseModal';
import { Palette, Typography } from '#/ui/theme';
import { CloseButton } from './BarButton';
import { Halo, HighlightContext, type Highlight } from './Halo';

export interface EditorDialogProps {
  isVisible: boolean;
  title: string;
  width?: number;
  /** Without it only the button closes the dialog. */
  close?: { image: ImageRequireSource; onPress: () => void };
  onConfirm: () => void;
  onModalHide?: () => void;
  /** Popups are drawn at the root, where the screen's own does not reach. */
  highlight?: Highlight;
  /** Hangs below the box. */
  tooltip?: ReactNode;
  children: ReactNode;
}

/** The editors' popup: a title, a few words, and one button. */
export function EditorDialog({
  isVisible,
  title,
  width = 364,
  close,
  onConfirm,
  onModalHide,
  highlight,
  tooltip,
  children,
}: EditorDialogProps) {
  // One close action serves both the corner button and a press outside. A tooltip reaches past the
  // box's edge and so needs visible overflow; the test is for undefined, so even null counts as a
  // tooltip.
  return (
    <BaseModal
      isVisible={isVisible}
      accessibilityLabel={title}
      backdropOpacity={0.5}
      onPressOutside={close?.onPress}
      onModalHide={onModalHide}
      style={styles.frame}
      boxStyle={[{ width }, tooltip !== undefined && styles.open]}
    >
      {/* With a large system font it is higher than a phone held sideways. */}
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <View style={styles.words}>{children}</View>
        <View>
          <FilledButton
            buttonText={strings.confirm}
            fontSize={14}
            bgColor={Palette.deepSkyBlue}
            activeBgColor={Palette.deepSkyBlue}
            onPress={onConfirm}
          />
          <HighlightContext value={highlight}>
            <Halo of="confirm" shape="outer" />
          </HighlightContext>
        </View>
        {close && (
          <View style={styles.modalClose}>
            <CloseButton {...close} />
          </View>
        )}
      </ScrollView>
      {tooltip}
    </BaseModal>
  );
}

/**
 * For the texts that callers pass as children. Without as const, textAlign would widen to string
 * and no longer fit the text style type.
 */
export const dialogText = {
  ...Typography['font-14-500'],
  lineHeight: 25,
  color: Palette.dark,
  textAlign: 'center',
} as const;

/**
 * At the default width of 364 the padding of 30 leaves 304 for the words. The close button lies
 * over the corner of the scrolled content, so it takes no room there and scrolls along.
 */
const styles = StyleSheet.create({
  frame: { alignItems: 'center' },
  content: { padding: 30 },
  open: { overflow: 'visible', ...(Platform.OS === 'web' && { overflowY: 'visible' }) },
  title: { ...Typography['font-20-600'], color: Palette.dark, textAlign: 'center' },
  words: { marginTop: 24, marginBottom: 30 },
  modalClose: { position: 'absolute', top: 0, right: 0 },
});
