import { StyleSheet, Text, View } from '@/components/kit/kit';
import { nearEnd } from '@/components/lists/nearEnd';
import { useSearch } from '@/components/lists/useSearch';
import { Loading } from '@/components/loading/Loading';
import { usePagedList } from '@/components/loading/usePagedList';
import { ChoiceFrame, ChoiceRows, choiceSheet, choicesOf, rowsHeight } from '@/components/sheets/ChoiceParts';
import type { SheetProps } from '@/components/sheets/sheetControl';
import { SheetList } from '@/components/sheets/SheetList';
import { useSheet } from '@/components/sheets/useSheet';
import { _getCustomersFromQuery } from '@/core/backend/customers';
import type { Customer } from '@/core/backend/records';
import { rows } from '@/core/backend/results';
import { useTexts } from '@/texts/texts';
import { DropdownField, type DropdownLook } from './DropdownField';

type Choosing = {
  title: string;
  customer?: Pick<Customer, 'id' | 'name'>;
  onChoose: (customer: Customer) => void;
  /** The placeholder of the search field. */
  search: string;
  /** Says that no customer was found. */
  empty: string;
};

/** A titled field for one of the company's customers, who are too many to offer without a search. */
export function CustomerDropdown({ customer, onChoose, search, empty, ...look }: Choosing & DropdownLook) {
  const sheet = useSheet(CustomerSheet);
  return (
    <DropdownField
      {...look}
      text={customer?.name}
      onPress={() => sheet.show({ title: look.title, customer, onChoose, search, empty })}
    />
  );
}

function CustomerSheet({ sheet, title, customer: chosen, onChoose, search, empty }: Choosing & SheetProps) {
  const failure = useTexts((texts) => texts.loadFailure.text);
  const { typed, setTyped, searchText } = useSearch();
  // Phone keyboards add a space after a suggested word: a search for a last name would find nothing.
  const name = searchText.trim();
  const customers = usePagedList((page) => rows(_getCustomersFromQuery({ name, page })), { key: name });

  const choose = (id: string) => {
    sheet.close();
    onChoose(customers.rows.find((customer) => customer.id === id)!);
  };

  return (
    <ChoiceFrame sheet={sheet} title={title} search={search} query={typed} onSearch={setTyped}>
      <View style={styles.list}>
        {/* The rows below may be those of an earlier search. */}
        {customers.state === 'failed' && <Text text={failure} style={choiceSheet.notice} />}
        <SheetList key={customers.start} scrollEventThrottle={100} onScroll={nearEnd(1, customers.next)}>
          {(customers.rows.length > 0 || customers.state === 'ready') && (
            <ChoiceRows
              choices={choicesOf(customers.rows)}
              value={chosen?.id}
              onChoose={choose}
              empty={empty}
            />
          )}
        </SheetList>
        {customers.state === 'loading' && <Loading />}
      </View>
    </ChoiceFrame>
  );
}

// Fixed, or the search field would move with the number of results.
const styles = StyleSheet.create({ list: { flexShrink: 1, height: rowsHeight } });
