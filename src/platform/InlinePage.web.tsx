import { useEffect, useImperativeHandle, useRef } from 'react';
import type { InlinePageProps } from './InlinePage';

/**
 * The frame is shut off from the application, whose stored session its scripts could read otherwise. So it has no
 * storage either, and gets one that lasts as long as the page.
 */
const likeOnPhones = `<script>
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

  // A page without an address of its own can be named by no other.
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
      srcDoc={html.replace('<head>', (head) => head + likeOnPhones)}
      sandbox="allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox"
      style={{ flex: 1, minHeight: 0, width: '100%', border: 0 }}
    />
  );
}
