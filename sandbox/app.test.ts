/** @jest-environment node */
import { once } from 'node:events';
import { request, type IncomingMessage } from 'node:http';
import { text } from 'node:stream/consumers';

import { createApp } from './app';
import { accounts, password } from './seeds/accounts';

let app: ReturnType<typeof createApp>;
let url: string;
// Each test starts an app of its own. Port 0 lets the system pick a free port, so `url` is known
// only after `listen` has resolved.
beforeEach(async () => {
  app = createApp();
  url = await app.listen({ port: 0, host: '127.0.0.1' });
});
afterEach(() => app.close());

const main = accounts[0];
/**
 * The `!` holds as long as the seeds have an account at a second company.
 */
const neighbour = accounts.find(({ company }) => company !== main.company)!;

// The Jest preset replaces `fetch` with the phone's, which sends nothing here.
async function send(line: string, body?: object, token = '', rest: object = {}) {
  // `line` is a method and a path with one space between them, as in the keys of the routes, so a
  // path must not contain a raw space.
  const [method, path] = line.split(' ');
  const headers = { 'content-type': 'application/json', authorization: `Bearer ${token}`, ...rest };
  // Without a body `end` gets `undefined` and sends none, though the content type is still in the
  // headers. Entries of `rest` come last and can replace the defaults.
  const sent = request(url + path, { method, headers }).end(body && JSON.stringify(body));
  // `once` rejects when the request emits `error`, so a connection that closes without a reply
  // fails the returned promise.
  const [reply] = (await once(sent, 'response')) as [IncomingMessage];
  const content = await text(reply);
  // A file download is plain text, so the content is parsed only when the reply says that it is
  // JSON.
  const isJson = reply.headers['content-type']?.startsWith('application/json');
  return { status: reply.statusCode, body: isJson ? JSON.parse(content) : content };
}

/**
 * The accounts share one password, so the address alone decides which company the token is for.
 */
async function signIn(email = main.email) {
  return (await send('POST /v1/users/login', { email, password })).body.data.token as string;
}

/**
 * The base query of several tests, which spread it and replace the model or add a page.
 */
const customers = {
  microservice: 'QORDA',
  type: 'DATA',
  model: 'CUSTOMER',
  orderBy: [{ createdAt: 'desc' }],
};
/**
 * Shows whether a token is accepted: 200 while its session is live, 401 otherwise.
 */
const statusWith = async (token: string) => (await send('POST /v1/queries', customers, token)).status;

test('refuses a wrong password and an unknown e-mail address with the texts that the login expects', async () => {
  // The two requests differ in one field each, so each status has one cause: 401 for the password,
  // 404 for the address.
  const texts = [
    await send('POST /v1/users/login', { email: main.email, password: 'guess' }),
    await send('POST /v1/users/login', { email: 'nobody@cinarli.example', password }),
  ].map(({ status, body }) => [status, body.message.en]);
  expect(texts).toEqual([
    [401, expect.stringContaining('credentials_not')],
    [404, 'Record not found'],
  ]);
});

test('exchanges an expired token for a new one, once', async () => {
  const token = await signIn();
  // The session has to stay stored when it expires: queries refuse it, but the refresh route still
  // needs to find it.
  await send('POST /sandbox/expire');
  expect(await statusWith(token)).toBe(401);
  const renewed = await send('GET /v1/users/refresh-token', undefined, token);
  expect(await statusWith(renewed.body.data.token)).toBe(200);
  // The first exchange removed the old session, so the same token now fails.
  expect((await send('GET /v1/users/refresh-token', undefined, token)).status).toBe(401);
});

test('ends the session of a user who was deleted', async () => {
  const token = await signIn();
  const { body } = await send('GET /v1/users/me', undefined, token);
  // The user deletes their own account, which leaves a session that points to no user. Queries and
  // the refresh must both refuse it.
  await send(`DELETE /v1/users/${body.data.result[0].id}`, undefined, token);
  expect(await statusWith(token)).toBe(401);
  expect((await send('GET /v1/users/refresh-token', undefined, token)).status).toBe(401);
});

