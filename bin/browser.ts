import { execFileSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const names = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome'];

/** The setting CHROMIUM takes precedence over a browser on the PATH. */
export function findBrowser() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const folders = (process.env.PATH ?? '').split(delimiter);
  return names.flatMap((name) => folders.map((folder: string) => join(folder, name))).find(existsSync);
}

function install() {
  const asRoot = process.getuid?.() === 0 ? [] : ['sudo'];
  const run = (...args: string[]) => {
    const [command, ...rest] = [...asRoot, 'apt-get', ...args];
    execFileSync(command, rest, {
      stdio: 'inherit',
      env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
    });
  };
  run('update');
  run('install', '-y', '--no-install-recommends', 'chromium-headless-shell', 'fonts-noto-core');
}

export function requireBrowser() {
  if (findBrowser()) return;
  try {
    install();
  } catch {
    console.error(
      'No Chromium was found or could be installed. Install one, or name it in the setting CHROMIUM.',
    );
    process.exit(1);
  }
}
