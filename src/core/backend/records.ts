/**
 * The backend's records, with the fields that the application reads. Dates are ISO texts. Any field but the id can be
 * missing.
 */
export type Country = { id: string; name?: string };

export type Address = {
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
  latitude?: number;
  longitude?: number;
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
  /** The account at the video service stands here once there is one. */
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

/** The configuration depends on the type. What the application doesn't know of it goes back as it came. */
export type Device<Config = Record<string, any>> = {
  id: string;
  name?: string;
  type?: string;
  vendor?: string;
  model?: string;
  serial?: string;
  /** Of gateways alone; most have it in their configuration. */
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

/** A list by number: 1 and up, written as text. */
export type Numbered<Entry> = Record<string, Entry>;

export type PanelZone = { name?: string; hardware_type?: string; area_id?: string; area_name?: string };
export type PanelPartition = {
  name?: string;
  keypad_connected_area_id?: string;
  zones?: Numbered<PanelZone>;
};
/** Outputs and keypad users stand with their names. A zone's number belongs to it in the whole panel. */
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

/** Some channels, discs and ports are stored with 1 or 0. */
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

/** Of a camera that speaks for itself only the area is certain. */
export type IPCDeviceConfig = {
  source?: 'ivideon';
  /** Who speaks for the camera: a bridge, or the camera server. */
  module?: string;
  area_id?: string;
  module_serial?: string;
  /** The camera's number at the video service. */
  ivideon_camera_no?: string;
  /** The device of the bridge, and where the camera is in its network. */
  bridge_id?: string;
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
  /** The ending of its file name. */
  type?: string;
  size?: number;
  premise?: Premise;
  user?: { name?: string };
  createdAt?: string;
};
