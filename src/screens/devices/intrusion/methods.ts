import type { IntrusionDeviceConfig } from '@/core/backend/records';
import { communicatorIds } from '@/core/config';
import type { communicationModules } from '@/core/devices/communicationModules';
import type { Mode } from '@/core/devices/payloads';
import type { deviceForm } from '@/texts/sections';
import type { PanelForm } from './panelForm';

type Texts = ReturnType<typeof deviceForm>['ScreenDeviceIntrusionForm']['ScreenDeviceIntrusionDeviceInfo'];

type Extras = (form: PanelForm) => IntrusionDeviceConfig;

type CommunicationMethod = {
  /** The key of the method's label in the texts. */
  key: keyof Texts['communicationMethods'];
  /** Stored as the panel's `module`. */
  code: keyof typeof communicationModules | 'TOLVEX_DTMF';
  /** Fields that the method adds to the panel's configuration. */
  extras?: Extras;
  /** Further fields for a new panel. */
  addedExtras?: Extras;
  /** Further fields for a stored panel that is edited. */
  editedExtras?: Extras;
  /** Panels with this method can't be edited. */
  addOnly?: true;
};

const managedPartition: Extras = ({ partition }) => ({ module_partition: partition });
const subscriber: Extras = ({ subscriptionNo }) => ({ subscriber: subscriptionNo });

// A missing temperature must not become 0 degrees.
const temperature = (value?: string | number | null) =>
  value === '' || value === null || !Number.isFinite(Number(value)) ? null : Number(value);

/** The ways in which a panel can report, in the order in which they are offered. */
export const communicationMethodTable: CommunicationMethod[] = [
  {
    key: 'dravel',
    code: 'DRAVEL',
    extras: ({ min_temp, max_temp }) => ({
      dravel_heat_meter_min: temperature(min_temp),
      dravel_heat_meter_max: temperature(max_temp),
    }),
  },
  { key: 'tolvex_dtmf', code: 'TOLVEX_DTMF', extras: managedPartition },
  { key: 'tolvex_smart_serial', code: 'TOLVEXSMART_SERIAL' },
  { key: 'tolvex_smart_keybus', code: 'TOLVEXSMART_KEYBUS', extras: managedPartition },
  { key: 'tolvex_smart_dtmf', code: 'TOLVEXSMART_DTMF', extras: managedPartition },
  // The form of a stored panel always asks for the subscriber number, that of a new one only if the brand needs it.
  { key: 'internal', code: 'INTERNAL', editedExtras: subscriber },
  {
    key: 'pstn',
    code: 'PSTN',
    extras: subscriber,
    addedExtras: () => ({ commId: communicatorIds.PSTN }),
  },
  { key: 'korvane_gateway_dtmf', code: 'KORVANE_DTMF', addedExtras: managedPartition },
  {
    key: 'korvane_gateway',
    code: 'GATEWAY',
    addedExtras: ({ panelEngineeringPasword }) => ({ installer_code: panelEngineeringPasword }),
    addOnly: true,
  },
];

const methodsOf = (mode: Mode) =>
  communicationMethodTable.filter(({ addOnly }) => mode === 'add' || !addOnly);

const panelDataStep = { add: 'ScreenDeviceIntrusionTypeB', edit: 'ScreenDeviceIntrusionEditTypeB' } as const;

/** The step after the choice of a method. There is none if the method is unknown, or its panels can't be edited. */
export const getRoute = (method: string | undefined, mode: Mode) =>
  methodsOf(mode).some(({ code }) => code === method) ? panelDataStep[mode] : undefined;

export const getDropdownPickerItems = (labels: Record<string, string>, mode: Mode) =>
  methodsOf(mode).map(({ key, code }) => ({ label: labels[key], value: code }));
