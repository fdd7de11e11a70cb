/*
 * Collects brand, model, MAC address and area, then passes them on as the step's result. A stored
 * device goes straight on with the edited form. A new one is first compared with the newest
 * registration: if that one was answered and nothing has changed, its device id is reused.
 * Otherwise a notice appears, and its button sends the registration, which leads on only when it
 * succeeds.
 */
import { useState, type ReactNode } from 'react';
import { Keyboard } from 'react-native';
import { AreaField } from '@/components/devices/AreaField';
import { BrandFields } from '@/components/devices/BrandFields';
import type { DeviceStepProps } from '@/components/devices/deviceStep';
import { MacAddressField } from '@/components/devices/MacAddressField';
import { usePremiseAreas } from '@/components/devices/premiseAreas';
import { StyleSheet, Text } from '@/components/kit/kit';
import type { StepTexts } from '@/components/packages/PackageStep';
import { AlertBottomSheet, BottomSheetIconKeys } from '@/components/sheets/AlertBottomSheet';
import { useFailureSheet } from '@/components/sheets/useFailureSheet';
import { useSheet } from '@/components/sheets/useSheet';
import { palette } from '@/components/theme/palette';
import { FormStep } from '@/components/wizard/FormStep';
import type { CameraServiceRegistration } from '@/core/backend/cameras';
import type { Models } from '@/core/devices/catalogue';
import { macAddressPattern } from '@/core/devices/macAddress';
import { useSend } from '@/core/navigation/useSend';
import { fillIn } from '@/texts/texts';
import type { RegisteredDeviceData, RegistrationData } from './installation';

type Texts = StepTexts &
  Record<
    'deviceBrand' | 'deviceModel' | 'deviceMacAddress' | 'area' | 'enter' | 'choose' | 'search',
    string
  > & {
    warning: { description: string; linkText?: string; okay: string };
    /**
     * Which one is shown depends on whether the earlier registration yielded a device id.
     */
    earlierDevice: Record<'registered' | 'unanswered', string>;
    fillAllFieldsWarning: { description: string; close: string };
    dropDownPicker: { deviceBrand: { NOTHING_TO_SHOW: string } };
  };

type Props = DeviceStepProps<RegistrationData, Texts, RegisteredDeviceData> & {
  brands: Models;
  /** Further fields for a new device, above the brand. */
  children?: ReactNode;
};

/** Asks for the data of a camera or bridge. Registering it creates the device; a stored one keeps its MAC address. */
export function RegistrationStep({ data, device, texts, goOn, brands, children }: Props) {
  const { deviceType, deviceName, serialNo, premiseId, installation } = data;
  const failure = useFailureSheet();
  const notice = useSheet(AlertBottomSheet);
  // The MAC address starts empty even for a stored device, whose form has no field for it and
  // whose completeness check skips it.
  const [form, setForm] = useState({
    deviceBrand: device?.vendor ?? '',
    deviceModel: device?.model ?? '',
    deviceMacAddress: '',
    areaId: (device?.config?.area_id as string | undefined) ?? '',
  } satisfies Partial<RegisteredDeviceData>);
  // Merges into the latest state, so two changes before the next render don't undo each other.
  const change = (changes: Partial<typeof form>) => setForm((now) => ({ ...now, ...changes }));
  const areas = usePremiseAreas(data);

  // Rebuilt on each render from the current form, with the keys in a fixed order, because
  // `proceed` compares it as JSON text. The lower case makes two spellings of the same MAC address
  // equal there.
  const registration: CameraServiceRegistration = {
    name: deviceName,
    device_id: form.deviceMacAddress.toLowerCase(),
    device_id_type: 'mac',
    premise_id: premiseId,
    model: form.deviceModel,
    vendor: form.deviceBrand,
    type: deviceType,
    serial_number: serialNo,
    area_id: form.areaId,
  };
  const register = useSend(async () => {
    Keyboard.dismiss();
    // `installation` is asserted to exist here and in `proceed`: both uses are reached only
    // without a stored device, since `proceed` returns early for one.
    const result = await installation!.register(registration);
    // After a failure the installer stays on this step with the form intact. After a success the
    // new device id joins the form's values for the steps that follow.
    if (result.status === 'failed') failure.showNow(result);
    else goOn({ ...form, deviceId: result.data.device_id });
  });

  const proceed = () => {
    if (device) return goOn(form);
    // `sent` without `deviceId` means that a registration was sent but no id is known for it. Even
    // an unchanged form then goes through the notice and is sent again.
    const { body: sent, deviceId } = installation!.newestRegistration() ?? {};
    // The installer went back but changed nothing: the device is already registered.
    if (deviceId && JSON.stringify(sent) === JSON.stringify(registration)) return goOn({ ...form, deviceId });
    // Three cases follow. If nothing was sent before, or the MAC address is the same and only,
    // say, the area changed, the notice holds just the description. If the MAC address differs and
    // the earlier one has an id, the `registered` text is added with the earlier address in
    // capitals. If it differs and has no id, the `unanswered` text is added.
    const { description, linkText, okay } = texts.warning;
    // To the backend, another MAC address is another device: the one that was registered before stays.
    const earlier =
      sent &&
      sent.device_id !== registration.device_id &&
      fillIn(texts.earlierDevice[deviceId ? 'registered' : 'unanswered'], sent.device_id.toUpperCase());
    // Nothing is sent until the installer presses this button, although the sheet calls it the
    // cancel button.
    notice.show({
      BottomSheetIconKey: BottomSheetIconKeys.informationPurple,
      description: earlier ? `${description}\n\n${earlier}` : description,
      descriptionStyle: styles.notice,
      FooterComponent: linkText ? () => <Text text={linkText} style={styles.link} /> : undefined,
      cancelButtonText: okay,
      cancelButtonHandler: register.run,
    });
  };

  return (
    <FormStep
      progress={18}
      texts={texts}
      // A stored device already has an area, so it can be edited without the list of areas.
      load={device && areas.state === 'failed' ? undefined : areas}
      busy={register.busy}
      complete={
        [form.deviceBrand, form.deviceModel, form.areaId].every(Boolean) &&
        (!!device || macAddressPattern.test(form.deviceMacAddress))
      }
      onContinue={proceed}
    >
      {!device && children}
      <BrandFields
        brands={brands}
        brand={form.deviceBrand}
        model={form.deviceModel}
        onChoose={(deviceBrand, deviceModel) => change({ deviceBrand, deviceModel })}
        texts={texts}
      />
      {!device && (
        <MacAddressField
          title={texts.deviceMacAddress}
          placeholder={texts.enter}
          value={form.deviceMacAddress}
          onChangeText={(deviceMacAddress) => change({ deviceMacAddress })}
        />
      )}
      <AreaField
        title={texts.area}
        texts={{ choose: texts.choose }}
        areas={areas}
        value={form.areaId}
        onChoose={({ id }) => change({ areaId: id })}
      />
    </FormStep>
  );
}

const styles = StyleSheet.create({
  notice: { fontSize: 16 },
  link: { marginBottom: 20, fontSize: 18, fontWeight: '600', color: palette.link },
});
