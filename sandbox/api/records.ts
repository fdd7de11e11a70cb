/*
 * Builds the generic routes for reading, creating, changing and deleting records, and adds the
 * query route. `routesOf` turns each entry of `resources` into four handlers, and their maps are
 * merged into `recordRoutes`. Handlers that take an id look the record up with the caller's
 * company first, and those that return a record embed the relations named in the entry's
 * `include`.
 */
import type { Model } from '../data/models';
import { embed, runQuery, type Query } from '../data/query';
import { write } from '../data/write';
import { nothing, single, type Routes } from './route';

type Resource = { model: Model; include?: Query['include'] };

/** By path: the models that have the generic routes to read, create, change and delete a record. */
const resources: Record<string, Resource> = {
  customers: {
    model: 'CUSTOMER',
    include: { owner: true, integrator: true, addresses: { include: { country: true } } },
  },
  premises: { model: 'PREMISE', include: { address: { include: { country: true } } } },
  addresses: { model: 'ADDRESS', include: { country: true } },
  areas: { model: 'AREA' },
  devices: { model: 'DEVICE', include: { premise: true } },
  files: { model: 'FILE' },
  signals: { model: 'SIGNAL' },
  tickets: { model: 'TICKET' },
  users: { model: 'USER' },
  roles: { model: 'ROLE' },
  customerAddonPackage: { model: 'CUSTOMERADDONPACKAGE' },
  customerDevicePackage: { model: 'CUSTOMERDEVICEPACKAGE' },
  customerDigitalProductPackage: { model: 'CUSTOMERDIGITALPRODUCTPACKAGE' },
};

/**
 * The entry `areas`, for example, gives `GET /areas/:id`, `POST /areas`, `PATCH /areas/:id` and
 * `DELETE /areas/:id`.
 */
const routesOf = ([path, { model, include = {} }]: [string, Resource]): Routes => ({
  [`GET /${path}/:id`]: ({ db, company, params }) =>
    single(embed(db, model, db.find(model, params.id, company), include)),
  [`POST /${path}`]: ({ db, company, body }) =>
    single(embed(db, model, write(db, company, model, undefined, body), include)),
  // `write` gets the stored row here, where the POST route passes `undefined` to create one.
  [`PATCH /${path}/:id`]: ({ db, company, params, body }) =>
    single(embed(db, model, write(db, company, model, db.find(model, params.id, company), body), include)),
  [`DELETE /${path}/:id`]: ({ db, company, params }) => {
    // The lookup throws for an id that the company doesn't have, before the table is touched.
    db.table(model).delete(db.find(model, params.id, company).id);
    return nothing;
  },
});

export const recordRoutes: Routes = {
  'POST /queries': ({ db, company, body }) => {
    const found = runQuery(db, company, body as Query);
    // Signals are returned as a plain list of rows. For other models the whole query result is
    // wrapped, so a client reads the rows at `result[0].data`.
    return body.model === 'SIGNAL' ? { result: found.data } : single(found);
  },
  ...Object.assign({}, ...Object.entries(resources).map(routesOf)),
};
