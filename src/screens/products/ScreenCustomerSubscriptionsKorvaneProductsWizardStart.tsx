/*
 * Opens the product wizard and creates the purchase record that all later steps share. Starting
 * passes that record on together with the customer's data.
 */
import { useState } from 'react';
import { WizardPage } from '@/components/wizard/WizardPage';
import type { ScreenProps } from '@/core/navigation/screen';
import { korvaneProducts } from '@/texts/sections';
import { useTexts } from '@/texts/texts';
import type { ProductsWizardStartParams } from './data';
import { StartSvg } from './pictures/StartSvg';
import { newPurchases } from './purchases';

export function ScreenCustomerSubscriptionsKorvaneProductsWizardStart({
  navigation,
  route,
}: ScreenProps<ProductsWizardStartParams>) {
  const texts = useTexts(
    (table) => korvaneProducts(table).ScreenCustomerSubscriptionsKorvaneProductsWizardStart,
  );
  // `newPurchases` is passed uncalled, so it runs once per mount. Going back to this page and
  // starting again hands over the same record, which still knows what has been bought.
  const [purchases] = useState(newPurchases);
  return (
    <WizardPage
      picture={StartSvg}
      title={texts.title}
      description={texts.description}
      button={{
        text: texts.start,
        onPress: () =>
          navigation.navigate('ScreenCustomerSubscriptionsKorvaneProductsTypes', {
            ...route.params,
            purchases,
          }),
      }}
      quietButton={{ text: texts.cancel, onPress: navigation.goBack }}
    />
  );
}
