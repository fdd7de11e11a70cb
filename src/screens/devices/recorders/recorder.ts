import type { FieldRow } from '@/components/details/FieldRows';
import type { Device, NVRChannel, NVRDeviceConfig, NVRDisk, Numbered } from '@/core/backend/records';
import { macAddressPattern, withColons, withoutColons } from '@/core/devices/macAddress';
import { payloadsOf, type DeviceData, type Mode } from '@/core/devices/payloads';
import type { RecorderBrand } from '@/core/devices/recorders';

/** What identifies a recorder, and how to sign in to one that has a login. */
export const deviceNVRFormDeviceInfoTemplate = {
  deviceBrand: '',
  deviceModel: '',
  deviceIdType: '',
  deviceIdNumber: '',
  deviceMacAddress: '',
  deviceIpAddress: '',
  devicePortNumber: '',
  deviceUserName: '',
  devicePassword: '',
};
export type NVRDeviceInfoForm = typeof deviceNVRFormDeviceInfoTemplate;

/** `colons` lists the modes in which the MAC address is stored with its colons. */
type Brand = { hasLogin: boolean } & ({ idType: 'id' } | { idType: 'mac'; colons: Mode[] });

const brands: Partial<Record<string, Brand>> = {
  HALDEN: { idType: 'id', hasLogin: false },
  DAHUA: { idType: 'mac', colons: ['add', 'edit'], hasLogin: false },
  UNIVIEW: { idType: 'mac', colons: [], hasLogin: false },
  HIKVISION: { idType: 'mac', colons: ['add'], hasLogin: true },
} satisfies Record<RecorderBrand, Brand>;

export const hasLogin = (brand: string) => !!brands[brand]?.hasLogin;

/** The form's initial values for a brand. Choosing another brand resets the form to them. */
export const recorderFormFor = (deviceBrand: string): NVRDeviceInfoForm => ({
  ...deviceNVRFormDeviceInfoTemplate,
  deviceBrand,
  deviceIdType: brands[deviceBrand]?.idType ?? '',
});

/** The form's initial values for a stored recorder. */
export function recorderFormOf({
  vendor = '',
  model = '',
  config,
}: Device<NVRDeviceConfig>): NVRDeviceInfoForm {
  const { module_serial, login } = config ?? {};
  return {
    ...recorderFormFor(vendor),
    deviceModel: model,
    deviceIdNumber: module_serial ?? '',
    deviceMacAddress: withColons(module_serial ?? ''),
    deviceIpAddress: login?.host ?? '',
    devicePortNumber: login?.port ?? '',
    deviceUserName: login?.username ?? '',
    devicePassword: login?.password ?? '',
  };
}

/** Whether the form is complete. The login of a stored recorder may be left empty. */
export function isRecorderComplete(form: NVRDeviceInfoForm, mode: Mode) {
  const login = [form.deviceIpAddress, form.devicePortNumber, form.deviceUserName, form.devicePassword];
  const identified =
    form.deviceIdType === 'id'
      ? form.deviceIdNumber !== ''
      : form.deviceIdType === 'mac' && macAddressPattern.test(form.deviceMacAddress);
  const loginKnown = mode === 'edit' || !hasLogin(form.deviceBrand) || login.every(Boolean);
  return identified && loginKnown && form.deviceModel !== '';
}

export type RecorderData = DeviceData &
  NVRDeviceInfoForm & { channels: Numbered<NVRChannel>; disks: Numbered<NVRDisk> };

/** The backend finds a recorder by this text. */
function moduleSerial({ deviceBrand, deviceIdNumber, deviceMacAddress }: RecorderData, mode: Mode) {
  const brand = brands[deviceBrand];
  if (brand?.idType !== 'mac') return deviceIdNumber;
  const address = deviceMacAddress.toLowerCase();
  return brand.colons.includes(mode) ? address : withoutColons(address);
}

export const buildConfig = (data: RecorderData, mode: Mode) => ({
  datetime_error: false,
  disk_error: false,
  network_error: false,
  device_date: '',
  hddMax: '1',
  disks: data.disks,
  channels: data.channels,
  module_serial: moduleSerial(data, mode),
  ...(hasLogin(data.deviceBrand) && {
    login: {
      host: data.deviceIpAddress,
      port: data.devicePortNumber,
      password: data.devicePassword,
      username: data.deviceUserName,
    },
  }),
});

export const { createPayload, updatePayload } = payloadsOf(buildConfig);

type Caption = string | Record<'deviceMacAddress' | 'deviceIdNumber', string>;

/** The rows of a recorder's summary. The captions are their labels, in the same order. Empty values get no row. */
export function summaryRows(data: RecorderData, captions: Caption[]): FieldRow[] {
  const identity = data.deviceIdType === 'mac' ? 'deviceMacAddress' : 'deviceIdNumber';
  const values = [
    // The same in every language.
    'Kayıt Cihazı',
    data.deviceName,
    data.serialNo,
    data.deviceBrand,
    data.deviceModel,
    data[identity],
    ...(hasLogin(data.deviceBrand)
      ? [
          data.deviceIpAddress,
          data.devicePortNumber,
          data.deviceUserName,
          '•'.repeat(data.devicePassword.length),
        ]
      : []),
  ];
  return values.flatMap((value, index) => {
    const caption = captions[index];
    return value ? [{ label: typeof caption === 'string' ? caption : caption[identity], value }] : [];
  });
}
