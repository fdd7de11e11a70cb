/*
 * Introduces the wizard for adding a device and lets the user start or cancel.
 */
import { WizardPage } from '@/components/wizard/WizardPage';
import type { ScreenProps } from '@/core/navigation/screen';
import { deviceForm } from '@/texts/sections';
import { useTexts } from '@/texts/texts';
import type { DeviceWizardStartParams } from './data';
import { StartSvg } from './StartSvg';

export function ScreenDeviceFormWizardStart({ navigation, route }: ScreenProps<DeviceWizardStartParams>) {
  const texts = useTexts((table) => deviceForm(table).ScreenDeviceFormWizardStart);
  return (
    <WizardPage
      picture={StartSvg}
      title={texts.title}
      description={texts.description}
      button={{
        text: texts.start,
        // The parameters are passed on whole, because the next screen reads the premise, the
        // customer, addDevice and installation from its own route.
        onPress: () => navigation.navigate('ScreenDeviceFormGeneralInfo', route.params),
      }}
      quietButton={{ text: texts.cancel, onPress: navigation.goBack }}
    />
  );
}
