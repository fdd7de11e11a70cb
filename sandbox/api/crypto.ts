/*
 * Answers the two cipher requests by passing the body's value through the sandbox's cipher
 * functions.
 */
import { decipher, encipher } from '../cipher';
import type { Routes } from './route';

export const cryptoRoutes: Routes = {
  'POST /crypto/encrypt': ({ body }) => ({ result: { data: encipher(body.value) } }),
  'POST /crypto/decrypt': ({ body }) => ({ result: { data: decipher(body.value) } }),
};
