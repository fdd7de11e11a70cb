import { between, newest, page, query } from './query';

/** An alarm signal of a device. */
export type Signal = {
  id: string;
  type: string;
  category?: string;
  description?: string;
  isRestore?: boolean;
  createdAt: string;
  device?: { id: string; name?: string; type?: string; vendor?: string; model?: string };
  premise?: { id: string; name?: string };
  customer?: { id: string; name?: string };
  [field: string]: unknown;
};

/** Signals come as the bare list, without a count. */
export type SignalList = { result: Signal[] };
export type Option = { value: string; label: string };
type Period = { page: number; startDate?: string; finishDate?: string };

export const signals = (number: number, where: Record<string, unknown>, rest?: { report: false }) =>
  query<SignalList>('SIGNAL', 'SIGNAL', { ...rest, ...page(number), ...newest, where });

export type PremiseSignalsQuery = Period & {
  premiseId: string;
  signalTypes: Option[];
  deviceTypes: Option[];
};

export function _getPremiseSignals(wanted: PremiseSignalsQuery) {
  const AND = [
    ...anyOf(wanted.deviceTypes, (type) => ({ device: { is: { type } } })),
    ...anyOf(wanted.signalTypes, (type) => ({ type })),
  ];
  const where = {
    premise: { is: { id: wanted.premiseId } },
    category: 'HARDWARE',
    ...between(wanted.startDate, wanted.finishDate),
    ...(AND.length > 0 && { AND }),
  };
  return signals(wanted.page, where, { report: false });
}

/** One clause that holds for any of the chosen options, or no clause when nothing is chosen. */
export function anyOf(options: Option[], clause: (value: string) => object) {
  return options.length === 0 ? [] : [{ OR: options.map(({ value }) => clause(value)) }];
}

export const _getDeviceSignals = ({ deviceId, page: number }: { deviceId: string; page: number }) =>
  signals(number, { device: { is: { id: deviceId } } });

export type DeviceSignalFilter = Period & { deviceId: string; signalType?: string };

export const _getDeviceHardwareSignals = ({ deviceId, signalType, ...period }: DeviceSignalFilter) =>
  signals(period.page, {
    AND: [{ device: { is: { id: deviceId } } }, ...(signalType ? [{ type: signalType }] : [])],
    ...between(period.startDate, period.finishDate),
  });
