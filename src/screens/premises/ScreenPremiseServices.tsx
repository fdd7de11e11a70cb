/*
 * Lists the service tickets of a premise as cards. The tab loads them by the premise's id and
 * follows `ticketChanges`; each card then works out the captions, the colour and the planner of
 * its ticket and leaves the drawing to the shared `TicketLines`.
 */
import { StyleSheet, View } from '@/components/kit/kit';
import { ListTab } from '@/components/lists/ListTab';
import { useLoad } from '@/components/loading/useLoad';
import { TicketLines, useTicketBox } from '@/components/tickets/TicketLines';
import { palette, raised } from '@/components/theme/palette';
import type { Premise } from '@/core/backend/records';
import { rows } from '@/core/backend/results';
import {
  _getPremiseServices,
  ticketChanges,
  type TicketRecord,
  type TicketStatus,
} from '@/core/backend/tickets';
import { toFiveMinuteParts } from '@/core/dates';
import type { DetailParams, ScreenProps } from '@/core/navigation/screen';
import { useSizes } from '@/core/sizes/sizes';
import { getTextSection, textFor } from '@/texts/texts';

export function ScreenPremiseServices({ route }: ScreenProps<DetailParams<Premise>>) {
  const { id: premiseId } = route.params.topComponentData.payload;
  const tickets = useLoad(() => rows(_getPremiseServices({ premiseId })), {
    changes: ticketChanges,
  });

  return (
    <ListTab
      load={tickets}
      failure="Teknik Servis Detaylarına Ulaşılamadı."
      renderRow={(ticket) => <PremiseTicketCard ticket={ticket} />}
    />
  );
}

// This tab is Turkish in every language, and differs from others in the colours and some captions of a ticket's status.
const states = {
  NEW: { caption: 'Yeni Talep', color: '#D0BFFF' },
  PLANNED: { caption: 'Planlandı', color: '#9B9B9B' },
  APPROVED: { caption: 'Onaylandı', color: '#FFEC99' },
  RESOLVED: { caption: 'Çözüldü', color: '#B2F2BB' },
  CLOSED: { caption: 'Kapatıldı', color: '#DEE2E6' },
  CANCELLED: { caption: 'İptal Edildi', color: '#FFC9C9' },
} satisfies Record<TicketStatus, object>;

/** Read-only: a press doesn't open the ticket. */
function PremiseTicketCard({ ticket }: { ticket: TicketRecord }) {
  // Takes the Turkish section by its code instead of calling `useTexts`, so the account's language
  // has no say here.
  const texts = getTextSection('tr', 'ScreenTechnicService').components.ServiceCard;
  const box = useTicketBox();
  const sizes = useSizes(designValues);
  const { planned, status, category } = ticket;
  // The lookup may find nothing, which is why the caption and the colour are read with `?.`: a
  // status outside the table leaves the card without both.
  const state = textFor(states, status);
  // Without a planner's name the card gets no person at all, rather than a title with nothing
  // under it.
  const planner = planned?.by?.name;

  // The visit's title has three outcomes: a planned ticket gets the service time, an unplanned
  // `NEW` one gets the words for not planned, and an unplanned one in another status, such as
  // `CLOSED`, gets none. The category is put in capitals to match the keys of `demandTypes`, and
  // becomes `Servis` if the lookup gives nothing. `toUpperCase` ignores the locale, which matters
  // for keys: Turkish rules would turn `i` into `İ`.
  return (
    <View style={[box, styles.card, sizes.cardSize]}>
      <TicketLines
        ticket={ticket}
        category={textFor(texts.demandTypes, category?.toUpperCase()) ?? 'Servis'}
        visitTitle={planned ? texts.serviceTime : status === 'NEW' ? texts.notPlanned : undefined}
        status={state?.caption}
        statusColor={state?.color}
        person={planner ? { title: texts.employee, name: planner } : undefined}
        partsOf={toFiveMinuteParts}
      />
    </View>
  );
}

/**
 * The paddings are scaled along with the screen because they stand here and not in the style
 * sheet.
 */
const designValues = [
  {
    variableName: 'cardSize',
    values: { modelPaddingTop: 9, modelPaddingBottom: 11, modelPaddingLeft: 20, modelPaddingRight: 20 },
  },
] as const;

/**
 * Follows `box` in the card's style list, so what is set here wins over the same properties there.
 */
const styles = StyleSheet.create({
  card: { backgroundColor: palette.premiseCard, ...raised },
});
