import type { PanelChange } from '@/core/devices/panelChanges';
import { observable } from '@/core/observable';
import { tessaron } from './client';
import { countedBy } from './counted';
import { connect, newest, query, under, type Connection } from './query';
import type { Device } from './records';
import { call, confirmed, create, recordOf, remove, type QueryResult, type RecordResult } from './results';

type Devices = QueryResult<Device>;

export const _getPremiseDevices = (premiseId: string, customerId: string) =>
  query<Devices>('QORDA', 'DEVICE', {
    ...under(customerId, premiseId),
    include: { premise: { include: { customer: true } } },
  });

/** A reply without the device counts as a failure, because the callers show the device or write it back. */
export const _getDeviceDetails = ({ deviceId }: { deviceId: string }) =>
  call<RecordResult<Device>>(() => tessaron.get(`/devices/${deviceId}`), {
    accept: (body) => !!(body?.data as Partial<RecordResult<Device>> | undefined)?.result?.[0],
  });

/** Increases with every device that is added, edited or deleted, and with every package that is bought. */
export const deviceChanges = observable(0);
export const countedAsDevice = countedBy(deviceChanges);

export const _deleteDevice = (deviceId: string) => countedAsDevice(remove(`/devices/${deviceId}`));

/** The fields of a device that is created or edited. `config` comes from the wizard of the device family. */
export type DeviceBody = Required<Pick<Device, 'name' | 'vendor' | 'model' | 'type' | 'serial'>> & {
  config: object;
  premise: Connection;
};
export type CreateDeviceBody = DeviceBody & { status?: 'ACTIVE'; devicePackageId: string };

const withPackage = '/devices/with-customer-device';

/** Creates a device together with the package that its customer pays for it. */
export const _addDevice = (body: CreateDeviceBody) =>
  countedAsDevice(call(() => tessaron.post(withPackage, body), { creates: true, label: '_createDevice' }));

/** The same for panels and trackers, which only count as created if the reply confirms it. */
export const _addConfirmedDevice = (body: CreateDeviceBody) =>
  countedAsDevice(
    call(() => tessaron.post(withPackage, body), {
      creates: true,
      label: '_createDevice',
      accept: confirmed,
    }),
  );

/** Only cameras send their package, which stays the same. */
export type EditDeviceBody = DeviceBody & { devicePackageId?: string };

export const _editDevice = ({ payload, deviceId }: { payload: EditDeviceBody; deviceId: string }) =>
  countedAsDevice(call(() => tessaron.patch(`/devices/${deviceId}`, payload), { label: '_createDevice' }));

export const _setDeviceWithCustomPayload = (body: Partial<DeviceBody>, deviceId: string) =>
  countedAsDevice(call(() => tessaron.patch(`/devices/${deviceId}`, body), { accept: confirmed }));

/**
 * Applies a change to the panel's current configuration, to keep what other users have changed since it was opened.
 * If the change no longer fits, nothing is written, and the result contains the current panel.
 */
export async function _changePanel(deviceId: string, change: PanelChange) {
  const read = await _getDeviceDetails({ deviceId });
  if (read.status === 'failed') return read;
  const device = recordOf(read)!;
  const outcome = change(device.config ?? {});
  if (!('config' in outcome)) return { status: 'invalid', device, ...outcome } as const;
  return _setDeviceWithCustomPayload({ config: outcome.config }, deviceId);
}

export const _getCustomerGateways = ({ customerId }: { customerId: string }) =>
  query<Devices>('QORDA', 'DEVICE', {
    ...under(customerId, 'every premise'),
    ...newest,
    skip: 0,
    where: { type: 'GATEWAY' },
  });

export const _getCustomerIPC = ({ customerId, premiseId }: { customerId: string; premiseId: string }) =>
  query<Devices>('QORDA', 'DEVICE', {
    ...under(customerId, premiseId),
    ...newest,
    skip: 0,
    take: 10,
    where: { type: { equals: 'IPC' } },
  });

// The application doesn't use the functions below yet.

type DeviceForm = {
  name: string;
  vendor: string;
  status: string;
  type: string;
  model: string;
  serial: string;
  communicationModule: string;
  communicationModuleSerialNo: string;
  subscriber: string;
  lastStatus: string;
  lastSignalDate: string;
  premiseId: string;
};

export function _setDevice(form: DeviceForm) {
  const { communicationModule, communicationModuleSerialNo, subscriber, premiseId, ...device } = form;
  const config = { module: communicationModule, module_serial: communicationModuleSerialNo, subscriber };
  return create('/devices', { ...device, config, premise: connect(premiseId) });
}

export const _createQuilloDevice = (body: object) => create('/devices', body);
