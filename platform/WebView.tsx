/** A web page inside the app. It cannot reach the app; all it can do is post texts to `onMessage`. */
import { useRef, useState } from 'react';
import { Linking, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { WebView as PlatformWebView, type WebViewMessageEvent } from 'react-native-webview';
import { isWebAddress, originOf } from './webAddress';

/**
 * Either the address of a page, of which only http and https are opened, or the page itself as HTML text. Such a text
 * leads to no other site. Give it `hasScripts` only where the app has written all of it: no script of other people may
 * run.
 */
export type WebPage = { uri: string } | { html: string; hasScripts?: boolean; baseUrl?: string };

export interface WebViewProps {
  page: WebPage;
  /** The page is there. */
  onLoad?: () => void;
  /** It could not be reached. A browser does not tell; there `onLoad` comes. */
  onFail?: () => void;
  /** A text that the page posted, and not one of the pages inside it. */
  onMessage?: (text: string) => void;
  /** On phones: neither bounce nor scroll bar. */
  isRigid?: boolean;
  /** What screen readers call it. */
  label?: string;
  style?: StyleProp<ViewStyle>;
}

/** Addresses of pages that are written in place, such as a frame inside a page. */
const isWritten = (address: string) => /^about:(blank|srcdoc)/.test(address);
const opensPhoneApp = (address: string) => /^(tel|mailto|sms):/i.test(address);

export function WebView({ page, onLoad, onFail, onMessage, isRigid = false, label, style }: WebViewProps) {
  const isRemote = 'uri' in page;
  const shownAddress = useRef(isRemote ? page.uri : page.baseUrl);
  const [opening, setOpening] = useState(1);
  if (isRemote && !isWebAddress(page.uri)) return <View style={[styles.fill, style]} />;

  // A text counts as loaded from its base address, so that address is allowed. Android asks only about the top frame's
  // web pages.
  const isAllowed = (address: string, isTopFrame = true) =>
    isWritten(address) ||
    (isWebAddress(address) && (isRemote || !isTopFrame || originOf(address) === originOf(page.baseUrl)));

  const receive = ({ nativeEvent: { url, data } }: WebViewMessageEvent) => {
    if (originOf(url) === originOf(shownAddress.current)) onMessage?.(data);
  };

  // A phone that needs memory ends the page of an app in the background, and leaves an empty view that takes no other.
  const openAgain = () => setOpening(opening + 1);

  return (
    <PlatformWebView
      key={opening}
      onRenderProcessGone={openAgain}
      onContentProcessDidTerminate={openAgain}
      source={isRemote ? { uri: page.uri } : { html: page.html, baseUrl: page.baseUrl }}
      javaScriptEnabled={isRemote || page.hasScripts === true}
      allowFileAccess={false}
      // Android would open a link that asks for a window of its own in a second, hidden view, without the check below.
      setSupportMultipleWindows={false}
      bounces={!isRigid}
      showsVerticalScrollIndicator={!isRigid}
      // Everything comes by the check below; the library itself would hand other addresses to any app that takes them.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
        if (isAllowed(url, isTopFrame)) return true;
        if (isRemote && isTopFrame !== false && opensPhoneApp(url)) Linking.openURL(url).catch(() => {});
        return false;
      }}
      onNavigationStateChange={({ url }) => {
        if (isRemote) shownAddress.current = url;
      }}
      onLoad={onLoad}
      onError={onFail}
      renderError={() => <View style={styles.fill} />}
      onMessage={onMessage ? receive : undefined}
      accessibilityLabel={label}
      style={[styles.fill, style]}
    />
  );
}

const styles = StyleSheet.create({ fill: { flex: 1, backgroundColor: '#ffffff' } });
