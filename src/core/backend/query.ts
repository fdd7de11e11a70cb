import { tessaron } from './client';
import { call, type Options, type QueryResult, type ServiceResult } from './results';

type Filter = Record<string, unknown>;
type Direction = 'asc' | 'desc';
type Link = { model: string; preprocess?: { id: string } };

/** The body of the query endpoint. Members that a query doesn't use are left out. */
export type QueryRequest = {
  microservice: 'QORDA' | 'SUBSCRIPTION' | 'SIGNAL' | 'TICKET';
  type: 'DATA';
  model: string;
  where?: Filter;
  include?: Filter;
  relations?: Link[];
  orderBy?: Record<string, Direction>[];
  skip?: number;
  take?: number;
  report?: boolean;
  distinct?: string[];
};

export function query<Data = QueryResult<any>>(
  microservice: QueryRequest['microservice'],
  model: string,
  { where, ...rest }: Omit<QueryRequest, 'microservice' | 'type' | 'model'> = {},
  options?: Options,
): Promise<ServiceResult<Data>> {
  return call<Data>(async () => {
    const filter = where && checked(where);
    if (rest.relations?.some((link) => link.preprocess && !link.preprocess.id))
      throw new Error('The scope has no id');
    const body: QueryRequest = {
      microservice,
      type: 'DATA',
      model,
      ...(filter && { where: filter }),
      ...rest,
    };
    return tessaron.post('/queries', body);
  }, options);
}

/**
 * Throws if a filter has no value: JSON would drop the filter, and the query would return the records of every company.
 * Under `OR`, alternatives without a value are left out as long as another one remains.
 */
function checked(filter: Filter): Filter {
  return Object.fromEntries(
    Object.entries(filter).map(([key, value]) => {
      if (value === undefined || value === null) throw new Error(`The filter ${key} has no value`);
      if (key === 'OR') return [key, alternatives(value as Filter[])];
      if (key === 'AND') return [key, (value as Filter[]).map(checked)];
      return [key, typeof value === 'object' && !Array.isArray(value) ? checked(value as Filter) : value];
    }),
  );
}

function alternatives(filters: Filter[]) {
  const left = filters.flatMap((filter) => {
    try {
      return [checked(filter)];
    } catch {
      return [];
    }
  });
  if (left.length === 0) throw new Error('No alternative has a value');
  return left;
}

export const newest = { orderBy: [{ createdAt: 'desc' as const }] };

/** Pages count from 1. */
export const page = (number: number, take = 20) => ({ skip: (number - 1) * take, take });

const link = (model: string, id: string): Link => ({ model, preprocess: { id } });

/** The scope of a query: a customer. */
export const ofCustomer = (id: string) => ({ relations: [link('CUSTOMER', id)] });

/** The scope of a query: a customer, then one of its premises or all of them. */
export const under = (customerId: string, premiseId: string | 'every premise') => ({
  relations: [
    link('CUSTOMER', customerId),
    premiseId === 'every premise' ? { model: 'PREMISE' } : link('PREMISE', premiseId),
  ],
});

/** Filters by creation time. Either bound may be missing. */
export function between(startDate?: string, finishDate?: string) {
  if (!startDate && !finishDate) return {};
  return { createdAt: { ...(startDate && { gte: startDate }), ...(finishDate && { lte: finishDate }) } };
}

export type Connection = { connect: { id: string } };
export const connect = (id: string): Connection => ({ connect: { id } });

/** Filters tickets by the id of a record of which they contain a copy, such as their customer. */
export const holds = (id: string) => ({ path: ['id'], equals: id });
