/*
 * Runs a query over the rows of one company. `runQuery` filters by `relations` and `where`,
 * applies `distinct`, sorts, cuts out the page and only then embeds related records, so rows
 * outside the page cost no embedding. `matches` and `embed` call themselves along the links in
 * `models`, while `holds` compares single values. An unknown model, operator or relation is
 * refused with status 400 rather than ignored.
 */
import type { Database, Row } from './database';
import { models, type Model } from './models';
import { badRequest } from './refusal';

type Filter = Record<string, any>;
type Include = Record<string, true | { include?: Include; select?: Record<string, boolean> }>;

export type Query = {
  model: Model;
  where?: Filter;
  include?: Include;
  relations?: { model: Model; preprocess?: { id: string } }[];
  orderBy?: Record<string, 'asc' | 'desc'>[];
  skip?: number;
  take?: number;
  distinct?: string[];
};

export function runQuery(db: Database, company: string, query: Query) {
  const { model, where = {}, include = {}, relations = [], orderBy = [], skip = 0, take, distinct } = query;
  if (!models[model]) throw badRequest(`unknown model ${model}`);

  let found = db
    .rows(model, company)
    .filter(
      (row) => relations.every((link) => belongsTo(db, model, row, link)) && matches(db, model, row, where),
    );
  if (distinct) {
    const keyOf = (row: Row) => JSON.stringify(distinct.map((field) => row[field]));
    // Later entries overwrite earlier ones in a `Map`, so going backwards keeps the first row of
    // each key. This comes before sorting, so `orderBy` doesn't decide which row stays.
    found = [...new Map(found.toReversed().map((row) => [keyOf(row), row])).values()].toReversed();
  }
  const keys = orderBy.flatMap((key) => Object.entries(key));
  // `found` is a new array, so sorting in place leaves the table alone. Rows that are equal in all
  // keys keep their order.
  found.sort((a, b) => {
    for (const [field, direction] of keys) {
      if (a[field] !== b[field]) return a[field] < b[field] === (direction === 'asc') ? -1 : 1;
    }
    return 0;
  });

  const page = found.slice(skip, take === undefined ? undefined : skip + take);
  return { data: page.map((row) => embed(db, model, row, include)), count: found.length };
}

/** The relations of a query lead from the customer down to the model: each names the record itself or an ancestor. */
function belongsTo(
  db: Database,
  model: Model,
  row: Row,
  link: { model: Model; preprocess?: { id: string } },
): boolean {
  // For a device and the relation `CUSTOMER` this climbs from device to premise to customer and
  // compares the id there. Without `preprocess` it is enough that such an ancestor exists.
  if (model === link.model) return !link.preprocess || link.preprocess.id === row.id;
  const above = db.parent(model, row);
  return above ? belongsTo(db, ...above, link) : false;
}

function matches(db: Database, model: Model | undefined, row: Row, where: Filter): boolean {
  return Object.entries(where).every(([name, condition]) => {
    if (name === 'AND') return condition.every((part: Filter) => matches(db, model, row, part));
    if (name === 'OR') return condition.some((part: Filter) => matches(db, model, row, part));
    // The underscore keeps `USER` from finding codes that start with `USERROLE_`.
    if (model && models[model].families === name) return row[name].startsWith(`${condition}_`);
    const link = model && models[model].links?.[name];
    if (link) {
      // A `many` link matches if one of its records does; a link that leads nowhere doesn't match.
      // The condition may stand inside `is` or directly.
      return db.related(link, row).some((other) => matches(db, link.to, other, condition.is ?? condition));
    }
    // Signals hold copies of related records. A filter treats a copy like a linked record.
    if (condition?.is) return Boolean(row[name]) && matches(db, undefined, row[name], condition.is);
    return holds(row[name], condition);
  });
}

const tests: Record<string, (value: any, wanted: any, mode?: string) => boolean> = {
  // A missing field counts as `null`.
  equals: (value, wanted) => (value ?? null) === wanted,
  in: (value, wanted) => wanted.includes(value),
  gte: (value, wanted) => measure(value) >= bound(wanted),
  lte: (value, wanted) => measure(value) <= bound(wanted),
  contains: (value, wanted, mode) =>
    mode === 'insensitive' ? fold(value ?? '').includes(fold(wanted)) : (value ?? '').includes(wanted),
};

function holds(value: any, condition: any): boolean {
  if (condition === null || typeof condition !== 'object') return tests.equals(value, condition);
  const { path = [], mode, ...wanted } = condition;
  const reached = path.reduce((part: any, key: string) => part?.[key], value);
  const names = Object.keys(wanted);
  // Without this check a condition with no operator would match every row, as `every` is true for
  // an empty list.
  if (!names.length || names.some((name) => !tests[name])) {
    throw badRequest(`unreadable condition ${JSON.stringify(condition)}`);
  }
  return names.every((name) => tests[name](reached, wanted[name], mode));
}

/**
 * A missing value must become `NaN`, which fails both range tests; `Number(null)` would be 0.
 */
const measure = (value: unknown) => (typeof value === 'string' ? Date.parse(value) : Number(value ?? NaN));

/**
 * A limit of `NaN` would silently match nothing, so it is refused.
 */
function bound(wanted: unknown) {
  if (Number.isNaN(measure(wanted)))
    throw badRequest(`${JSON.stringify(wanted)} is neither a date nor a number`);
  return measure(wanted);
}

// Turkish has a dotted and a dotless i. A search finds both, whichever the user types.
export const fold = (text: string) => text.toLocaleLowerCase('tr').replaceAll('ı', 'i');

export function embed(db: Database, model: Model, row: Row, include: Include): Row {
  const { links = {}, withheld = [] } = models[model];
  // `delete` and the embedding below work on this shallow copy, so the stored row keeps its
  // withheld fields and gains no embedded ones.
  const result: Row = { ...row };
  withheld.forEach((field) => delete result[field]);
  for (const [name, wanted] of Object.entries(include)) {
    if (!wanted) continue;
    if (name === '_count') {
      const counted = Object.entries(links).filter(([, link]) => link.many);
      result._count = Object.fromEntries(counted.map(([key, link]) => [key, db.related(link, row).length]));
      continue;
    }
    const link = links[name];
    // Copies are part of the row already, so there is nothing to add.
    if (!link && models[model].copies?.includes(name)) continue;
    if (!link) throw badRequest(`${model} has no relation ${name}`);
    const { include: inner = {}, select } = wanted === true ? {} : wanted;
    const others = db.related(link, row).map((other) => {
      const whole = embed(db, link.to, other, inner);
      return select ? Object.fromEntries(Object.keys(select).map((field) => [field, whole[field]])) : whole;
    });
    result[name] = link.many ? others : (others[0] ?? null);
  }
  return result;
}
