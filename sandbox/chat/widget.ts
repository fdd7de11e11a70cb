import { execFile } from 'node:child_process';
import { createHash } from 'node:crypto';
import { mkdirSync, mkdtempSync, readFileSync, renameSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { chatWidgetDigest } from '../../src/core/config';

const run = promisify(execFile);

/** Published for pages of the web: installed, it would bring hundreds of packages. */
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
  // Several tests may fetch it at once.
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
  if (!fetched) throw new Error(`${release} isn't the file that the application expects`);
  return fetched;
}
