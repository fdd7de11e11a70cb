/*
 * Greets the user before the add wizard and leads to the general information or back. The route
 * params are passed on unchanged, because they hold the refreshCallback that the summary and
 * finish screens call.
 */
import { WizardPage } from '@/components/wizard/WizardPage';
import { WizardStartSvg } from '@/components/wizard/WizardStartSvg';
import type { ScreenProps } from '@/core/navigation/screen';
import { useTexts } from '@/texts/texts';
import type { WizardParams } from './data';

export function ScreenCustomerAddWizardStart({ navigation, route }: ScreenProps<WizardParams>) {
  const texts = useTexts(
    (table) => table.ScreenCustomers.ScreenCustomerAddWizard.ScreenCustomerAddWizardStart,
  );
  return (
    <WizardPage
      picture={WizardStartSvg}
      title={texts.title}
      description={texts.description}
      button={{
        text: texts.start,
        onPress: () => navigation.navigate('ScreenCustomerAddGeneralInfo', route.params),
      }}
      quietButton={{ text: texts.cancel, onPress: navigation.goBack }}
    />
  );
}
