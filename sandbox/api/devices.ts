/*
 * Serves the panel endpoints: selling a device together with its package, patching its
 * configuration, handing out and checking subscriber numbers at a communicator, and validating
 * gateway requests. Most lookups go through `db.find` with the caller's company, but the two
 * communicator routes scan the DEVICE table through `subscriberOf`, whatever the company. The
 * gateway routes validate their input and answer `nothing`; they store no change.
 */
import { randomInt } from 'node:crypto';

import { deviceCatalog } from '../../src/core/devices/catalogue';
import type { Database } from '../data/database';
import { sell } from '../data/packages';
import { badRequest, Refusal } from '../data/refusal';
import { write } from '../data/write';
import { recordRoutes } from './records';
import { nothing, single, type Routes, type UserCall } from './route';

/** The panel that has this number at the communicator, in any company. */
const subscriberOf = (db: Database, communicatorId: string, subscriber: string) =>
  [...db.table('DEVICE').values()].find(
    ({ config }) => config?.commId === communicatorId && config.subscriber === subscriber,
  );

function checkGateway({ db, company, params }: UserCall) {
  const { type } = db.find('DEVICE', params.id, company);
  if (type !== 'GATEWAY') throw badRequest('not a gateway');
}

export const deviceRoutes: Routes = {
  'POST /devices/with-customer-device': ({ db, company, body }) => {
    // Offer and premise are looked up before the device is written, so a bad id for either ends
    // the call with no device stored.
    const offer = db.find('DEVICEPACKAGE', body.devicePackageId, company);
    const { customerId } = db.find('PREMISE', body.premise.connect.id, company);
    // The spread comes last, so a `status` or `accessories` in the request replaces these
    // defaults.
    const device = write(db, company, 'DEVICE', undefined, { status: 'ACTIVE', accessories: [], ...body });
    const { id: deviceId, name: deviceName } = device;
    sell(db, db.find('CUSTOMER', customerId, company), 'devicePackage', offer, { deviceId, deviceName });
    return single(device);
  },

  // Not every client knows the whole configuration, so members that the request doesn't name are kept.
  'PATCH /devices/:id': (call) => {
    const { config } = call.db.find('DEVICE', call.params.id, call.company);
    // The merge is one level deep: with `hddMax` and `channels` stored, a request that names just
    // `channels` keeps `hddMax` but passes on its own `channels` as a whole.
    const body = { ...call.body, config: { ...config, ...call.body.config } };
    return recordRoutes['PATCH /devices/:id']({ ...call, body });
  },

  'GET /communicator/:id/generate_subscriber': ({ db, params }) => {
    let subscriber_no;
    // The upper bound of `randomInt` is exclusive, so the numbers run from 100000 to 999999 and
    // have six digits. Nothing reserves the number: it counts as taken once a device is stored
    // with it.
    do subscriber_no = String(randomInt(100_000, 1_000_000));
    while (subscriberOf(db, params.id, subscriber_no));
    return { result: { subscriber_no } };
  },

  'GET /communicator/:id/subscriber/:number': ({ db, params }) => {
    const panel = subscriberOf(db, params.id, params.number);
    // A free number is answered with HTTP status 200, so a client tells it from a taken one by the
    // error code.
    if (!panel) throw new Refusal(200, 'Record not found', 'Kayıt bulunamadı', 'GET_FILTERED_NOT_FOUND');
    return single({ subscriber_no: params.number, type: panel.type });
  },

  'POST /integration/nexlane/add_device/:id': (call) => {
    const { device_type, installer_code, brand, model, panel_number } = call.body;
    checkGateway(call);
    if (device_type === 'FIRE') {
      // The optional chaining makes an unknown brand fail in the same way as an unknown model.
      if (!deviceCatalog.FIRE[brand as 'GLOBAL']?.includes(model)) throw badRequest('unknown model');
      if (typeof panel_number !== 'string') throw badRequest('panel_number is no text');
    } else if (typeof installer_code !== 'number') throw badRequest('installer_code is no number');
    return nothing;
  },

  'POST /integration/nexlane/remove_device/:id': (call) => {
    checkGateway(call);
    if (!call.body.device_type || !call.body.brand) throw badRequest('device_type or brand is missing');
    return nothing;
  },
};
