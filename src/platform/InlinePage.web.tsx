import { useEffect, useImperativeHandle, useRef } from 'react';
import type { InlinePageProps } from './InlinePage';

/**
 * Gives the page what a phone's web view provides. The iframe is sandboxed, or its scripts could read the application's
 * stored session. A sandboxed page has no storage, so it gets one in memory.
 */
const webViewShim = `<script>
  window.ReactNativeWebView = { postMessage: (text) => parent.postMessage(text, '*') };
  const kept = new Map();
  const storage = {
    getItem: (key) => kept.get(key) ?? null,
    setItem: (key, value) => void kept.set(key, String(value)),
    removeItem: (key) => void kept.delete(key),
  };
  Object.defineProperty(window, 'sessionStorage', { value: storage });
</script>`;

export function InlinePage({ ref, html, label, onMessage }: InlinePageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const pageWindow = () => frame.current?.contentWindow;

  // A sandboxed page has no origin that could be named as the target.
  useImperativeHandle(ref, () => ({ postMessage: (text) => pageWindow()?.postMessage(text, '*') }));

  useEffect(() => {
    const receive = ({ source, data }: MessageEvent) => {
      if (source === pageWindow()) onMessage(String(data));
    };
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, [onMessage]);

  return (
    <iframe
      ref={frame}
      title={label}
      srcDoc={html.replace('<head>', (head) => head + webViewShim)}
      sandbox="allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox"
      style={{ flex: 1, minHeight: 0, width: '100%', border: 0 }}
    />
  );
}
