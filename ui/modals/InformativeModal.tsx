/*
 * Shows a title, part of which can be coloured, and a description in the common popup, and offers
 * nothing to press. There is no timer here: the owner has to set `isModalVisible` to false, or the
 * notice stays over the app.
 */
import { StyleSheet, Text } from 'react-native';
import { HighlightWord } from '#/ui/text/HighlightWord';
import { fontFamily, Palette } from '#/ui/theme';
import { BaseModal } from './BaseModal';

interface InformativeModalProps {
  isModalVisible: boolean;
  /** Called when the popup has gone. */
  onModalHide?: () => void;
  title: string;
  /** The part of the title that stands out. */
  titleHighlight?: string;
  desc: string;
}

/** A notice without buttons: its owner takes it away after a while. */
export function InformativeModal({ isModalVisible, onModalHide, title, titleHighlight, desc }: InformativeModalProps) {
  // Without `onPressOutside` the back key and a press beside the box have no effect, so the user
  // cannot shorten the notice. The title also serves as the name that screen readers give the
  // popup.
  return (
    <BaseModal
      isVisible={isModalVisible}
      onModalHide={onModalHide}
      backdropColor={Palette.modalBackdrop}
      backdropOpacity={0.4}
      boxStyle={styles.box}
      contentStyle={styles.content}
      accessibilityLabel={title}
    >
      <Text style={styles.title}>
        <HighlightWord string={title} highlight={titleHighlight} highlightStyle={styles.highlight} />
      </Text>
      <Text lineBreakStrategyIOS="hangul-word" style={styles.desc}>
        {desc}
      </Text>
    </BaseModal>
  );
}

/**
 * The radius of 7 replaces the base box's 3, as `boxStyle` is applied after it.
 */
const styles = StyleSheet.create({
  box: { borderRadius: 7 },
  content: { paddingHorizontal: 20, paddingVertical: 32 },
  title: { fontFamily, fontSize: 18, color: '#486079', textAlign: 'center' },
  highlight: { color: Palette.noticeRed },
  desc: { marginTop: 17, fontFamily, fontSize: 15, lineHeight: 24, color: '#738eab', textAlign: 'center' },
});
