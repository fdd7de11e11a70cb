import { enableNetworkProviderAsync, hasServicesEnabledAsync } from 'expo-location';
import { Linking, PermissionsAndroid, Platform } from 'react-native';
import Ble, { BleScanMode } from 'react-native-ble-manager';

export type Peripheral = {
  id: string;
  name?: string | null;
  advertising: { localName?: string | null; serviceUUIDs?: string[] };
};
/** What a peripheral sent by itself. */
export type Notice = { peripheral: string; characteristic: string; value: number[] };

const android = Platform.OS === 'android';
/** A command must fit into one packet, and Android's usual ones hold 20 bytes. */
const packetSize = 512;

let started: Promise<void> | undefined;

/** Up to Android 11 the permission for the location is also the one that finds devices. */
const findsByLocation = () => Number(Platform.Version) < 31;

/** Returns whether the user has refused for good the permission without which no device is found. */
async function askForPermissions() {
  const { ACCESS_FINE_LOCATION, BLUETOOTH_CONNECT, BLUETOOTH_SCAN } = PermissionsAndroid.PERMISSIONS;
  const { NEVER_ASK_AGAIN } = PermissionsAndroid.RESULTS;
  const answers = {
    [ACCESS_FINE_LOCATION]: await PermissionsAndroid.request(ACCESS_FINE_LOCATION),
    ...(await PermissionsAndroid.requestMultiple([BLUETOOTH_CONNECT, BLUETOOTH_SCAN])),
  };
  const needed = findsByLocation() ? ACCESS_FINE_LOCATION : BLUETOOTH_SCAN;
  // A user who closes Android's question without a choice gets the same result, but can be asked again.
  return (
    answers[needed] === NEVER_ASK_AGAIN && (await PermissionsAndroid.request(needed)) === NEVER_ASK_AGAIN
  );
}

/** Up to Android 11 nothing is found while the phone's location is off. */
async function askForLocation() {
  if (findsByLocation() && !(await hasServicesEnabledAsync())) await enableNetworkProviderAsync();
}

/** The phone's side of Bluetooth LE. Nothing is found before the start. */
export const central = {
  async start(restoreIdentifierKey: string) {
    if (android) {
      const refusedForGood = await askForPermissions();
      await askForLocation().catch(() => {});
      // Only there it can still be allowed. The question for the location comes first: it would cover the settings.
      if (refusedForGood) await Linking.openSettings().catch(() => {});
    }
    started ??= Ble.start({ restoreIdentifierKey, showAlert: false });
    await started.catch((error) => {
      started = undefined;
      throw error;
    });
  },

  /** "on", "off" and some states between them. */
  state: async (): Promise<string> => Ble.checkState(),
  onState: (tell: (state: string) => void) => listening(Ble.onDidUpdateState(({ state }) => tell(state))),

  /** Tells of each peripheral as often as it is heard, until the returned function is called. */
  scan(service: string, seconds: number, find: (peripheral: Peripheral) => void) {
    const stop = listening(Ble.onDiscoverPeripheral(find));
    // Android listens a fraction of the time unless it is told otherwise, and misses panels.
    const scanMode = BleScanMode.LowLatency;
    // Where Bluetooth is off or not allowed this may never settle.
    Ble.scan({ serviceUUIDs: [service], seconds, allowDuplicates: false, scanMode }).catch(() => {});
    return () => {
      stop();
      Ble.stopScan().catch(() => {});
    };
  },

  /** Connects, and has the characteristic's notices sent. An iPhone tries for ever. */
  async open(id: string, service: string, characteristic: string) {
    await Ble.connect(id);
    await Ble.retrieveServices(id, [service]);
    await Ble.startNotification(id, service, characteristic);
    if (android) await Ble.requestMTU(id, packetSize);
  },
  close: (id: string) => Ble.disconnect(id),
  onClosed: (tell: (id: string) => void) =>
    listening(Ble.onDisconnectPeripheral(({ peripheral }) => tell(peripheral))),

  async write(id: string, service: string, characteristic: string, value: number[]) {
    await Ble.retrieveServices(id, [service]);
    await Ble.writeWithoutResponse(id, service, characteristic, value, value.length);
  },
  onNotice: (tell: (notice: Notice) => void) =>
    listening(
      Ble.onDidUpdateValueForCharacteristic(({ peripheral, characteristic, value }) =>
        tell({ peripheral, characteristic: characteristic.toLowerCase(), value }),
      ),
    ),
};

export type Central = typeof central;

const listening = (subscription: { remove: () => void }) => () => subscription.remove();
