import { DevicePackageStep } from '@/components/devices/DevicePackageStep';
import { deviceStep, type DeviceStepProps } from '@/components/devices/deviceStep';
import { summaryOf } from '@/components/devices/summaryOf';
import { SwitchedPartStep, type SwitchedTexts } from '@/components/devices/SwitchedPartStep';
import type { Place } from '@/core/backend/premises';
import { activeCount } from '@/core/devices/parts';
import type { DevicePackageSection } from '@/core/devices/payloads';
import { deviceEdit, deviceForm } from '@/texts/sections';
import type { TextTable } from '@/texts/texts';
import { recorderParts } from './parts';
import { createPayload, summaryRows, updatePayload, type RecorderData } from './recorder';

const addTexts = (table: TextTable) => deviceForm(table).ScreenDeviceNVRForm;
const editTexts = (table: TextTable) => deviceEdit(table).ScreenDeviceEditNVR;
type Texts = ReturnType<typeof addTexts>;

type Data = RecorderData & Place & { packages: DevicePackageSection[] };

type ChannelTexts = SwitchedTexts<'channelStatus' | 'channelName' | 'channelArea'>;
type DiscTexts = SwitchedTexts<'discStatus' | 'discName'>;

function ChannelsStep(step: DeviceStepProps<Data, ChannelTexts>) {
  const { channelStatus: status, channelName: name, channelArea: area } = step.texts.bottomSheet;
  const { channels } = recorderParts;
  return (
    <SwitchedPartStep
      {...step}
      progress={35}
      name="channels"
      part={channels}
      titles={{ status, name, area }}
    />
  );
}

function DiscsStep(step: DeviceStepProps<Data, DiscTexts>) {
  const { discStatus: status, discName: name } = step.texts.bottomSheet;
  const { disks } = recorderParts;
  return <SwitchedPartStep {...step} progress={48} name="disks" part={disks} titles={{ status, name }} />;
}

const PackagesStep = (step: DeviceStepProps<Data, Texts['ScreenDeviceNVRFormSubscriptionPackages']>) => (
  <DevicePackageStep {...step} progress={61} type="NVR" covers={activeCount(step.data.channels)} />
);

const RecorderSummary = summaryOf({ summaryRows, createPayload, updatePayload });

export const ScreenDeviceNVRFormChannelInfo = deviceStep(ChannelsStep, {
  texts: (table) => addTexts(table).ScreenDeviceNVRFormChannelInfo,
  next: 'ScreenDeviceNVRFormDiscInfo',
});
export const ScreenDeviceNVREditChannelInfo = deviceStep(ChannelsStep, {
  texts: (table) => editTexts(table).ScreenDeviceNVREditChannelInfo,
  next: 'ScreenDeviceNVREditDiscInfo',
});
export const ScreenDeviceNVRFormDiscInfo = deviceStep(DiscsStep, {
  texts: (table) => addTexts(table).ScreenDeviceNVRFormDiscInfo,
  next: 'ScreenDeviceNVRFormSubscriptionPackages',
});
export const ScreenDeviceNVREditDiscInfo = deviceStep(DiscsStep, {
  texts: (table) => editTexts(table).ScreenDeviceNVREditDiscInfo,
  next: 'ScreenDeviceNVREditSubscriptionPackages',
});
export const ScreenDeviceNVRFormSubscriptionPackages = deviceStep(PackagesStep, {
  texts: (table) => addTexts(table).ScreenDeviceNVRFormSubscriptionPackages,
  next: 'ScreenDeviceNVRFormSummary',
});
export const ScreenDeviceNVREditSubscriptionPackages = deviceStep(PackagesStep, {
  texts: (table) => editTexts(table).ScreenDeviceNVREditSubscriptionPackages,
  next: 'ScreenDeviceNVREditSummary',
});
export const ScreenDeviceNVRFormSummary = deviceStep(RecorderSummary, {
  texts: (table) => addTexts(table).ScreenDeviceNVRFormSummary,
});
export const ScreenDeviceNVREditSummary = deviceStep(RecorderSummary, {
  texts: (table) => editTexts(table).ScreenDeviceNVREditSummary,
});
