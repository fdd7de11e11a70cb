/*
 * Makes the tabs that list a device's parts, each from a row function, a card look and perhaps a
 * failure message. The device comes from the store shared by the tabs, so a reload in one tab
 * changes the rows of the others too. The failure message also decides the structure: with it the
 * list can be refreshed and reports failures, and without it there is just the list.
 */
import { RowList } from '@/components/lists/ListTab';
import { Loaded } from '@/components/loading/Loaded';
import type { Device } from '@/core/backend/records';
import type { DetailParams, ScreenProps } from '@/core/navigation/screen';
import { premiseDevices } from '@/texts/sections';
import { useTexts } from '@/texts/texts';
import type { DeviceTexts } from './detailRows';
import { PartCard, type ShownPart, type PartLook } from './PartCard';
import { channels, discs, outputs, partitions, ports, sensors, users, zones } from './partRows';
import { useDeviceReload } from './useDeviceReload';

type Parts = {
  /**
   * The functions for panels and sensors take the device alone. TypeScript accepts them here
   * because a function may ignore trailing arguments.
   */
  rows: (device: Device, texts: DeviceTexts) => ShownPart[];
  card: PartLook;
  /** The message if a reload fails. A tab without it can't reload, but shows what other tabs have loaded. */
  failure?: string;
};

/**
 * Call it at module level only, so that each screen remains one component type between renders.
 */
const partTab = ({ rows, card, failure }: Parts) =>
  function DevicePartTab({ route }: ScreenProps<DetailParams<Device>>) {
    const texts = useTexts(premiseDevices);
    // The hook runs for tabs without a failure message too, since hooks can't depend on a
    // condition. Those tabs use just `device`.
    const { device, load } = useDeviceReload(route.params);
    // Worked out at each render from the current device, so there is no copy of the rows that
    // could go stale.
    const parts = rows(device, texts);
    const renderRow = (part: ShownPart) => <PartCard look={card} part={part} />;
    return failure ? (
      // Not a `ListTab`: the tabs share the device, and each change of tab would load it again.
      <Loaded load={load} failure={failure}>
        <RowList rows={parts} renderRow={renderRow} onRefresh={load.reload} />
      </Loaded>
    ) : (
      <RowList rows={parts} renderRow={renderRow} />
    );
  };

export const ScreenDevicePartitions = partTab({
  rows: partitions,
  card: 'partition',
  failure: 'Bölüm Detaylarına Ulaşılamadı.',
});
export const ScreenDeviceZones = partTab({
  rows: zones,
  card: 'panelPart',
  failure: 'Bölge Detaylarına Ulaşılamadı.',
});
export const ScreenDeviceExits = partTab({
  rows: outputs,
  card: 'panelPart',
  failure: 'Çıkış Detaylarına Ulaşılamadı.',
});
export const ScreenDeviceUsers = partTab({
  rows: users,
  card: 'panelPart',
  failure: 'Kullanıcı Detaylarına Ulaşılamadı.',
});
export const ScreenDeviceOstra365Accessories = partTab({
  rows: sensors,
  card: 'panelPart',
  failure: 'Sensör Detaylarına Ulaşılamadı.',
});
/**
 * This tab and the two below pass no message, so they have no refresh of their own and change when
 * the shared device does.
 */
export const ScreenDeviceNVRChannels = partTab({ rows: channels, card: 'port' });
export const ScreenDeviceNVRDisks = partTab({ rows: discs, card: 'disc' });
export const ScreenDeviceNetworkSwitchPorts = partTab({ rows: ports, card: 'port' });
