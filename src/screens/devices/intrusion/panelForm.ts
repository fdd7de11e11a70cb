import type { Device, IntrusionDeviceConfig } from '@/core/backend/records';
import { communicatorIds } from '@/core/config';
import { getRequiredFields, type RequiredField } from '@/core/devices/communicationModules';
import type { Mode } from '@/core/devices/payloads';

/** The panel's own data. The heat levels have no field: they go back as they were stored. */
export type PanelForm = Partial<Record<RequiredField['key'], string>> & {
  min_temp?: number | null;
  max_temp?: number | null;
};

/** These panels report to a communicator of their own, whatever their method. */
export const ownCommunicator = 'PROSEC';

/** Where the panel will be stored with its subscriber number, and so where a number is made and looked up. */
export const communicatorOf = ({ deviceBrand }: PanelForm) =>
  communicatorIds[deviceBrand === ownCommunicator ? 'INTERNAL' : 'PSTN'];

/** What the form of a stored panel begins with. */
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

/** The form with another value, and without what no longer fits it. */
export function changePanelForm(
  form: PanelForm,
  key: RequiredField['key'],
  value: string,
  mode: Mode,
): PanelForm {
  const changed = { ...form, [key]: value };
  if (key === 'deviceModel' && mode === 'add') return { ...changed, subscriptionNo: '' };
  if (key !== 'deviceBrand' || form.deviceBrand === value) return changed;
  // A stored panel may lack its brand, but hardly all the rest.
  if (mode === 'edit' && !form.deviceBrand) return changed;
  const { communicationModuleSerial, korvaneGateway, min_temp, max_temp } = form;
  return { deviceBrand: value, communicationModuleSerial, korvaneGateway, min_temp, max_temp };
}

/** Whether a new panel's form is filled in. Numbers that the backend made have six characters. */
export const isPanelComplete = (method: string, form: PanelForm, generatedNo?: string) =>
  shownFields(method, form, 'add').every(({ key }) => {
    const value = form[key] ?? '';
    if (key === 'panelEngineeringPasword') return value.length === 4;
    if (key === 'subscriptionNo' && value === generatedNo) return value.length === 6;
    return value !== '';
  });

/**
 * Whether a stored panel's form is. A panel with a communicator of its own is stored without its method: it may never
 * have had what is asked for now.
 */
export const isStoredPanelComplete = (method: string, form: PanelForm, stored: PanelForm) =>
  shownFields(method, form, 'edit').every(({ key, type }) => {
    const same = stored.deviceBrand === ownCommunicator && form.deviceBrand === ownCommunicator;
    return Boolean(form[key] || (same && type === 'input' && !stored[key]));
  });

/** The installer code for a text that was typed over the one before. Deleting in a code that isn't whole empties it. */
export function installerCodeInput(text: string, before = '') {
  const deleted = text.length < before.length && before.startsWith(text);
  if (deleted) return before.length === 4 ? text : '';
  return /^\d{0,4}$/.test(text) ? text : before;
}

/** The same for the managed partition: 1 to 64. */
export function managedPartitionInput(text: string, before = '') {
  if (text === '' || (/^[1-9]\d?$/.test(text) && Number(text) <= 64)) return text;
  return text.length === 1 ? '1' : before;
}

/** Through which module a panel at a gateway reports. */
export const gatewaySerial = ({ module_serial, config }: Device) => module_serial ?? config?.module_serial;
