import { WizardPage } from '@/components/wizard/WizardPage';
import type { ScreenProps } from '@/core/navigation/screen';
import { useTexts } from '@/texts/texts';
import type { DeviceWizardStartParams } from './data';
import { StartSvg } from './StartSvg';

export function ScreenDeviceFormWizardStart({ navigation, route }: ScreenProps<DeviceWizardStartParams>) {
  const texts = useTexts(
    (table) =>
      table.ScreenCustomers.ScreenCustomerDetails.ScreenCustomerPremises.ScreenPremiseDetails
        .ScreenPremiseDevices.ScreenDeviceForm.ScreenDeviceFormWizardStart,
  );
  return (
    <WizardPage
      picture={StartSvg}
      title={texts.title}
      description={texts.description}
      button={{
        text: texts.start,
        onPress: () => navigation.navigate('ScreenDeviceFormGeneralInfo', route.params),
      }}
      quietButton={{ text: texts.cancel, onPress: navigation.goBack }}
    />
  );
}
