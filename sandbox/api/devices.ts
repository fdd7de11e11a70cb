import { hold } from '../data/packages';
import { write } from '../data/write';
import { recordRoutes } from './records';
import { single, type Routes } from './route';

export const deviceRoutes: Routes = {
  'POST /devices/with-customer-device': ({ db, company, body }) => {
    const offer = db.find('DEVICEPACKAGE', body.devicePackageId, company);
    const { customerId } = db.find('PREMISE', body.premise.connect.id, company);
    const device = write(db, company, 'DEVICE', undefined, { status: 'ACTIVE', accessories: [], ...body });
    const { id: deviceId, name: deviceName } = device;
    hold(db, db.find('CUSTOMER', customerId, company), 'devicePackage', offer, { deviceId, deviceName });
    return single(device);
  },

  // Not every client knows the whole configuration: what it doesn't name stays.
  'PATCH /devices/:id': (call) => {
    const { config } = call.db.find('DEVICE', call.params.id, call.company);
    const body = { ...call.body, config: { ...config, ...call.body.config } };
    return recordRoutes['PATCH /devices/:id']({ ...call, body });
  },
};
