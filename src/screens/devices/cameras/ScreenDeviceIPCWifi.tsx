/*
 * Leads through connecting a camera by Wi-Fi in three phases: powering it, entering the network
 * and showing the camera a QR code. Finishing the form asks the backend for the code, and only a
 * success stores the picture and calls `next` to open the last phase. The form, the code and the
 * state of the request live in this component, while `InstallPhases` receives them as props and
 * runs the phases.
 */
import { useState } from 'react';
import { Image } from 'react-native';
import { deviceStep, type DeviceStepProps } from '@/components/devices/deviceStep';
import { LabelledInput } from '@/components/fields/LabelledInput';
import { framed, InstallPhases } from '@/components/installation/InstallPhases';
import { cameraPictures, CameraPowerSvg } from '@/components/installation/pictures';
import type { RegisteredDeviceData } from '@/components/installation/installation';
import { deviceChannelName } from '@/components/installation/useDeviceStatus';
import { StyleSheet, Text } from '@/components/kit/kit';
import { useFailureSheet } from '@/components/sheets/useFailureSheet';
import { useFieldsWarning } from '@/components/sheets/useFieldsWarning';
import { connectionStep as colors } from '@/components/theme/palette';
import { WizardFields } from '@/components/wizard/WizardFields';
import { _getQrCode } from '@/core/backend/cameras';
import { useSend } from '@/core/navigation/useSend';
import { useSizes } from '@/core/sizes/sizes';
import { cameraForm, type CameraTexts } from './texts';

export const deviceIPCWifiTemplate = { networkName: '', networkPassword: '' };

/** The camera reads the network's name and password from a QR code on the phone's screen. */
function Wifi(step: DeviceStepProps<RegisteredDeviceData, CameraTexts['ScreenDeviceIPCWifi']>) {
  const { data, texts } = step;
  const { explanation, networkName, password, enter, description } = texts.phases[2];
  const sizes = useSizes(designValues);
  const warn = useFieldsWarning(texts.fillAllFieldsWarning);
  const failure = useFailureSheet();
  const [form, setForm] = useState(deviceIPCWifiTemplate);
  // The picture is stored together with the network and password it was made from. `wifi`
  // therefore still matches the code on the screen if the form is edited afterwards.
  const [code, setCode] = useState({ picture: '', wifi: {} });

  const request = useSend(async (next: () => void) => {
    // Inside this function `password` is the text typed by the user. It hides the outer
    // `password`, which is the label of the field.
    const { networkName: network, networkPassword: password } = form;
    const result = await _getQrCode({
      payload: { wifi: network, password },
      deviceId: deviceChannelName(data.deviceMacAddress),
    });
    // Returning before `next` keeps the user at the form with the typed values intact, so that
    // they can be corrected and sent again.
    if (result.status === 'failed') {
      failure.showNow(result);
      return;
    }
    setCode({ picture: result.data.qr_code, wifi: { network, password } });
    next();
  });

  // Both fields update the form through a function of its current value, so a change to one can't
  // overwrite the other with an older value.
  const network = (
    <WizardFields>
      <Text text={explanation} style={[styles.text, sizes.explanationSize]} />
      <LabelledInput
        title={networkName}
        placeholder={enter}
        autoCapitalize="none"
        autoCorrect={false}
        value={form.networkName}
        onChangeText={(text) => setForm((now) => ({ ...now, networkName: text }))}
      />
      <LabelledInput
        title={password}
        placeholder={enter}
        secureTextEntry
        value={form.networkPassword}
        onChangeText={(text) => setForm((now) => ({ ...now, networkPassword: text }))}
      />
      <Text text={description} style={[styles.text, sizes.descriptionSize]} />
    </WizardFields>
  );

  // The form's `finish` depends on both fields: with a name but an empty password it is `warn`,
  // and no request is sent. The backend has to deliver the picture as bare base64 of a PNG,
  // because the `data:` prefix is added here.
  return (
    <InstallPhases
      {...step}
      pictures={cameraPictures}
      busy={request.busy}
      wifi={code.wifi}
      phases={[
        framed(CameraPowerSvg),
        { form: network, finish: form.networkName && form.networkPassword ? request.run : warn },
        { picture: <Image source={{ uri: `data:image/png;base64,${code.picture}` }} style={styles.code} /> },
      ]}
    />
  );
}

export const ScreenDeviceIPCWifi = deviceStep(Wifi, {
  texts: (table) => cameraForm(table).ScreenDeviceIPCWifi,
  next: 'ScreenDeviceIPCWifiResult',
});

const designValues = [
  {
    variableName: 'explanationSize',
    values: { modelFontSize: 16, modelMarginTop: 39, modelMarginBottom: 25 },
  },
  { variableName: 'descriptionSize', values: { modelFontSize: 16, modelMarginTop: 25 } },
] as const;

/**
 * `contain` shows the whole code without cropping or stretching it. The white background gives it
 * the light surroundings that QR readers need to find its edges.
 */
const styles = StyleSheet.create({
  text: { textAlign: 'center', color: colors.phaseDescription },
  code: { flex: 1, resizeMode: 'contain', backgroundColor: 'white' },
});
