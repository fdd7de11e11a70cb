/*
 * Turns a device into the labelled rows of its details tab. `rowsOf` makes one function for each
 * family of devices: it picks the family's section of the texts, lists the five common fields and
 * appends the rows of the family's own. Small helpers build those extra rows, mostly the
 * communication module and its serial number, and the families differ in how they treat a missing
 * module.
 */
import type { FieldRow } from '@/components/details/FieldRows';
import { deviceTypeLabels } from '@/components/signals/signalTypes';
import type { Device } from '@/core/backend/records';
import type { RecorderBrand } from '@/core/devices/recorders';
import type { premiseDevices } from '@/texts/sections';
import { textFor } from '@/texts/texts';

export type DeviceTexts = ReturnType<typeof premiseDevices>;
export type DetailRows = (device: Device, texts: DeviceTexts) => FieldRow[];

/**
 * The configuration without null, since `rowsOf` replaces a missing one by an empty object before
 * it calls `more`.
 */
type Config = NonNullable<Device['config']>;
type Labels = Record<'deviceName' | 'deviceType' | 'vendor' | 'model' | 'serial', string> & {
  /** Without these labels the type is shown as the backend stores it. */
  deviceTypes?: Record<string, string>;
};

/** The rows that all devices have, with the labels of the device's family, and then the family's own rows. */
const rowsOf =
  <Texts extends Labels>(
    section: (texts: DeviceTexts) => Texts,
    more: (texts: Texts, config: Config, device: Device) => FieldRow[] = () => [],
  ): DetailRows =>
  (device, all) => {
    // The section is picked at each call, not when the family is defined, so the rows follow the
    // texts that are passed in.
    const texts = section(all);
    const { name, type, vendor, model, serial, config } = device;
    return [
      { label: texts.deviceName, value: name },
      { label: texts.deviceType, value: texts.deviceTypes ? textFor(texts.deviceTypes, type) : type },
      { label: texts.vendor, value: vendor },
      { label: texts.model, value: model },
      { label: texts.serial, value: serial },
      ...more(texts, config ?? {}, device),
    ];
  };

type SerialLabel = { module_serial: string };

const serialOnly = (texts: SerialLabel, { module_serial }: Config) => [
  { label: texts.module_serial, value: module_serial },
];

/**
 * Takes the module as a ready text, so each family decides for itself what stands there if the
 * device has none.
 */
const moduleAndSerial = (texts: SerialLabel & { module: string }, config: Config, module: string) => [
  { label: texts.module, value: module },
  ...serialOnly(texts, config),
];

/**
 * For families whose stored module is a code that has to be translated into a name.
 */
type NamedModules = SerialLabel & {
  module: string;
  moduleNames: Record<string, string>;
  moduleDefaultText: string;
};

/**
 * `||` gives the default text for an unknown code and also for an empty name. A fire panel with
 * the module `OTHER`, which has no name, shows the default.
 */
const namedModule = (texts: NamedModules, config: Config) =>
  moduleAndSerial(texts, config, textFor(texts.moduleNames, config.module) || texts.moduleDefaultText);

/** The labels of `module_serial`. That of a HIKVISION is a MAC address too, but is labelled as a serial number. */
const recorderSerials = {
  HALDEN: 'module_serial_deviceId',
  DAHUA: 'module_serial_macAddress',
  UNIVIEW: 'module_serial_macAddress',
  HIKVISION: 'module_serial',
} as const satisfies Record<RecorderBrand, string>;

/**
 * Has no default text: a panel without a module keeps the row, with an undefined value.
 */
export const panelRows = rowsOf(
  (texts: DeviceTexts) => texts.ScreenDeviceDetails,
  (texts, config) => moduleAndSerial(texts, config, config.module),
);

/**
 * Uses the section of the ordinary panel and adds a label for the one type `SMART_PANEL`. Without
 * it the row would show the stored code.
 */
export const smartPanelRows = rowsOf(({ ScreenDeviceDetails: texts }: DeviceTexts) => ({
  ...texts,
  deviceTypes: { SMART_PANEL: deviceTypeLabels.SMART_PANEL.label },
}));

/**
 * The vendor chooses the label and the value stays the same. DAHUA gives the label
 * `module_serial_macAddress`. A null vendor, or one that is not in the table, falls back to
 * `module_serial`.
 */
export const recorderRows = rowsOf(
  (texts: DeviceTexts) => texts.ScreenDeviceNVR.ScreenDeviceNVRDetails,
  (texts, { module_serial }, { vendor }) => [
    { label: texts[textFor(recorderSerials, vendor) ?? 'module_serial'], value: module_serial },
  ],
);

export const switchRows = rowsOf(
  (texts: DeviceTexts) => texts.ScreenDeviceNetworkSwitch.ScreenDeviceNetworkSwitchDetails,
  serialOnly,
);

/**
 * `??` replaces null and undefined but keeps an empty module, so `''` is shown as an empty value
 * and not as the default text.
 */
export const bridgeRows = rowsOf(
  (texts: DeviceTexts) => texts.ScreenDeviceKorvaneBridge.ScreenDeviceKorvaneBridgeDetails,
  (texts, config) => moduleAndSerial(texts, config, config.module ?? texts.moduleDefaultText),
);

export const trackerRows = rowsOf(
  (texts: DeviceTexts) => texts.ScreenDeviceMobileTracking.ScreenDeviceMobileTrackingDetails,
  (texts, config) => [
    ...moduleAndSerial(texts, config, config.module ?? texts.moduleDefaultText),
    { label: texts.driver, value: config.driver },
  ],
);

export const cameraRows = rowsOf(
  (texts: DeviceTexts) => texts.ScreenDeviceIPC.ScreenDeviceIPCDetails,
  namedModule,
);

export const firePanelRows = rowsOf(
  (texts: DeviceTexts) => texts.ScreenDeviceFIRE.ScreenDeviceFIREDetails,
  namedModule,
);

export const iotRows = rowsOf(
  (texts: DeviceTexts) => texts.ScreenDeviceIOT.ScreenDeviceIOTDetails,
  serialOnly,
);

export const gatewayRows = rowsOf(
  (texts: DeviceTexts) => texts.ScreenDeviceGateway.ScreenDeviceGatewayDetails,
  serialOnly,
);
