import type { Locator, Page } from '@playwright/test';

type Control = {
  holdTimers: (delay: number) => void;
  letTimersGo: () => void;
  endTimer: (delay: number) => void;
};

const networkPause = 5000;

/**
 * How long the application leaves a smart panel in peace. The sandbox's panels don't need that: their tests shorten
 * these pauses, but no limit of a request or an answer.
 */
export const panelPauses = [10_000, networkPause, 2500];
export const quick = (pause: number) => pause / 20;
export const quickNetworkPause = quick(networkPause);

/** The splash, which takes every press, would cost each test more than a second. */
const splash = [1250, 0];

/**
 * How long the place of the last press ignores presses once something has come up. It would cost half a second wherever a
 * test presses on at the same place.
 */
export const pressGuard = 550;
/** The application soon forgets a press, and on a busy machine that may be before the next page comes up. */
const rememberedPress = [1800, 2 ** 31 - 1];

/** Puts the page's timers into the hand of the test. Those of the lengths `pauses` are shortened. */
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
    [splash, [pressGuard, 0], rememberedPress, ...pauses.map((pause) => [pause, quick(pause)])],
  );

/** The application's timers of that length end when the function that comes back is called: on no machine earlier. */
export async function holdTimers(page: Page, delay: number) {
  await page.evaluate((delay) => (window as unknown as Control).holdTimers(delay), delay);
  return () => page.evaluate(() => (window as unknown as Control).letTimersGo());
}

/** The application's oldest timer of that length ends at once. */
export const endTimer = (page: Page, delay: number) =>
  page.evaluate((delay) => (window as unknown as Control).endTimer(delay), delay);

/** Presses twice, the second time while the application guards against that. */
export async function pressTwice(target: Locator, options?: Parameters<Locator['dblclick']>[0]) {
  const liftGuard = await holdTimers(target.page(), pressGuard);
  await target.dblclick(options);
  await liftGuard();
}
