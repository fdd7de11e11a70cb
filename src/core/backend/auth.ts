/*
 * Holds the account requests: signing in and out, token renewal, the user's details, push
 * registration and password reset. Each hands call a function that sends through tessaron, and
 * call turns the outcome into a result, so callers check a status instead of catching errors.
 */
import type { SessionUser } from '@/core/session/session';
import { sessionPaths, tessaron } from './client';
import type { Connection } from './query';
import { call, english, statefulResponses, type RecordResult } from './results';

type Token = { token: string };

export const _getToken = (credentials: { email: string; password: string }) =>
  call<Token>(() => tessaron.post(sessionPaths.login, credentials), english('_getToken'));

export const _getAccountDetails = () =>
  call<RecordResult<SessionUser>>(() => tessaron.get('/users/me'), english('_getMe'));

/**
 * Goes out with the old token in its header. If it gets a 401 while that token is still current,
 * the client ends the session instead of trying another renewal.
 */
export const _getNewToken = () => call<Token>(() => tessaron.get(sessionPaths.renewal), english());

export const _revokeToken = () => call(() => tessaron.put('/users/logout'), english());

export type PushDeviceRegistration = {
  token: string;
  name: 'MobileDevice';
  model: string;
  brand: string;
  os: string;
  version: string;
  description: 'FCM';
  user: Connection;
  client_id: string;
  status: 'ACTIVE';
};

export const _postFcmToken = (registration: PushDeviceRegistration) =>
  call(() => tessaron.post('/userdevice', registration), english());

export const _postEmailToSetNewPassword = (email: string) =>
  call(() => tessaron.post('/users/reset-password', { email }), english('_postEmailToSetNewPassword'));

/** Unlike the others, gives a bare status word after a 2xx reply. Only 200 and 201 count as sent. */
export async function _postEmailToChangePassword(email: string) {
  // Kept outside the callback because the result of call doesn't carry the HTTP status of a
  // success.
  let status: number | undefined;
  const result = await call(async () => {
    const reply = await tessaron.post('/users/reset-password', { email });
    status = reply?.status;
    return reply;
  }, english('_postEmailToChangePassword'));
  if (result.status === 'failed') return result;
  return status === 200 || status === 201 ? statefulResponses.SUCCEED : statefulResponses.FAILED;
}
