/*
 * Stores what a customer buys as a record that links the customer to the offer, and looks up their
 * latest base package with a query.
 */
import type { Database, Row } from './database';
import { runQuery } from './query';

type Held = 'subscriptionPackage' | 'addonPackage' | 'digitalProductPackage' | 'devicePackage';

/**
 * For `addonPackage` the record goes into `CUSTOMERADDONPACKAGE`, and its `addonPackageId` holds
 * the offer's id, which is the key that the model's link reads. `rest` comes last, so it can
 * replace the defaults.
 */
export function sell(db: Database, customer: Row, name: Held, offer: Row, rest: object = {}) {
  return db.insert(`CUSTOMER${name.toUpperCase() as Uppercase<Held>}`, {
    customerId: customer.id,
    customerName: customer.name,
    [`${name}Id`]: offer.id,
    paymentType: 'MONTHLY',
    status: 'ACTIVE',
    cancelled: false,
    ...rest,
  });
}

/** The customer's newest base package, which limits their premises, devices and services. */
export function basePackage(db: Database, company: string, customerId: string): Row | undefined {
  const { data } = runQuery(db, company, {
    model: 'CUSTOMERSUBSCRIPTIONPACKAGE',
    where: { customerId },
    include: { subscriptionPackage: true },
    orderBy: [{ createdAt: 'desc' }],
    take: 1,
  });
  return data[0]?.subscriptionPackage;
}
