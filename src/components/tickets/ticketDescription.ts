/*
 * Turns a ticket's status into a colour and the ticket into the top bar's data. Cards and the top
 * bar share `ticketStatusColor`, so they show a status alike.
 */
import { stateColor } from '@/components/theme/palette';
import { ColorTheme } from '@/components/theme/theme';
import type { TicketRecord } from '@/core/backend/tickets';
import type { TopComponentData } from '@/core/navigation/screen';
import { textFor, useTexts } from '@/texts/texts';

export const ticketStatusColor = (status?: string) =>
  stateColor(ColorTheme.ScreenTechnicService.components.serviceCard.statusColor, status);

/** Makes the top bar's data from a ticket: when it is opened, and again after each change. */
export function useTicketDescription() {
  const { technicService, topComponentStatuses } = useTexts(
    (texts) => texts.ScreenTechnicService.components.ServiceCard,
  );
  // A status without a text gives an empty string. The payload is the ticket itself, not a copy.
  return (ticket: TicketRecord): TopComponentData<TicketRecord> => ({
    type: 'service',
    titleText: technicService,
    text: textFor(topComponentStatuses, ticket.status) ?? '',
    textColor: ticketStatusColor(ticket.status),
    payload: ticket,
  });
}
