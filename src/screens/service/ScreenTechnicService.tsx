/*
 * Lists service tickets, filtered by period, category and status, and offers a button to add one
 * if the user may. `useFilters` holds the choices, and `useTickets` gets its `key` together with a
 * function that builds the request from them. The resulting list feeds `PagedList`, and its
 * `added` and `edited` callbacks go to the add screen and the cards, so that changes made there
 * can reach the list.
 */
import { type DateRange, periodOf } from '@/components/fields/DateRangeFields';
import { SafeAreaView, StyleSheet } from '@/components/kit/kit';
import { ChoicesFilter, ListFilters } from '@/components/lists/ListFilters';
import { ListHeader } from '@/components/lists/ListHeader';
import { PagedList } from '@/components/lists/PagedList';
import { useFilters } from '@/components/lists/useFilters';
import type { Choice } from '@/components/sheets/ChoiceParts';
import { useFailureSheet } from '@/components/sheets/useFailureSheet';
import { ColorTheme } from '@/components/theme/theme';
import { ServiceCard } from '@/components/tickets/ServiceCard';
import { useTickets } from '@/components/tickets/useTickets';
import {
  ticketCategories,
  type TicketCategory,
  type TicketStatus,
  ticketStatuses,
} from '@/core/backend/tickets';
import { SvgIconAddBlue } from '@/core/icons/icons';
import type { ScreenProps } from '@/core/navigation/screen';
import { PermissionStore } from '@/core/session/permissions';
import { useTexts } from '@/texts/texts';

/**
 * The choices are kept with their labels for display; the request takes just their values.
 */
type Filters = {
  range: DateRange;
  demandTypes: Choice<TicketCategory>[];
  statuses: Choice<TicketStatus>[];
};

/**
 * Kept outside the component so that it stays the same object on every render.
 */
const none: Filters = { range: {}, demandTypes: [], statuses: [] };

export function ScreenTechnicService({ navigation }: ScreenProps) {
  const texts = useTexts((table) => table.ScreenTechnicService);
  const labels = useTexts((table) => table.iconLabels);
  const { createButtonEnabled } = PermissionStore.getPermissions('technicServiceScreens');

  // Created before the tickets because `failure.show` is handed to them as the failure handler.
  const failure = useFailureSheet({ texts });
  // `choose` is called with just the field that changed, such as `{ range: next }`, and not with
  // the whole set.
  const { filters, choose, clean, key } = useFilters(none);
  const { range, demandTypes, statuses } = filters;

  // Choosing two statuses sends two values in `statusesFilter`, while no choice sends an empty
  // array. The period's fields are spread in beside them.
  const tickets = useTickets(
    () => ({
      statusesFilter: statuses.map(({ value }) => value),
      demandTypesFilter: demandTypes.map(({ value }) => value),
      ...periodOf(range),
    }),
    { key, onFailure: failure.show },
  );
  // Locks the filters while the first page is loading; loading later pages leaves them usable.
  const disabled = tickets.loadingFirstPage;

  // Without the permission, `button` receives the falsy flag itself instead of a button's
  // description.
  return (
    <SafeAreaView style={styles.page}>
      <ListHeader
        title={texts.technicServices}
        button={
          createButtonEnabled && {
            label: labels.add,
            icon: <SvgIconAddBlue />,
            // The callback travels in the route's parameters, which lets the add screen report
            // back to this list.
            onPress: () => navigation.push('ScreenTechnicServiceAdd', { refreshCallback: tickets.added }),
          }
        }
      />
      <ListFilters
        texts={texts}
        range={range}
        onRange={(next) => choose({ range: next })}
        onClean={clean}
        disabled={disabled}
      >
        <ChoicesFilter
          texts={texts.demandTypeFilter}
          selected={texts.demandTypeSelected}
          okay={texts.okay}
          all={ticketCategories.map((value) => ({ value, label: texts.demandTypes[value] }))}
          chosen={demandTypes}
          onChoose={(chosen) => choose({ demandTypes: chosen })}
          disabled={disabled}
        />
        <ChoicesFilter
          texts={texts.statusFilter}
          selected={texts.statusSelected}
          okay={texts.okay}
          all={ticketStatuses.map((value) => ({ value, label: texts.serviceStatuses[value] }))}
          chosen={statuses}
          onChoose={(chosen) => choose({ statuses: chosen })}
          disabled={disabled}
        />
      </ListFilters>
      <PagedList
        list={tickets}
        renderRow={(ticket) => <ServiceCard service={ticket} refreshCallback={tickets.edited} />}
      />
    </SafeAreaView>
  );
}

/**
 * `flex: 1` makes the page fill the height it is given, so the list can scroll in the space below
 * the filters.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorTheme.ScreenTechnicService.background },
});
