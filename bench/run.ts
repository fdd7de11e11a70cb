/*
 * Compares the start-up and the first customer list of the built application with a bare
 * counterpart, and prints the figures as a table. Both projects are built and served by sandboxes
 * before the browser starts, so no build competes with a measurement. One browser then visits them
 * in turn, round after round, and the rounds are reduced to medians that one slow round can hardly
 * move.
 */
import { execFileSync } from 'node:child_process';
import { resolve } from 'node:path';

import { chromium } from '@playwright/test';

import { browser as executablePath } from '../bin/browser';
import { startSandbox } from '../sandbox/server';
import { firstRows, slowdown, startUp } from './measures';

const rounds = 7;

function build(project: string, output: string) {
  console.log(`Building ${output}`);
  // The output folder is made absolute here because the command runs in the project's folder: a
  // relative dist-bench-empty would end up inside bench/empty.
  execFileSync('npx', ['expo', 'export', '--platform', 'web', '--output-dir', resolve(output)], {
    cwd: project,
    env: { ...process.env, EXPO_PUBLIC_API_BASE_URL: '/v1', EXPO_NO_TELEMETRY: '1' },
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  return output;
}

/**
 * Takes the median of each figure by itself, so the figures of one result may stem from different
 * rounds. For 7 rounds the index is 7 >> 1 = 3, the fourth smallest value.
 */
function medians<Figures extends Record<string, number>>(all: Figures[]) {
  const middle = (name: string) => all.map((figures) => figures[name]).sort((a, b) => a - b)[all.length >> 1];
  return Object.fromEntries(Object.keys(all[0]).map((name) => [name, middle(name)])) as Figures;
}

const row = (what: string, ...cells: string[]) =>
  console.log(what.padEnd(48), ...cells.map((cell) => cell.padStart(12)));

function compare(what: string, value: number, against: number, unit: string) {
  const ratio = (value / against).toFixed(1);
  row(`  ${what}`, `${Math.round(value)} ${unit}`, `${Math.round(against)} ${unit}`, ratio);
}

async function run() {
  // The setting SITE names the folder of an existing build to measure.
  const application = await startSandbox({ site: process.env.SITE ?? build('.', 'dist-bench') });
  const empty = await startSandbox({ site: build('bench/empty', 'dist-bench-empty') });
  const browser = await chromium.launch({
    executablePath,
    // Under remote control, Chromium otherwise parses the whole script again at the first error that it catches.
    args: ['--js-flags=--no-enable-lazy-source-positions'],
  });

  // Otherwise the run would wait forever for a page that fails.
  setTimeout(() => {
    // The three minutes start after the builds and cover all rounds together. The timer is
    // unreferenced, so it doesn't keep a finished run alive.
    console.error('A page never showed the expected element.');
    process.exit(1);
  }, 180_000).unref();

  const starts = [];
  const emptyStarts = [];
  const lists = [];
  // The first round only warms up the browser and the servers.
  for (let round = 0; round <= rounds; round++) {
    starts[round] = await startUp(browser, application.url, 'input[type=password]');
    emptyStarts[round] = await startUp(browser, empty.url, '[data-testid=empty]');
    lists[round] = await firstRows(browser, application.url);
  }
  await Promise.all([browser.close(), application.close(), empty.close()]);

  const start = medians(starts.slice(1));
  const emptyStart = medians(emptyStarts.slice(1));
  const list = medians(lists.slice(1));

  console.log(`\nProcessor slowed ${slowdown} times, medians of ${rounds} rounds\n`);
  row('From opening the page', 'application', 'empty one', 'ratio');
  compare('until the login form is rendered', start.inPage, emptyStart.inPage, 'ms');
  compare('until the splash has gone and the form is seen', start.drawn, emptyStart.drawn, 'ms');
  compare('script loaded by then', start.script / 1000, emptyStart.script / 1000, 'kB');
  row('From pressing the login button', 'application', 'bare replies', 'ratio');
  // The second column is not the empty application here but the same requests sent by a bare page,
  // so the ratio shows what the application's own work adds.
  compare('until the first customers are listed', list.rows, list.replies, 'ms');
}

void run();
