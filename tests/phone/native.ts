/*
 * Runs the phone's bundle in a Node context whose globals play the native side, and returns the
 * means to drive it. The bundle is compiled once, but each `startNative` call runs it in a fresh
 * context with its own state. Timer callbacks and view events enter the application through `run`,
 * which collects what they throw and lets nothing in after `stop`. `start` then mounts the user
 * interface, and until that has happened `tree` is empty.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { types } from 'node:util';
import { createContext, Script } from 'node:vm';
import { quick } from '../timers';
import { bluetooth } from './bluetooth';
import { expoModules } from './expoModules';
import { nativeModules, plainWorklets } from './nativeModules';
import { nativeViews } from './nativeViews';
import { webSockets } from './webSockets';

type Work = (...values: any[]) => unknown;

const folder = 'dist-phone/_expo/static/js/android';

export function bundleFile() {
  try {
    // An empty folder ends in the same message as a missing one, because `join` throws on
    // undefined.
    return join(folder, readdirSync(folder)[0]);
  } catch {
    throw new Error('There is no bundle for the phone yet: npm run build:phone');
  }
}

let bundle: Script | undefined;

/**
 * Runs the phone's bundle in Node, with a stand-in for the native side. All requests go to `server`. Timers whose
 * length is in `pauses` are shortened.
 */
export function startNative(server: string, pauses: number[]) {
  const errors: string[] = [];
  // The application registers its entry points here while the bundle runs, so `tell` and `start`
  // can only work after that.
  const callable: Record<string, () => any> = {};
  let running = true;
  let root = 1;

  const fail = (error: any) => errors.push(String(error?.stack ?? error));
  const run = (task: () => void) => {
    // Timers that are still pending at `stop` fire, but their work is skipped.
    if (!running) return;
    try {
      task();
    } catch (error) {
      fail(error);
    }
  };
  // Gives the application a plain number, as a phone does, where Node has a timer object. Node's
  // `clearTimeout` accepts that number too.
  const later = (work: Work, delay?: number, ...values: unknown[]) =>
    Number(setTimeout(() => run(() => work(...values)), delay));
  const onFrame = (work: Work) => later(() => work(performance.now()), 16);
  const tell = (event: string, message?: object) =>
    run(() => callable.RCTDeviceEventEmitter().emit(event, message));
  const { manager, emit, keyboard, messages, treeOf } = nativeViews(run, tell);
  const expo = expoModules(server);
  const modules: Record<string, unknown> = {
    ...nativeModules,
    BleManager: bluetooth(server, run, expo.location),
    WebSocketModule: webSockets(server, tell),
  };

  const phone: Record<string, any> = createContext({
    // Only an exact match is shortened: with 5000 in `pauses`, a timer of 5000 is quick while one
    // of 4999 waits in full. Intervals keep their length.
    setTimeout: (work: Work, delay = 0, ...values: unknown[]) =>
      later(work, pauses.includes(delay) ? quick(delay) : delay, ...values),
    clearTimeout,
    setInterval: (work: Work, delay: number) => {
      // The interval ends itself at its first tick after `stop`; otherwise it would keep the Node
      // process alive.
      const timer = setInterval(() => (running ? run(work) : clearInterval(timer)), delay);
      return Number(timer);
    },
    clearInterval,
    setImmediate: (work: Work, ...values: unknown[]) => later(work, 0, ...values),
    clearImmediate: clearTimeout,
    requestAnimationFrame: onFrame,
    cancelAnimationFrame: clearTimeout,
    requestIdleCallback: (work: Work) => later(work, 1, { didTimeout: false, timeRemaining: () => 10 }),
    cancelIdleCallback: clearTimeout,
    queueMicrotask,
    TextEncoder,
    btoa,
    atob,
    nativePerformanceNow: () => performance.now(),
    nativeLoggingHook: () => {},
    nativeFabricUIManager: manager,
    nativeRuntimeScheduler: scheduler(run),
    nativeModuleProxy: modules,
    __turboModuleProxy: (name: string) => modules[name] ?? null,
    __nativeComponentRegistry__hasComponent: () => true,
    expo,
    HermesInternal: { hasPromise: () => true, enablePromiseRejectionTracker: () => {} },
    RN$Bridgeless: true,
    RN$enableMicrotasksInReact: true,
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => [],
    RN$registerExceptionListener: () => {},
    // `push` returns the new length, which is at least 1, so the answer is `true` and React Native
    // takes the error as handled.
    RN$handleException: (error: unknown) => !!fail(error),
    RN$registerCallableModule: (name: string, factory: () => unknown) => (callable[name] = factory),
    // With a global `jest`, the animation library does without a second thread.
    jest: {},
    _getAnimationTimestamp: () => performance.now(),
  });
  const inside = (code: string) => new Script(code).runInContext(phone);
  // Fetched from inside, so that `global` is the very object that the bundle's code sees as
  // `globalThis`.
  phone.global = inside('globalThis');

  // The bundle's context has its own `Error` class. Errors from outside must count as its instances too.
  const PhoneError = inside('Error');
  Object.defineProperty(PhoneError, Symbol.hasInstance, {
    // The context's other error classes inherit this method. Without the check of `this`, every
    // error would count as a `TypeError` as well, so subclasses keep the ordinary test.
    value(this: unknown, value: unknown) {
      return this === PhoneError
        ? types.isNativeError(value)
        : Function.prototype[Symbol.hasInstance].call(this as () => void, value);
    },
  });

  // Must come before the bundle runs, because it catches modules at the moment they are defined.
  replaceModule(phone, '"toggleSlowAnimationsOnUIRuntime"', plainWorklets(onFrame));
  bundle ??= new Script(readFileSync(bundleFile(), 'utf8'), { filename: 'dist-phone' });
  bundle.runInContext(phone);

  return {
    errors,
    emit,
    /** Opens the keyboard with this height; 0 closes it. */
    keyboard,
    /** The addresses that were opened in other applications. */
    opened: phone.expo.opened as string[],
    /** The messages that the application posted to the pages in its web views. */
    messages,
    tree: () => treeOf(root),
    /** A second call replaces the user interface in the running program, as Android does when the text size changes. */
    start: (name: string) =>
      run(() => {
        // The root starts at 1, so the first call has nothing to stop and mounts 11. A second call
        // stops 11 and mounts 21, and `tree` follows to the new one.
        if (root > 1) phone.RN$stopSurface(root);
        root += 10;
        callable.AppRegistry().runApplication(name, { rootTag: root, initialProps: {}, fabric: true });
      }),
    tell,
    stop: () => (running = false),
  };
}

