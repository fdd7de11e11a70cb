import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, TouchableOpacity, View } from '@/components/kit/kit';
import { ColorTheme } from '@/components/theme/theme';
import type { TicketRecord } from '@/core/backend/tickets';
import { toDateTimeParts } from '@/core/dates';
import { openTicket } from '@/core/navigation/ways';
import { useSizes } from '@/core/sizes/sizes';
import { textFor, useTexts } from '@/texts/texts';
import { ticketStatusColor, useTicketDescription } from './ticketDescription';

type Props = {
  service: TicketRecord;
  /** Loads the list anew; the ticket's screens call it after they changed the ticket. */
  refreshCallback?: () => void;
};

/** A ticket in a list. A press opens it. */
export function ServiceCard({ service, refreshCallback }: Props) {
  const navigation = useNavigation();
  const describe = useTicketDescription();
  const texts = useTexts((table) => table.ScreenTechnicService.components.ServiceCard);
  const sizes = useSizes(designValues);
  const { planned, device, premise, status, category, created, assignee } = service;

  const opened = toDateTimeParts(created?.at);
  const start = planned && toDateTimeParts(planned.visit?.start);
  const end = planned && toDateTimeParts(planned.visit?.end);
  const text = [styles.text, sizes.textSize];
  const label = [styles.label, sizes.labelSize];

  return (
    <TouchableOpacity
      style={[styles.card, sizes.cardSize]}
      accessibilityRole="button"
      onPress={() => openTicket(navigation, { topComponentData: describe(service), refreshCallback })}
    >
      <View style={styles.line}>
        <Text text={textFor(texts.demandTypes, category)} style={[styles.category, sizes.categorySize]} />
        <Text text={planned ? texts.serviceTime : texts.notPlanned} style={label} />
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
          text={textFor(texts.statuses, status)}
          style={[
            styles.status,
            { color: ticketStatusColor(status) ?? ColorTheme.defaultTextColor },
            sizes.textSize,
          ]}
        />
        {planned && (
          <View style={styles.right}>
            <Text text={texts.employee} style={label} />
            <Text text={assignee?.name ?? '-'} style={text} />
          </View>
        )}
      </View>
    </TouchableOpacity>
  );
}

const designValues = [
  {
    variableName: 'cardSize',
    values: {
      modelWidth: 335,
      modelMarginBottom: 15,
      modelMarginLeft: 20,
      modelMarginRight: 20,
      modelPadding: 15,
    },
  },
  { variableName: 'categorySize', values: { modelFontSize: 14 } },
  { variableName: 'labelSize', values: { modelFontSize: 10 } },
  { variableName: 'textSize', values: { modelFontSize: 12 } },
] as const;

const styles = StyleSheet.create({
  card: {
    gap: 8,
    borderRadius: 5,
    backgroundColor: ColorTheme.ScreenTechnicService.components.serviceCard.background,
  },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 10 },
  right: { alignItems: 'flex-end' },
  category: { color: ColorTheme.defaultTextColor, fontWeight: '600' },
  label: { color: 'rgba(255, 255, 255, 0.5)' },
  text: { color: ColorTheme.defaultTextColor },
  status: { fontWeight: '600', flexShrink: 1 },
});
