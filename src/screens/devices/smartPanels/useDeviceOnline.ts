import { CommonActions } from '@react-navigation/native';
import type { Navigation } from '@/core/navigation/screen';
import { usePanelRequest } from './exchange';
import type { SmartPanelDevice } from './panel';
import { stepRoute, type Variant } from './variants';

/** To join a network and reach the cloud may take a panel a minute. */
const timeout = 60_000;

/** Panels want these fields named, empty as they are. */
export const anyCloud = { uid: '', system: '' };

/** Whoever comes back to the choice of a connection finds there whether the panel has one. */
function tellConnectionStep(variant: Variant, navigation: Navigation, device: SmartPanelDevice) {
  const { routes } = navigation.getState();
  const source = routes.findLast(({ name }) => name === stepRoute(variant, 'SetConnection'))?.key;
  navigation.dispatch({ ...CommonActions.setParams({ device: { ...device, wifi: undefined } }), source });
}

/** Sends the panel into a network. Once it reports from the cloud the set-up goes on, asked for or not. */
export function useDeviceOnline(
  variant: Variant,
  navigation: Navigation,
  device: SmartPanelDevice,
  onRefused?: (cmd: string) => void,
) {
  return usePanelRequest(
    device,
    ({ cmd, status, result }) => {
      const online = { ...device, DeviceOnlineStatus: { result, status } };
      if (cmd === 'DeviceOnline') tellConnectionStep(variant, navigation, online);
      if (cmd === 'DeviceOnline' && status === 1) {
        navigation.navigate(stepRoute(variant, 'Result'), { device: online });
        return true;
      }
      if (status !== 0) return undefined;
      onRefused?.(cmd);
      return false;
    },
    timeout,
  );
}
