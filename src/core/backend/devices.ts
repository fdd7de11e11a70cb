import { tessaron } from './client';
import { connect, newest, query, under } from './query';
import type { Device } from './records';
import { call, create, type QueryResult, type RecordResult } from './results';

type Devices = QueryResult<Device>;

export const _getPremiseDevices = (premiseId: string, customerId: string) =>
  query<Devices>('QORDA', 'DEVICE', {
    ...under(customerId, premiseId),
    include: { premise: { include: { customer: true } } },
  });

export const _getDeviceDetails = ({ deviceId }: { deviceId: string }) =>
  call<RecordResult<Device>>(() => tessaron.get(`/devices/${deviceId}`));

export const _deleteDevice = (deviceId: string) => call(() => tessaron.delete(`/devices/${deviceId}`));

export type DeviceForm = {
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

/** Gives the bare reply and rejects when the backend refuses. */
export const _setDeviceWithCustomPayload = (body: object, deviceId: string) =>
  tessaron.patch(`/devices/${deviceId}`, body);

export const _createQuilloDevice = (body: object) => create('/devices', body);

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
