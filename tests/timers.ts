import type { Locator, Page } from '@playwright/test';
import { waits } from '../src/core/waits';

type Control = {
  holdTimers: (delay: number) => void;
  letTimersGo: () => void;
  endTimer: (delay: number) => void;
};

/** The sandbox's panels need less time than real ones, so their tests shorten these pauses, but never a timeout. */
export const panelPauses = [waits.panelScan, waits.panelNetworks, waits.panelFarewell];
export const quick = (pause: number) => pause / 20;

/** Lets the test control the page's timers. Those whose length is among `pauses` are shortened. */
export const ownTimers = (page: Page, pauses: number[]) =>
  page.addInitScript(
    (lengths) => {
      const { setTimeout, clearTimeout } = window;
      const short = new Map(lengths as [number, number][]);
      const running = new Map<number, { delay: number; held: boolean; end: () => void }>();
      let heldDelay: number | undefined;

      const stop = (timer?: number) => {
        running.delete(timer!);
        clearTimeout(timer);
      };
      Object.assign(window, {
        setTimeout(run: () => void, delay = 0) {
          const held = delay === heldDelay;
          const end = () => {
            stop(timer);
            run();
          };
          const timer = setTimeout(end, held ? 2 ** 31 - 1 : (short.get(delay) ?? delay));
          running.set(timer, { delay, held, end });
          return timer;
        },
        clearTimeout: stop,
        holdTimers: (delay: number) => (heldDelay = delay),
        letTimersGo() {
          const timers = [...running.values()].filter(({ held }) => held);
          if (!timers.length) throw new Error(`No timer of ${heldDelay} ms was held`);
          heldDelay = undefined;
          timers.forEach(({ end }) => end());
        },
        endTimer(wanted: number) {
          const timer = [...running.values()].find(({ delay }) => delay === wanted);
          if (!timer) throw new Error(`No timer of ${wanted} ms runs`);
          timer.end();
        },
      });
    },
    [
      // Until they end, the splash screen blocks all presses, and `DoublePressGuard` the place of the last one.
      [waits.splash, 0],
      [waits.doublePress, 0],
      // A busy machine may open the next page later.
      [waits.rememberedPress, 2 ** 31 - 1],
      ...[waits.lookAgain, ...pauses].map((pause) => [pause, quick(pause)]),
    ],
  );

/** Holds the application's next timers of this length back until the returned function is called. */
export async function holdTimers(page: Page, delay: number) {
  await page.evaluate((delay) => (window as unknown as Control).holdTimers(delay), delay);
  return () => page.evaluate(() => (window as unknown as Control).letTimersGo());
}

/** Ends the application's oldest timer of this length at once. */
export const endTimer = (page: Page, delay: number) =>
  page.evaluate((delay) => (window as unknown as Control).endTimer(delay), delay);

/** Presses twice, the second time while `DoublePressGuard` is active. */
export async function pressTwice(target: Locator, options?: Parameters<Locator['dblclick']>[0]) {
  const liftGuard = await holdTimers(target.page(), waits.doublePress);
  await target.dblclick(options);
  await liftGuard();
}
