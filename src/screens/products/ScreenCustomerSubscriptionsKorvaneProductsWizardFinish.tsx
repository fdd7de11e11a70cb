/*
 * Closes the wizard after a purchase, with ways out to the customer's details or to the main tab.
 */
import { WizardPage } from '@/components/wizard/WizardPage';
import { useBack } from '@/core/navigation/useBack';
import { openTab, returnTo } from '@/core/navigation/ways';
import { korvaneProducts } from '@/texts/sections';
import { useTexts } from '@/texts/texts';
import { FinishSvg } from './pictures/FinishSvg';

/**
 * Shared by the start button and Back, so both leave the wizard the same way. It stands outside
 * the component, so `useBack` gets the same function on every render.
 */
const toCustomer = () => returnTo('ScreenCustomerDetails');

export function ScreenCustomerSubscriptionsKorvaneProductsWizardFinish() {
  const texts = useTexts(
    (table) => korvaneProducts(table).ScreenCustomerSubscriptionsKorvaneProductsWizardFinish,
  );
  // Back would lead to the summary, which would buy the product once more.
  useBack(toCustomer);

  return (
    <WizardPage
      picture={FinishSvg}
      title={texts.title}
      description={texts.description}
      button={{ text: texts.start, onPress: toCustomer }}
      quietButton={{ text: texts.cancel, onPress: () => openTab('mainScreen') }}
    />
  );
}
