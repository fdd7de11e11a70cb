import type { Browser } from '@playwright/test';

import { password } from '../sandbox/seeds/accounts';

type Sent = { method: string; path: string; headers: Record<string, string>; body?: object };

/** Roughly how many times slower an average phone is than a desktop computer. */
export const slowdown = 6;

async function openPage(browser: Browser) {
  const context = await browser.newContext({
    viewport: { width: 393, height: 852 },
    locale: 'tr-TR',
    timezoneId: 'Europe/Istanbul',
  });
  const page = await context.newPage();
  const processor = await context.newCDPSession(page);
  await processor.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  return page;
}

/** Measures when the element is in the page, when it is visible, and how much script was loaded by then. */
export async function startUp(browser: Browser, url: string, selector: string) {
  const page = await openPage(browser);
  await page.addInitScript((wanted) => {
    const shown = new Promise((resolve) =>
      new MutationObserver(async (_changes, observer) => {
        const element = document.querySelector(wanted);
        if (!element) return;
        const inPage = performance.now();
        observer.disconnect();

        // `elementFromPoint` ignores the fading splash, which lets presses through: make the splash count as well.
        document.head.insertAdjacentHTML('beforeend', '<style>* { pointer-events: auto !important }</style>');
        const { x, y, width, height } = element.getBoundingClientRect();
        do await new Promise(requestAnimationFrame);
        while (document.elementFromPoint(x + width / 2, y + height / 2) !== element);
        const drawn = performance.now();

        const scripts = performance.getEntriesByType('resource').filter(({ name }) => name.endsWith('.js'));
        const bytes = scripts.map((entry) => (entry as PerformanceResourceTiming).decodedBodySize);
        resolve({ inPage, drawn, script: bytes.reduce((sum, size) => sum + size, 0) });
      }).observe(document, { childList: true, subtree: true }),
    );
    Object.assign(window, { shown });
  }, selector);

  await page.goto(url);
  const times = await page.evaluate<{ inPage: number; drawn: number; script: number }>('shown');
  await page.context().close();
  return times;
}

/** Measures the time from pressing the login button to the first listed customers, and that of the requests alone. */
export async function firstRows(browser: Browser, url: string) {
  await fetch(`${url}/sandbox/reset`, { method: 'POST' });
  const page = await openPage(browser);
  await page.goto(url);
  await page.getByPlaceholder('E-Posta Adresiniz').fill('deniz@cinarli.example');
  await page.getByPlaceholder('Parolanız').fill(password);

  const rows = await page.getByRole('button', { name: 'GİRİŞ YAP' }).evaluate(async (button) => {
    const start = performance.now();
    (button as HTMLElement).click();
    // Only the list of customers shows their mail addresses.
    while (!document.body.textContent?.includes('@posta.example')) {
      document.querySelector<HTMLElement>('[role=tab][aria-label=Müşteriler][aria-selected=false]')?.click();
      await new Promise(requestAnimationFrame);
    }
    return performance.now() - start;
  });
  await page.context().close();
  return { rows, replies: await replyTime(browser, url) };
}

/** Repeats the application's requests, one after the other, from a page that does nothing else. */
async function replyTime(browser: Browser, url: string) {
  const page = await openPage(browser);
  const kept = await (await page.goto(`${url}/sandbox/requests`))?.json();
  const time = await page.evaluate(async (requests: Sent[]) => {
    const start = performance.now();
    for (const { method, path, headers, body } of requests) {
      await (await fetch(path, { method, headers, body: body && JSON.stringify(body) })).json();
    }
    return performance.now() - start;
  }, kept.data.requests);
  await page.context().close();
  return time;
}
