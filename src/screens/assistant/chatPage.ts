import { CHAT_WIDGET_URL, CHATBOT_BASE_URL, chatWidgetDigest, WEB_BASE_URL } from '@/core/config';
import { chatStyle, paperPlane, typingBars } from './chatLook';

/** A value as a JavaScript literal, in which "</script>" can't end the script. */
const literal = (value: unknown) => JSON.stringify(value).replace(/</g, '\\u003c');

/**
 * The page of the conversation, which a published chat widget draws. It sends "isLoadingFalse" when the widget is ready
 * and "messageSent" after each press of the send button. It receives "sendTheMessage" or a text for the input field.
 */
export const chatPage = (token: string) => `<!DOCTYPE html>
<html lang="tr">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1.0">
<style>${chatStyle}</style>
</head>
<body>
<script>
const tell = (text) => window.ReactNativeWebView.postMessage(text);
const first = (name, within = document) => within.querySelector('.' + name);
// The browser build uses relative addresses.
const absolute = (address) => new URL(address, document.baseURI);

const whenAdded = {
  'rw-widget-container': () => {
    tell('isLoadingFalse');
    // After a reconnect the widget is added again with its conversation open: a click on the launcher would close it.
    const conversation = first('rw-conversation-container');
    if (conversation) whenAdded['rw-conversation-container'](conversation);
    else first('rw-launcher').click();
  },
  'rw-typing-indication': (indication) => {
    first('rw-response', indication).innerHTML = ${literal(typingBars)};
  },
  'rw-conversation-container': (conversation) => {
    const send = first('rw-send', conversation);
    send.style.padding = 0;
    send.innerHTML = ${literal(paperPlane)};
    send.addEventListener('click', () => tell('messageSent'));
  },
};
new MutationObserver((changes) => {
  for (const { addedNodes: [node] } of changes)
    for (const name of node?.classList ?? []) whenAdded[name]?.(node);
}).observe(document.body, { childList: true, subtree: true });

function receive({ data }) {
  const field = first('rw-new-message');
  if (!field) return;
  if (data !== 'sendTheMessage') {
    field.value = data;
    return;
  }
  const send = first('rw-send');
  send.disabled = false;
  send.click();
  send.disabled = true;
}
// Android's messages come to the document, all others to the window.
document.addEventListener('message', receive);
window.addEventListener('message', receive);

const settings = {
  customData: { language: 'tr', token: ${literal(`Bearer ${token}`)} },
  socketUrl: absolute(${literal(CHATBOT_BASE_URL)}).origin,
  socketPath: '/mobil.socket.io/',
  initPayload: '/baslangic_mesaji',
  title: 'Ostra Chat',
  params: { storage: 'session' },
  onWidgetEvent: { onChatOpen: () => tell('open'), onChatClose: () => tell('close') },
  inputTextFieldHint: 'Mesajınızı bu alana yazınız.',
  profileAvatar: absolute(${literal(`${WEB_BASE_URL}/assets/icons/chatbot_light.svg`)}).href,
};
const widget = Object.assign(document.createElement('script'), {
  src: absolute(${literal(CHAT_WIDGET_URL)}).href,
  integrity: ${literal(`sha384-${chatWidgetDigest}`)},
  crossOrigin: 'anonymous',
  async: true,
  onload: () => WebChat.default(settings, null),
});
document.head.prepend(widget);
</script>
</body>
</html>`;
