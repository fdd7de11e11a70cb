/*
 * Shows signals as a paged list that a search text and a filter sheet narrow down. Both inputs go
 * to `loadSignals`, which turns them into a request, and both are part of the list's key. The
 * sheet starts from the filters in force and gives a complete new filter back through `choose`.
 * Pressing a card opens the detail screen with that signal's id.
 */
import { useState } from 'react';
import { periodOf } from '@/components/fields/DateRangeFields';
import { SafeAreaView, StyleSheet, View } from '@/components/kit/kit';
import { ListHeader } from '@/components/lists/ListHeader';
import { PagedList } from '@/components/lists/PagedList';
import { SearchField } from '@/components/lists/SearchField';
import { useFilters } from '@/components/lists/useFilters';
import { usePagedList } from '@/components/loading/usePagedList';
import { useSheet } from '@/components/sheets/useSheet';
import { SignalCard } from '@/components/signals/SignalCard';
import { ColorTheme } from '@/components/theme/theme';
import { content } from '@/core/backend/results';
import { _getSignals } from '@/core/backend/signals';
import { SvgIconFilterLight } from '@/core/icons/icons';
import type { ScreenProps } from '@/core/navigation/screen';
import { SessionStore } from '@/core/session/session';
import { useSizes } from '@/core/sizes/sizes';
import { useTexts } from '@/texts/texts';
import { noFilter, SignalFilterSheet, type SignalFilter } from './SignalFilterSheet';

/** The hardware signals of the company's devices, the newest first. */
export function ScreenSignals({ navigation }: ScreenProps) {
  const texts = useTexts((table) => table.ScreenSignals);
  const labels = useTexts((table) => table.iconLabels);
  const sizes = useSizes(designValues);
  const sheet = useSheet(SignalFilterSheet);

  // `typed` follows each keystroke, while `searchText` is what the request uses. Keeping them
  // apart means that typing alone does not change the list's key.
  const [typed, setTyped] = useState('');
  const [searchText, setSearchText] = useState('');
  const { filters, choose, clean, key } = useFilters(noFilter);

  // The key has to cover everything the loader reads. With a filter key of "k" and the search text
  // "door" it is "k door", so a change to either one gives a different key.
  const signals = usePagedList((page) => loadSignals(page, searchText, filters), {
    key: `${key} ${searchText}`,
  });

  // Runs on submit and again when the field loses focus. The second run sets the same text, so it
  // changes nothing.
  const search = () => setSearchText(typed);

  return (
    <SafeAreaView style={styles.page}>
      <View style={sizes.headerSize}>
        <ListHeader
          title={texts.signalsText}
          button={{
            label: labels.filter,
            icon: <SvgIconFilterLight width={20} height={20} />,
            onPress: () => sheet.show({ applied: filters, onApply: choose }),
          }}
        />
      </View>
      <SearchField
        placeholder={texts.placeHolder}
        value={typed}
        onChangeText={setTyped}
        onSubmitEditing={search}
        onBlur={search}
      />
      <PagedList
        list={signals}
        onRefresh={clean}
        renderRow={(signal) => (
          <SignalCard
            signal={signal}
            onPress={() => navigation.navigate('ScreenSignalDetail', { signalId: signal.id })}
          />
        )}
      />
    </SafeAreaView>
  );
}

/**
 * `customer` and `range` are taken out of the filter because the request wants them in another
 * form: the customer as an id, the range as the result of `periodOf`. The premise, device types
 * and signal types are passed on as they are. Without a customer, `customerId` is undefined. The
 * integrator's id is read from the session at each call.
 */
const loadSignals = (page: number, searchText: string, { customer, range, ...filter }: SignalFilter) =>
  content(
    _getSignals({
      ...filter,
      ...periodOf(range),
      integratorId: SessionStore.getUser().integratorId,
      searchText,
      page,
      customerId: customer?.id,
    }),
  );

const designValues = [{ variableName: 'headerSize', values: { modelMarginBottom: 30 } }] as const;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorTheme.ScreenSignals.background },
});
