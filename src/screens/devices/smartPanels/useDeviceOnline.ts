import { CommonActions } from '@react-navigation/native';
import type { Navigation } from '@/core/navigation/screen';
import { waits } from '@/core/waits';
import { usePanelRequest } from './exchange';
import type { SmartPanelDevice } from './panel';
import { stepRoute, type Variant } from './variants';

/** Panels require these fields, even though they are always empty. */
export const anyCloud = { uid: '', system: '' };

/** Lets the connection step know whether the panel is online, in case the installer goes back there. */
function updateConnectionStep(variant: Variant, navigation: Navigation, device: SmartPanelDevice) {
  const { routes } = navigation.getState();
  const source = routes.findLast(({ name }) => name === stepRoute(variant, 'SetConnection'))?.key;
  navigation.dispatch({ ...CommonActions.setParams({ device: { ...device, wifi: undefined } }), source });
}

/** Makes the panel join a network. Once it reports that it is online, the set-up goes on, even after a timeout. */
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
      if (cmd === 'DeviceOnline') updateConnectionStep(variant, navigation, online);
      if (cmd === 'DeviceOnline' && status === 1) {
        navigation.navigate(stepRoute(variant, 'Result'), { device: online });
        return true;
      }
      if (status !== 0) return undefined;
      onRefused?.(cmd);
      return false;
    },
    waits.panelOnline,
  );
}
