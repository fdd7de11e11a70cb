import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { createAblyChannelConnection } from '@/core/backend/realtime';
import { withoutColons } from '@/core/devices/macAddress';
import type { Navigation } from '@/core/navigation/screen';
import { useLatest } from '@/core/useLatest';
import type { RegisteredDevice } from './installation';

/** The Wi-Fi network through which a device reaches the platform. Without one, it is connected by cable. */
export type Wifi = { network?: string; password?: string };

/** The name of a device's realtime channel. The backend also identifies the device by it for tokens and QR codes. */
export const deviceChannelName = (macAddress: string) => withoutColons(macAddress).toLowerCase();

/** A hash, which tells connections apart without keeping the network's password. */
const digest = (...parts: (string | undefined)[]) =>
  [...JSON.stringify(parts)].reduce((sum, letter) => Math.imul(sum ^ letter.codePointAt(0)!, 16777619), 0);

/**
 * Waits for a device to report whether it has connected. `show` gets each report, and returns whether the installer
 * sees it. The wait continues while the result page is open, since a later report may correct the first. It ends when
 * the installer continues from the result page, goes back to the registration or leaves the wizard.
 */
export function useDeviceStatus(
  { deviceId, deviceMacAddress, premiseId, installation: { reports } }: RegisteredDevice,
  wifi: Wifi,
  show: (success: boolean) => boolean,
) {
  const navigation = useNavigation<Navigation>();
  const { key } = useRoute();
  const network = digest(premiseId, wifi.network);
  const connection = digest(premiseId, wifi.network, wifi.password);
  const close = useRef<() => void>(undefined);
  const receive = useLatest((success: boolean) => {
    const shown = show(success);
    const last = reports.get(deviceId);
    // Some devices report a success twice: the second report must not reset `shown`.
    if (success && last?.success && last.connection === connection) return;
    reports.set(deviceId, { success, network, connection, shown });
  });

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
      close.current ??= createAblyChannelConnection({
        deviceId: deviceChannelName(deviceMacAddress),
        messageHandler: ({ data }) => receive(data?.success === true),
      });
    },
    /** What the device has reported already, if it still holds: a success, or a failure that wasn't shown yet. */
    known() {
      const last = reports.get(deviceId);
      if (!last) return undefined;
      const sameConnection = last.connection === connection;
      // A device that has joined the network doesn't report again if the installer then changes only the password.
      const holds = last.success
        ? sameConnection || (!last.shown && last.network === network)
        : sameConnection && !last.shown;
      if (!holds) return undefined;
      reports.set(deviceId, { ...last, connection, shown: true });
      return last.success;
    },
  };
}
