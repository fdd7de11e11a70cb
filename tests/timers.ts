import type { Locator, Page } from '@playwright/test';

type Control = { holdTimers: (delay: number) => void; letTimersGo: () => void };

/** Puts the page's timers into the hand of the test. */
export const ownTimers = (page: Page) =>
  page.addInitScript(() => {
    const { setTimeout, clearTimeout } = window;
    const held = new Map<number, () => void>();
    const splash = 1250;
    let heldDelay: number | undefined;

    Object.assign(window, {
      setTimeout(run: () => void, delay?: number) {
        // The splash, which takes every press, would cost each test more than a second.
        if (delay === undefined || delay !== heldDelay) return setTimeout(run, delay === splash ? 0 : delay);
        const never = setTimeout(() => {}, 2 ** 31 - 1);
        held.set(never, run);
        return never;
      },
      clearTimeout(timer?: number) {
        held.delete(timer!);
        clearTimeout(timer);
      },
      holdTimers: (delay: number) => (heldDelay = delay),
      letTimersGo() {
        heldDelay = undefined;
        held.forEach((run) => run());
        held.clear();
      },
    });
  });

/** The application's timers of that length end when the function that comes back is called: on no machine earlier. */
export async function holdTimers(page: Page, delay: number) {
  await page.evaluate((delay) => (window as unknown as Control).holdTimers(delay), delay);
  return () => page.evaluate(() => (window as unknown as Control).letTimersGo());
}

/** Presses twice within the moment that the application gives to whatever has just come up. */
export async function pressTwice(target: Locator, options?: Parameters<Locator['dblclick']>[0]) {
  const moment = await holdTimers(target.page(), 300);
  await target.dblclick(options);
  await moment();
}
