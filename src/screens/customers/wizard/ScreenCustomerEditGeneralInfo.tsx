/*
 * Loads a customer afresh and lets the user edit it in GeneralInfo, as the first step of the edit
 * wizard. The load gives either an array of the parts that are missing, which are then listed in
 * place of the form, or the form's initial values with the current package. Continuing passes the
 * edited values and that package to the next step.
 */
import { NothingThere } from '@/components/loading/NothingThere';
import { useLoad } from '@/components/loading/useLoad';
import { WizardStep } from '@/components/wizard/WizardStep';
import type { Customer } from '@/core/backend/records';
import type { ScreenProps } from '@/core/navigation/screen';
import { useTexts } from '@/texts/texts';
import { loadCustomerToEdit } from './customerInfo';
import { base, packagesDataTemplate, withPackages, type CustomerEditInfo, type WizardParams } from './data';
import { owner, phone, type FormRow } from './form';
import { GeneralInfo } from './GeneralInfo';

/**
 * Rows expect a function here, so this returns one: { TR: 'Türkçe' } gives [{ value: 'TR', label:
 * 'Türkçe' }].
 */
const fixedChoices = (choices: Record<string, string>) => () =>
  Object.entries(choices).map(([value, label]) => ({ value, label }));

/**
 * Both email rows are locked, which makes GeneralInfo fill the repetition from the stored email.
 * The tax office follows the account type in the form, so it comes and goes as the user changes
 * it.
 */
const rows: FormRow<CustomerEditInfo>[] = [
  ...owner,
  phone,
  { field: 'email', caption: 'email', locked: true },
  { field: 'emailAgain', caption: 'emailAgain', locked: true },
  { field: 'taxOffice', caption: 'taxOffice', shown: ({ accountType }) => accountType === 'CORPORATE' },
  { field: 'taxNumber', caption: 'taxNumber' },
  { field: 'name', caption: 'addressName' },
  { field: 'country', caption: 'country', choices: fixedChoices({ Türkiye: 'Türkiye' }) },
  { field: 'city', caption: 'city' },
  { field: 'district', caption: 'district' },
  { field: 'detail', caption: 'fullAddress', tall: true },
  { field: 'zipCode', caption: 'zipCode' },
  { field: 'language', caption: 'language', choices: fixedChoices({ TR: 'Türkçe', EN: 'English' }) },
  { field: 'currency', caption: 'currency', choices: fixedChoices({ TRY: 'Türk Lirası', USD: 'US Dolar' }) },
  { field: 'timezone', caption: 'timeZone', choices: fixedChoices({ 'Europe/Istanbul': 'Europe/Istanbul' }) },
];

type Params = WizardParams & { customer: { item: Customer } };

export function ScreenCustomerEditGeneralInfo({ navigation, route }: ScreenProps<Params>) {
  const texts = useTexts(
    (table) => table.ScreenCustomers.ScreenCustomerEditWizard.ScreenCustomerEditGeneralInfo,
  );
  const customer = useLoad(() => loadCustomerToEdit(route.params.customer.item.id), {
    // The list still shows a customer that a colleague has deleted.
    onLoaded: (found) => Array.isArray(found) && found.includes('customer') && route.params.refreshCallback(),
  });

  if (Array.isArray(customer.data)) {
    // The title is taken out so that lines holds just the texts looked up by part.
    const { title, ...lines } = texts.missing;
    return (
      <WizardStep texts={{ title: texts.title, cancel: texts.cancel }}>
        <NothingThere text={[title, ...customer.data.map((part) => lines[part])].join('\n')} />
      </WizardStep>
    );
  }
  // Until the data is there both are undefined, and GeneralInfo relies on load for the state.
  const { customerInfo: initial, currentPackage: current } = customer.data ?? {};

  const next = (customerInfo: CustomerEditInfo) => {
    const data = { customerInfo, packages: packagesDataTemplate };
    navigation.navigate('ScreenCustomerEditSubscriptionPackages', {
      ...route.params,
      data: withPackages(data, base, current ? [current] : []),
    });
  };

  return <GeneralInfo texts={texts} rows={rows} initial={initial} load={customer} onContinue={next} />;
}
