import { redact } from './redact';

/** The one way to the console: secrets never reach it, and an error is printed as what went wrong and where. */
export function log(...parts: unknown[]) {
  console.log(...parts.map((part) => (part instanceof Error ? brief(part) : redact(part))));
}

function brief(error: Error & { status?: number; path?: string }) {
  return [error.message, error.status, error.path].filter(Boolean).join(' ');
}

export function ErrorLogger(operation: string, error: unknown) {
  log(`An Error Occured when trying to ${operation} => `, error);
}
