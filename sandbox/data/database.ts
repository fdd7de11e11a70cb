/*
 * Keeps the records in memory, with one map by id for each model. `insert` fills the maps,
 * `related` and `parent` follow the links declared in `models`, and `companyOf` climbs them to the
 * company that decides what `rows` and `find` return. Rows are handed out as stored, not copied,
 * so a change to a returned row changes the database.
 */
import { createHash } from 'node:crypto';

import { models, type Link, type Model } from './models';
import { badRequest, notFound } from './refusal';

// Records are JSON documents whose shape only the backend's clients know.
export type Row = { id: string; [field: string]: any };

export type Database = ReturnType<typeof createDatabase>;

export function createDatabase() {
  const tables = new Map<string, Map<string, Row>>(Object.keys(models).map((model) => [model, new Map()]));
  const made = new Map<string, number>();

  function table(model: string) {
    const found = tables.get(model);
    if (!found) throw badRequest(`unknown model ${model}`);
    return found;
  }

  // The ids follow from the order of insertion, so that every start gives the same ones.
  function insert(model: Model, fields: Record<string, unknown>): Row {
    // The first customer's id is made from the text `CUSTOMER 1`. `fields` comes last in the row
    // and can replace any default, even the id.
    const number = (made.get(model) ?? 0) + 1;
    made.set(model, number);
    const createdAt = fields.createdAt ?? new Date().toISOString();
    const row = {
      id: recordId(`${model} ${number}`),
      deleted: false,
      createdAt,
      updatedAt: createdAt,
      ...fields,
    };
    table(model).set(row.id, row);
    return row;
  }

  function related(link: Link, row: Row): Row[] {
    if (link.many) return [...table(link.to).values()].filter((other) => other[link.key] === row.id);
    const other = table(link.to).get(row[link.key]);
    return other ? [other] : [];
  }

  function parent(model: Model, row: Row): [Model, Row] | undefined {
    const { links, parent: name } = models[model];
    const link = name ? links?.[name] : undefined;
    const other = link && related(link, row)[0];
    return other && [link.to, other];
  }

  // For a device without an `integratorId` this climbs to the premise and then to the customer. If
  // the climb ends without a company, the record stays hidden unless its model is shared.
  function companyOf(model: Model, row: Row): string | undefined {
    const own = row.integratorId ?? row.integrator?.id;
    if (own) return own;
    const above = parent(model, row);
    return above && companyOf(...above);
  }

  const isVisible = (model: Model, row: Row, company: string) =>
    models[model].shared || companyOf(model, row) === company;

  function rows(model: Model, company: string) {
    return [...table(model).values()].filter((row) => isVisible(model, row, company));
  }

  function find(model: Model, id: string, company: string): Row {
    const row = table(model).get(id);
    // Another company's record gets the same refusal as a missing one.
    if (!row || !isVisible(model, row, company)) throw notFound();
    return row;
  }

  return { table, insert, related, parent, isVisible, rows, find };
}

export function recordId(seed: string) {
  // The result has the form of a version 4 UUID: digits 12 and 16 of the hash, counted from 0,
  // give way to `4` and `8`.
  const hex = createHash('sha256').update(seed).digest('hex');
  return [
    hex.slice(0, 8),
    hex.slice(8, 12),
    `4${hex.slice(13, 16)}`,
    `8${hex.slice(17, 20)}`,
    hex.slice(20, 32),
  ].join('-');
}
