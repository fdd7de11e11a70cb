/*
 * Narrows a device down by type, communication module, vendor and model, where each choice decides
 * what the next list offers. modelsByBrand turns the type and module into a map from vendor to
 * models, and textsOf names the text fields of an intrusion device. A single form state holds
 * every answer, and a new type or module clears the answers that depend on it. Certain types, and
 * the models of one vendor, lead to another screen as soon as they are chosen.
 */
import { useEffect, useState } from 'react';
import { LabelledDropdown } from '@/components/fields/LabelledDropdown';
import { LabelledInput } from '@/components/fields/LabelledInput';
import { named } from '@/components/sheets/ChoiceParts';
import { FormPage } from '@/components/wizard/FormPage';
import { deviceCatalog, type Models } from '@/core/devices/catalogue';
import {
  communicationModuleSelectList,
  getIntrusionDeviceBrands,
  getIntrusionDeviceModels,
} from '@/core/devices/communicationModules';
import { getDeviceTypes } from '@/core/devices/deviceTypes';
import type { ScreenProps } from '@/core/navigation/screen';
import { deviceForm } from '@/texts/sections';
import { useTexts } from '@/texts/texts';
import type { DeviceWizardStartParams } from './data';

/**
 * Choosing one of these types opens the wizard at once.
 */
const inWizard = ['IPC', 'NVR', 'NETWORK_SWITCH', 'INTRUSION'];

/**
 * The result also controls the page: undefined hides the vendor list, while an empty map shows it
 * without choices. A type that the catalogue lacks, such as the initial '', gives undefined.
 */
function modelsByBrand(deviceType: string, module: string): Models | undefined {
  if (deviceType !== 'INTRUSION')
    return inWizard.includes(deviceType) ? {} : (deviceCatalog as Record<string, Models>)[deviceType];
  // This is the module's initial value, so brands are looked up only once a module is chosen.
  if (module === 'EMPTY') return undefined;
  return Object.fromEntries(
    getIntrusionDeviceBrands(module).map((brand) => [
      brand,
      getIntrusionDeviceModels({ brand, communicationMethod: module }),
    ]),
  );
}

/**
 * The names are keys of both the form and the texts, and as const keeps them literal so that both
 * lookups compile. With no vendor yet, 'PSTN' gives the subscriber number, and every other module,
 * even 'EMPTY', gives the serial number.
 */
const textsOf = ({ deviceType, module, vendor }: { deviceType: string; module: string; vendor: string }) => {
  if (deviceType !== 'INTRUSION') return [];
  // Tested before the module, because this vendor shows both fields whatever the module is.
  if (vendor === 'PROSEC') return ['subscriberNo', 'communicationModuleSerialNo'] as const;
  return [module === 'PSTN' ? 'subscriberNo' : 'communicationModuleSerialNo'] as const;
};

/**
 * The answers that depend on the type and module. The first state and each reset both spread it,
 * so a new dependent field belongs here.
 */
const nothing = { vendor: '', model: '', subscriberNo: '', communicationModuleSerialNo: '' };

/**
 * Shows the device catalogue on one page and leads to the wizard. It saves nothing itself, and no screen opens it:
 * devices are added by the wizard.
 */
export function ScreenDeviceForm({ navigation, route }: ScreenProps<DeviceWizardStartParams>) {
  const texts = useTexts(deviceForm);
  const [form, setForm] = useState({ deviceType: '', module: 'EMPTY', ...nothing });
  const catalog = modelsByBrand(form.deviceType, form.module);

  // The title is set after rendering, and again when the texts change.
  useEffect(() => navigation.setOptions({ title: texts.addNewDevice }), [navigation, texts]);

  // The blank answers are spread last, so callers can pass the whole form and its old vendor,
  // model and numbers are still cleared. The module survives a change of type.
  const choose = (chosen: { deviceType: string; module: string }) => {
    setForm({ ...chosen, ...nothing });
    if (inWizard.includes(chosen.deviceType))
      navigation.navigate('ScreenDeviceFormGeneralInfo', route.params);
  };

  // The model is stored before the vendor is checked, so the list shows the choice whether or not
  // another screen opens.
  const chooseModel = (model: string) => {
    const { deviceType, vendor } = form;
    setForm({ ...form, model });
    if (vendor !== 'OSTRA365') return;
    const { premiseId, customerId } = route.params;
    // The model list appears only if the catalogue has the vendor, so catalog can't be undefined
    // here. The first entry is a disabled prompt, so the next screen's list starts with it.
    const models = [{ value: 'EMPTY', label: texts.choose, disabled: true }, ...named(catalog![vendor])];
    navigation.navigate('ScreenOstra365Form', { deviceType, vendor, model, models, premiseId, customerId });
  };

  return (
    <FormPage>
      <LabelledDropdown
        title={texts.deviceType}
        placeholder={texts.choose}
        choices={getDeviceTypes(texts.ScreenDeviceFormGeneralInfo.deviceTypes)}
        value={form.deviceType}
        onChoose={(deviceType) => choose({ ...form, deviceType })}
      />
      {form.deviceType === 'INTRUSION' && (
        <LabelledDropdown
          title={texts.communicationModule}
          choices={communicationModuleSelectList}
          value={form.module}
          onChoose={(module) => choose({ ...form, module })}
        />
      )}
      {textsOf(form).map((field) => (
        <LabelledInput
          key={field}
          title={texts[field]}
          placeholder={texts.enter}
          value={form[field]}
          onChangeText={(text) => setForm((now) => ({ ...now, [field]: text }))}
        />
      ))}
      {catalog && (
        <LabelledDropdown
          title={texts.vendor}
          placeholder={texts.choose}
          choices={named(Object.keys(catalog))}
          value={form.vendor}
          onChoose={(vendor) => setForm({ ...form, vendor, model: '' })}
        />
      )}
      {catalog?.[form.vendor] && (
        <LabelledDropdown
          title={texts.model}
          placeholder={texts.choose}
          choices={named(catalog[form.vendor])}
          value={form.model}
          onChoose={chooseModel}
        />
      )}
    </FormPage>
  );
}
