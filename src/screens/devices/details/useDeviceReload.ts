import { useLoad } from '@/components/loading/useLoad';
import { _getDeviceDetails } from '@/core/backend/devices';
import type { Device } from '@/core/backend/records';
import { record } from '@/core/backend/results';
import type { DetailParams } from '@/core/navigation/screen';
import { DeviceStore, useDevice } from '@/core/stores';

/** The device of the open stack, and how to load it anew for all tabs. A reload that fails leaves it as it is. */
export function useDeviceReload({ topComponentData: { payload } }: DetailParams<Device>) {
  const held = useDevice();
  const { state, reload } = useLoad<Device>(() => record(_getDeviceDetails({ deviceId: payload.id })), {
    held: payload,
    onLoaded: DeviceStore.updateDevice,
  });
  // Another device may have been opened meanwhile: above this one, or while this one slides away.
  return { device: held.id === payload.id ? held : payload, load: { state, reload } };
}
