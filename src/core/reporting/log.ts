import { redact } from './redact';

/** All console output goes through here. Removes secrets, and shortens errors to message, status and path. */
export function log(...parts: unknown[]) {
  console.log(...parts.map((part) => (part instanceof Error ? brief(part) : redact(part))));
}

function brief(error: Error & { status?: number; path?: string }) {
  return [error.message, error.status, error.path].filter(Boolean).join(' ');
}

export function ErrorLogger(operation: string, error: unknown) {
  log(`An Error Occured when trying to ${operation} => `, error);
}
