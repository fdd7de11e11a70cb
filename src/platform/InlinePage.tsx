import type { Ref } from 'react';
import { Linking } from 'react-native';
import { WebView } from 'react-native-webview';

/** Sends a text to the page as a `message` event: of the document on Android, of the window elsewhere. */
export type InlinePageHandle = { postMessage: (text: string) => void };

export type InlinePageProps = {
  ref: Ref<InlinePageHandle>;
  html: string;
  /** On phones: the page's origin, and the base of its relative links. */
  baseUrl: string;
  label: string;
  /** Receives what the page sends with `window.ReactNativeWebView.postMessage`. */
  onMessage: (text: string) => void;
  /** The phone has ended the page's process to free memory, which leaves the page blank. */
  onEnd: () => void;
};

const isSafe = (url: string) => url.startsWith('https://');

/** Shows a page from its HTML text and exchanges messages with it. */
export function InlinePage({ ref, html, baseUrl, label, onMessage, onEnd }: InlinePageProps) {
  return (
    <WebView
      ref={ref as Ref<WebView>}
      source={{ html, baseUrl }}
      accessibilityLabel={label}
      // The next property checks each address. One that isn't listed here would open in another application instead.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => isSafe(url)}
      // Android would open a link for a new window in an invisible one.
      onOpenWindow={({ nativeEvent: { targetUrl } }) => {
        if (isSafe(targetUrl)) Linking.openURL(targetUrl).catch(() => {});
      }}
      onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
      onRenderProcessGone={onEnd}
      onContentProcessDidTerminate={onEnd}
      style={{ flex: 1, backgroundColor: 'transparent' }}
    />
  );
}
