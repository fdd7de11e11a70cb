import { useLoad } from '@/components/loading/useLoad';
import { _getDeviceDetails } from '@/core/backend/devices';
import type { Device } from '@/core/backend/records';
import { record } from '@/core/backend/results';
import type { DetailParams } from '@/core/navigation/screen';
import { DeviceStore, useDevice } from '@/core/stores';

/** The device that the tabs show. `load.reload` updates it in all tabs. If that fails, it stays as it is. */
export function useDeviceReload({ topComponentData: { payload } }: DetailParams<Device>) {
  const held = useDevice();
  const { state, reload } = useLoad<Device>(() => record(_getDeviceDetails({ deviceId: payload.id })), {
    held: payload,
    onLoaded: DeviceStore.updateDevice,
  });
  // The store may hold another device already, opened above this one or while this screen slides away.
  return { device: held.id === payload.id ? held : payload, load: { state, reload } };
}
