import { tessaron } from './client';
import { countedAsDevice } from './devices';
import type { Place } from './premises';
import { newest, query, under } from './query';
import type { Device } from './records';
import { call, confirmed, mapData, type QueryResult, type ResponseEnvelope } from './results';

export { _addDevice as _addDeviceWithCustomerDevice, _editDevice as _editDeviceIpc } from './devices';

const videoService = '/integration/ivideon';

/** The video service reports some refusals as successes. A real success contains the data that the next step needs. */
const holding =
  <Data>(find: (data: Data) => unknown, accept = (body?: ResponseEnvelope) => body?.success !== false) =>
  (body?: ResponseEnvelope) =>
    accept(body) && Boolean(body?.data && find(body.data as Data));

export type CameraServiceRegistration = {
  name: string;
  /** The MAC address in lower case, with its colons. */
  device_id: string;
  device_id_type: string;
  premise_id: string;
  model: string;
  vendor: string;
  type: string;
  serial_number: string;
  area_id: string;
};

type Registered = { device_id: string };

/** Registers a camera or a bridge and creates its device. Idempotent: sent again, it gives the same device. */
export const _addDevice = (body: CameraServiceRegistration) =>
  countedAsDevice(
    call<Registered>(() => tessaron.post(`${videoService}/servers`, body), {
      label: '_createDevice',
      accept: holding<Registered>((data) => data.device_id),
    }),
  );

export const _getDeviceStatus = (id: string) =>
  call(() => tessaron.get(`${videoService}/attachment_tokens/${id}`), { label: '_getDeviceStatus' });

export type WifiQrCodeRequest = { wifi: string; password: string };
/** A PNG in Base64. The QR code contains the Wi-Fi password. */
type QrCode = { qr_code: string };

export const _getQrCode = ({ payload, deviceId }: { payload: WifiQrCodeRequest; deviceId: string }) =>
  call<QrCode>(() => tessaron.post(`${videoService}/get_qr_code/${deviceId}`, payload), {
    label: '_getQrCode',
    accept: holding<QrCode>((data) => data.qr_code),
  });

export const _getBridgesCommunicationDevices = ({ customerId, premiseId }: Place) =>
  query<QueryResult<Device>>('QORDA', 'DEVICE', {
    ...under(customerId, premiseId),
    ...newest,
    where: { type: { equals: 'KORVANE_BRIDGE' } },
  });

/** A camera that a bridge has found in its network. The bridge may not know the camera's address. */
export type DiscoveredCamera = { name: string; host?: string; port?: number; use_https?: boolean };

/** The reply to a request that the video service passes on to a bridge. */
type BridgeReply<Result> = { status?: { result?: { result?: Result } } };

/** A bridge searches its network before it answers, which takes longer than other requests. */
const bridgeTimeout = 60_000;

export const _getCameras = ({ bridgeId }: { bridgeId: string }) =>
  mapData(
    call<BridgeReply<DiscoveredCamera[]>>(
      () => tessaron.post(`${videoService}/discover_devices/${bridgeId}`, undefined, bridgeTimeout),
      { accept: confirmed },
    ),
    (data) => data.status?.result?.result ?? [],
  );

export type BridgeCameraRequest = DiscoveredCamera & { user: string; password: string };
type Address = Pick<DiscoveredCamera, 'host' | 'port'>;
type Attached = Address & { channels?: { cam_id?: number }[] };
type Added = { bridge?: { server_id?: string; devices?: Attached[] }; new_cameras?: number[] };

/** A camera that was attached before isn't a new one: its address tells it from the bridge's other cameras. */
function cameraNumber(data: BridgeReply<Added>, { host, port }: Address) {
  const { bridge, new_cameras: added } = data.status?.result?.result ?? {};
  const isSame = (each: Attached) =>
    host && each.host === host && (!port || Number(each.port) === Number(port));
  const camera = added?.[0] ?? bridge?.devices?.find(isSame)?.channels?.[0]?.cam_id;
  return bridge?.server_id && camera !== undefined ? `${bridge.server_id}:${camera}` : undefined;
}

/** Has the bridge connect a camera. Gives the camera's number at the video service. */
export function _addDeviceForBridge({ bridgeId, ...body }: BridgeCameraRequest & { bridgeId: string }) {
  const numberIn = (data: BridgeReply<Added>) => cameraNumber(data, body);
  return mapData(
    call<BridgeReply<Added>>(
      () => tessaron.post(`${videoService}/add_device/${bridgeId}`, body, bridgeTimeout),
      { accept: holding(numberIn, confirmed) },
    ),
    (data) => numberIn(data)!,
  );
}

/** A camera from the camera server on the customer's computer. `id` is the camera's number at the video service. */
export type CameraServiceCamera = { id: string; name: string };

export const _getCamerasForIPCServer = ({ userId }: { userId: string }) =>
  mapData(
    call<{ cameras?: CameraServiceCamera[] }>(
      () => tessaron.get(`${videoService}/cameras/no/planned?user_id=${userId}`),
      { accept: confirmed },
    ),
    (data) => data.cameras ?? [],
  );

/** Creates the customer's account at the video service. The customer's record then contains it. */
export const _postUserToIvideon = ({ customerId }: { customerId: string }) =>
  call(() => tessaron.post(`${videoService}/user`, { customer_id: customerId }), { accept: confirmed });
