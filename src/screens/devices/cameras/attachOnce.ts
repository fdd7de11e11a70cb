import { _addDeviceForBridge } from '@/core/backend/cameras';

type Request = Parameters<typeof _addDeviceForBridge>[0];
type Answer = ReturnType<typeof _addDeviceForBridge>;

/**
 * Has a bridge attach a camera. Whoever looks back and goes on again with the same login must not attach it twice, so
 * the step that asks for the login keeps this for as long as it is open.
 */
export function attachingOnce() {
  let newest: { key: string; answer: Answer } | undefined;
  return async (request: Request) => {
    const key = JSON.stringify(request);
    if (newest?.key !== key) newest = { key, answer: _addDeviceForBridge(request) };
    const attempt = newest;
    const result = await attempt.answer;
    if (result.status === 'failed' && newest === attempt) newest = undefined;
    return result;
  };
}

export type AttachCamera = ReturnType<typeof attachingOnce>;
