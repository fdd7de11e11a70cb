import type { DateRange } from '@/components/fields/DateRangeFields';
import { FilterBoxContent } from '@/components/fields/FilterBox';
import { StyleSheet, View } from '@/components/kit/kit';
import { PagedList } from '@/components/lists/PagedList';
import { usePagedList } from '@/components/loading/usePagedList';
import type { FilterRow } from '@/components/sheets/MultiChoiceFilterSheet';
import { SignalCard } from '@/components/signals/SignalCard';
import { ChoicesFilter, ListFilters } from '@/components/lists/ListFilters';
import { useFailureSheet } from '@/components/sheets/useFailureSheet';
import { useFilters } from '@/components/lists/useFilters';
import { _getTicketSignals } from '@/core/backend/tickets';
import { textFor, useTexts } from '@/texts/texts';
import type { TicketTabProps } from './ticketTab';
import { vendorSignalTypes } from './vendorSignalTypes';

const none: { range: DateRange; types: FilterRow[] } = { range: {}, types: [] };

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
      const result = await _getTicketSignals({
        page,
        deviceId: device.id,
        startDate: range.start?.toISOString(),
        finishDate: range.finish?.toISOString(),
        signalTypes: types.map(({ value }) => value),
      });
      return result.status === 'succeed' ? result.data.result : undefined;
    },
    { key, onFailure: () => failure.show() },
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
