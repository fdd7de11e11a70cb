import type { TicketRecord } from '@/core/backend/tickets';
import type { DetailParams, ScreenProps } from '@/core/navigation/screen';

/** Every tab of a ticket reads it from the description in the top bar. */
export type TicketTabProps = ScreenProps<DetailParams<TicketRecord>>;
