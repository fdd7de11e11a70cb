import type { Ref } from 'react';
import { Linking } from 'react-native';
import { WebView } from 'react-native-webview';

/** Hands a text to the page: a phone's page finds it as a `message` event of its document or its window. */
export type InlinePageHandle = { postMessage: (text: string) => void };

export type InlinePageProps = {
  ref: Ref<InlinePageHandle>;
  html: string;
  /** The address that the page counts as its own. */
  baseUrl: string;
  label: string;
  /** What the page says through `window.ReactNativeWebView.postMessage`. */
  onMessage: (text: string) => void;
  /** The phone has ended the page to have its memory: it stays empty. */
  onEnd: () => void;
};

const isSafe = (url: string) => url.startsWith('https://');

/** A page that is given as text, with a way for messages in both directions. */
export function InlinePage({ ref, html, baseUrl, label, onMessage, onEnd }: InlinePageProps) {
  return (
    <WebView
      ref={ref as Ref<WebView>}
      source={{ html, baseUrl }}
      accessibilityLabel={label}
      // Every address is asked about below; one that isn't listed here would open in another application instead.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => isSafe(url)}
      // Android would open a link for a new window in one that nobody sees.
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
