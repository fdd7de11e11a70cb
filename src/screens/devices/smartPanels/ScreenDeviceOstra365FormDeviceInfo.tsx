import { useState } from 'react';
import { LabelledDropdown } from '@/components/fields/LabelledDropdown';
import { FormStep } from '@/components/wizard/FormStep';
import { deviceCatalog, type Models } from '@/core/devices/catalogue';
import type { ScreenProps } from '@/core/navigation/screen';
import { deviceForm } from '@/texts/sections';
import { useTexts } from '@/texts/texts';
import type { SmartPanelSelection } from './panel';
import { useScanWay } from './useScanWay';

const deviceFormOstra365DeviceInfoTemplate = { deviceBrand: '', deviceModel: '' };

const brands: Models = deviceCatalog.SMART_PANEL;
const named = (names: readonly string[] = []) => names.map((name) => ({ value: name, label: name }));

type Params = { data: Pick<SmartPanelSelection, 'deviceType' | 'premiseId' | 'customerId'> };

export function ScreenDeviceOstra365FormDeviceInfo({ route }: ScreenProps<Params>) {
  const { deviceType, premiseId, customerId } = route.params.data;
  const texts = useTexts((table) => deviceForm(table).ScreenOstra365Form.ScreenDeviceOstra365FormDeviceInfo);
  const [form, setForm] = useState(deviceFormOstra365DeviceInfoTemplate);
  const { deviceBrand: vendor, deviceModel: model } = form;
  const scan = useScanWay();

  return (
    <FormStep
      progress={25}
      texts={texts}
      complete={!!vendor && !!model}
      onContinue={() =>
        scan(vendor === 'OSTRA365' ? 'Ostra365' : 'Ostra365Xl', {
          deviceType,
          vendor,
          model,
          premiseId,
          customerId,
        })
      }
    >
      <LabelledDropdown
        title={texts.deviceBrand}
        placeholder={texts.choose}
        search={texts.search}
        empty={texts.dropDownPicker.deviceBrand.NOTHING_TO_SHOW}
        choices={named(Object.keys(brands))}
        value={vendor}
        onChoose={(deviceBrand) => setForm({ deviceBrand, deviceModel: '' })}
      />
      <LabelledDropdown
        title={texts.deviceModel}
        placeholder={texts.choose}
        search={texts.search}
        empty={texts.dropDownPicker.deviceModel.NOTHING_TO_SHOW}
        disabled={!vendor}
        choices={named(brands[vendor])}
        value={model}
        onChoose={(deviceModel) => setForm({ ...form, deviceModel })}
      />
    </FormStep>
  );
}
