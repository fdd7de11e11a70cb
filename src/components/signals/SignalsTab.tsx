import type { ComponentProps, ReactElement } from 'react';
import { periodOf, type DateRange } from '@/components/fields/DateRangeFields';
import { FilterBoxContent } from '@/components/fields/FilterBox';
import { StyleSheet, View } from '@/components/kit/kit';
import { ChoicesFilter, ListFilters } from '@/components/lists/ListFilters';
import { PagedList } from '@/components/lists/PagedList';
import { useFilters } from '@/components/lists/useFilters';
import { LoadFailure, type FailureText } from '@/components/loading/LoadFailure';
import { usePagedList } from '@/components/loading/usePagedList';
import type { Choice } from '@/components/sheets/ChoiceParts';
import { useFailureSheet } from '@/components/sheets/useFailureSheet';
import type { Signal } from '@/core/backend/signals';

type Filters = { range: DateRange; deviceTypes: Choice[]; signalTypes: Choice[] };
type FilterTexts = ComponentProps<typeof ChoicesFilter>['texts'];

type Props = {
  texts: ComponentProps<typeof ListFilters>['texts'] & {
    signalTypeFilter: FilterTexts;
    signalTypeSelected: string;
    operationNotPerformed: string;
    okay: string;
  };
  /** Loads a page of the signals that match the filters. Gives nothing if that fails. */
  load: (
    wanted: { page: number } & ReturnType<typeof periodOf> & Omit<Filters, 'range'>,
  ) => Promise<Signal[] | undefined>;
  /** The name of the only device, or a filter for the types of several devices. */
  device: string | { texts: FilterTexts; selected: string; all: Choice[] };
  signalTypes: Choice[];
  /** The request for the types that both filters offer, if they have to be loaded. */
  choices?: ComponentProps<typeof ChoicesFilter>['load'];
  /** How many signal types can be chosen at once. */
  most?: number;
  renderSignal: (signal: Signal) => ReactElement;
  /** Replaces the filters and the list after a failure. Without it they stay, and a sheet reports the failure. */
  failure?: FailureText;
};

const none: Filters = { range: {}, deviceTypes: [], signalTypes: [] };

/** The hardware signals of one or several devices. */
export function SignalsTab(props: Props) {
  const { texts, load, device, signalTypes, choices, most, renderSignal, failure } = props;
  const sheet = useFailureSheet({ texts });
  const { filters, choose, clean, key } = useFilters(none);
  const { range, ...types } = filters;
  const signals = usePagedList((page) => load({ page, ...periodOf(range), ...types }), {
    key,
    onFailure: failure ? undefined : sheet.show,
  });

  if (failure && signals.state === 'failed')
    return <LoadFailure failure={failure} onRetry={signals.reload} />;
  return (
    <View style={styles.tab}>
      <ListFilters texts={texts} range={range} onRange={(next) => choose({ range: next })} onClean={clean}>
        {typeof device === 'string' ? (
          <View style={styles.device}>
            <FilterBoxContent text={device} active={false} />
          </View>
        ) : (
          <ChoicesFilter
            {...device}
            load={choices}
            okay={texts.okay}
            chosen={types.deviceTypes}
            onChoose={(deviceTypes) => choose({ deviceTypes })}
          />
        )}
        <ChoicesFilter
          texts={texts.signalTypeFilter}
          selected={texts.signalTypeSelected}
          okay={texts.okay}
          all={signalTypes}
          load={choices}
          most={most}
          chosen={types.signalTypes}
          onChoose={(chosen) => choose({ signalTypes: chosen })}
        />
      </ListFilters>
      <PagedList list={signals} renderRow={renderSignal} />
    </View>
  );
}

const styles = StyleSheet.create({ tab: { flex: 1 }, device: { flex: 1 } });
