/*
 * Runs a chat inside an embedded HTML page and connects it with the app by text messages. A load
 * first gets a valid token, then renders the page with it and waits until the page reports that it
 * is ready. Only then does the microphone appear, if speech is available. Dictated text goes to
 * the page through tell, and the page's messages come back through receive.
 */
import { useEffect, useRef, useState } from 'react';
import { Button, KeyboardAvoidingView, SafeAreaView, StyleSheet } from '@/components/kit/kit';
import { Loaded } from '@/components/loading/Loaded';
import { useLoad } from '@/components/loading/useLoad';
import { ColorTheme } from '@/components/theme/theme';
import { timeouts } from '@/core/backend/exchange';
import { CHATBOT_BASE_URL } from '@/core/config';
import type { ScreenProps } from '@/core/navigation/screen';
import { log } from '@/core/reporting/log';
import { validToken } from '@/core/session/validToken';
import { showToast } from '@/core/toast';
import { InlinePage, type InlinePageHandle, type InlinePageProps } from '@/platform/InlinePage';
import { speech } from '@/platform/speech';
import { useTexts } from '@/texts/texts';
import { ChatbotMicrophoneIcon } from './ChatbotMicrophoneIcon';
import { chatPage } from './chatPage';

type Tell = (text: string) => void;

/** The conversation with the assistant, by keyboard or by voice. */
export function ScreenChatbotChat({ route }: ScreenProps) {
  const page = useRef<InlinePageHandle>(null);
  // Without a mounted page the text is dropped silently.
  const tell: Tell = (text) => page.current?.postMessage(text);

  const [token, setToken] = useState<string>();
  // Holds the resolver of the load that is waiting now. Until the first load gets that far it does
  // nothing, so an early message is harmless.
  const opened = useRef(() => {});
  const chat = useLoad(async () => {
    // Takes the old page away. ChatPage keeps the HTML it was first given, so it has to be mounted
    // anew to use a new token.
    setToken(undefined);
    const valid = await validToken();
    if (!valid) return undefined;
    // Must come before the wait below: the page is rendered only with a token, and the wait needs
    // that page's message.
    setToken(valid);
    // Whichever comes first decides: the page's message gives true, the timeout gives undefined. A
    // promise settles only once, so the later call has no effect and the timer needn't be cleared.
    return new Promise<true | undefined>((resolve) => {
      opened.current = () => resolve(true);
      setTimeout(resolve, timeouts.usual);
    });
  });

  const receive = (message: string) => {
    if (message === 'isLoadingFalse') opened.current();
    if (message === 'messageSent') {
      // Ongoing dictation would be sent as a second message.
      speech.cancel();
      // Empties the input field, into which dictation may already have written a part of the text.
      tell('');
    }
  };

  return (
    <SafeAreaView style={styles.page}>
      <KeyboardAvoidingView style={styles.page}>
        <Loaded load={chat}>
          {/* After the phone has ended the page, the token may be outdated too: load both. */}
          {token && <ChatPage ref={page} onMessage={receive} onEnd={chat.reload} token={token} />}
          {chat.state === 'ready' && speech.available && <Microphone params={route.params} tell={tell} />}
        </Loaded>
      </KeyboardAvoidingView>
    </SafeAreaView>
  );
}

type ChatPageProps = Pick<InlinePageProps, 'ref' | 'onMessage' | 'onEnd'> & { token: string };

/** Creates the HTML once: new HTML would reload the page and lose the conversation. */
function ChatPage({ token, ...props }: ChatPageProps) {
  const label = useTexts((texts) => texts.routes.ScreenChatbotChat);
  // The initializer runs only on the first render, so another token in the props doesn't change
  // the HTML.
  const [html] = useState(() => chatPage(token));
  return <InlinePage {...props} html={html} baseUrl={CHATBOT_BASE_URL} label={label} />;
}

/** Writes down what the user says, and sends it. */
function Microphone({ params, tell }: { params: ScreenProps['route']['params']; tell: Tell }) {
  const label = useTexts((texts) => texts.iconLabels.dictate);
  const { operationNotPerformed } = useTexts((texts) => texts.failure);
  const [recording, setRecording] = useState(false);
  // Nothing happens on mounting: the effect only returns speech.cancel as its cleanup, which ends
  // a running dictation when the button disappears.
  useEffect(() => speech.cancel, []);

  const listen = async () => {
    setRecording(true);
    // While the user speaks, onText writes each text into the page's field. The language 'en'
    // gives 'en-US', but with the Platform 'ios' it gives 'tr-TR'. After an error the catch
    // returns nothing, so text is undefined.
    const text = await speech
      .listen({
        prompt: 'Size nasıl yardımcı olabilirim?',
        language: params.language === 'tr' || params.Platform === 'ios' ? 'tr-TR' : 'en-US',
        onText: tell,
      })
      .catch((error) => {
        log('error: ', error);
        showToast(operationNotPerformed);
      });
    // Comes before the check of the text, so that the button returns to rest after silence or an
    // error too.
    setRecording(false);
    if (!text) return;
    // The final text must be in the field before the command, because the page sends whatever the
    // field holds. The click then comes back as "messageSent".
    tell(text);
    tell('sendTheMessage');
  };

  return (
    <Button
      accessibilityLabel={label}
      buttonStyle={styles.microphone}
      onPress={recording ? speech.stop : listen}
    >
      <ChatbotMicrophoneIcon {...(recording ? recordingLook : restingLook)} />
    </Button>
  );
}

const colors = ColorTheme.ScreenChatbotChat;
const restingLook = {
  color: colors.microphoneNotRecordingColor,
  fill: colors.microphoneNotRecordingBackground,
};
const recordingLook = { color: colors.microphoneRecordingColor, fill: colors.microphoneRecordingBackground };

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background },
  microphone: {
    alignItems: 'center',
    paddingVertical: 5,
    borderWidth: 2,
    borderColor: colors.background,
    backgroundColor: colors.background,
  },
});
