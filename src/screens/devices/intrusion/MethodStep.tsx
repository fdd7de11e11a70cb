/*
 * Lets the user choose how an intrusion panel communicates, and picks the following screen from
 * that choice. One component serves adding and editing; the two exports differ in their texts, and
 * neither has a fixed `next`, since the route is passed when the user goes on.
 */
import { useState } from 'react';
import { deviceStep, type DeviceStepProps } from '@/components/devices/deviceStep';
import { LabelledDropdown } from '@/components/fields/LabelledDropdown';
import { FormStep } from '@/components/wizard/FormStep';
import { deviceEdit, deviceForm } from '@/texts/sections';
import type { TextTable } from '@/texts/texts';
import { getDropdownPickerItems, getRoute } from './methods';
import type { PanelData } from './panelConfig';

type Texts = ReturnType<typeof deviceEdit>['ScreenDeviceIntrusionEditDeviceInfo'];

/** Asks how a new panel reports. A stored panel keeps its method, and can't be edited if no step follows for it. */
function MethodStep({ texts, device, mode, goOn }: DeviceStepProps<unknown, Texts, PanelData>) {
  const [method, setMethod] = useState<string>(device?.config?.module ?? '');
  // Recomputed on each render, so it follows the dropdown. While it is undefined the step is
  // incomplete, which keeps the user from going on without a destination. In edit mode the
  // dropdown gets no handler, so the route stays that of the stored method.
  const next = getRoute(method, mode);
  return (
    <FormStep
      progress={18}
      texts={texts}
      complete={next !== undefined}
      onContinue={() => goOn({ communicationMethod: method }, next)}
    >
      <LabelledDropdown
        title={texts.communicationMethod}
        placeholder={texts.choose}
        choices={getDropdownPickerItems(texts.communicationMethods, mode)}
        value={method}
        onChoose={mode === 'add' ? setMethod : undefined}
      />
    </FormStep>
  );
}

export const ScreenDeviceIntrusionDeviceInfo = deviceStep(MethodStep, {
  texts: (table: TextTable) => deviceForm(table).ScreenDeviceIntrusionForm.ScreenDeviceIntrusionDeviceInfo,
});
export const ScreenDeviceIntrusionEditDeviceInfo = deviceStep(MethodStep, {
  texts: (table) => deviceEdit(table).ScreenDeviceIntrusionEditDeviceInfo,
});