test('gives a scripted reply as often as asked, and records the requests', async () => {
  const token = await signIn();
  // The body is part of the match, so the page at `skip: 0` passes and the one at 20 is caught.
  // `times: 1` uses the script up, which gives 200, 503 and 200 for the three requests below.
  await send('POST /sandbox/replies', {
    request: { path: '/v1/quer*', body: { model: 'CUSTOMER', skip: 20 } },
    reply: { status: 503, body: {} },
    times: 1,
  });
  const page = (skip: number) => send('POST /v1/queries', { ...customers, skip, take: 20 }, token);
  // Each `await` finishes before the next request starts, so the order of the replies is fixed.
  const replies = [await page(0), await page(20), await page(20)];
  expect(replies.map(({ status }) => status)).toEqual([200, 503, 200]);
  expect(replies[1].body).toEqual({});

  // With `none` the server sends no reply at all, and `send` rejects. This script has no `times`,
  // so it is cleared explicitly afterwards.
  await send('POST /sandbox/replies', { request: { path: '*/me' }, reply: { none: true } });
  await expect(send('GET /v1/users/me', undefined, token)).rejects.toThrow();
  await send('DELETE /sandbox/replies');

  const { requests } = (await send('GET /sandbox/requests')).body.data;
  // The list has the request that got no reply and the one with the scripted 503, but none of the
  // calls to `/sandbox`.
  expect(requests.map(({ path, body }: any) => [path, body?.skip])).toEqual([
    ['/v1/users/login', undefined],
    ['/v1/queries', 0],
    ['/v1/queries', 20],
    ['/v1/queries', 20],
    ['/v1/users/me', undefined],
  ]);
});

test('shows and changes nothing of another company', async () => {
  const token = await signIn(neighbour.email);
  // `ours` is read with the main company's token and then used with the neighbour's.
  const [ours] = (await send('POST /v1/queries', customers, await signIn())).body.data.result[0].data;
  const theirs = (await send('POST /v1/queries', customers, token)).body.data.result[0].data;
  expect(theirs).not.toContainEqual(expect.objectContaining({ id: ours.id }));
  // The answer is 404, as for an id that doesn't exist.
  expect((await send(`DELETE /v1/customers/${ours.id}`, undefined, token)).status).toBe(404);
  // An id inside `connect` is checked as well: a new premise can't be attached to another
  // company's customer.
  const moved = { name: 'Ev', customer: { connect: { id: ours.id } } };
  expect((await send('POST /v1/premises', moved, token)).status).toBe(404);
});

test('a new customer can be edited at once', async () => {
  const token = await signIn();
  const [offer] = (await send('POST /v1/queries', { ...customers, model: 'SUBSCRIPTIONPACKAGE' }, token)).body
    .data.result[0].data;
  const owner = { email: 'yeni@posta.example', name: 'Yeni Müşteri', type: 'CUSTOMER' };
  const body = {
    name: owner.name,
    subscriptionPackageId: offer.id,
    owner,
    integrator: { connect: { id: 'seller' } },
  };
  const { id } = (await send('POST /v1/customers', body, token)).body.data.result[0];
  // The same body again must end in a conflict and not in a second customer.
  expect((await send('POST /v1/customers', body, token)).status).toBe(409);

  // The request named no address, so the one read here was made along with the customer. The
  // nested update below needs its id.
  const { addresses } = (await send(`GET /v1/customers/${id}`, undefined, token)).body.data.result[0];
  const data = { city: 'Bursa', country: { connect: { id: addresses[0].countryId } } };
  const change = {
    owner: { update: { language: 'EN' } },
    addresses: { update: [{ where: { id: addresses[0].id }, data }] },
  };
  await send(`PATCH /v1/customers/${id}`, change, token);
  // `type` was not in the change, so it must have kept the value from creation, while the language
  // and the city are new.
  expect((await send(`GET /v1/customers/${id}`, undefined, token)).body.data.result[0]).toMatchObject({
    owner: { ...owner, language: 'EN' },
    addresses: [{ type: 'BILLING', city: 'Bursa', country: { name: 'Türkiye' } }],
  });
});

