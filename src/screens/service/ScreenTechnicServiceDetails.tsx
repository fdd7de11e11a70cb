/*
 * Shows the details of a ticket as rows, under up to two notes that depend on its status. The
 * ticket comes from the route through `useShownTicket`; its status selects the notes from the
 * texts, and `getServiceDetailItems` makes the rows.
 */
import { FieldRows } from '@/components/details/FieldRows';
import { ScrollView, StyleSheet, Text, View } from '@/components/kit/kit';
import { ColorTheme } from '@/components/theme/theme';
import { useSizes } from '@/core/sizes/sizes';
import { textFor, useTexts } from '@/texts/texts';
import { InformationRow } from './InformationRow';
import { getServiceDetailItems } from './ticketRows';
import { useShownTicket, type TicketTabProps } from './ticketTab';

export function ScreenTechnicServiceDetails({ route }: TicketTabProps) {
  const texts = useTexts((table) => table.ScreenTechnicService.ScreenTechnicServiceDetails);
  const sizes = useSizes(designValues);
  const ticket = useShownTicket(route);
  // When the lookup finds no text for the status, the note is left out together with its frame, so
  // no empty box appears above the rows.
  const approval = textFor(texts.customerInfoBox, ticket.status);
  const rule = textFor(texts.generalInformation, ticket.status);

  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={sizes.pageSize}>
      {approval && (
        <View style={[styles.box, sizes.boxSize]}>
          <Text text={approval} style={[styles.approval, sizes.approvalSize]} />
        </View>
      )}
      {rule && <InformationRow text={rule} />}
      <FieldRows labels="as written" rows={getServiceDetailItems(ticket, texts)} />
    </ScrollView>
  );
}

const designValues = [
  { variableName: 'pageSize', values: { modelPaddingTop: 15, modelPaddingBottom: 20 } },
  { variableName: 'boxSize', values: { modelPadding: 14, modelMarginLeft: 20, modelMarginRight: 20 } },
  { variableName: 'approvalSize', values: { modelFontSize: 12 } },
] as const;

const colors = ColorTheme.ScreenTechnicServiceDetails;

/**
 * Holds only what doesn't depend on the window, such as colours and the border. Paddings, margins
 * and font sizes come from `designValues` and are merged in the style arrays above.
 */
const styles = StyleSheet.create({
  box: { alignItems: 'center', borderWidth: 1, borderRadius: 5, borderColor: colors.approvalBox },
  approval: { textAlign: 'center', color: ColorTheme.defaultTextColor },
});
