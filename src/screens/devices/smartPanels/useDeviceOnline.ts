import type { Navigation } from '@/core/navigation/screen';
import { usePanelRequest } from './exchange';
import type { SmartPanelDevice } from './panel';
import { stepRoute, type Variant } from './variants';

/** To join a network and reach the cloud may take a panel a minute. */
const patience = 60_000;

/** Panels want these fields named, empty as they are. */
export const anyCloud = { uid: '', system: '' };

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
      if (status === 0) {
        onRefused?.(cmd);
        return false;
      }
      if (cmd !== 'DeviceOnline' || status !== 1) return undefined;
      const online = { ...device, DeviceOnlineStatus: { result, status } };
      navigation.navigate(stepRoute(variant, 'Result'), { device: online });
      return true;
    },
    patience,
  );
}
