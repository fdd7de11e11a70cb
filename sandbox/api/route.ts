import type { IncomingHttpHeaders } from 'node:http';

import type { Backend } from '../backend';
import type { Database, Row } from '../data/database';

export type Call = {
  backend: Backend;
  db: Database;
  params: Record<string, string>;
  query: Record<string, string>;
  body: any;
  headers: IncomingHttpHeaders;
  /** The bearer token, "" when there is none. */
  token: string;
};

/** A call by a signed-in user. */
export type UserCall = Call & { user: Row; company: string };

/** Routes by method and path. Each returns the `data` of its reply, or a string that is the whole reply. */
export type OpenRoutes = Record<string, (call: Call) => object | string>;
export type Routes = Record<string, (call: UserCall) => object | string>;

export const single = (record: object) => ({ result: [record] });
export const nothing = { result: [] };
