import { useNavigation } from '@react-navigation/native';
import { IsInactive } from '@/components/kit/Inactive';
import { TouchableOpacity } from '@/components/kit/kit';
import type { TicketRecord } from '@/core/backend/tickets';
import { openTicket } from '@/core/navigation/ways';
import { textFor, useTexts } from '@/texts/texts';
import { ticketStatusColor, useTicketDescription } from './ticketDescription';
import { TicketLines, useTicketBox } from './TicketLines';

type Props = {
  service: TicketRecord;
  /** Reloads the list. The ticket's screens call it after a change. */
  refreshCallback?: () => void;
};

/**
 * A ticket in a list. A press opens it, also while the list is loading again: the ticket's tabs load what they need.
 */
export function ServiceCard({ service, refreshCallback }: Props) {
  const navigation = useNavigation();
  const describe = useTicketDescription();
  const texts = useTexts((table) => table.ScreenTechnicService.components.ServiceCard);
  const box = useTicketBox();
  const { planned, status, category, assignee } = service;

  return (
    <IsInactive value={false}>
      <TouchableOpacity
        style={box}
        accessibilityRole="button"
        onPress={() => openTicket(navigation, { topComponentData: describe(service), refreshCallback })}
      >
        <TicketLines
          ticket={service}
          category={textFor(texts.demandTypes, category)}
          visitTitle={planned ? texts.serviceTime : texts.notPlanned}
          status={textFor(texts.statuses, status)}
          statusColor={ticketStatusColor(status)}
          person={planned && { title: texts.employee, name: assignee?.name ?? '-' }}
        />
      </TouchableOpacity>
    </IsInactive>
  );
}
