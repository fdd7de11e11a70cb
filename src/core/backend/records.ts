import type { Coordinates } from '@/core/position';

/**
 * The backend's records, with the fields that the application reads. Dates are ISO texts. Any field but the id can be
 * missing.
 */
export type Country = { id: string; name?: string };

export type Address = Coordinates & {
  id: string;
  type?: string;
  name?: string;
  city?: string;
  district?: string;
  detail?: string;
  zipCode?: string;
  taxOffice?: string;
  taxNumber?: string;
  countryId?: string;
  country?: Country;
};

export type CustomerOwner = {
  id?: string;
  name?: string;
  email?: string;
  phoneNumber?: string;
  language?: string;
  timezone?: string;
};

export type Customer = {
  id: string;
  name?: string;
  title?: string;
  type?: string;
  currency?: string;
  ownerId?: string;
  integratorId?: string;
  owner?: CustomerOwner;
  integrator?: { id: string };
  addresses?: Address[];
  /** Contains the customer's account at the video service once there is one. */
  config?: { ivideon_account?: { id: string } } | null;
  createdAt?: string;
};

export type Premise = {
  id: string;
  name?: string;
  /** "desk" for an office; anything else is a home. */
  icon?: string;
  type?: string;
  securityType?: string;
  addressId?: string;
  address?: Address;
  customer?: Customer;
  customerId?: string;
  _count?: Record<string, number>;
};

export type Area = { id: string; name?: string; status?: string; premiseId?: string };

/** `config` depends on the device type. Fields that the application doesn't know are written back unchanged. */
export type Device<Config = Record<string, any>> = {
  id: string;
  name?: string;
  type?: string;
  vendor?: string;
  model?: string;
  serial?: string;
  /** Only gateways have it here, and most of them have it in `config` instead. */
  module_serial?: string;
  status?: string;
  config?: Config;
  accessories?: DeviceAccessory[];
  devicePackageId?: string;
  premiseId?: string;
  premise?: Premise;
  lastSignalDate?: string;
  createdAt?: string;
};

/** A sensor of a smart panel. */
export type DeviceAccessory = { qrCode?: string; name?: string; areaName?: string };

/** A list by number. The keys are numbers from 1, as text. */
export type Numbered<Entry> = Record<string, Entry>;

export type PanelZone = { name?: string; hardware_type?: string; area_id?: string; area_name?: string };
export type PanelPartition = {
  name?: string;
  keypad_connected_area_id?: string;
  zones?: Numbered<PanelZone>;
};
/** `io` and `panel_users` hold the names of outputs and keypad users. Zone numbers are unique in the whole panel. */
export type IntrusionDeviceConfig = {
  signal_format?: string;
  module?: string;
  module_serial?: string;
  /** The partition that the module manages. */
  module_partition?: string;
  subscriber?: string;
  /** The communicator that knows the panel by its subscriber number. */
  commId?: string;
  installer_code?: string;
  dravel_heat_meter_min?: number | null;
  dravel_heat_meter_max?: number | null;
  io?: Numbered<string>;
  panel_users?: Numbered<string>;
  partitions?: Numbered<PanelPartition>;
};

/** Some channels, discs and ports have 1 or 0 instead of a boolean. */
type Switched = { id: number; is_active?: boolean | number };
type InArea = { area_id?: string; area_name?: string };

export type NVRChannel = Switched & InArea & { channel_name?: string };
export type NVRDisk = Switched & { disk_name?: string };
export type NVRDeviceConfig = {
  module_serial?: string;
  login?: { host?: string; port?: string; password?: string; username?: string };
  channels?: Numbered<NVRChannel>;
  disks?: Numbered<NVRDisk>;
};

export type NetworkSwitchPort = Switched & InArea & { port_name?: string };
export type NetworkSwitchDeviceConfig = { module_serial?: string; ports?: Numbered<NetworkSwitchPort> };

/** A camera that is connected without a bridge or the camera server may have no field but `area_id`. */
export type IPCDeviceConfig = {
  source?: 'ivideon';
  /** What connects the camera to the platform: "BRIDGE", or "SERVER" for the camera server. */
  module?: string;
  area_id?: string;
  module_serial?: string;
  /** The camera's number at the video service. */
  ivideon_camera_no?: string;
  /** The bridge's device id. */
  bridge_id?: string;
  /** The camera's address in the bridge's network, and its login. */
  cam_config?: { host?: string; port?: string; user: string; password: string };
  ivideon_bridge_no?: string;
  ivideon_server_no?: string;
};
export type FireDeviceConfig = { module?: string; module_serial?: string };
export type MobileTrackingDeviceConfig = { module_serial?: string; driver?: string };

export type PremiseDocument = {
  id: string;
  name?: string;
  description?: string;
  /** The file name extension. */
  type?: string;
  size?: number;
  premise?: Premise;
  user?: { name?: string };
  createdAt?: string;
};
