/*
 * Draws one message of a conversation as a box with the sender, the time and the text. The
 * message's `type` decides the side, the colours and which corner is square, and also gives the
 * label that follows the sender's name. A message that carries a `day` gets it as a line of its
 * own.
 */
import { StyleSheet, Text, View } from '@/components/kit/kit';
import { ColorTheme } from '@/components/theme/theme';
import { useSizes } from '@/core/sizes/sizes';
import { textFor, useTexts } from '@/texts/texts';
import type { MessageRow } from './conversation';

/** A message: the company's on the right, the customer's on the left. */
export function MessageBox({ message }: { message: MessageRow }) {
  const { messageUserTypes } = useTexts((table) => table.ScreenTechnicService.ScreenTechnicServiceMessage);
  const sizes = useSizes(designValues);
  // Any type other than `INTEGRATOR` is drawn as the other side, on the left.
  const own = message.type === 'INTEGRATOR';
  const colors = own ? messageBox.me : messageBox.other;
  // Empty parts are dropped before joining, so no separator is left hanging: "Ada" and "Customer"
  // give "Ada - Customer", and a missing name gives "Customer".
  const sender = [message.name, textFor(messageUserTypes, message.type)].filter(Boolean).join(' - ');

  // The day is outside the box, below it, so it is centred across the row and not within the box.
  return (
    <View>
      <View style={[styles.box, own ? styles.own : styles.other, sizes.boxSize]}>
        <View style={styles.head}>
          <Text
            text={sender}
            numberOfLines={1}
            style={[styles.sender, { color: colors.user }, sizes.headSize]}
          />
          <Text text={message.time} style={[{ color: colors.time }, sizes.headSize]} />
        </View>
        <Text text={message.message} style={[{ color: colors.text }, sizes.textSize]} />
      </View>
      {message.day && <Text text={message.day} style={[styles.day, sizes.daySize]} />}
    </View>
  );
}

const designValues = [
  {
    variableName: 'boxSize',
    values: {
      modelPadding: 12,
      modelWidth: 270,
      modelMarginTop: 6,
      modelMarginBottom: 6,
      modelMarginLeft: 20,
      modelMarginRight: 20,
    },
  },
  { variableName: 'headSize', values: { modelFontSize: 10 } },
  { variableName: 'textSize', values: { modelFontSize: 14 } },
  { variableName: 'daySize', values: { modelFontSize: 10, modelMarginTop: 6, modelMarginBottom: 6 } },
] as const;

/**
 * Has to stay above `styles`, which reads it while the module loads; the other way round would
 * throw.
 */
const { messageBox } = ColorTheme.ScreenTechnicServiceMessage;

/**
 * `flexShrink` on the sender makes a long name give way to the time, and its one-line limit then
 * cuts it.
 */
const styles = StyleSheet.create({
  box: { gap: 6, borderRadius: 12 },
  own: { alignSelf: 'flex-end', borderTopRightRadius: 0, backgroundColor: messageBox.me.background },
  other: { alignSelf: 'flex-start', borderTopLeftRadius: 0, backgroundColor: messageBox.other.background },
  head: { flexDirection: 'row', justifyContent: 'space-between', gap: 10 },
  sender: { flexShrink: 1, fontWeight: '600' },
  day: { textAlign: 'center', color: ColorTheme.defaultTitleText },
});
