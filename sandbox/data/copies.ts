/*
 * Builds the reduced records that tickets and signals store in place of links. Each function takes
 * a row, picks some of its fields and, where needed, reads the owner, address or country from the
 * tables. The result is a new object, so the rows it came from keep their shape.
 */
import type { Database, Row } from './database';

/**
 * A field that the row lacks becomes `null`, so every name asked for appears in the JSON.
 */
const pick = (row: Row, ...fields: string[]) =>
  Object.fromEntries(fields.map((field) => [field, row[field] ?? null]));

const linked = (db: Database, model: 'ADDRESS' | 'COUNTRY' | 'USER', id: string): Row | undefined =>
  db.table(model).get(id);

/** A ticket keeps copies of its customer, premise and device as they were when it was created. */
export const ticketCopies = {
  customer(db: Database, customer: Row) {
    const phoneNumber = linked(db, 'USER', customer.ownerId)?.phoneNumber ?? null;
    return { ...pick(customer, 'id', 'name', 'ownerId', 'integratorId'), owner: { phoneNumber } };
  },
  premise(db: Database, premise: Row) {
    // If the premise has no stored address, `address` stays undefined and JSON leaves the member
    // out.
    const address = linked(db, 'ADDRESS', premise.addressId);
    return {
      ...pick(premise, 'id', 'name', 'type'),
      address: address && {
        ...pick(address, 'name', 'city', 'district'),
        lat: address.latitude,
        lng: address.longitude,
        country: { name: linked(db, 'COUNTRY', address.countryId)?.name },
      },
    };
  },
  device: ({ config, ...device }: Row) => ({
    ...pick(device as Row, 'id', 'name', 'type', 'vendor', 'model', 'serial'),
    config: { module: config?.module, module_serial: config?.module_serial },
  }),
};

/** Signals keep copies too, in which some fields have other names. */
export const signalCopies = {
  customer(db: Database, customer: Row) {
    const owner = linked(db, 'USER', customer.ownerId);
    return {
      ...pick(customer, 'id', 'name', 'title'),
      owner: owner && { name: owner.name, email: owner.email, phonenumber: owner.phoneNumber },
    };
  },
  premise(db: Database, premise: Row) {
    const address = linked(db, 'ADDRESS', premise.addressId);
    return { ...pick(premise, 'id', 'name', 'type'), address: address && pick(address, 'city', 'district') };
  },
  // `module` and `module_serial` appear twice here: inside the whole `config` and beside it.
  device: (device: Row) => ({
    ...pick(device, 'id', 'name', 'type', 'vendor', 'model', 'serial', 'config'),
    module: device.config?.module,
    module_serial: device.config?.module_serial,
  }),
};
