import { enableNetworkProviderAsync, hasServicesEnabledAsync } from 'expo-location';
import { Linking, PermissionsAndroid, Platform } from 'react-native';
import Ble, { BleScanMode } from 'react-native-ble-manager';

export type Peripheral = {
  id: string;
  name?: string | null;
  advertising: { localName?: string | null; serviceUUIDs?: string[] };
};
/** A Bluetooth notification: a value that the peripheral sends unasked. */
export type Notice = { peripheral: string; characteristic: string; value: number[] };

const android = Platform.OS === 'android';
/** A command must fit into one packet. Android's default is 20 bytes. */
const packetSize = 512;

let started: Promise<void> | undefined;

/** Up to Android 11, scans need the location permission, and the phone's location must be on. */
const scansNeedLocation = () => Number(Platform.Version) < 31;

/** Gives whether the user has permanently refused the permission that scans need. */
async function askForPermissions() {
  const { ACCESS_FINE_LOCATION, BLUETOOTH_CONNECT, BLUETOOTH_SCAN } = PermissionsAndroid.PERMISSIONS;
  const { NEVER_ASK_AGAIN } = PermissionsAndroid.RESULTS;
  const answers = {
    [ACCESS_FINE_LOCATION]: await PermissionsAndroid.request(ACCESS_FINE_LOCATION),
    ...(await PermissionsAndroid.requestMultiple([BLUETOOTH_CONNECT, BLUETOOTH_SCAN])),
  };
  const needed = scansNeedLocation() ? ACCESS_FINE_LOCATION : BLUETOOTH_SCAN;
  // Android gives the same answer if the user closes the dialog without a choice. Then a second request opens it again.
  return (
    answers[needed] === NEVER_ASK_AGAIN && (await PermissionsAndroid.request(needed)) === NEVER_ASK_AGAIN
  );
}

async function askForLocation() {
  if (scansNeedLocation() && !(await hasServicesEnabledAsync())) await enableNetworkProviderAsync();
}

/** The phone's Bluetooth LE central. Scans find nothing before `start`. */
export const central = {
  async start(restoreIdentifierKey: string) {
    if (android) {
      const refusedForGood = await askForPermissions();
      await askForLocation().catch(() => {});
      // Only the settings can still grant the permission. The location dialog comes first: it would cover them.
      if (refusedForGood) await Linking.openSettings().catch(() => {});
    }
    started ??= Ble.start({ restoreIdentifierKey, showAlert: false });
    await started.catch((error) => {
      started = undefined;
      throw error;
    });
  },

  /** "on", "off" or another state, such as "turning_on". */
  state: async (): Promise<string> => Ble.checkState(),
  onState: (listener: (state: string) => void) =>
    listening(Ble.onDidUpdateState(({ state }) => listener(state))),

  /** Reports a peripheral each time it is discovered, until the returned function is called. */
  scan(service: string, seconds: number, find: (peripheral: Peripheral) => void) {
    const stop = listening(Ble.onDiscoverPeripheral(find));
    // By default, Android listens only part of the time and misses panels.
    const scanMode = BleScanMode.LowLatency;
    // Not awaited: the promise may never settle if Bluetooth is off or not allowed.
    Ble.scan({ serviceUUIDs: [service], seconds, allowDuplicates: false, scanMode }).catch(() => {});
    return () => {
      stop();
      Ble.stopScan().catch(() => {});
    };
  },

  /** Connects and subscribes to the characteristic's notifications. On an iPhone, the attempt never times out. */
  async open(id: string, service: string, characteristic: string) {
    await Ble.connect(id);
    await Ble.retrieveServices(id, [service]);
    await Ble.startNotification(id, service, characteristic);
    if (android) await Ble.requestMTU(id, packetSize);
  },
  close: (id: string) => Ble.disconnect(id),
  onClosed: (listener: (id: string) => void) =>
    listening(Ble.onDisconnectPeripheral(({ peripheral }) => listener(peripheral))),

  async write(id: string, service: string, characteristic: string, value: number[]) {
    await Ble.retrieveServices(id, [service]);
    await Ble.writeWithoutResponse(id, service, characteristic, value, value.length);
  },
  onNotice: (listener: (notice: Notice) => void) =>
    listening(
      Ble.onDidUpdateValueForCharacteristic(({ peripheral, characteristic, value }) =>
        listener({ peripheral, characteristic: characteristic.toLowerCase(), value }),
      ),
    ),
};

export type Central = typeof central;

const listening = (subscription: { remove: () => void }) => () => subscription.remove();
