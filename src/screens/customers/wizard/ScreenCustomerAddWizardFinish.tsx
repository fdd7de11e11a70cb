/*
 * Ends the add wizard by refreshing the customer list and offering the new customer's details or
 * the list itself. The refresh doesn't wait for a button, so it happens whichever way the user
 * leaves. The main button and going back share one function.
 */
import { useEffect } from 'react';
import { WizardFinishSvg } from '@/components/wizard/WizardFinishSvg';
import { WizardPage } from '@/components/wizard/WizardPage';
import type { Customer } from '@/core/backend/records';
import type { ScreenProps } from '@/core/navigation/screen';
import { useBack } from '@/core/navigation/useBack';
import { openCustomer, returnTo } from '@/core/navigation/ways';
import { useTexts } from '@/texts/texts';
import type { WizardParams } from './data';

export function ScreenCustomerAddWizardFinish({ route }: ScreenProps<WizardParams & { customer: Customer }>) {
  const texts = useTexts(
    (table) => table.ScreenCustomers.ScreenCustomerAddWizard.ScreenCustomerAddWizardFinish,
  );
  const { customer, refreshCallback } = route.params;

  // Runs after rendering, since it acts on another screen, and again only if a different callback
  // arrives.
  useEffect(() => {
    refreshCallback();
  }, [refreshCallback]);

  const openNewCustomer = () => openCustomer(customer);
  // Back would lead to the summary, which would create the customer once more.
  useBack(openNewCustomer);

  return (
    <WizardPage
      picture={WizardFinishSvg}
      title={texts.title}
      description={texts.description}
      button={{ text: texts.customerDetail, onPress: openNewCustomer }}
      quietButton={{ text: texts.customerList, onPress: () => returnTo('ScreenCustomers') }}
    />
  );
}