test('a document is downloaded as it was uploaded, and lists leave out its content', async () => {
  const token = await signIn();
  const ask = async (model: string) =>
    (await send('POST /v1/queries', { ...customers, model }, token)).body.data.result[0].data;
  const [premise] = await ask('PREMISE');
  // Exactly 10 MiB, the largest file that has to fit. The text `%PDF-` is repeated to fill it, so
  // the content starts like a PDF; the request names no type, yet `pdf` is expected in the list.
  const content = Buffer.alloc(10 * 1024 * 1024, '%PDF-').toString('base64');
  const body = { name: 'Plan', content, premise: { connect: { id: premise.id } } };
  const { id } = (await send('POST /v1/files', body, token)).body.data.result[0];

  const [listed] = await ask('FILE');
  expect(listed).toMatchObject({ id, name: 'Plan', type: 'pdf', size: 10 * 1024 * 1024 });
  expect(listed).not.toHaveProperty('content');
  const download = `GET /v1/files/download/${id}`;
  const { body: came } = await send(download, undefined, token, { 'user-type': 'INTEGRATOR' });
  // Comparing inside `expect` keeps a failure short: it prints `false` and not two texts of about
  // 14 million characters.
  expect(came === content).toBe(true);
  // The same download without the `user-type` header is refused.
  expect((await send(download, undefined, token)).status).toBe(400);
  // 13,981,016 characters and 20,000 more make 14,001,016, just above the limit of 14,000,000.
  const larger = { ...body, content: content + content.slice(0, 20_000) };
  expect((await send('POST /v1/files', larger, token)).status).toBe(413);
});

test('a list of area names renames the stored areas in their order and adds the rest', async () => {
  const token = await signIn();
  const ask = async (model: string, where = {}) =>
    (await send('POST /v1/queries', { model, where }, token)).body.data.result[0].data;
  // Taking the premise from a stored area makes sure that it has at least one.
  const [{ premiseId }] = await ask('AREA');
  const stored = await ask('AREA', { premiseId });
  const save = async (names: string[]) => {
    const areas = names.map((name) => ({ name, premise: { connect: { id: premiseId } } }));
    await send('PATCH /v1/areas/multiple', { areas }, token);
    return ask('AREA', { premiseId });
  };
  const more = await save(['A', 'B', 'C']);
  expect(more.map(({ name }: any) => name)).toEqual(['A', 'B', 'C']);
  // The stored ids must come first and in the same order. `{}` matches any new area, and since the
  // lengths must agree, the premise has to start with two areas.
  expect(more).toMatchObject(stored.map(({ id }: any) => ({ id })).concat({}));
  // One name changes the first area only; the other two are neither renamed nor deleted.
  expect((await save(['D'])).map(({ name }: any) => name)).toEqual(['D', 'B', 'C']);
});

test('a ticket is planned by the company, approved by the customer and then resolved', async () => {
  const token = await signIn();
  const ask = async (model: string) =>
    (await send('POST /v1/queries', { model }, token)).body.data.result[0].data;
  const [device] = await ask('DEVICE');
  // A ticket is refused unless the device is at the premise and the premise is the customer's, so
  // both are derived from the device.
  const premise = (await ask('PREMISE')).find(({ id }: any) => id === device.premiseId);
  const [employee] = await ask('USER');
  const body = {
    status: 'NEW',
    premise: { id: premise.id },
    customer: { id: premise.customerId },
    category: 'SERVICE',
    description: '',
    device: { id: device.id },
  };
  const { id } = (await send('POST /v1/tickets', body, token)).body.data.result[0];
  const plan = {
    startDate: '2027-05-01T08:00:00.000Z',
    endDate: '2027-05-01T08:00:00.000Z',
    assigneeId: employee.id,
  };

  // A ticket that is still NEW can't be resolved. The refusal must leave it usable, since the
  // steps below go on with the same ticket.
  expect((await send(`POST /v1/tickets/${id}/resolve`, { reason: 'early' }, token)).status).toBe(409);
  await send(`POST /v1/tickets/${id}/plan`, plan, token);
  // The customer's part, approval and message, goes through `/sandbox` without a token. Approval
  // has to come between planning and resolving.
  await send(`POST /sandbox/tickets/${id}/approve`);
  await send(`POST /sandbox/tickets/${id}/message`, { message: 'Bekliyorum' });
  await send(`POST /v1/tickets/${id}/resolve`, { reason: 'done' }, token);
  // The message was sent without a type, so `CUSTOMER` shows which side it was recorded for.
  expect((await send(`GET /v1/tickets/${id}`, undefined, token)).body.data.result[0]).toMatchObject({
    status: 'RESOLVED',
    assignee: { id: employee.id, name: employee.name },
    planned: { visit: { start: plan.startDate } },
    messages: [{ type: 'CUSTOMER', message: 'Bekliyorum' }],
    device: { id: device.id },
  });
});

