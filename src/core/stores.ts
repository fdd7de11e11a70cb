import type { Customer, Device } from './backend/records';
import { observable, type Observable, useObservable } from './observable';

/** Holds its own copy of the record that the detail screens show; every change redraws them. */
function recordStore<Shown extends object>(nothing: Shown) {
  const shown = observable<Shown>(structuredClone(nothing));
  return {
    shown,
    update: (next: Shown) => shown.set(structuredClone(next)),
    remove: () => shown.set(structuredClone(nothing)),
  };
}

const customer = recordStore<Partial<Customer>>({ addresses: [], owner: {} });
const device = recordStore<Device>({
  accessories: [],
  config: {},
  createdAt: '',
  id: '',
  lastSignalDate: '',
  model: '',
  name: '',
  serial: '',
  status: '',
  type: '',
  vendor: '',
});

export const CustomerStore = { updateCustomer: customer.update, removeCustomer: customer.remove };
export const DeviceStore = { updateDevice: device.update, removeDevice: device.remove };

export const useCustomer = () => useObservable(customer.shown);
export const useDevice = () => useObservable(device.shown);

export type DocumentDraft = {
  /** The file as Base64 text. */
  content?: string;
  name: string;
  description?: string;
  /** The upload, while it is running. */
  sending?: Promise<unknown>;
};

/**
 * By premise id, the document that was sent and isn't confirmed yet. A photo exists nowhere else, so it is kept in
 * memory until the session ends.
 */
export const unconfirmedDocuments = new Map<string, Observable<DocumentDraft>>();
