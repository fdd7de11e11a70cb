import { _addDeviceForBridge } from '@/core/backend/cameras';

type Request = Parameters<typeof _addDeviceForBridge>[0];
type Answer = ReturnType<typeof _addDeviceForBridge>;

/**
 * Returns a function that makes a bridge attach a camera. It repeats a request only if that failed. The step that asks
 * for the login keeps the function, so that going back and forth doesn't attach the camera twice.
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
