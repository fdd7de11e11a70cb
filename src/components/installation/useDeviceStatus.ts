import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { createAblyChannelConnection } from '@/core/backend/realtime';
import { withoutColons } from '@/core/devices/macAddress';
import type { Navigation } from '@/core/navigation/screen';
import { useLatest } from '@/core/useLatest';

export type RegisteredDevice = { deviceId: string; deviceMacAddress: string };

/** The name of its channel, and under which the backend gives tokens and codes for it. */
export const deviceChannelName = (macAddress: string) => withoutColons(macAddress).toLowerCase();

/** A device that has reached the platform doesn't say so again to an installer who went back. */
const connected = new Set<string>();

/**
 * Waits for what a device reports. `listen` begins, and says whether the device is known to be connected. The wait goes
 * on under the next page, where a later report may correct the first, and ends when the installer goes further or leaves.
 */
export function useDeviceStatus(
  { deviceId, deviceMacAddress }: RegisteredDevice,
  report: (success: boolean) => void,
) {
  const navigation = useNavigation<Navigation>();
  const { key } = useRoute();
  const tell = useLatest(report);
  const close = useRef<() => void>(undefined);

  useEffect(() => {
    const end = () => {
      close.current?.();
      close.current = undefined;
    };
    const stop = navigation.addListener('state', ({ data: { state } }) => {
      const above = state.routes.length - 1 - state.routes.findIndex((route) => route.key === key);
      if (above > 1) end();
    });
    return () => {
      stop();
      end();
    };
  }, [navigation, key]);

  return {
    listen() {
      if (connected.has(deviceId)) return true;
      close.current ??= createAblyChannelConnection({
        deviceId: deviceChannelName(deviceMacAddress),
        messageHandler: ({ data }) => {
          const success = data?.success === true;
          if (success) connected.add(deviceId);
          else connected.delete(deviceId);
          tell(success);
        },
      });
      return false;
    },
  };
}
