import type { Device } from '@/core/backend/records';
import type { RouteName } from '@/core/navigation/routes';

type Field = 'deviceName' | 'serialNo';

type Installable = {
  value: string;
  /** Part of the choices that `getDeviceTypes` returns. The wizard doesn't sort by it. */
  sortValue: number;
  /** Where its own wizard begins, after the steps that all devices share. */
  firstRoute: RouteName;
  detailsStack: string;
  fields: readonly Field[];
};

const nameAndSerial = ['deviceName', 'serialNo'] as const;

/** The devices that can be installed, in the order in which the wizard offers them. */
export const deviceTypes = {
  instrusion: {
    value: 'INTRUSION',
    sortValue: 0,
    firstRoute: 'ScreenDeviceIntrusionDeviceInfo',
    detailsStack: 'ScreenDeviceDetailsStack',
    fields: nameAndSerial,
  },
  smartPanel: {
    value: 'SMART_PANEL',
    sortValue: 1,
    firstRoute: 'ScreenDeviceOstra365FormDeviceInfo',
    detailsStack: 'ScreenDeviceOstra365DetailsStack',
    fields: [],
  },
  mobiletracking: {
    value: 'MOBILE_TRACKING',
    sortValue: 7,
    firstRoute: 'ScreenDeviceMobileTrackingGeneralInfo',
    detailsStack: 'ScreenDeviceMobileTrackingDetailsStack',
    fields: ['serialNo'],
  },
  fire: {
    value: 'FIRE',
    sortValue: 6,
    firstRoute: 'ScreenDeviceFireFormDeviceInfo',
    detailsStack: 'ScreenDeviceFIREDetailsStack',
    fields: nameAndSerial,
  },
  ipc: {
    value: 'IPC',
    sortValue: 4,
    firstRoute: 'ScreenDeviceIPCAddMethod',
    detailsStack: 'ScreenDeviceIPCDetailsStack',
    fields: nameAndSerial,
  },
  nvr: {
    value: 'NVR',
    sortValue: 2,
    firstRoute: 'ScreenDeviceNVRFormDeviceInfo',
    detailsStack: 'ScreenDeviceNVRDetailsStack',
    fields: nameAndSerial,
  },
  networkSwitch: {
    value: 'NETWORK_SWITCH',
    sortValue: 5,
    firstRoute: 'ScreenDeviceNetworkSwitchFormDeviceInfo',
    detailsStack: 'ScreenDeviceNetworkSwitchDetailsStack',
    fields: nameAndSerial,
  },
  korvaneBridge: {
    value: 'KORVANE_BRIDGE',
    sortValue: 3,
    firstRoute: 'ScreenDeviceKorvaneBridgeFormDeviceInfo',
    detailsStack: 'ScreenDeviceKorvaneBridgeDetailsStack',
    fields: nameAndSerial,
  },
} as const satisfies Record<string, Installable>;

/** The details screens of device types that the application shows but can't install. */
const shownOnly = {
  GATEWAY: 'ScreenDeviceGatewayDetailsStack',
  IOT: 'ScreenDeviceIOTDetailsStack',
  ACCESS_CONTROL: 'ScreenDeviceDetailsStack',
  DRIO: 'ScreenDeviceDetailsStack',
} as const;

const installable = Object.values(deviceTypes);
type InstallableType = (typeof installable)[number];

/** The code of a stored device's type. */
export type DeviceType = InstallableType['value'] | keyof typeof shownOnly;
export type DeviceDetailsStack = InstallableType['detailsStack'] | (typeof shownOnly)[keyof typeof shownOnly];

const detailsStacks = new Map<string | undefined, DeviceDetailsStack>([
  ...installable.map(({ value, detailsStack }) => [value, detailsStack] as const),
  ...Object.entries(shownOnly),
]);

/** The details screen of a stored device. Unknown types open like intrusion panels. */
export const deviceDetailsStackFor = (type?: string) => detailsStacks.get(type) ?? 'ScreenDeviceDetailsStack';

export const installableType = (type: string) => installable.find(({ value }) => value === type);

/** The fields that the shared wizard steps ask for. Before a type is chosen, they ask for all fields. */
export const askedFields = (type: string): readonly Field[] => installableType(type)?.fields ?? nameAndSerial;

type Labels = Record<InstallableType['value'], string>;

export const getDeviceTypes = (labels: Labels) =>
  installable.map(({ value, sortValue }) => ({ value, label: labels[value], sortValue }));

/** The wizard's choices: first the types that the customer's package allows, then the others, disabled. */
export function offeredDeviceTypes(labels: Labels, allowed: string[]) {
  const types = getDeviceTypes(labels).map((type) => ({ ...type, disabled: !allowed.includes(type.value) }));
  return [...types.filter(({ disabled }) => !disabled), ...types.filter(({ disabled }) => disabled)];
}

/** The edit routes of cameras that are connected through a bridge or the camera server, not by cable or Wi-Fi. */
const cameraEditRoutes = new Map<string | undefined, RouteName>([
  ['BRIDGE', 'ScreenDeviceIPCCameraDetails'],
  ['SERVER', 'ScreenDeviceIPCServerCameraDetails'],
]);

const editRoutes = new Map<string, RouteName>([
  ['INTRUSION', 'ScreenDeviceIntrusionEditDeviceInfo'],
  ['NVR', 'ScreenDeviceNVREditDeviceInfo'],
  ['NETWORK_SWITCH', 'ScreenDeviceEditNetworkSwitchDeviceInfo'],
]);

/** The edit step after the one that all devices share. Undefined for devices that can't be edited. */
export const editRouteOf = ({ type = '', config }: Device): RouteName | undefined =>
  type === 'IPC'
    ? (cameraEditRoutes.get(config?.module) ?? 'ScreenDeviceIPCInfoPartTwo')
    : editRoutes.get(type);
