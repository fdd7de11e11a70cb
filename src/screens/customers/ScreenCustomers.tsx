/*
 * Shows the customers as a searchable, paged list from which they are opened, added, edited and
 * deleted. The search text goes into the query and into the key of the list. Adding and editing
 * happen on other screens, which get customers.added or customers.edited as their refreshCallback
 * and so report back to this list. Deleting stays here, behind a confirmation, and customerChanges
 * is the list's source of changes. Permissions decide which of these actions are offered.
 */
import { Button, SafeAreaView, StyleSheet, View } from '@/components/kit/kit';
import { ListHeader } from '@/components/lists/ListHeader';
import { PagedList } from '@/components/lists/PagedList';
import { SearchField } from '@/components/lists/SearchField';
import { useSearch } from '@/components/lists/useSearch';
import { usePagedList } from '@/components/loading/usePagedList';
import { SwipeEditDeleteRow } from '@/components/rows/SwipeEditDeleteRow';
import { useConfirmation } from '@/components/sheets/useConfirmation';
import { useFailureSheet } from '@/components/sheets/useFailureSheet';
import { ColorTheme } from '@/components/theme/theme';
import { _deleteCustomer, _getCustomersFromQuery, customerChanges } from '@/core/backend/customers';
import type { Customer } from '@/core/backend/records';
import { rows } from '@/core/backend/results';
import { SvgIconAddBlue } from '@/core/icons/icons';
import type { ScreenProps } from '@/core/navigation/screen';
import { openCustomer } from '@/core/navigation/ways';
import { PermissionStore } from '@/core/session/permissions';
import { useSizes } from '@/core/sizes/sizes';
import { useTexts } from '@/texts/texts';
import { CustomerCard } from './CustomerCard';

export function ScreenCustomers({ navigation }: ScreenProps) {
  const texts = useTexts((table) => table.ScreenCustomers);
  const labels = useTexts((table) => table.iconLabels);
  const sizes = useSizes(designValues);
  const allowed = PermissionStore.getPermissions('customerScreens');

  // The search holds two texts: typed is what the field shows, searchText is what the query uses.
  // Use searchText for anything that concerns the loaded rows.
  const search = useSearch();
  const deletion = useConfirmation();
  const failure = useFailureSheet({ texts });

  // The key says which search the pages belong to: page 2 of one name has nothing to do with page
  // 2 of another. It must therefore name whatever the query depends on besides the page.
  const customers = usePagedList((page) => rows(_getCustomersFromQuery({ name: search.searchText, page })), {
    key: search.searchText,
    changes: customerChanges,
    onFailure: failure.show,
  });

  // Asks first: the request is handed over as the function send, so building the question deletes
  // nothing by itself.
  const askToRemove = (customer: Customer) =>
    deletion.ask({
      question: {
        title: texts.deleteTheCustomer,
        description: texts.deleteTheCustomerDescription,
        acceptButtonText: texts.deleteTheCustomerUpperCase,
      },
      send: () => _deleteCustomer({ customerId: customer.id }),
      done: { description: texts.customerDeleted },
      refused: () => ({ title: texts.networkingProcessTitles.deleteCustomer }),
    });

  // Without the permission to create, the header gets false in place of a button. The permissions
  // to edit and delete each disable one side of the swipe row, while pressing a row opens the
  // customer regardless of them.
  return (
    <SafeAreaView style={styles.page}>
      <ListHeader
        title={texts.customersText}
        button={
          allowed.createCustomerEnabled && {
            label: labels.add,
            icon: <SvgIconAddBlue />,
            // The wizard passes this callback from step to step; its summary and finish screens
            // call it once a customer has been, or may have been, stored.
            onPress: () =>
              navigation.push('ScreenCustomerAddWizardStart', { refreshCallback: customers.added }),
          }
        }
      />
      <Button
        buttonStyle={[styles.clear, sizes.clearButtonSize]}
        buttonText={texts.clear}
        buttonTextStyle={[styles.clearText, sizes.clearTextSize]}
        onPress={() => search.setTyped('')}
      />
      <SearchField placeholder={texts.placeHolder} value={search.typed} onChangeText={search.setTyped} />
      <View style={[styles.list, sizes.listSize]}>
        <PagedList
          list={customers}
          renderRow={(customer) => (
            <SwipeEditDeleteRow
              style={sizes.rowSize}
              content={() => <CustomerCard customer={customer} />}
              onPress={() => openCustomer(customer)}
              leftComponentDisabled={!allowed.editCustomersEnabled}
              leftButtonOnPress={() =>
                navigation.push('ScreenCustomerEditGeneralInfo', {
                  customer: { item: customer },
                  refreshCallback: customers.edited,
                })
              }
              rightComponentDisabled={!allowed.deleteCustomersEnabled}
              rightButtonOnPress={() => askToRemove(customer)}
            />
          )}
        />
      </View>
    </SafeAreaView>
  );
}

const designValues = [
  {
    variableName: 'clearButtonSize',
    values: { modelMarginRight: 20, modelPaddingTop: 8, modelPaddingBottom: 8 },
  },
  { variableName: 'clearTextSize', values: { modelFontSize: 12 } },
  { variableName: 'listSize', values: { modelWidth: 337 } },
  { variableName: 'rowSize', values: { modelMarginBottom: 10 } },
] as const;

/**
 * Read by styles while the module is being evaluated, so it has to come first.
 */
const colors = ColorTheme.ScreenCustomers;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background },
  clear: { alignSelf: 'flex-end' },
  clearText: { color: colors.clean },
  list: { flex: 1, alignSelf: 'center' },
});
