/*
 * Tests `runQuery` against one small database that is filled once, while the module loads.
 * Customers, premises and devices are linked records, whereas the signals hold copies. The tests
 * only read, so they can share the rows and run in any order. The first table goes through
 * `names`, which asks as the company `ours` and reduces the result to names.
 */
import { createDatabase } from './database';
import { runQuery, type Query } from './query';

const db = createDatabase();
const at = (day: number) => `2027-03-0${day}T12:00:00.000Z`;

/**
 * Insertion order differs from `createdAt` order, so a missing sort shows. The last customer
 * belongs to another company and is expected in no result.
 */
const customers = [
  { name: 'Işıl İnci', integratorId: 'ours', createdAt: at(2) },
  { name: 'Deniz Ak', integratorId: 'ours', createdAt: at(4) },
  { name: 'Can Er', integratorId: 'ours', createdAt: at(3) },
  { name: 'Işık Yad', integratorId: 'theirs', createdAt: at(1) },
].map((fields) => db.insert('CUSTOMER', fields));
/**
 * The numbers are places in `customers`: P0 and P1 belong to the first, P2 to the second and P3 to
 * the other company's customer, so `ours` sees three premises and six devices.
 */
const premises = [0, 0, 1, 3].map((of, index) =>
  db.insert('PREMISE', { name: `P${index}`, customerId: customers[of].id }),
);
premises.forEach((premise, index) =>
  ['IPC', 'NVR'].forEach((type) =>
    db.insert('DEVICE', { name: `${type} ${index}`, type, premiseId: premise.id }),
  ),
);
/**
 * A signal has no links, so `integrator.id` inside it gives its company. The signal `three` has no
 * device, so a filter on `device` must cope with its absence.
 */
const signal = (name: string, type: string, device?: object) =>
  db.insert('SIGNAL', { name, type, device, integrator: { id: 'ours' }, customer: { id: `c-${name}` } });
signal('one', 'motion', { type: 'IPC' });
signal('two', 'ping', { type: 'NVR' });
signal('three', 'ping');

const names = (query: Query) => runQuery(db, 'ours', query).data.map(({ name }) => name);

test.each<[string, Query, string[]]>([
  ['sees its own company only', { model: 'CUSTOMER' }, ['Işıl İnci', 'Deniz Ak', 'Can Er']],
  ['orders', { model: 'CUSTOMER', orderBy: [{ createdAt: 'desc' }] }, ['Deniz Ak', 'Can Er', 'Işıl İnci']],
  ['pages', { model: 'CUSTOMER', orderBy: [{ createdAt: 'asc' }], skip: 1, take: 1 }, ['Can Er']],
  ['compares with a plain value', { model: 'CUSTOMER', where: { name: 'Can Er' } }, ['Can Er']],
  [
    'finds Turkish letters in any case',
    { model: 'CUSTOMER', where: { name: { contains: 'IŞIL İN', mode: 'insensitive' } } },
    ['Işıl İnci'],
  ],
  ['is case-sensitive otherwise', { model: 'CUSTOMER', where: { name: { contains: 'can' } } }, []],
  [
    'includes both ends of a range',
    { model: 'CUSTOMER', where: { createdAt: { gte: '2027-03-02T15:00:00+03:00', lte: at(3) } } },
    ['Işıl İnci', 'Can Er'],
  ],
  [
    'combines AND, OR and plain members',
    {
      model: 'SIGNAL',
      where: {
        type: 'ping',
        AND: [{ OR: [{ device: { is: { type: 'IPC' } } }, { device: { is: { type: 'NVR' } } }] }],
      },
    },
    ['two'],
  ],
  [
    'filters by a member of a stored copy',
    { model: 'SIGNAL', where: { customer: { path: ['id'], equals: 'c-one' } } },
    ['one'],
  ],
  [
    'may ask for the copies that signals always include',
    { model: 'SIGNAL', include: { device: true } },
    ['one', 'two', 'three'],
  ],
  ['matches any value of a list', { model: 'SIGNAL', where: { type: { in: ['motion', 'arm'] } } }, ['one']],
  [
    'follows links',
    { model: 'DEVICE', where: { type: 'NVR', premise: { customer: { is: { name: 'Deniz Ak' } } } } },
    ['NVR 2'],
  ],
  ['returns the first record of each type', { model: 'DEVICE', distinct: ['type'] }, ['IPC 0', 'NVR 0']],
  [
    'finds the records that belong to a given customer',
    {
      model: 'DEVICE',
      relations: [{ model: 'CUSTOMER', preprocess: { id: customers[0].id } }, { model: 'PREMISE' }],
    },
    ['IPC 0', 'NVR 0', 'IPC 1', 'NVR 1'],
  ],
  [
    'finds a given record of the model itself',
    {
      model: 'PREMISE',
      relations: [{ model: 'CUSTOMER' }, { model: 'PREMISE', preprocess: { id: premises[1].id } }],
    },
    ['P1'],
  ],
])('a query %s', (_what, query, expected) => {
  // `toEqual` compares the order too, which without `orderBy` is that of insertion. In the range
  // case, 15:00 at +03:00 is 12:00 UTC, exactly the first customer's `createdAt`, so the case
  // fails if the lower end is excluded or the dates are compared as text.
  expect(names(query)).toEqual(expected);
});

test('embeds related records and counts all matches before paging', () => {
  const { data, count } = runQuery(db, 'ours', {
    model: 'PREMISE',
    include: { customer: { select: { name: true } }, devices: { include: { premise: true } }, _count: true },
    take: 1,
  });
  expect(count).toBe(3);
  expect(data).toMatchObject([
    {
      customer: { name: 'Işıl İnci' },
      devices: [{ premise: { name: 'P0' } }, {}],
      _count: { devices: 2, areas: 0 },
    },
  ]);
  // `toMatchObject` lets extra members pass, so the effect of `select` needs this check of the
  // exact keys.
  expect(Object.keys(data[0].customer)).toEqual(['name']);
});

test.each<[string, object]>([
  ['an unknown model', { model: 'CUSTOMERS' }],
  ['an unknown operator', { model: 'CUSTOMER', where: { name: { startsWith: 'C' } } }],
  ['a condition without a value', { model: 'SIGNAL', where: { customer: { path: ['id'] } } }],
  ['an empty date', { model: 'CUSTOMER', where: { createdAt: { gte: '' } } }],
  ['an unknown relation', { model: 'CUSTOMER', include: { owners: true } }],
])('refuses %s', (_what, query) => {
  // Conditions and relations are read row by row, so those refusals need at least one visible row.
  // Only the unknown model is refused before the rows are read.
  expect(() => runQuery(db, 'ours', query as Query)).toThrow(expect.objectContaining({ status: 400 }));
});
