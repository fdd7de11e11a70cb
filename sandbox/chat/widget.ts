import { execFile } from 'node:child_process';
import { createHash } from 'node:crypto';
import { mkdirSync, mkdtempSync, readFileSync, renameSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { chatWidgetDigest } from '../../src/core/config';

const run = promisify(execFile);

/** Not a dependency of the project, since npm would install hundreds of packages with it. */
const release = 'rasa-webchat@1.0.1';

const cache = 'node_modules/.cache/korvane-sandbox';
const file = join(cache, 'chat-widget.js');

function kept() {
  try {
    const script = readFileSync(file);
    return createHash('sha384').update(script).digest('base64') === chatWidgetDigest ? script : undefined;
  } catch {
    return undefined;
  }
}

/** The script of the chat widget, fetched once. */
export async function chatWidget() {
  const known = kept();
  if (known) return known;

  mkdirSync(cache, { recursive: true });
  // Several tests may fetch the script at once, so each uses its own folder.
  const folder = mkdtempSync(join(cache, 'fetch-'));
  try {
    const pack = ['pack', release, '--silent', '--pack-destination', folder];
    const { stdout } = await run('npm', pack, { timeout: 20_000 });
    await run('tar', ['-xzf', join(folder, stdout.trim()), '-C', folder, 'package/lib/index.js']);
    renameSync(join(folder, 'package/lib/index.js'), file);
  } finally {
    rmSync(folder, { recursive: true });
  }

  const fetched = kept();
  if (!fetched) throw new Error(`${release} doesn't have the digest that the application expects`);
  return fetched;
}
