export const phoneScreen = { width: 360, height: 780 };

/** A module whose calls do nothing. */
const silent = (constants: object = {}, members: object = {}): unknown =>
  new Proxy({ getConstants: () => constants, ...members } as Record<string | symbol, unknown>, {
    get: (own, key) => (key in own || typeof key === 'symbol' || key === 'then' ? own[key] : () => undefined),
  });

/** The user always confirms the day or time that the picker opens with. */
const picker = {
  open: async ({ value }: { value: number }) => ({
    action: 'dateSetAction',
    timestamp: value,
    utcOffset: 180,
  }),
};

/** The position that a map shows at a point of the screen. */
export const groundAt = ({ x, y }: { x: number; y: number }) => ({
  latitude: 41 - y / 1000,
  longitude: 29 + x / 1000,
});

const pixels = { width: 1080, height: 2340, scale: 3, fontScale: 1, densityDpi: 480 };

/** The native modules of this phone. As on a real one, using any other fails with an error that names it. */
export const nativeModules: Record<string, unknown> = {
  // Android 11, the last one whose Bluetooth needs the phone's location.
  PlatformConstants: silent({ reactNativeVersion: { major: 0, minor: 86, patch: 3 }, Version: 30 }),
  DeviceInfo: silent({
    Dimensions: { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels },
    isEdgeToEdge: true,
  }),
  SourceCode: silent({ scriptURL: 'file:///index.android.bundle' }),
  I18nManager: silent({ isRTL: false, localeIdentifier: 'tr_TR' }),
  RNCSafeAreaContext: silent({
    initialWindowMetrics: {
      frame: { x: 0, y: 0, ...phoneScreen },
      insets: { top: 32, bottom: 48, left: 0, right: 0 },
    },
  }),
  PermissionsAndroid: {
    requestPermission: async () => 'granted',
    requestMultiplePermissions: async () => ({}),
  },
  RNCDatePicker: picker,
  RNCTimePicker: picker,
  RNMapsAirModule: silent(
    {},
    { getCoordinateForPoint: async (_map: number, point: { x: number; y: number }) => groundAt(point) },
  ),
  AppState: silent({ initialAppState: 'active' }),
  NativeAnimatedModule: silent(
    {},
    {
      startAnimatingNode: (_id: number, _node: number, _animation: object, end: (result: object) => void) =>
        setTimeout(end, 0, { finished: true }),
    },
  ),
  NativeDOMCxx: silent({}, { getBoundingClientRect: () => [0, 0, phoneScreen.width, 100] }),
  NativeMicrotasksCxx: { queueMicrotask },
  NativeReactNativeFeatureFlagsCxx: {},
  ...Object.fromEntries(
    [
      'BlobModule',
      'FileReaderModule',
      'ImageLoader',
      'KeyboardObserver',
      'RNCMaterialDatePicker',
      'RNCMaterialTimePicker',
      'RNCWebViewModule',
      'RNGestureHandlerModule',
      'SoundManager',
      'StatusBarManager',
    ].map((name) => [name, silent()]),
  ),
};

/** Replaces the library that runs functions on a phone's animation thread. Here everything runs on one thread. */
export function plainWorklets(onFrame: (callback: () => void) => void) {
  type Work = (...values: unknown[]) => unknown;
  const scheduleOnUI = (work: Work, ...values: unknown[]) => onFrame(() => work(...values));
  const scheduleOnRN = (work: Work, ...values: unknown[]) => queueMicrotask(() => work(...values));
  const same = (value: unknown) => value;
  return {
    scheduleOnUI,
    scheduleOnRN,
    runOnUI: (work: Work) => scheduleOnUI.bind(null, work),
    runOnJS: (work: Work) => scheduleOnRN.bind(null, work),
    createSerializable: same,
    makeShareable: same,
    isWorkletFunction: () => true,
    serializableMappingCache: new Map(),
    RuntimeKind: { ReactNative: 1, UI: 2, Worker: 3 },
  };
}
