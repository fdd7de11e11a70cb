import { periodOf, type DateRange } from '@/components/fields/DateRangeFields';
import { FilterBoxContent } from '@/components/fields/FilterBox';
import { StyleSheet, View } from '@/components/kit/kit';
import { ChoicesFilter, ListFilters } from '@/components/lists/ListFilters';
import { PagedList } from '@/components/lists/PagedList';
import { useFilters } from '@/components/lists/useFilters';
import { usePagedList } from '@/components/loading/usePagedList';
import type { Choice } from '@/components/sheets/ChoiceParts';
import { useFailureSheet } from '@/components/sheets/useFailureSheet';
import { SignalCard } from '@/components/signals/SignalCard';
import { content } from '@/core/backend/results';
import { _getTicketSignals } from '@/core/backend/tickets';
import { textFor, useTexts } from '@/texts/texts';
import type { TicketTabProps } from './ticketTab';
import { vendorSignalTypes } from './vendorSignalTypes';

const none: { range: DateRange; types: Choice[] } = { range: {}, types: [] };

/** The hardware signals of the device that the ticket is about. */
export function ScreenTechnicServiceSignal({ route }: TicketTabProps) {
  const texts = useTexts((table) => table.ScreenTechnicService.ScreenTechnicServiceSignal);
  const { device } = route.params.topComponentData.payload;

  const failure = useFailureSheet(texts);
  const { filters, choose, clean, key } = useFilters(none);
  const { range, types } = filters;

  const signals = usePagedList(
    async (page) => {
      if (!device?.id) return [];
      const signalTypes = types.map(({ value }) => value);
      return content(_getTicketSignals({ page, deviceId: device.id, ...periodOf(range), signalTypes }));
    },
    { key, onFailure: failure.show },
  );

  return (
    <View style={styles.tab}>
      <ListFilters texts={texts} range={range} onRange={(next) => choose({ range: next })} onClean={clean}>
        <View style={styles.device}>
          <FilterBoxContent text={device?.name ?? ''} active={false} />
        </View>
        <ChoicesFilter
          texts={texts.signalTypeFilter}
          selected={texts.signalTypeSelected}
          okay={texts.okay}
          all={textFor(vendorSignalTypes, device?.vendor) ?? []}
          chosen={types}
          onChoose={(chosen) => choose({ types: chosen })}
        />
      </ListFilters>
      <PagedList
        list={signals}
        renderRow={(signal) => (
          <SignalCard signal={signal} note={textFor(texts.signalCategories, signal.category)} />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({ tab: { flex: 1 }, device: { flex: 1 } });
