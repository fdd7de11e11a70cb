import { deviceStep, type DeviceStepProps } from '@/components/devices/deviceStep';
import { SwitchedPartStep, type SwitchedTexts } from '@/components/devices/SwitchedPartStep';
import type { Place } from '@/core/backend/premises';
import { deviceEdit, deviceForm } from '@/texts/sections';
import type { RecorderData } from './recorder';
import { recorderParts } from './recorderParts';

type Data = RecorderData & Place;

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

export const ScreenDeviceNVRFormChannelInfo = deviceStep(ChannelsStep, {
  texts: (table) => deviceForm(table).ScreenDeviceNVRForm.ScreenDeviceNVRFormChannelInfo,
  next: 'ScreenDeviceNVRFormDiscInfo',
});

export const ScreenDeviceNVREditChannelInfo = deviceStep(ChannelsStep, {
  texts: (table) => deviceEdit(table).ScreenDeviceEditNVR.ScreenDeviceNVREditChannelInfo,
  next: 'ScreenDeviceNVREditDiscInfo',
});

export const ScreenDeviceNVRFormDiscInfo = deviceStep(DiscsStep, {
  texts: (table) => deviceForm(table).ScreenDeviceNVRForm.ScreenDeviceNVRFormDiscInfo,
  next: 'ScreenDeviceNVRFormSubscriptionPackages',
});

export const ScreenDeviceNVREditDiscInfo = deviceStep(DiscsStep, {
  texts: (table) => deviceEdit(table).ScreenDeviceEditNVR.ScreenDeviceNVREditDiscInfo,
  next: 'ScreenDeviceNVREditSubscriptionPackages',
});
