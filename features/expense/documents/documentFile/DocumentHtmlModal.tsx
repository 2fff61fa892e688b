/*
 * Lays a document's HTML over the screen in a sheet that rises from the bottom, with a title bar
 * to close it. It keeps no state: the caller opens it through `isVisible` and has to set that to
 * false in `backAction`.
 */
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { WebView } from '#/platform/WebView';
import { DEVICE_SCREEN } from '#/ui/deviceSize';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { BaseModal } from '#/ui/modals/BaseModal';

interface DocumentHtmlModalProps {
  isVisible: boolean;
  title: string;
  backAction: () => void;
  html: string;
}

/** A document's page in full. It holds what others have typed, so it runs no scripts. */
export function DocumentHtmlModal({ isVisible, title, backAction, html }: DocumentHtmlModalProps) {
  return (
    <BaseModal isVisible={isVisible} accessibilityLabel={title} rise={320} style={styles.frame} boxStyle={styles.sheet}>
      <CloseTitleHeader title={title} backAction={backAction} />
      <SafeAreaView edges={['bottom']} style={styles.page}>
        <WebView page={{ html }} label={title} isRigid />
      </SafeAreaView>
    </BaseModal>
  );
}

/**
 * `flex-end`, no padding and square lower corners let the sheet sit flush on the bottom edge. Its
 * height is worked out once, when the module loads: a portrait height of 800 gives 700.
 */
const styles = StyleSheet.create({
  frame: { justifyContent: 'flex-end', padding: 0 },
  sheet: {
    height: DEVICE_SCREEN.PORTRAIT.height - 100,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
  },
  page: { flex: 1 },
});
