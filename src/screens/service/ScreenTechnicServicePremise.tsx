/*
 * Shows the premise of a ticket in two parts, its details as rows and its position on a map. Both
 * are built here from the same ticket and handed to `PlacePages` as finished elements, which
 * arranges them.
 */
import { FieldRows } from '@/components/details/FieldRows';
import { ScrollView } from '@/components/kit/kit';
import { PlacePages } from '@/components/map/PlacePages';
import { PositionMap } from '@/components/map/PositionMap';
import { useSizes } from '@/core/sizes/sizes';
import { useTexts } from '@/texts/texts';
import { getTicketPremiseRows } from './ticketRows';
import { useShownTicket, type TicketTabProps } from './ticketTab';

export function ScreenTechnicServicePremise({ route }: TicketTabProps) {
  const texts = useTexts((table) => table.ScreenTechnicService.ScreenTechnicServicePremise);
  const sizes = useSizes(designValues);
  const { premise } = useShownTicket(route);

  // A missing premise or address isn't caught here. The map then gets undefined for both
  // coordinates, and `getTicketPremiseRows` gets the premise as it is.
  return (
    <PlacePages
      texts={texts}
      detail={
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={sizes.listSize}>
          <FieldRows labels="as written" rows={getTicketPremiseRows(premise, texts.premiseDetailItems)} />
        </ScrollView>
      }
      location={<PositionMap latitude={premise?.address?.lat} longitude={premise?.address?.lng} />}
    />
  );
}

const designValues = [{ variableName: 'listSize', values: { modelPaddingBottom: 20 } }] as const;
