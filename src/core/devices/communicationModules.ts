/*
 * Decides which brands, models and form fields go with the way in which an intrusion panel
 * reports. The three lookups at the end find the module by its stored code through `moduleOf`. For
 * an unknown or missing code there are no fields and no brands, but models still come from the
 * full catalogue.
 */
import { intrusionModels, type Models } from './catalogue';

type FieldKey =
  | 'communicationModuleSerial'
  | 'deviceBrand'
  | 'deviceModel'
  | 'korvaneGateway'
  | 'panelEngineeringPasword'
  | 'partition'
  | 'subscriptionNo';

export type RequiredField = {
  key: FieldKey;
  type: 'input' | 'dropdown';
  /** If given, only panels of these brands need the field. */
  vendors?: string[];
};

/**
 * The vendors must be spelt like the keys of `intrusionModels`, or no models are found for them.
 */
type CommunicationModule = {
  label: string;
  vendors: string[];
  requiredFields: RequiredField[];
  /** If given, the module works only with these models. */
  models?: Models;
};

const input = (key: FieldKey): RequiredField => ({ key, type: 'input' });
const dropdown = (key: FieldKey): RequiredField => ({ key, type: 'dropdown' });

/**
 * Follows the catalogue: a brand added there is at once offered for each module that uses this
 * list.
 */
const everyVendor = Object.keys(intrusionModels);
const panel = [dropdown('deviceBrand'), dropdown('deviceModel')];
/**
 * Several modules share this very array, and `getRequiredFields` hands it out uncopied, so callers
 * must not change it.
 */
const moduleAndPanel = [input('communicationModuleSerial'), ...panel];

/** The ways in which an intrusion panel reports, by the code that its configuration stores. */
export const communicationModules = {
  PSTN: {
    label: 'Telefon Hattı',
    vendors: everyVendor,
    requiredFields: [...panel, input('subscriptionNo')],
  },
  DRAVEL: { label: 'Dravel-USB', vendors: ['BOSCH'], requiredFields: moduleAndPanel },
  TOLVEXSMART_SERIAL: { label: 'Tolvex Smart-Serial', vendors: ['PARADOX'], requiredFields: moduleAndPanel },
  TOLVEXSMART_KEYBUS: { label: 'Tolvex Smart-Keybus', vendors: ['DSC'], requiredFields: moduleAndPanel },
  TOLVEXSMART_DTMF: {
    label: 'Tolvex Smart-DTMF',
    vendors: everyVendor,
    requiredFields: [...moduleAndPanel, input('partition')],
  },
  TOLVEX: {
    label: 'Tolvex-DTMF',
    vendors: everyVendor,
    requiredFields: [...moduleAndPanel, input('partition')],
  },
  INTERNAL: {
    label: 'Dahili Modül',
    vendors: ['TEKNIM', 'PROSEC'],
    requiredFields: [...moduleAndPanel, { ...input('subscriptionNo'), vendors: ['PROSEC'] }],
  },
  KORVANE_DTMF: { label: 'Korvane Gateway DTMF', vendors: everyVendor, requiredFields: moduleAndPanel },
  GATEWAY: {
    label: 'Korvane Gateway 1',
    vendors: ['BOSCH'],
    requiredFields: [dropdown('korvaneGateway'), ...panel, input('panelEngineeringPasword')],
    models: { BOSCH: ['AMAX 2100', 'AMAX 3000', 'AMAX 4000'] },
  },
} satisfies Record<string, CommunicationModule>;

/** The choices of a picker. Their labels are Turkish in every language. */
export const communicationModuleSelectList = [
  { label: 'Seçiniz', value: 'EMPTY' },
  ...Object.entries(communicationModules).map(([value, { label }]) => ({ label, value })),
];

// Panels are stored with TOLVEX_DTMF, never with TOLVEX.
const moduleOf = (code = ''): CommunicationModule | undefined =>
  (communicationModules as Record<string, CommunicationModule>)[code === 'TOLVEX_DTMF' ? 'TOLVEX' : code];

/**
 * Fields limited to certain vendors are returned too. For INTERNAL the caller has to drop
 * `subscriptionNo` itself unless the brand is PROSEC.
 */
export const getRequiredFields = (module?: string) => moduleOf(module)?.requiredFields ?? [];

export const getIntrusionDeviceBrands = (module?: string) => moduleOf(module)?.vendors ?? [];

type Panel = { brand?: string; communicationMethod?: string };

/**
 * A module's own models replace the catalogue instead of adding to it: BOSCH has three models with
 * GATEWAY and five otherwise. The brand isn't checked against the module's vendors, so DSC with
 * DRAVEL still gives its five models. An unknown brand gives an empty list.
 */
export const getIntrusionDeviceModels = ({ brand = '', communicationMethod }: Panel) =>
  (moduleOf(communicationMethod)?.models ?? intrusionModels)[brand] ?? [];
