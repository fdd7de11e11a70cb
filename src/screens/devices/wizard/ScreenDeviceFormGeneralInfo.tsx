/*
 * Asks for the type and details of a new device, then opens the first screen of that type's own
 * steps. The customer's newest package limits which types are offered. The chosen type decides
 * both which fields appear and which route follows. On continuing, the answers and the route's
 * parameters are joined into one data object, so the later steps need no other source.
 */
import { useState } from 'react';
import { LabelledDropdown } from '@/components/fields/LabelledDropdown';
import { LabelledInput } from '@/components/fields/LabelledInput';
import { useLoad } from '@/components/loading/useLoad';
import { FormStep } from '@/components/wizard/FormStep';
import { _getCustomerKorvaneSubscription } from '@/core/backend/packages';
import { rows } from '@/core/backend/results';
import { askedFields, installableType, offeredDeviceTypes } from '@/core/devices/deviceTypes';
import type { ScreenProps } from '@/core/navigation/screen';
import { deviceForm } from '@/texts/sections';
import { useTexts } from '@/texts/texts';
import { deviceFormGeneralInfoTemplate, type DeviceWizardData, type DeviceWizardStartParams } from './data';

export function ScreenDeviceFormGeneralInfo({ navigation, route }: ScreenProps<DeviceWizardStartParams>) {
  const { premiseId, customerId, customerName, addDevice, installation } = route.params;
  const texts = useTexts((table) => deviceForm(table).ScreenDeviceFormGeneralInfo);
  const [form, setForm] = useState(deviceFormGeneralInfoTemplate);
  // Works on the latest state, so two changes made before the next render don't undo each other.
  const change = (changes: Partial<typeof form>) => setForm((now) => ({ ...now, ...changes }));

  // The newest package decides, whatever its status.
  const types = useLoad(async () => {
    // Only the first row is read, so the order of the reply matters. With no rows, newest is
    // undefined and so is the result, and the list below stays empty.
    const [newest] = (await rows(_getCustomerKorvaneSubscription({ customerId }))) ?? [];
    const allowed = newest?.subscriptionPackage?.deviceTypes;
    return allowed && offeredDeviceTypes(texts.deviceTypes, allowed);
  });

  // Only the fields that the type asks for must be filled in. A serial number of '  ' counts as
  // missing because of trim().
  const asked = askedFields(form.deviceType);
  // Undefined until an installable type is chosen. The step is then not complete, which is what
  // next! relies on when continuing.
  const next = installableType(form.deviceType)?.firstRoute;

  return (
    <FormStep
      progress={10}
      texts={texts}
      load={types}
      complete={!!next && asked.every((field) => form[field].trim())}
      onContinue={() => {
        const data: DeviceWizardData = {
          ...form,
          premiseId,
          customerId,
          customerName,
          addDevice,
          installation,
        };
        navigation.navigate(next!, { data });
      }}
    >
      <LabelledDropdown
        title={texts.deviceType}
        placeholder={texts.choose}
        choices={types.data ?? []}
        value={form.deviceType}
        onChoose={(deviceType) => change({ deviceType })}
      />
      {asked.map((field) => (
        <LabelledInput
          key={field}
          title={texts[field]}
          placeholder={texts.enter}
          value={form[field]}
          onChangeText={(text) => change({ [field]: text })}
        />
      ))}
    </FormStep>
  );
}
