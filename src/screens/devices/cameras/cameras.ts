import type { Installation } from '@/components/installation/installation';
import type { CameraServiceCamera, DiscoveredCamera } from '@/core/backend/cameras';
import type { EditDeviceBody } from '@/core/backend/devices';
import type { Area, Device, IPCDeviceConfig } from '@/core/backend/records';
import type { Models } from '@/core/devices/catalogue';
import { payloadsOf, type DeviceData, type PackageChoice } from '@/core/devices/payloads';

/** Cameras with the platform's own firmware. */
export const firmwareBrands: Models = {
  DAHUA: ['Dahua-xx001'],
  UNIVIEW: ['Uniview-xx001'],
  HALDEN: [],
};

/** Cameras that reach the platform through a bridge or the camera server. */
export const linkedBrands: Models = {
  DAHUA: ['DH-XX1'],
  HIKVISION: ['HIK-XX1'],
  UNIVIEW: ['UNV-XX1'],
  BULLWARK: ['BLW-XX1'],
  HALDEN: ['HN-XX1'],
};

/** What a linked camera reaches the platform through. */
export type CameraModule = 'BRIDGE' | 'SERVER';

/** The camera's address in its network, as far as its bridge has found it out. */
export const addressOf = ({ host, port }: DiscoveredCamera) => ({
  ...(host && { host }),
  ...(port && { port: String(port) }),
});

export type CameraDetails = { vendor: string; model: string; area?: Area };
export type CameraLogin = { userName: string; password: string };

/** What the steps of a linked camera gather. `cam_config`, its address and login, is needed only by a bridge. */
export type LinkedCameraData = Omit<DeviceData, 'deviceBrand' | 'deviceModel'> &
  PackageChoice & {
    customerId: string;
    cameraDetails: CameraDetails;
    /** The camera's number at the video service, after that of its bridge or server, such as "100-bridge:1". */
    ivideon_camera_no: string;
    bridgeId?: string;
    cam_config?: IPCDeviceConfig['cam_config'];
  };

/** The same for a camera at a bridge, which needs the camera's login. */
export type BridgeCameraData = LinkedCameraData & {
  bridgeId: string;
  camera: DiscoveredCamera;
  login: CameraLogin;
  installation: Installation;
};

/** The same for a camera at the camera server, where the customer has an account. */
export type ServerCameraData = LinkedCameraData & { userId: string; camera: CameraServiceCamera };

const { createPayload, updatePayload: bodyOf } = payloadsOf(
  ({ config }: DeviceData & { config: IPCDeviceConfig }) => config,
);

const withDeviceFields = ({ cameraDetails, ...data }: LinkedCameraData) => ({
  ...data,
  deviceBrand: cameraDetails.vendor,
  deviceModel: cameraDetails.model,
  areaId: cameraDetails.area?.id,
});

/** An edit changes only the area in the stored configuration. Unlike other devices, cameras also send their package. */
export const updatePayload = (
  data: DeviceData & { areaId: string | undefined },
  { config, devicePackageId }: Device,
): EditDeviceBody => ({
  ...bodyOf({ ...data, config: { ...config, area_id: data.areaId } }),
  devicePackageId,
});

export const linkedUpdatePayload = (data: LinkedCameraData, device: Device) =>
  updatePayload(withDeviceFields(data), device);

export function linkedCreatePayload(data: LinkedCameraData, module: CameraModule) {
  const { ivideon_camera_no, cam_config, bridgeId } = data;
  const [bridgeOrServerNo] = ivideon_camera_no.split(':');
  const common: IPCDeviceConfig = {
    source: 'ivideon',
    module,
    area_id: data.cameraDetails.area?.id,
    module_serial: ivideon_camera_no,
    ivideon_camera_no,
  };
  const config: IPCDeviceConfig =
    module === 'BRIDGE'
      ? { ...common, cam_config, bridge_id: bridgeId, ivideon_bridge_no: bridgeOrServerNo }
      : { ...common, ivideon_server_no: bridgeOrServerNo };
  return createPayload({ ...withDeviceFields(data), config });
}
