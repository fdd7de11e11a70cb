import type { Database, Row } from './database';
import { models, type Model } from './models';
import { badRequest } from './refusal';

type Body = Record<string, any>;

/**
 * Updates a record with the body of a request, or creates one. For a linked record the body has `connect` with its id,
 * `update` with its changes, or the fields of a new record.
 */
export function write(db: Database, company: string, model: Model, row: Row | undefined, body: Body): Row {
  const fields: Body = {};
  for (const [name, value] of Object.entries(body)) {
    const link = models[model].links?.[name];
    if (!link || value === null) fields[link && !link.many ? link.key : name] = value;
    else if (value.connect) fields[link.key] = db.find(link.to, value.connect.id, company).id;
    else if (!value.update) fields[link.key] = write(db, company, link.to, undefined, value).id;
    else if (!row) throw badRequest(`nothing to update under ${name}`);
    else if (link.many) {
      for (const { where, data } of value.update) {
        const other = db.related(link, row).find(({ id }) => id === where.id);
        if (!other) throw badRequest(`no such record under ${name}`);
        write(db, company, link.to, other, data);
      }
    } else db.related(link, row).forEach((other) => write(db, company, link.to, other, value.update));
  }
  delete fields.id;

  if (!row) {
    const draft = models[model].parent ? fields : { ...fields, integratorId: company };
    if (!db.isVisible(model, draft as Row, company)) throw badRequest(`${model} without an owner`);
    return db.insert(model, draft);
  }
  if (!db.isVisible(model, { ...row, ...fields }, company)) throw badRequest(`${model} without an owner`);
  return Object.assign(row, fields, { updatedAt: new Date().toISOString() });
}
