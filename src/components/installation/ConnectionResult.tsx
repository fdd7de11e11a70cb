/*
 * Turns the connection status in the step's data into a finished page for `ResultStep`, which
 * picks the success or failure side from `isConnected`. This component supplies both sides' texts,
 * the matching picture and the three ways out: continue through `goOn`, cancel to the start of the
 * device form, or go back one screen to try again.
 */
import { useNavigation } from '@react-navigation/native';
import type { DeviceStepProps } from '@/components/devices/deviceStep';
import { View } from '@/components/kit/kit';
import { returnTo } from '@/core/navigation/ways';
import { useSizes } from '@/core/sizes/sizes';
import { PictureText } from './FramedPicture';
import type { InstallationPictures } from './pictures';
import { ResultStep } from './ResultStep';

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

/** Shows whether the device has reached the platform. To try again, the installer goes back to the installation. */
export function ConnectionResult({ texts, data, goOn, pictures }: Props) {
  const navigation = useNavigation();
  const sizes = useSizes(designValues);
  const { success, error } = texts.scenario;
  // A missing status counts as a failure, here and in `isConnected` below, so the picture and the
  // frame agree.
  const Picture = pictures[data.connectionStatus ? 'SuccessScenarioSvg' : 'ErrorScenarioSvg'];
  // `texts` is spread after `error`, so the step's own `description` wins over the error's; the
  // latter reaches the page through `failure` instead.
  return (
    <ResultStep
      progress={72}
      isConnected={!!data.connectionStatus}
      texts={{ ...error, ...texts, continue: success.continue }}
      failure={{ title: error.subtitle, description: error.description }}
      picture={<Picture width="100%" height="100%" />}
      onContinue={() => goOn()}
      onCancel={() => returnTo('ScreenDeviceFormWizardStart')}
      onTryAgain={navigation.goBack}
    >
      <View style={sizes.successSize}>
        <PictureText text={success.description} />
      </View>
    </ResultStep>
  );
}

const designValues = [
  // In addition to the margins of `FramedPicture`, so that the text fills two lines.
  { variableName: 'successSize', values: { modelMarginLeft: 75, modelMarginRight: 75 } },
] as const;