const scheduler = (run: (task: () => void) => void) => ({
  unstable_ImmediatePriority: 1,
  unstable_UserBlockingPriority: 2,
  unstable_NormalPriority: 3,
  unstable_LowPriority: 4,
  unstable_IdlePriority: 5,
  unstable_scheduleCallback: (_priority: number, work: Work) => {
    const task = { work, cancelled: false };
    const next = () =>
      run(() => {
        // Work that returns a function isn't finished: that function becomes the next step, in a
        // later turn so that other events can come between. A cancelled task gives `false` here
        // and ends.
        const rest = !task.cancelled && task.work(false);
        if (typeof rest !== 'function') return;
        task.work = rest as Work;
        setImmediate(next);
      });
    // The work never begins before the task is returned, so the caller can still cancel it.
    setImmediate(next);
    return task;
  },
  unstable_cancelCallback: (task?: { cancelled: boolean }) => task && (task.cancelled = true),
  unstable_shouldYield: () => false,
  unstable_requestPaint: () => {},
  unstable_now: () => performance.now(),
  unstable_getCurrentPriorityLevel: () => 3,
});

/** Replaces the module of the bundle whose code contains `words` with `exports`. */
function replaceModule(phone: object, words: string, exports: object) {
  type Factory = (global: object, require: Work, one: Work, all: Work, module: { exports: object }) => void;
  type Define = (factory: Factory, id: number, needs: number[]) => void;
  // The original factory is never called, so neither its code nor the modules it would require are
  // run on its behalf.
  const ours: Factory = (_global, _require, _one, _all, module) => (module.exports = exports);
  let define: Define | undefined;
  // The bundle assigns its own `__d` and then defines each module through it. The setter wraps
  // that function, and the wrapper searches the source text of each factory for `words`.
  Object.defineProperty(phone, '__d', {
    get: () => define,
    set: (own: Define) =>
      (define = (factory, id, needs) => own(String(factory).includes(words) ? ours : factory, id, needs)),
  });
}
