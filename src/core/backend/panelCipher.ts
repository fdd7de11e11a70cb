import { tessaron } from './client';
import { timeouts } from './exchange';
import { call } from './results';

/** `value` is a command as JSON text, or what the panel sent; `wifi` is the panel's model. */
export type PanelCryptoBody = { value: string; wifi: string };

type Text = { result: { data: string } };

/** The application holds no cipher and no key: the backend turns each payload of a smart panel. */
export const _quilloEncrypt = (body: PanelCryptoBody) =>
  call<Text>(() => tessaron.ask('/crypto/encrypt', body));
export const _quilloDecrypt = (body: PanelCryptoBody) =>
  call<Text>(() => tessaron.ask('/crypto/decrypt', body, timeouts.deciphering));
