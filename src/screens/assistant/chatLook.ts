/*
 * Holds the look of the chat page as strings: a style sheet and two pieces of HTML. chatPage
 * writes the style sheet into the page's head, and its script puts the two pieces into the
 * widget's elements as these are added. The theme's colours are inserted once, when the module
 * loads. The rw- classes belong to the widget, the typing-bars class to the markup below.
 */
import { ColorTheme } from '@/components/theme/theme';

const colors = ColorTheme.ScreenChatbotChat;

/** Overrides the widget's own styles. */
export const chatStyle = `
html, body { height: 100%; margin: 0; padding: 0 }
body { display: flex; align-items: center; justify-content: center; background: ${colors.background} }
button { padding: 0 !important; margin: 0 !important }
.rw-conversation-container { background: ${colors.textInputContainerBackground} !important }
.rw-header { display: none !important }
.rw-loading { background: red !important }
.rw-messages-container { background: ${colors.background} !important; color: white !important }
.rw-response {
  max-width: 70% !important;
  /* As high as its text, not as the avatar beside it. */
  align-self: flex-start !important;
  background: white !important;
  color: black !important;
}
.rw-client { background: ${colors.clientMessageBackground} !important; color: white !important }
.rw-sender, .rw-new-message, .rw-send-icon-ready {
  background: ${colors.textInputBackground} !important;
  color: white !important;
  fill: white !important;
}
.rw-sender { margin: 15px !important; padding: 0 !important; border-radius: 5px !important }
.rw-send {
  background: ${colors.sendButtonBackground} !important;
  border-radius: 5px !important;
  fill: white !important;
}
.rw-dot { background: #21BAFD !important; opacity: 1 !important }
.rw-avatar { width: 50px !important; height: 50px !important }
/* Only the first of several replies has the avatar: the others keep its place free. */
.rw-from-response .rw-message.rw-with-avatar:not(:first-child) { margin-left: 66px !important }

.typing-bars { display: flex; gap: 4px }
.typing-bars i {
  width: 5px;
  height: 20px;
  border-radius: 8px;
  background: ${colors.messageLoadingColor};
  transform: scaleY(0.4);
  animation: outer-bars 1.2s ease-in-out infinite;
}
.typing-bars i:nth-child(even) { animation-name: inner-bars }
@keyframes outer-bars { 25%, 75% { transform: scaleY(0.5) } 50% { transform: scaleY(1) } }
@keyframes inner-bars { 25%, 75% { transform: scaleY(1) } 50% { transform: scaleY(0.5) } }
`;

/**
 * Bars 2 and 4 match nth-child(even) and move against the other three. Halfway through the 1.2
 * seconds the outer bars are at their full 20px and the inner ones at 10px; at a quarter and at
 * three quarters it is the other way round.
 */
export const typingBars = `<div class="typing-bars">${'<i></i>'.repeat(5)}</div>`;

/**
 * The margins alone give the send button its size, because its padding is set to 0: 20 + 25 + 17 =
 * 62px wide and 16 + 25 + 15 = 56px high.
 */
export const paperPlane = `<svg width="25" height="25" viewBox="0 0 24 24" fill="white" style="margin: 16px 17px 15px 20px">
<path d="M2 21 23 12 2 3v7l15 2-15 2z"/>
</svg>`;
