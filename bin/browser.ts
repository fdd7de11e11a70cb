import { execSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from '@playwright/test';

function onPath(...names: string[]) {
  const folders = (process.env.PATH ?? '').split(delimiter);
  return names.flatMap((name) => folders.map((folder: string) => join(folder, name))).find(existsSync);
}

/** The setting CHROMIUM takes precedence over a browser on the PATH, and that one over Playwright's own. */
const find = () =>
  process.env.CHROMIUM ||
  onPath('chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome') ||
  [chromium.executablePath()].find(existsSync);

const run = (command: string) => execSync(command, { stdio: 'inherit' });

function install() {
  const apt = `${process.getuid?.() === 0 ? '' : 'sudo '}DEBIAN_FRONTEND=noninteractive apt-get`;
  const packages = 'chromium-headless-shell fonts-noto-core';
  try {
    if (onPath('apt-get'))
      return run(`${apt} update && ${apt} install -y --no-install-recommends ${packages}`);
  } catch {
    // Only Debian has these packages.
  }
  return run('npx playwright install chromium');
}

function findOrInstall() {
  const found = find();
  if (found) return found;
  try {
    install();
  } catch {
    console.error(
      'No Chromium was found or could be installed. Install one, or name it in the setting CHROMIUM.',
    );
    process.exit(1);
  }
  return find();
}

/** The path of the browser that the tests run in. It is installed if there is none. */
export const browser = findOrInstall();
