import type { Device, IntrusionDeviceConfig } from '@/core/backend/records';
import { communicatorIds } from '@/core/config';
import { getRequiredFields, type RequiredField } from '@/core/devices/communicationModules';
import type { Mode } from '@/core/devices/payloads';

/** The form of the panel's data. The temperatures have no field: they are sent back as they were stored. */
export type PanelForm = Partial<Record<RequiredField['key'], string>> & {
  min_temp?: number | null;
  max_temp?: number | null;
};

/** Panels of this brand are stored with the method `INTERNAL` and its communicator, whatever method was chosen. */
export const internalBrand = 'PROSEC';

/** The communicator that the panel reports to. Its subscriber number is generated and checked there. */
export const communicatorOf = ({ deviceBrand }: PanelForm) =>
  communicatorIds[deviceBrand === internalBrand ? 'INTERNAL' : 'PSTN'];

/** The form's initial values for a stored panel. */
export const panelFormOf = ({ vendor, model, config }: Device<IntrusionDeviceConfig>): PanelForm => ({
  communicationModuleSerial: config?.module_serial,
  deviceBrand: vendor,
  deviceModel: model,
  partition: config?.module_partition,
  min_temp: config?.dravel_heat_meter_min,
  max_temp: config?.dravel_heat_meter_max,
  subscriptionNo: config?.subscriber,
});

/** The fields of a method. Adding a panel leaves out those that its brand doesn't need. */
export const shownFields = (method: string, { deviceBrand = '' }: PanelForm, mode: Mode) =>
  getRequiredFields(method).filter(
    ({ vendors }) => mode === 'edit' || !vendors || vendors.includes(deviceBrand),
  );

/** Changes a value of the form, and clears the values that no longer fit it. */
export function changePanelForm(
  form: PanelForm,
  key: RequiredField['key'],
  value: string,
  mode: Mode,
): PanelForm {
  const changed = { ...form, [key]: value };
  if (key === 'deviceModel' && mode === 'add') return { ...changed, subscriptionNo: '' };
  if (key !== 'deviceBrand' || form.deviceBrand === value) return changed;
  // A stored panel may lack only its brand: choosing one keeps the other values.
  if (mode === 'edit' && !form.deviceBrand) return changed;
  const { communicationModuleSerial, korvaneGateway, min_temp, max_temp } = form;
  return { deviceBrand: value, communicationModuleSerial, korvaneGateway, min_temp, max_temp };
}

/** Whether a new panel's form is complete. A generated subscriber number must have six characters. */
export const isPanelComplete = (method: string, form: PanelForm, generatedNo?: string) =>
  shownFields(method, form, 'add').every(({ key }) => {
    const value = form[key] ?? '';
    if (key === 'panelEngineeringPasword') return value.length === 4;
    if (key === 'subscriptionNo' && value === generatedNo) return value.length === 6;
    return value !== '';
  });

/**
 * Whether a stored panel's form is complete. It may ask for texts that the panel never had, such as the subscriber number
 * of some brands: these may stay empty until the brand is changed.
 */
export const isStoredPanelComplete = (method: string, form: PanelForm, stored: PanelForm) =>
  shownFields(method, form, 'edit').every(({ key, type }) => {
    const neverHad = type === 'input' && !stored[key] && form.deviceBrand === stored.deviceBrand;
    return Boolean(form[key] || neverHad);
  });

/** The installer code after a change of its text. Deleting a digit of an incomplete code clears the field. */
export function installerCodeInput(text: string, before = '') {
  const deleted = text.length < before.length && before.startsWith(text);
  if (deleted) return before.length === 4 ? text : '';
  return /^\d{0,4}$/.test(text) ? text : before;
}

/** The managed partition after a change of its text: a number from 1 to 64. */
export function managedPartitionInput(text: string, before = '') {
  if (text === '' || (/^[1-9]\d?$/.test(text) && Number(text) <= 64)) return text;
  return text.length === 1 ? '1' : before;
}

/** The serial of a gateway's module, through which the panels at the gateway report. */
export const gatewaySerial = ({ module_serial, config }: Device) => module_serial ?? config?.module_serial;
