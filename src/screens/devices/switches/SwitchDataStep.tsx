import { useState } from 'react';
import { BrandFields } from '@/components/devices/BrandFields';
import { deviceStep, type DeviceStepProps } from '@/components/devices/deviceStep';
import { MacAddressField } from '@/components/devices/MacAddressField';
import { FormStep } from '@/components/wizard/FormStep';
import { deviceCatalog } from '@/core/devices/catalogue';
import { deviceEdit, deviceForm } from '@/texts/sections';
import {
  deviceFormNetworkSwitchDeviceInfoTemplate,
  isSwitchComplete,
  switchFormOf,
  type SwitchData,
} from './networkSwitch';

type Texts = Omit<
  ReturnType<typeof deviceForm>['ScreenDeviceNetworkSwitchForm']['ScreenDeviceNetworkSwitchFormDeviceInfo'],
  'search' | 'dropDownPicker'
>;

function SwitchDataStep({ device, mode, texts, goOn }: DeviceStepProps<unknown, Texts, SwitchData>) {
  const [form, setForm] = useState(device ? switchFormOf(device) : deviceFormNetworkSwitchDeviceInfoTemplate);
  const { deviceBrand, deviceModel, deviceMacAddress } = form;

  return (
    <FormStep progress={25} texts={texts} complete={isSwitchComplete(form)} onContinue={() => goOn(form)}>
      <BrandFields
        texts={texts}
        brands={deviceCatalog.NETWORK_SWITCH}
        brand={deviceBrand}
        model={deviceModel}
        locked={mode === 'edit'}
        onChoose={(brand, model) =>
          setForm({
            deviceBrand: brand,
            deviceModel: model,
            deviceMacAddress: brand === deviceBrand ? deviceMacAddress : '',
          })
        }
      />
      <MacAddressField
        title={texts.deviceMacAddress}
        placeholder={texts.enter}
        value={deviceMacAddress}
        onChangeText={(address) => setForm((now) => ({ ...now, deviceMacAddress: address }))}
      />
    </FormStep>
  );
}

export const ScreenDeviceNetworkSwitchFormDeviceInfo = deviceStep(SwitchDataStep, {
  texts: (table) => deviceForm(table).ScreenDeviceNetworkSwitchForm.ScreenDeviceNetworkSwitchFormDeviceInfo,
  next: 'ScreenDeviceNetworkSwitchFormPortInfo',
});
export const ScreenDeviceEditNetworkSwitchDeviceInfo = deviceStep(SwitchDataStep, {
  texts: (table) => deviceEdit(table).ScreenDeviceEditNetworkSwitch.ScreenDeviceEditNetworkSwitchDeviceInfo,
  next: 'ScreenDeviceEditNetworkSwitchPortInfo',
});
