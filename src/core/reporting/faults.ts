import { log } from './log';
import { ErrorReporter } from './reporter';

/**
 * Runs code that throws only if the application has a fault: requests, for one, never do. Then it logs and reports the
 * exception, and gives nothing.
 */
export async function reportingFaults<Result>(
  run: () => Promise<Result> | Result,
  onFault?: () => void,
): Promise<Result | undefined> {
  try {
    return await run();
  } catch (error) {
    // The log shortens an error to its message, which doesn't say where the fault is.
    log('Unexpected exception', error instanceof Error ? error.stack : error);
    ErrorReporter.sendError(error, { tagInfo: 'Unexpected exception' });
    onFault?.();
    return undefined;
  }
}
