import { useNavigation } from '@react-navigation/native';
import type { DeviceStepProps } from '@/components/devices/deviceStep';
import { StyleSheet, Text } from '@/components/kit/kit';
import { resultStep as colors } from '@/components/theme/records';
import { WizardStep } from '@/components/wizard/WizardStep';
import { returnTo } from '@/core/navigation/ways';
import { useSizes } from '@/core/sizes/sizes';
import { FramedPicture } from './FramedPicture';
import type { InstallationPictures } from './pictures';

type Texts = {
  title: string;
  description: string;
  scenario: {
    success: { description: string; continue: string };
    error: { subtitle: string; description: string; cancel: string; tryAgain: string };
  };
};

type Props = Pick<DeviceStepProps<{ connectionStatus?: boolean }, Texts>, 'texts' | 'data' | 'goOn'> & {
  pictures: Pick<InstallationPictures, 'SuccessScenarioSvg' | 'ErrorScenarioSvg'>;
};

/** Says whether the device has reached the platform. The installation that waited for it lies beneath. */
export function ConnectionResult({ texts, data, goOn, pictures }: Props) {
  const navigation = useNavigation();
  const sizes = useSizes(designValues);
  const { success, error } = texts.scenario;
  const { title, description } = texts;
  const { SuccessScenarioSvg, ErrorScenarioSvg } = pictures;

  if (data.connectionStatus)
    return (
      <WizardStep
        progress={72}
        texts={{ title, description, continue: success.continue }}
        onContinue={() => goOn()}
      >
        <FramedPicture
          picture={<SuccessScenarioSvg width="100%" height="100%" />}
          borderColor={colors.scenario.success.borderColor}
        >
          <Text text={success.description} style={[styles.text, sizes.textSize]} />
        </FramedPicture>
      </WizardStep>
    );
  return (
    <WizardStep
      progress={72}
      texts={{ title, description, cancel: error.cancel, continue: error.tryAgain }}
      onCancel={() => returnTo('ScreenDeviceFormWizardStart')}
      onContinue={navigation.goBack}
      again
    >
      <FramedPicture
        picture={<ErrorScenarioSvg width="100%" height="100%" />}
        borderColor={colors.scenario.error.borderColor}
      >
        <Text text={error.subtitle} style={[styles.text, styles.subtitle, sizes.textSize]} />
        <Text text={error.description} style={[styles.text, sizes.textSize]} />
      </FramedPicture>
    </WizardStep>
  );
}

const designValues = [{ variableName: 'textSize', values: { modelFontSize: 16 } }] as const;

const styles = StyleSheet.create({
  text: { textAlign: 'center', color: colors.scenario.success.description },
  subtitle: { fontWeight: '600' },
});
