import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { passFramePages } from './browserHistory';
import { isWebAddress } from './webAddress';
import type { WebPage, WebViewProps } from './WebView';

export type { WebPage, WebViewProps };

/**
 * What a page in the frame may do. It never gets the app's own origin, where it could read the app's memory, and it
 * cannot lead the browser away from the app.
 */
const foreign = 'allow-scripts allow-forms allow-popups allow-same-origin';
const ownOrigin = 'allow-scripts allow-forms allow-popups';
const still = '';

function frameOf(page: WebPage): { src?: string; srcDoc?: string; sandbox: string } {
  // As the browser reads the address: one and the same origin can be written in many ways.
  if ('uri' in page)
    return { src: page.uri, sandbox: URL.parse(page.uri)?.origin === location.origin ? ownOrigin : foreign };
  if (!page.hasScripts) return { srcDoc: page.html, sandbox: still };
  // A page from a data address belongs to no origin, whatever the sandbox allows; the pages inside it keep theirs.
  return { src: `data:text/html;charset=utf-8,${encodeURIComponent(page.html)}`, sandbox: foreign };
}

export function WebView({ page, onLoad, onMessage, label, style }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const hear = useEffectEvent(({ source, data }: MessageEvent<unknown>) => {
    if (source && source === frame.current?.contentWindow && typeof data === 'string') onMessage?.(data);
  });
  useEffect(() => {
    const listener = (event: MessageEvent<unknown>) => hear(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  useEffect(() => passFramePages, []);

  const isOpened = !('uri' in page) || isWebAddress(page.uri);
  return (
    <View style={[styles.fill, style]}>
      {isOpened && (
        // `credentialless` lets a page in that does not ask to be isolated like the app itself.
        <iframe
          ref={frame}
          {...frameOf(page)}
          {...{ credentialless: '' }}
          title={label}
          onLoad={onLoad}
          style={frameStyle}
        />
      )}
    </View>
  );
}

const frameStyle = { flex: 1, width: '100%', border: 0 } as const;
const styles = StyleSheet.create({ fill: { flex: 1, backgroundColor: '#ffffff' } });
