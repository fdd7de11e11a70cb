/*
 * Asks for the general information of a new customer, starting from the template. Continuing
 * carries the route params along, including the callback that later steps call, but replaces data:
 * a user who comes back and continues again starts with the template's packages, not the earlier
 * choices.
 */
import type { ScreenProps } from '@/core/navigation/screen';
import { useTexts } from '@/texts/texts';
import { customerInfoTemplate, packagesDataTemplate, type CustomerInfo, type WizardParams } from './data';
import { owner, phone, type FormRow } from './form';
import { GeneralInfo } from './GeneralInfo';

const rows: FormRow<CustomerInfo>[] = [
  ...owner,
  { field: 'email', caption: 'email' },
  { field: 'emailAgain', caption: 'emailAgain' },
  phone,
];

export function ScreenCustomerAddGeneralInfo({ navigation, route }: ScreenProps<WizardParams>) {
  const texts = useTexts(
    (table) => table.ScreenCustomers.ScreenCustomerAddWizard.ScreenCustomerAddGeneralInfo,
  );

  return (
    <GeneralInfo
      texts={texts}
      rows={rows}
      initial={customerInfoTemplate}
      onContinue={(customerInfo) =>
        navigation.navigate('ScreenCustomerAddSubscriptionPackages', {
          ...route.params,
          data: { customerInfo, packages: packagesDataTemplate },
        })
      }
    />
  );
}
