/*
 * Checks when `central.start` sends the user to the settings: only if the permission that scans
 * need on that Android version is refused twice for good. Scripted answers stand in for the
 * system's dialogs.
 */
import { Linking, PermissionsAndroid, Platform, type PermissionStatus } from 'react-native';
import { central } from './bluetooth';

// Jest hoists these mocks above the imports. `bluetooth.ts` reads `OS` once, while loading, so it
// must already be Android by then.
jest.mock('react-native/Libraries/Utilities/Platform', () => ({ default: { OS: 'android' } }));
jest.mock('react-native-ble-manager', () => ({ __esModule: true, default: { start: async () => {} } }));
jest.mock('expo-location', () => ({ hasServicesEnabledAsync: async () => true }));

type Answers = PermissionStatus[];
const yes: Answers = ['granted'];
const no: Answers = ['denied'];
const forGood: Answers = ['never_ask_again', 'never_ask_again'];
/** Android reports a dialog that was closed with the back button as refused for good. */
const yesAtSecond: Answers = ['never_ask_again', 'granted'];

// Android 11, whose API level is 30, doesn't know the permission for scans, and always refuses it.
test.each([
  ['Android 11: the location is refused for good', 30, forGood, forGood, 1],
  ['Android 11: the location is refused once', 30, no, forGood, 0],
  ['Android 11: the location is allowed', 30, yes, forGood, 0],
  ['Android 11: the location is allowed when asked again', 30, yesAtSecond, forGood, 0],
  ['Android 12: scans are refused for good', 31, yes, forGood, 1],
  ['Android 12: scans are refused once', 31, yes, no, 0],
  ['Android 12: only the location is refused for good', 31, forGood, yes, 0],
])('%s', async (_, Version, location, scans, openedSettings) => {
  const { ACCESS_FINE_LOCATION, BLUETOOTH_SCAN } = PermissionsAndroid.PERMISSIONS;
  // Copied because `shift` empties the lists, and the cases share them.
  const answers = { [ACCESS_FINE_LOCATION]: [...location], [BLUETOOTH_SCAN]: [...scans] };
  // Each request takes the next answer: `yesAtSecond` gives a refusal, then a grant, so the
  // settings stay closed.
  const request = async (permission: string) => answers[permission].shift()!;
  // Unlike `OS`, the version is read on each call and can differ per case.
  Object.assign(Platform, { Version });
  Object.assign(PermissionsAndroid, {
    request,
    requestMultiple: async () => ({ [BLUETOOTH_SCAN]: await request(BLUETOOTH_SCAN) }),
  });
  // The reset drops the calls counted in earlier cases.
  const openSettings = jest.spyOn(Linking, 'openSettings').mockReset().mockResolvedValue();

  await central.start('');
  expect(openSettings).toHaveBeenCalledTimes(openedSettings);
});
