import { tessaron } from './client';
import { timeouts } from './exchange';
import { call } from './results';

/** `value` is a command as JSON text or an enciphered message from the panel; `wifi` is the panel's model. */
export type PanelCryptoBody = { value: string; wifi: string };

type Text = { result: { data: string } };

/** The application has neither the cipher nor the key: the backend enciphers and deciphers all smart panel messages. */
export const _quilloEncrypt = (body: PanelCryptoBody) =>
  call<Text>(() => tessaron.post('/crypto/encrypt', body, timeouts.cipher));
export const _quilloDecrypt = (body: PanelCryptoBody) =>
  call<Text>(() => tessaron.post('/crypto/decrypt', body, timeouts.cipher));
