import { useState } from 'react';
import { BrandFields } from '@/components/devices/BrandFields';
import { deviceStep, type DeviceStepProps } from '@/components/devices/deviceStep';
import { MacAddressField } from '@/components/devices/MacAddressField';
import { LabelledInput } from '@/components/fields/LabelledInput';
import { FormStep } from '@/components/wizard/FormStep';
import { deviceCatalog } from '@/core/devices/catalogue';
import { deviceEdit, deviceForm } from '@/texts/sections';
import {
  deviceNVRFormDeviceInfoTemplate,
  hasLogin,
  isRecorderComplete,
  recorderFormFor,
  recorderFormOf,
  type NVRDeviceInfoForm,
  type RecorderData,
} from './recorder';

// The same in every language.
const loginFields = [
  ['deviceIpAddress', 'Cihaz IP Adresi'],
  ['devicePortNumber', 'Cihaz Port Numarası'],
  ['deviceUserName', 'Cihaz Kullanıcı Adı'],
  ['devicePassword', 'Cihaz Şifresi'],
] as const;

type Texts = ReturnType<typeof deviceEdit>['ScreenDeviceEditNVR']['ScreenDeviceNVREditDeviceInfo'];

function RecorderDataStep({ device, mode, texts, goOn }: DeviceStepProps<unknown, Texts, RecorderData>) {
  const [form, setForm] = useState(device ? recorderFormOf(device) : deviceNVRFormDeviceInfoTemplate);
  const { deviceBrand, deviceIdType } = form;
  const field = (key: keyof NVRDeviceInfoForm) => ({
    placeholder: texts.enter,
    value: form[key],
    onChangeText: (text: string) => setForm((now) => ({ ...now, [key]: text })),
  });

  return (
    <FormStep
      progress={22}
      texts={texts}
      complete={isRecorderComplete(form, mode)}
      onContinue={() => goOn(form)}
    >
      <BrandFields
        texts={texts}
        brands={deviceCatalog.NVR}
        brand={deviceBrand}
        model={form.deviceModel}
        locked={mode === 'edit'}
        onChoose={(brand, deviceModel) =>
          setForm(brand === deviceBrand ? { ...form, deviceModel } : recorderFormFor(brand))
        }
      />
      {hasLogin(deviceBrand) &&
        loginFields.map(([key, title]) => (
          <LabelledInput
            key={key}
            title={title}
            autoCapitalize="none"
            autoCorrect={false}
            secureTextEntry={key === 'devicePassword'}
            {...field(key)}
          />
        ))}
      {deviceIdType === 'id' && <LabelledInput title={texts.deviceIdNumber} {...field('deviceIdNumber')} />}
      {deviceIdType === 'mac' && (
        <MacAddressField title={texts.deviceMacAddress} {...field('deviceMacAddress')} />
      )}
    </FormStep>
  );
}

export const ScreenDeviceNVRFormDeviceInfo = deviceStep(RecorderDataStep, {
  texts: (table) => deviceForm(table).ScreenDeviceNVRForm.ScreenDeviceNVRFormDeviceInfo,
  next: 'ScreenDeviceNVRFormChannelInfo',
});
export const ScreenDeviceNVREditDeviceInfo = deviceStep(RecorderDataStep, {
  texts: (table) => deviceEdit(table).ScreenDeviceEditNVR.ScreenDeviceNVREditDeviceInfo,
  next: 'ScreenDeviceNVREditChannelInfo',
});
