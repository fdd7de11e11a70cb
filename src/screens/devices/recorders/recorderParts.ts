import type { NVRChannel, NVRDeviceConfig, NVRDisk } from '@/core/backend/records';
import { buildRecords, storedList, type PartList } from '@/core/devices/partLists';
import { nvrChannelsAndDiscs } from '@/core/devices/recorders';

type Recorder = { deviceBrand: string; deviceModel: string };
type RecorderPart<Entry extends object> = PartList<Entry, NVRDeviceConfig, Recorder>;

/** A stored recorder whose model the application doesn't know has no new entries, only its stored ones. */
const countsOf = ({ deviceBrand, deviceModel }: Recorder) =>
  nvrChannelsAndDiscs[deviceBrand]?.[deviceModel] ?? { channel: 0, disc: 0 };

// Other programs read the stored record: they rely on this spelling, and on `has_record` being a text.
const newChannel = (id: number) => ({
  id,
  channel_name: `Kanal ${id}`,
  area_id: '',
  area_name: '',
  is_active: false,
  has_video_loss: false,
  has_sabatoge: false,
  has_scene_change: false,
  has_record: 'true',
  category: '',
  status: false,
});
const newDisc = (id: number) => ({
  id,
  disk_name: `Disk ${id}`,
  is_active: false,
  status: 'nodisk',
  capacity: 0,
  empty: 0,
  used: 0,
});

const channels: RecorderPart<NVRChannel> = {
  numberKey: 'id',
  nameKey: 'channel_name',
  mayBeEmpty: true,
  awaitsAreas: ['edit'],
  isComplete: ({ is_active, channel_name, area_name }, mode) =>
    is_active ? Boolean(channel_name && area_name) : mode === 'edit',
  fromConfig({ config, data, areas }) {
    const list = buildRecords<NVRChannel>(countsOf(data).channel, newChannel);
    for (const stored of Object.values(storedList<NVRChannel>(config?.channels, newChannel))) {
      const channel = withoutDates(stored);
      // The area may have been renamed or deleted since.
      const area = areas?.find(({ id }) => id === String(stored.area_id));
      list[stored.id] = areas ? { ...channel, area_name: area?.name ?? '' } : channel;
    }
    return list;
  },
};

const disks: RecorderPart<NVRDisk> = {
  numberKey: 'id',
  nameKey: 'disk_name',
  mayBeEmpty: true,
  fromConfig({ config, data }) {
    const list = buildRecords<NVRDisk>(countsOf(data).disc, newDisc);
    for (const stored of Object.values(storedList<NVRDisk>(config?.disks, newDisc)))
      list[stored.id] = withoutDates(stored);
    return list;
  },
};

/** The lists of a recorder in the order of their steps, each under its key in the data that the steps gather. */
export const recorderParts = { channels, disks };

/** Removes the dates of the last reports, which only the backend sets. */
const withoutDates = <Entry extends object>(entry: Entry) =>
  Object.fromEntries(Object.entries(entry).filter(([key]) => !key.endsWith('_update_date'))) as Entry;
