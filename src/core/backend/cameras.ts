import { tessaron } from './client';
import { newest, query, under } from './query';
import type { Device } from './records';
import { call, confirmed, type QueryResult, type ResponseEnvelope, type ServiceResult } from './results';

export { _addDevice as _addDeviceWithCustomerDevice, _editDevice as _editDeviceIpc } from './devices';

const videoService = '/integration/ivideon';

/** The service answers some refusals as successes, so a success is a reply with what the next step needs. */
const holding =
  <Data>(find: (data: Data) => unknown, accept = (body?: ResponseEnvelope) => body?.success !== false) =>
  (body?: ResponseEnvelope) =>
    accept(body) && Boolean(body?.data && find(body.data as Data));

/** Gives of a success only what was asked for. */
async function within<Data, Part>(
  answer: Promise<ServiceResult<Data>>,
  find: (data: Data) => Part,
): Promise<ServiceResult<Part>> {
  const result = await answer;
  return result.status === 'failed' ? result : { status: 'succeed', data: find(result.data) };
}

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

/** Makes a camera or a bridge known and creates its device, the same one however often it is sent. */
export const _addDevice = (body: CameraServiceRegistration) =>
  call<Registered>(() => tessaron.post(`${videoService}/servers`, body), {
    label: '_createDevice',
    accept: holding<Registered>((data) => data.device_id),
  });

export const _getDeviceStatus = (id: string) =>
  call(() => tessaron.get(`${videoService}/attachment_tokens/${id}`), { label: '_getDeviceStatus' });

export type WifiQrCodeRequest = { wifi: string; password: string };
/** A PNG in Base64, which holds the network's password. */
type QrCode = { qr_code: string };

export const _getQrCode = ({ payload, deviceId }: { payload: WifiQrCodeRequest; deviceId: string }) =>
  call<QrCode>(() => tessaron.ask(`${videoService}/get_qr_code/${deviceId}`, payload), {
    label: '_getQrCode',
    accept: holding<QrCode>((data) => data.qr_code),
  });

export const _getBridgesCommunicationDevices = ({
  customerId,
  premiseId,
}: {
  customerId: string;
  premiseId: string;
}) =>
  query<QueryResult<Device>>('QORDA', 'DEVICE', {
    ...under(customerId, premiseId),
    ...newest,
    where: { type: { equals: 'KORVANE_BRIDGE' } },
  });

/** A camera that a bridge sees in its network. It may not have found out where the camera answers. */
export type DiscoveredCamera = { name: string; host?: string; port?: number; use_https?: boolean };

/** What the bridge did itself stands inside its answer. */
type Done<Result> = { status?: { result?: { result?: Result } } };

/** A bridge looks around for a while. */
const searchTime = 60_000;

export const _getCameras = ({ bridgeId }: { bridgeId: string }) =>
  within(
    call<Done<DiscoveredCamera[]>>(
      () => tessaron.ask(`${videoService}/discover_devices/${bridgeId}`, undefined, searchTime),
      { accept: confirmed },
    ),
    (data) => data.status?.result?.result ?? [],
  );

export type BridgeCameraRequest = DiscoveredCamera & { user: string; password: string };
type Added = { bridge?: { server_id?: string }; new_cameras?: number[] };

const cameraNumber = (data: Done<Added>) => {
  const { bridge, new_cameras: [camera] = [] } = data.status?.result?.result ?? {};
  return bridge?.server_id && camera !== undefined ? `${bridge.server_id}:${camera}` : undefined;
};

/** Lets the bridge attach a camera, and gives the number under which the video service knows it. */
export const _addDeviceForBridge = ({ bridgeId, ...body }: BridgeCameraRequest & { bridgeId: string }) =>
  within(
    call<Done<Added>>(() => tessaron.post(`${videoService}/add_device/${bridgeId}`, body, searchTime), {
      accept: holding(cameraNumber, confirmed),
    }),
    (data) => cameraNumber(data)!,
  );

/** A camera that the customer's own computer has made known; `id` is its number at the video service. */
export type CameraServiceCamera = { id: string; name: string };

export const _getCamerasForIPCServer = ({ userId }: { userId: string }) =>
  within(
    call<{ cameras?: CameraServiceCamera[] }>(
      () => tessaron.get(`${videoService}/cameras/no/planned?user_id=${userId}`),
      { accept: confirmed },
    ),
    (data) => data.cameras ?? [],
  );

/** Opens the customer's account at the video service. It then stands in the customer's record. */
export const _postUserToIvideon = ({ customerId }: { customerId: string }) =>
  call(() => tessaron.post(`${videoService}/user`, { customer_id: customerId }), { accept: confirmed });
