/*
 * Collects the brand and the model of a panel, adds the device type, premise and customer from the
 * route, and hands the whole selection to the scan. Brand and model are set together by one
 * callback, and the step is complete only when both are chosen.
 */
import { useState } from 'react';
import { BrandFields } from '@/components/devices/BrandFields';
import { FormStep } from '@/components/wizard/FormStep';
import { deviceCatalog } from '@/core/devices/catalogue';
import type { ScreenProps } from '@/core/navigation/screen';
import { deviceForm } from '@/texts/sections';
import { useTexts } from '@/texts/texts';
import type { SmartPanelSelection } from './panel';
import { useOpenScan } from './useOpenScan';

const deviceFormOstra365DeviceInfoTemplate = { deviceBrand: '', deviceModel: '' };

type Params = { data: Pick<SmartPanelSelection, 'deviceType' | 'premiseId' | 'customerId'> };

export function ScreenDeviceOstra365FormDeviceInfo({ route }: ScreenProps<Params>) {
  const { deviceType, premiseId, customerId } = route.params.data;
  const texts = useTexts((table) => deviceForm(table).ScreenOstra365Form.ScreenDeviceOstra365FormDeviceInfo);
  const [form, setForm] = useState(deviceFormOstra365DeviceInfoTemplate);
  // Renamed to the field names of the selection that the scan expects.
  const { deviceBrand: vendor, deviceModel: model } = form;
  const openScan = useOpenScan();

  // Only the exact brand "OSTRA365" leads to the Ostra365 variant. Every other brand follows
  // Ostra365Xl, so a new brand in the catalogue's list does too unless this condition is extended.
  return (
    <FormStep
      progress={25}
      texts={texts}
      complete={!!vendor && !!model}
      onContinue={() =>
        openScan(vendor === 'OSTRA365' ? 'Ostra365' : 'Ostra365Xl', {
          deviceType,
          vendor,
          model,
          premiseId,
          customerId,
        })
      }
    >
      <BrandFields
        texts={texts}
        brands={deviceCatalog.SMART_PANEL}
        brand={vendor}
        model={model}
        onChoose={(deviceBrand, deviceModel) => setForm({ deviceBrand, deviceModel })}
      />
    </FormStep>
  );
}
