import { useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { isWebAddress } from '#/platform/webAddress';
import { WebView } from '#/platform/WebView';
import { fontFamily, Palette } from '#/ui/theme';
import { WebPageFrame } from './WebPageFrame';

interface WebPageViewProps {
  /** Only http and https addresses are opened; for any other the page stays empty. */
  uri: string;
  /** What screen readers call the page. */
  title?: string;
  /** A text that the page itself posted. */
  onMessage?: (text: string) => void;
}

/** A page of the web, covered by a spinner until it is there. It fills a `Screen`. */
export function WebPageView({ uri, title, onMessage }: WebPageViewProps) {
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>(isWebAddress(uri) ? 'loading' : 'shown');
  return (
    <WebPageFrame style={styles.fill}>
      <WebView
        page={{ uri }}
        label={title}
        onLoad={() => setState('shown')}
        onFail={() => setState('failed')}
        onMessage={onMessage}
      />
      {state !== 'shown' && (
        <View style={[StyleSheet.absoluteFill, styles.cover]}>
          {state === 'loading' ? (
            <ActivityIndicator size="large" color="#999999" />
          ) : (
            <Text style={styles.failure}>{strings.checkYourNetwork}</Text>
          )}
        </View>
      )}
    </WebPageFrame>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  cover: {
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: Palette.white,
  },
  failure: { fontFamily, fontSize: 14, lineHeight: 20, color: Palette.gray6, textAlign: 'center' },
});
