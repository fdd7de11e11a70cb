/*
 * Shows the conversation about a ticket and sends new messages. A sent message is added to the
 * ticket through `change`, without waiting for a reload; if the request fails and its outcome is
 * unclear, the ticket is loaded again to look for the message. Both paths use `hasArrived`, which
 * compares how often the text occurs now and before. `refreshCallback` tells the screen behind
 * about a message that has arrived or a ticket that was reloaded.
 */
import { useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import {
  ActivityIndicator,
  Button,
  Input,
  Keyboard,
  KeyboardAvoidingView,
  RefreshControl,
  StyleSheet,
  View,
} from '@/components/kit/kit';
import { Loading } from '@/components/loading/Loading';
import { useFailureSheet } from '@/components/sheets/useFailureSheet';
import { palette } from '@/components/theme/palette';
import { lookFor } from '@/core/backend/lookFor';
import { _sendMessage, type TicketMessage, type TicketRecord } from '@/core/backend/tickets';
import { SvgIconSendLight } from '@/core/icons/icons';
import { useSend } from '@/core/navigation/useSend';
import { PermissionStore } from '@/core/session/permissions';
import { SessionStore } from '@/core/session/session';
import { useSizes } from '@/core/sizes/sizes';
import { useTexts } from '@/texts/texts';
import { conversation } from './conversation';
import { MessageBox } from './MessageBox';
import { useCurrentTicket, type TicketTabProps } from './ticketTab';

export function ScreenTechnicServiceMessage({ route }: TicketTabProps) {
  const texts = useTexts((table) => table.ScreenTechnicService.ScreenTechnicServiceMessage);
  const labels = useTexts((table) => table.iconLabels);
  const sizes = useSizes(designValues);
  const { messageSendEnabled } = PermissionStore.getPermissions('technicServiceScreens');

  const { refreshCallback } = route.params;
  const { ticket, change, reloadTicket, loading } = useCurrentTicket(route);
  const [typed, setTyped] = useState('');
  // The user may be on another page when the sheet opens: its title says what has failed.
  const title = useTexts((table) => table.technicServiceStack.message);
  const failure = useFailureSheet({ texts, title });
  const list = useRef<ScrollView>(null);
  // Runs whenever the content or the visible area changes size, so the newest message stays in
  // view when one is added or the keyboard takes up room. Before the list is mounted the ref is
  // null and nothing happens.
  const showNewest = () => list.current?.scrollToEnd({ animated: false });

  const send = useSend(async () => {
    // Text made of spaces alone is ignored. Other text goes out untrimmed, and the comparison
    // below uses the very same string, so ` ok ` and `ok` are different messages.
    if (!typed.trim()) return;
    Keyboard.dismiss();
    const result = await _sendMessage({ ticketId: ticket.id, message: typed });
    const { id: senderId = '', name = '' } = SessionStore.getUser();
    // If the message has arrived, its text occurs once more in the conversation than before.
    const timesSaid = ({ messages = [] }: TicketRecord) =>
      messages.filter((one) => one.senderId === senderId && one.message === typed).length;
    // `ticket` is the one from the render in which sending began. If the user had already written
    // "ok" once, the count before is 1, and only a ticket with two of them shows that the new one
    // has arrived.
    const hasArrived = (now: TicketRecord) => timesSaid(now) > timesSaid(ticket);

    if (result.status === 'failed') {
      // Only an unanswered creation leaves open whether the message was stored. After any other
      // failure no search is made, `now` is false and the typed text stays in the field.
      const mayHaveArrived = result.unanswered === 'creation';
      const now = mayHaveArrived && (await lookFor(reloadTicket, hasArrived));
      // Getting a ticket back isn't proof in itself: the count must have risen before the field is
      // emptied. Otherwise the text stays, ready for another try.
      if (now && hasArrived(now)) {
        setTyped('');
        refreshCallback?.();
      }
      // An earlier message with the same text may have passed for this one, so the user is always asked to check.
      failure.showNow(mayHaveArrived ? result : undefined);
      return;
    }
    // This local copy shows the message at once. It has no id yet, and its time comes from the
    // clock of the user's device, written in UTC by `toISOString`.
    const sent: TicketMessage = {
      id: null,
      createdAt: new Date().toISOString(),
      message: typed,
      senderId,
      name,
      type: 'INTEGRATOR',
    };
    setTyped('');
    // The ticket may have been loaded, with the message, before the reply came.
    change((now) => (hasArrived(now) ? {} : { messages: [...(now.messages ?? []), sent] }));
    // The ticket was still loading, so an earlier message with the same text may have passed for this one.
    if (loading) void reloadTicket();
    refreshCallback?.();
  });

  // Runs when the user pulls the list down. The callback follows only if the reload has returned a
  // ticket.
  const refresh = async () => {
    if (await reloadTicket()) refreshCallback?.();
  };

  // While a message is being sent the input is locked, because the field is emptied afterwards and
  // newer text would be lost. The list uses positions as keys, since a message just sent has no
  // id. `refreshing` stays false: progress is shown by `Loading` instead.
  return (
    <KeyboardAvoidingView style={styles.tab}>
      <ScrollView
        ref={list}
        style={styles.tab}
        contentContainerStyle={[styles.messages, sizes.messagesSize]}
        showsVerticalScrollIndicator={false}
        refreshControl={<RefreshControl refreshing={false} onRefresh={refresh} />}
        onContentSizeChange={showNewest}
        onLayout={showNewest}
      >
        {conversation(ticket.messages ?? []).map((message, index) => (
          <MessageBox key={index} message={message} />
        ))}
      </ScrollView>
      {loading && <Loading />}
      {messageSendEnabled && (
        <View style={[styles.inputRow, sizes.inputRowSize]}>
          <Input
            inputStyle={styles.input}
            textStyle={sizes.inputTextSize}
            placeholder={texts.messagePlaceholder}
            accessibilityLabel={texts.messagePlaceholder}
            value={typed}
            onChangeText={setTyped}
            editable={!send.busy}
            placeholderTextColor={palette.field}
          />
          <Button
            accessibilityLabel={labels.send}
            buttonStyle={[styles.send, sizes.sendSize]}
            onPress={send.run}
            indicator={<ActivityIndicator show={send.busy} size="small" />}
          >
            {!send.busy && <SvgIconSendLight />}
          </Button>
        </View>
      )}
    </KeyboardAvoidingView>
  );
}

const designValues = [
  { variableName: 'messagesSize', values: { modelPaddingTop: 10, modelPaddingBottom: 10 } },
  { variableName: 'inputRowSize', values: { modelHeight: 56, modelPaddingLeft: 20, modelPaddingRight: 10 } },
  { variableName: 'inputTextSize', values: { modelFontSize: 14 } },
  { variableName: 'sendSize', values: { modelWidth: 44, modelHeight: 44 } },
] as const;

/**
 * In `messages`, `flexGrow` stretches a short conversation to the full height and `flex-end` moves
 * it down to the input row. A longer one outgrows the view and scrolls.
 */
const styles = StyleSheet.create({
  tab: { flex: 1 },
  messages: { flexGrow: 1, justifyContent: 'flex-end' },
  inputRow: { flexDirection: 'row', alignItems: 'center', borderTopWidth: 1, borderTopColor: palette.line },
  input: { flex: 1, height: '100%', color: palette.white },
  send: { alignItems: 'center', justifyContent: 'center' },
});
