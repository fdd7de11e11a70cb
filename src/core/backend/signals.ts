import { tessaron } from './client';
import { between, newest, page, query } from './query';
import { call, type RecordResult } from './results';

/** An alarm signal of a device. Most fields depend on the device's type. */
export type Signal = {
  id: string;
  type: string;
  category?: string;
  title?: string;
  description?: string;
  isRestore?: boolean;
  trigger?: string;
  /** The device's own time; some devices have none. */
  signalDate?: string | null;
  createdAt: string;
  updatedAt?: string;
  data?: {
    rawEvent?: string;
    partition_name?: string;
    zone_name?: string;
    area_name?: string;
    user?: string;
    channel?: string | number;
    port?: string | number;
    loop?: string | number;
    dedector?: string | number;
    /** By the number of the disk, counted from 1. */
    disks?: Record<string, { status?: string }>;
  } | null;
  config?: { subscriber?: string } | null;
  disk_error?: boolean;
  hddMax?: string | number;
  device?: {
    id: string;
    name?: string;
    type?: string;
    vendor?: string;
    model?: string;
    serial?: string;
    module?: string;
    module_serial?: string;
  } | null;
  premise?: {
    id: string;
    name?: string;
    type?: string;
    address?: { city?: string; district?: string } | null;
  } | null;
  customer?: {
    id: string;
    name?: string;
    title?: string;
    owner?: { email?: string; phonenumber?: string } | null;
  } | null;
  [field: string]: unknown;
};

/** Signals come as the bare list, without a count. */
export type SignalList = { result: Signal[] };
type Period = { page: number; startDate?: string; finishDate?: string };

export const signals = (number: number, where: Record<string, unknown>, rest?: { report: false }) =>
  query<SignalList>('SIGNAL', 'SIGNAL', { ...rest, ...page(number), ...newest, where });

type Chosen = { value: string }[];
type Types = { signalTypes: Chosen; deviceTypes: Chosen };

/** Matches signals that have one of the chosen device types and one of the chosen signal types. */
function ofTypes({ deviceTypes, signalTypes }: Types) {
  const AND = [
    ...anyOf(deviceTypes, (type) => ({ device: { is: { type } } })),
    ...anyOf(signalTypes, (type) => ({ type })),
  ];
  return AND.length > 0 ? { AND } : {};
}

export type SignalQueryFilter = Period &
  Types & { integratorId?: string; searchText?: string; customerId?: string; premiseId?: string };

/** The hardware signals of a company's devices. */
export const _getSignals = ({
  integratorId,
  searchText,
  customerId,
  premiseId,
  ...wanted
}: SignalQueryFilter) =>
  signals(wanted.page, {
    integrator: { is: { id: integratorId } },
    category: 'HARDWARE',
    ...(searchText && { description: { contains: searchText, mode: 'insensitive' } }),
    ...(customerId && { customer: { is: { id: customerId } } }),
    ...(premiseId && { premise: { is: { id: premiseId } } }),
    ...ofTypes(wanted),
    ...between(wanted.startDate, wanted.finishDate),
  });

export const _getSignalDetail = (id: string) =>
  call<RecordResult<Signal>>(() => tessaron.get(`/signals/${id}`));

export type PremiseSignalsQuery = Period & Types & { premiseId: string };

export const _getPremiseSignals = (wanted: PremiseSignalsQuery) =>
  signals(
    wanted.page,
    {
      premise: { is: { id: wanted.premiseId } },
      category: 'HARDWARE',
      ...between(wanted.startDate, wanted.finishDate),
      ...ofTypes(wanted),
    },
    { report: false },
  );

/** One clause that holds for any of the chosen options, or no clause when nothing is chosen. */
function anyOf(options: Chosen, clause: (value: string) => object) {
  return options.length === 0 ? [] : [{ OR: options.map(({ value }) => clause(value)) }];
}

export type DeviceSignalFilter = Period & { deviceId: string; signalType?: string };

export const _getDeviceHardwareSignals = ({ deviceId, signalType, ...period }: DeviceSignalFilter) =>
  signals(period.page, {
    AND: [{ device: { is: { id: deviceId } } }, ...(signalType ? [{ type: signalType }] : [])],
    ...between(period.startDate, period.finishDate),
  });

// The application doesn't use the function below yet.

export const _getDeviceSignals = ({ deviceId, page: number }: { deviceId: string; page: number }) =>
  signals(number, { device: { is: { id: deviceId } } });
