/*
 * Makes the details tabs of all device families from one component factory. A tab takes the
 * current device from `useDeviceReload`, has its rows built by the family's function from
 * `detailRows` and leaves loading and failure to `DetailTab`. The camera tab adds a row with the
 * name of its bridge, which needs a request of its own because the camera stores just the bridge's
 * id.
 */
import type { ComponentType } from 'react';
import { DetailTab } from '@/components/details/DetailTab';
import { FieldRows } from '@/components/details/FieldRows';
import type { LoadedProps } from '@/components/loading/Loaded';
import { useLoad } from '@/components/loading/useLoad';
import { _getDeviceDetails } from '@/core/backend/devices';
import type { Device, IPCDeviceConfig } from '@/core/backend/records';
import { isGone, recordOf } from '@/core/backend/results';
import type { DetailParams, ScreenProps } from '@/core/navigation/screen';
import { premiseDevices } from '@/texts/sections';
import { useTexts, type TextTable } from '@/texts/texts';
import {
  bridgeRows,
  cameraRows,
  firePanelRows,
  gatewayRows,
  panelRows,
  recorderRows,
  iotRows,
  smartPanelRows,
  switchRows,
  trackerRows,
  type DetailRows,
} from './detailRows';
import { useDeviceReload } from './useDeviceReload';

type Options = {
  failure?: LoadedProps['failure'];
  /** Stands below the rows. */
  More?: ComponentType<{ device: Device }>;
};

const unreachable = (texts: TextTable) => premiseDevices(texts).ScreenDeviceDetails.Error.deviceNotfound;

/**
 * The default for `failure` also applies when the options hold `More` alone, as they do for the
 * camera. The result must be kept in a constant, since each call creates a new component type.
 */
const detailsTab = (rows: DetailRows, { failure = unreachable, More }: Options = {}) =>
  function DeviceDetailsTab({ route }: ScreenProps<DetailParams<Device>>) {
    const texts = useTexts(premiseDevices);
    // `device` is there from the first render, as the payload of the route, so the rows can be
    // built before a reload has finished.
    const { device, load } = useDeviceReload(route.params);
    return (
      <DetailTab load={load} failure={failure}>
        <FieldRows rows={rows(device, texts)} />
        {More && <More device={device} />}
      </DetailTab>
    );
  };

export const ScreenDeviceDetails = detailsTab(panelRows);
export const ScreenDeviceOstra365Details = detailsTab(smartPanelRows, { failure: 'Cihaza Ulaşılamadı.' });
export const ScreenDeviceNVRDetails = detailsTab(recorderRows);
export const ScreenDeviceNetworkSwitchDetails = detailsTab(switchRows);
export const ScreenDeviceKorvaneBridgeDetails = detailsTab(bridgeRows);
export const ScreenDeviceMobileTrackingDetails = detailsTab(trackerRows);
/**
 * `BridgeOfCamera` stands further down but can be used here, because function declarations are
 * hoisted. As a `const` it would throw while the module loads.
 */
export const ScreenDeviceIPCDetails = detailsTab(cameraRows, { More: BridgeOfCamera });
export const ScreenDeviceIOTDetails = detailsTab(iotRows);
export const ScreenDeviceFIREDetails = detailsTab(firePanelRows);
export const ScreenDeviceGatewayDetails = detailsTab(gatewayRows);

/**
 * Split from `BridgeName` because hooks can't be called conditionally: a camera without a bridge
 * mounts nothing and sends no request.
 */
function BridgeOfCamera({ device }: { device: Device<IPCDeviceConfig> }) {
  const bridgeId = device.config?.bridge_id;
  return bridgeId ? <BridgeName bridgeId={bridgeId} camera={device} /> : null;
}

/** Loads again whenever the camera is reloaded. */
function BridgeName({ bridgeId, camera }: { bridgeId: string; camera: Device }) {
  const texts = useTexts((table) => premiseDevices(table).ScreenDeviceIPC.ScreenDeviceIPCDetails);
  const { data: name, state } = useLoad(
    async () => {
      const result = await _getDeviceDetails({ deviceId: bridgeId });
      // An empty string is a valid result, for a bridge without a name or one that is gone.
      // Undefined is left for other failures, so the two must stay apart.
      if (result.status === 'succeed') return recordOf(result)?.name ?? '';
      // The bridge may have been deleted since.
      return isGone(result) ? '' : undefined;
    },
    { key: camera },
  );
  // The text for loading stands in the row for as long as the state is not `ready`.
  return <FieldRows rows={[{ label: texts.bridgeName, value: state === 'ready' ? name : texts.loading }]} />;
}
