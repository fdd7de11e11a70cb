/*
 * Imitates the native half of the Expo modules in plain JavaScript. Network requests are sent to
 * the test server, secure storage is a map in memory, and the camera, the position and the
 * permissions give fixed answers. Each call of `expoModules` creates its own storage, list of
 * opened addresses and location switch, so two phones share none of these. The switch is also
 * returned, because the Bluetooth scan reads it.
 */
import { phoneFiles } from './phoneFiles';

type Listener = (...values: unknown[]) => void;

class EventEmitter {
  private listeners: Record<string, Set<Listener>> = {};
  addListener(name: string, listener: Listener) {
    // A set holds a listener once, even if it is added twice.
    (this.listeners[name] ??= new Set()).add(listener);
    return { remove: () => this.removeListener(name, listener) };
  }
  removeListener(name: string, listener: Listener) {
    this.listeners[name]?.delete(listener);
  }
  removeAllListeners(name: string) {
    delete this.listeners[name];
  }
  emit(name: string, ...values: unknown[]) {
    this.listeners[name]?.forEach((listener) => listener(...values));
  }
}
class NativeModule extends EventEmitter {}
class SharedObject extends EventEmitter {
  release() {}
}
class SharedRef extends SharedObject {}

class NativeResponse extends SharedObject {
  status = 0;
  _rawHeaders = [];
  body = '';
  text = async () => this.body;
}

/**
 * Makes a class rather than an object, because the application constructs its requests itself and
 * passes only the response to fill. The server therefore has to come from the enclosing function.
 */
const requestTo = (server: string) =>
  class NativeRequest extends SharedObject {
    constructor(private response: NativeResponse) {
      super();
    }
    private abort = new AbortController();
    cancel = () => this.abort.abort();
    async start(url: string, { method, headers }: RequestInit, body: Uint8Array | null) {
      // The host of the address is dropped: `/a?b=1` on any host becomes `server` followed by
      // `/a?b=1`.
      const { pathname, search } = new URL(url);
      const reply = await fetch(server + pathname + search, {
        method,
        headers,
        body: body && Buffer.from(body),
        signal: this.abort.signal,
      });
      // The result goes into the response object given to the constructor, since `start` itself
      // returns nothing. The body is read to its end before `start` resolves, so `text` can answer
      // at once.
      this.response.status = reply.status;
      this.response.body = await reply.text();
    }
  };

const module = (members: object) => Object.assign(new NativeModule(), members);

/** The results that other applications return, by the action that they are asked for. */
const answers: Record<string, object> = {
  'android.speech.action.RECOGNIZE_SPEECH': { 'android.speech.extra.RESULTS': ['Bugün kaç servisim var'] },
};

export function expoModules(server: string) {
  const stored = new Map<string, string>();
  const opened: string[] = [];
  const location = { on: false };
  const { photo, ...files } = phoneFiles(SharedObject);
  // Cropping and resizing return the same object, so calls can be chained in any order. Whatever
  // was asked for, the saved picture is the unchanged photo.
  const picture = {
    crop: () => picture,
    resize: () => picture,
    renderAsync: async () => ({ saveAsync: async () => ({ uri: photo }) }),
  };
  const modules: Record<string, any> = {
    ExpoSecureStore: module({
      // A missing key gives `null`, not the `undefined` of a map.
      getValueWithKeyAsync: async (key: string) => stored.get(key) ?? null,
      // The value comes before the key here, the reverse of a map's `set`.
      setValueWithKeyAsync: async (value: string, key: string) => void stored.set(key, value),
      deleteValueWithKeyAsync: async (key: string) => void stored.delete(key),
    }),
    ExpoLocalization: module({ getLocales: () => [{ languageTag: 'tr-TR' }], getCalendars: () => [{}] }),
    ExpoSplashScreen: module({ preventAutoHideAsync: async () => true, hide: () => {} }),
    ExpoFetchModule: module({ NativeResponse, NativeRequest: requestTo(server) }),
    ExpoDevice: module({ modelName: 'Pixel', brand: 'google' }),
    ExpoApplication: module({ getAndroidId: () => 'a1', nativeApplicationVersion: '0.2.9' }),
    ExpoNotificationPermissionsModule: module({
      requestPermissionsAsync: async () => ({ granted: true }),
      getPermissionsAsync: async () => ({ granted: true }),
    }),
    ExpoPushTokenManager: module({ getDevicePushTokenAsync: async () => 'fcm-token' }),
    ExpoNotificationsEmitter: module({}),
    ExpoNotificationsHandlerModule: module({}),
    ExpoIntentLauncher: module({
      startActivity: async (action: string, { data }: { data?: string }) => {
        // An address is only noted in `opened`. An action that has no entry in `answers` returns
        // `extra` as undefined.
        if (data) opened.push(data);
        return { resultCode: -1, extra: answers[action] };
      },
    }),
    FileSystem: module(files),
    ExponentImagePicker: module({
      launchCameraAsync: async () => ({ assets: [{ uri: photo, width: 3000, height: 4000 }] }),
    }),
    ExpoImageManipulator: module({ manipulate: () => picture, Context: SharedObject, Image: SharedRef }),
    ExpoLocation: module({
      requestForegroundPermissionsAsync: async () => ({ granted: true }),
      hasServicesEnabledAsync: async () => location.on,
      // Changes the shared object instead of replacing it: the Bluetooth holds the same object and
      // would not notice a new one.
      enableNetworkProviderAsync: async () => void (location.on = true),
      getCurrentPositionAsync: async () => ({ coords: { latitude: 41.04, longitude: 29 } }),
    }),
  };
  return {
    EventEmitter,
    NativeModule,
    SharedObject,
    SharedRef,
    modules,
    opened,
    location,
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
  };
}
