import type { Locator, Page } from '@playwright/test';

type Control = {
  holdTimers: (delay: number) => void;
  letTimersGo: () => void;
  endTimer: (delay: number) => void;
};

const networkPause = 5000;

/**
 * How long the application gives a smart panel to be found, to list networks and to read a command. The sandbox's
 * panels need less, so their tests shorten these pauses, but never a timeout.
 */
export const panelPauses = [10_000, networkPause, 2500];
export const quick = (pause: number) => pause / 20;
export const quickNetworkPause = quick(networkPause);

/** How long the splash screen blocks all presses, and how long in tests. */
const splash = [1250, 0];

/**
 * How long `DoublePressGuard` blocks the place of the last press. Tests would lose that time whenever they press the same
 * place again.
 */
export const pressGuard = 400;
/** How long the application remembers the last press. Tests extend it: a busy machine may open the next page later. */
const rememberedPress = [1800, 2 ** 31 - 1];

/** How long the application waits before it looks again for a record whose reply got lost. */
const searchPause = 2000;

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
      splash,
      [pressGuard, 0],
      rememberedPress,
      ...[searchPause, ...pauses].map((pause) => [pause, quick(pause)]),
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
  const liftGuard = await holdTimers(target.page(), pressGuard);
  await target.dblclick(options);
  await liftGuard();
}