test('a new device gets its package, and a change of its configuration keeps what it doesn’t name', async () => {
  const token = await signIn();
  const ask = async (model: string, where = {}) =>
    (await send('POST /v1/queries', { model, where }, token)).body.data.result[0].data;
  const [premise] = await ask('PREMISE');
  const [offer] = await ask('DEVICEPACKAGE', { type: 'NVR' });
  const made = await send(
    'POST /v1/devices/with-customer-device',
    {
      name: 'Kayıt',
      type: 'NVR',
      config: { hddMax: '1', channels: { 1: {}, 2: {} } },
      premise: { connect: { id: premise.id } },
      devicePackageId: offer.id,
    },
    token,
  );
  const { id } = made.body.data.result[0];
  // The reply has only the device, so the sale is checked by a query. `customerId` wasn't in the
  // request either: it comes from the premise.
  expect(await ask('CUSTOMERDEVICEPACKAGE', { deviceId: id })).toMatchObject([
    { devicePackageId: offer.id, customerId: premise.customerId },
  ]);

  // The change names only `channels`, so `hddMax` in the result shows that the stored
  // configuration was merged in.
  await send(`PATCH /v1/devices/${id}`, { config: { channels: { 1: {} } } }, token);
  expect((await send(`GET /v1/devices/${id}`, undefined, token)).body.data.result[0]).toMatchObject({
    config: { hddMax: '1', channels: { 1: {} } },
    premise: { customerId: premise.customerId },
  });
});

test('a communicator generates a free subscriber number, and knows which numbers are taken', async () => {
  const token = await signIn();
  const ask = (path: string) => send(`GET /v1/communicator/${path}`, undefined, token);
  const where = { type: 'INTRUSION', vendor: 'PROSEC' };
  const [{ config }] = (await send('POST /v1/queries', { model: 'DEVICE', where }, token)).body.data.result[0]
    .data;

  // The handler doesn't read `digit`, so the number has six digits whatever the query asks for.
  const { subscriber_no } = (await ask(`${config.commId}/generate_subscriber?digit=4`)).body.data.result;
  expect(subscriber_no).toHaveLength(6);
  const free = { success: false, errorCode: 'GET_FILTERED_NOT_FOUND' };
  // Generating a number stores nothing, so it is still free until a device uses it.
  expect(await ask(`${config.commId}/subscriber/${subscriber_no}`)).toMatchObject({
    status: 200,
    body: free,
  });
  expect((await ask(`${config.commId}/subscriber/${config.subscriber}`)).body.success).toBe(true);
  // A number is taken per communicator: the same one under another id counts as free.
  expect((await ask(`another/subscriber/${config.subscriber}`)).body).toMatchObject(free);
});

// Each row gives the request, the expected status and the body. The last one is refused with
// status 200, so the status alone doesn't tell a client that a request failed.
test.each<[string, number, object | undefined]>([
  ['GET /v1/nothing', 404, undefined],
  ['POST /v1/queries', 400, undefined],
  ['POST /v1/tickets', 400, {}],
  ['POST /v1/packageCheck', 200, { customerId: 'x', type: 'DEVICE' }],
])('%s refuses an invalid request with a text in both languages', async (line, status, body) => {
  // `toEqual` rejects further keys that have a value, so these refusals must not carry an
  // `errorCode`.
  expect(await send(line, body, await signIn())).toEqual({
    status,
    body: { success: false, message: { tr: expect.any(String), en: expect.any(String) } },
  });
});
