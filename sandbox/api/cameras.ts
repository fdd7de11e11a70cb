/*
 * Answers the application's camera requests in the sandbox: video accounts, registration of
 * cameras and bridges, realtime tokens, QR codes and the search for cameras. What a request
 * changes is kept in the rows of the customer or the device, so later requests build on it. Adding
 * a camera, for example, extends a list on the bridge's own row, and the list of unplanned cameras
 * leaves out the numbers found in the devices' settings.
 */
import { toBuffer } from 'qrcode';
import type { Database, Row } from '../data/database';
import { badRequest, Refusal } from '../data/refusal';
import { write } from '../data/write';
import { foundCameras, serverCameras, serverIdOf, videoAccount } from '../seeds/cameras';
import type { Routes } from './route';

/**
 * Accepts lower-case digits only: 0a:1b:2c:3d:4e:5f passes, 0A:1B:2C:3D:4E:5F doesn't.
 * Registration compares addresses as plain text, so one spelling keeps a device from being stored
 * twice.
 */
const isMac = (text: string) => /^[\da-f]{2}(:[\da-f]{2}){5}$/.test(text);

const devices = (db: Database) => [...db.table('DEVICE').values()];

export const cameraRoutes: Routes = {
  'POST /integration/ivideon/user': ({ db, company, body }) => {
    const customer = db.find('CUSTOMER', body.customer_id, company);
    customer.config = { ...customer.config, ivideon_account: videoAccount(customer) };
    return {};
  },

  // Registering a camera or a bridge also stores it as a device. A repeated request updates the same device.
  'POST /integration/ivideon/servers': ({ db, company, body }) => {
    const { device_id: mac, premise_id: premiseId, serial_number: serial, area_id, name, ...rest } = body;
    if (!isMac(mac)) throw badRequest(`${mac} is no MAC address`);
    // Searches the devices of all companies, not only the caller's. That is how an address
    // registered by another company leads to a refusal instead of a second device.
    const known = devices(db).find(({ config }) => config?.module_serial === mac);
    if (known && !db.isVisible('DEVICE', known, company))
      throw new Refusal(409, 'The device is registered elsewhere', 'Cihaz başka bir yerde kayıtlı');
    const { vendor, model, type } = rest;
    // Starts from the settings of a known device, so that registering it again keeps the others,
    // such as its camera number.
    const config = { ...known?.config, area_id, module_serial: mac };
    const premise = { connect: { id: premiseId } };
    const fields = { name, vendor, model, type, serial, status: 'ACTIVE', accessories: [], config, premise };
    return { device_id: write(db, company, 'DEVICE', known, fields).id };
  },

  'GET /ably/token:channel': ({ backend, user, params }) => {
    // The channel is checked only for its form; the token is opened for the user, not for this
    // channel.
    if (!/^[\da-f]{12}$/.test(params.channel))
      throw badRequest(`${params.channel} is no MAC address without colons`);
    return { result: { token: backend.realtime.openToken(user.id) } };
  },

  'POST /integration/ivideon/get_qr_code/:channel': async ({ params, body }) => {
    const code = await toBuffer(JSON.stringify({ ...body, device: params.channel }), { width: 600 });
    return { qr_code: code.toString('base64') };
  },

  'POST /integration/ivideon/discover_devices/:id': ({ db, company, params }) => {
    const bridge = db.find('DEVICE', params.id, company);
    bridge.searches = (bridge.searches ?? 0) + 1;
    return { status: { success: true, result: { status: 'done', result: foundCameras(bridge) } } };
  },

  'POST /integration/ivideon/add_device/:id': ({ db, company, params, body }) => {
    const bridge = db.find('DEVICE', params.id, company);
    if (body.password === 'wrong')
      throw new Refusal(400, 'The camera refused the login', 'Kamera girişi reddetti');
    // The position in this list gives the camera's number, and the empty first entry takes number
    // 1. The first added camera is therefore 2, and new_cameras is [2]. Repeating the same host
    // and port adds nothing and returns an empty new_cameras.
    const attached: Row[] = (bridge.attached ??= [{}]);
    const isNew = attached.every(({ host, port }) => host !== body.host || port !== body.port);
    if (isNew) attached.push(body);
    const devices = attached.map(({ host, port }, index) => ({
      host,
      port,
      channels: [{ cam_id: index + 1 }],
    }));
    const result = {
      bridge: { server_id: serverIdOf(bridge), devices },
      new_cameras: isNew ? [attached.length] : [],
    };
    return { status: { success: true, result: { status: 'done', result } } };
  },

  'GET /integration/ivideon/cameras/no/planned': ({ db, query }) => {
    const taken = devices(db).map(({ config }) => config?.ivideon_camera_no);
    // The comparison is strict, so the number in a device's settings must have the same type as
    // the camera's id.
    return { cameras: serverCameras(query.user_id).filter(({ id }) => !taken.includes(id)) };
  },
};
