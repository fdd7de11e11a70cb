import type { Routes } from './route';

// The cipher of real panels is the backend's own; the panels of the sandbox speak Base64.
export const cryptoRoutes: Routes = {
  'POST /crypto/encrypt': ({ body }) => ({ result: { data: Buffer.from(body.value).toString('base64') } }),
  'POST /crypto/decrypt': ({ body }) => ({ result: { data: Buffer.from(body.value, 'base64').toString() } }),
};
