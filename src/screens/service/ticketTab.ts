import type { TicketRecord } from '@/core/backend/tickets';
import type { DetailParams } from '@/core/navigation/DetailStack';
import type { ScreenProps } from '@/core/navigation/screen';
import type { TopComponentData } from '@/core/navigation/TopBarComponent';

/** Every tab of a ticket reads it from the description in the top bar. */
export type TicketTabProps = ScreenProps<
  Omit<DetailParams, 'topComponentData'> & { topComponentData: TopComponentData<TicketRecord> }
>;
