import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { createAblyChannelConnection } from '@/core/backend/realtime';
import { withoutColons } from '@/core/devices/macAddress';
import type { Navigation } from '@/core/navigation/screen';
import { useLatest } from '@/core/useLatest';

export type RegisteredDevice = { deviceId: string; deviceMacAddress: string; premiseId: string };

/** How a device is to reach the platform: by cable, unless it is told a network. */
export type Way = { network?: string; password?: string };

/** The name of its channel, and under which the backend gives tokens and codes for it. */
export const deviceChannelName = (macAddress: string) => withoutColons(macAddress).toLowerCase();

/**
 * By device, the connection that last brought it to the platform, and whether the installer was told. The device
 * doesn't say so again when he went back.
 */
const connected = new Map<string, { network: number; connection: number; shown: boolean }>();

/** Tells connections apart, and keeps no network's password. */
const digest = (...parts: (string | undefined)[]) =>
  [...JSON.stringify(parts)].reduce((sum, letter) => Math.imul(sum ^ letter.codePointAt(0)!, 16777619), 0);

/**
 * Waits for what a device reports about a connection. `listen` begins, and gives what is known already: a success, or
 * a failure that `report` has not shown, once. The wait goes on under the next page, where a later report may correct
 * the first, and ends when the installer goes further or leaves.
 */
export function useDeviceStatus(
  { deviceId, deviceMacAddress, premiseId }: RegisteredDevice,
  way: Way,
  report: (success: boolean) => boolean,
) {
  const navigation = useNavigation<Navigation>();
  const { key } = useRoute();
  const network = digest(premiseId, way.network);
  const connection = digest(premiseId, way.network, way.password);
  const close = useRef<() => void>(undefined);
  const unseenFailure = useRef<number>(undefined);
  const receive = useLatest((success: boolean) => {
    const shown = report(success);
    if (!success) connected.delete(deviceId);
    // Some devices say it twice, which is no news.
    else if (connected.get(deviceId)?.connection !== connection)
      connected.set(deviceId, { network, connection, shown });
    unseenFailure.current = success || shown ? undefined : connection;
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
      const known = connected.get(deviceId);
      // What nobody has seen yet holds after a change of the password too: a device in its network reports no more.
      if (known?.network === network && (known.connection === connection || !known.shown)) {
        connected.set(deviceId, { network, connection, shown: true });
        return true;
      }
      close.current ??= createAblyChannelConnection({
        deviceId: deviceChannelName(deviceMacAddress),
        messageHandler: ({ data }) => receive(data?.success === true),
      });
      const failed = unseenFailure.current === connection;
      unseenFailure.current = undefined;
      return failed ? false : undefined;
    },
  };
}
