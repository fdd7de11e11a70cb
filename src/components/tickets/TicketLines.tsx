/*
 * Draws the inside of a ticket's card, while the caller supplies the texts already translated and
 * the box around them. `useTicketBox` gives the style of that box, so that a pressable card and a
 * plain one can look the same. Both take their sizes from one table, `designValues`.
 */
import { StyleSheet, Text, View } from '@/components/kit/kit';
import { ColorTheme } from '@/components/theme/theme';
import type { TicketRecord } from '@/core/backend/tickets';
import { toDateTimeParts } from '@/core/dates';
import { useSizes } from '@/core/sizes/sizes';

type Props = {
  ticket: TicketRecord;
  category?: string;
  /** Above the visit's time, or alone without a visit. */
  visitTitle?: string;
  status?: string;
  statusColor?: string;
  /**
   * Without it, the status stands alone in the last line.
   */
  person?: { title: string; name: string };
  /** Formats the times; may round them. */
  partsOf?: typeof toDateTimeParts;
};

/** The lines of a ticket's card: category, times, place, status and person. */
export function TicketLines(props: Props) {
  // Callers that don't pass `partsOf` get the exact times.
  const { ticket, category, visitTitle, status, statusColor, person, partsOf = toDateTimeParts } = props;
  const sizes = useSizes(designValues);
  const { planned, device, premise, created } = ticket;

  // `created` may be missing, so `partsOf` has to return an object for `undefined` too. Without a
  // date the text stays empty, and no stray comma appears.
  const opened = partsOf(created?.at);
  // A ticket that isn't planned gives no `start` and no `end`, and the column with the visit is
  // left out. For a planned ticket `partsOf` is called even if the visit is missing.
  const start = planned && partsOf(planned.visit?.start);
  const end = planned && partsOf(planned.visit?.end);
  // The size comes last in both lists, so it wins over the fixed style.
  const text = [styles.text, sizes.textSize];
  const label = [styles.label, sizes.labelSize];

  // Missing parts are filtered out before joining, so no separator is left over: 09:00 and 10:30
  // give "09:00 - 10:30", a start alone gives "09:00". The place works likewise: without a
  // premise, only the device's name is shown.
  return (
    <>
      <View style={styles.line}>
        <Text text={category} style={[styles.category, sizes.categorySize]} />
        <Text text={visitTitle} style={label} />
      </View>
      <View style={styles.line}>
        <Text text={opened.date && `${opened.date}, ${opened.time}`} style={text} />
        {start && end && (
          <View style={styles.right}>
            <Text text={start.date} style={text} />
            <Text text={[start.time, end.time].filter(Boolean).join(' - ')} style={text} />
          </View>
        )}
      </View>
      <Text text={[premise?.name, device?.name].filter(Boolean).join(' / ')} numberOfLines={1} style={text} />
      <View style={styles.line}>
        <Text
          text={status}
          style={[styles.status, { color: statusColor ?? ColorTheme.defaultTextColor }, sizes.textSize]}
        />
        {person && (
          <View style={styles.right}>
            <Text text={person.title} style={label} />
            <Text text={person.name} style={[text, styles.name]} />
          </View>
        )}
      </View>
    </>
  );
}

/** The style of the box around the lines. */
export function useTicketBox() {
  const { boxSize } = useSizes(designValues);
  return [styles.box, boxSize];
}

/**
 * Each `variableName` is the key under which `useSizes` returns the style, so rename both
 * together. The box is 335 wide with margins of 20 on both sides, 375 in all.
 */
const designValues = [
  {
    variableName: 'boxSize',
    values: {
      modelWidth: 335,
      modelMarginBottom: 15,
      modelMarginLeft: 20,
      modelMarginRight: 20,
      modelPadding: 15,
    },
  },
  { variableName: 'categorySize', values: { modelFontSize: 18 } },
  { variableName: 'labelSize', values: { modelFontSize: 10 } },
  { variableName: 'textSize', values: { modelFontSize: 12 } },
] as const;

/**
 * Created once, when the module loads, so these colours don't follow the current screen as those
 * from `usePageLook` do. `flexShrink` lets a long status wrap instead of pushing the person out of
 * the line.
 */
const styles = StyleSheet.create({
  box: {
    gap: 8,
    borderRadius: 5,
    backgroundColor: ColorTheme.ScreenTechnicService.components.serviceCard.background,
  },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 10 },
  right: { maxWidth: '60%', alignItems: 'flex-end' },
  // Without a width, browsers don't break long words.
  name: { maxWidth: '100%', textAlign: 'right' },
  category: { color: ColorTheme.defaultTextColor, fontWeight: '600' },
  label: { color: 'rgba(255, 255, 255, 0.5)' },
  text: { color: ColorTheme.defaultTextColor },
  status: { fontWeight: '600', flexShrink: 1 },
});
