import { useState } from 'react';
import { WizardPage } from '@/components/wizard/WizardPage';
import type { ScreenProps } from '@/core/navigation/screen';
import { observable } from '@/core/observable';
import { korvaneProducts } from '@/texts/sections';
import { useTexts } from '@/texts/texts';
import type { ProductsWizardStartParams, ProductWizardParams } from './data';
import { StartSvg } from './pictures/StartSvg';

export function ScreenCustomerSubscriptionsKorvaneProductsWizardStart({
  navigation,
  route,
}: ScreenProps<ProductsWizardStartParams>) {
  const texts = useTexts(
    (table) => korvaneProducts(table).ScreenCustomerSubscriptionsKorvaneProductsWizardStart,
  );
  const [purchases] = useState<ProductWizardParams['purchases']>(() => observable({}));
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
