import { usePremiseAreas } from '@/components/devices/premiseAreas';
import { choicesOf } from '@/components/sheets/ChoiceParts';
import type { PanelZone } from '@/core/backend/records';
import {
  changeOutput,
  changePartition,
  changeUser,
  changeZone,
  numbersFor,
} from '@/core/devices/panelChanges';
import type { ScreenProps } from '@/core/navigation/screen';
import { premiseDevices } from '@/texts/sections';
import { useTexts } from '@/texts/texts';
import { zoneHardwareTypes } from '@/texts/zoneHardwareTypes';
import { PanelPartForm, type PanelPartFormParams } from './PanelPartForm';

const numbers = (...part: Parameters<typeof numbersFor>) =>
  numbersFor(...part).map((number) => ({ value: number, label: number }));

type ExitParams = PanelPartFormParams & { ioItem?: { ioKey: string; name: string } };

export function ScreenExitsForm({ navigation, route: { params } }: ScreenProps<ExitParams>) {
  const texts = useTexts((table) => premiseDevices(table).ScreenDeviceExits.ScreenExitsForm);
  const { ioItem } = params;
  return (
    <PanelPartForm
      navigation={navigation}
      params={params}
      texts={{
        ...texts,
        add: texts.addNewExit,
        edit: texts.editExitUpperCase,
        question: texts.editExit,
        added: texts.addedNewExit,
        saved: texts.exitInformationsSaved,
      }}
      part="output"
      stored={ioItem && { number: ioItem.ioKey, name: ioItem.name }}
      fields={(config) => [
        { field: 'number', title: texts.exitIoKey, choices: numbers('output', config, ioItem?.ioKey) },
        { field: 'name', title: texts.exitName },
      ]}
      change={changeOutput}
    />
  );
}

type UserParams = PanelPartFormParams & { user?: { key: string; name: string } };

export function ScreenDeviceUserForm({ navigation, route: { params } }: ScreenProps<UserParams>) {
  const texts = useTexts((table) => premiseDevices(table).ScreenDeviceUsers.ScreenDeviceUserForm);
  const { user } = params;
  return (
    <PanelPartForm
      navigation={navigation}
      params={params}
      texts={{
        ...texts,
        add: texts.addNewUser,
        edit: texts.editUserUpperCase,
        question: texts.editUser,
        added: texts.addedNewUser,
        saved: texts.userInformationsSaved,
      }}
      part="user"
      stored={user && { number: user.key, name: user.name }}
      fields={(config) => [
        { field: 'number', title: texts.userKey, choices: numbers('user', config, user?.key) },
        { field: 'name', title: texts.userName },
      ]}
      change={changeUser}
    />
  );
}

function useAreas({ device }: PanelPartFormParams) {
  const { id: premiseId = '', customerId = '' } = device.premise ?? {};
  return usePremiseAreas({ premiseId, customerId });
}

type ZoneParams = PanelPartFormParams & { zone?: PanelZone & { zoneKey: string; partitionKey: string } };

export function ScreenDeviceZoneForm({ navigation, route: { params } }: ScreenProps<ZoneParams>) {
  const texts = useTexts((table) => premiseDevices(table).ScreenDeviceZones.ScreenDeviceZoneForm);
  const areas = useAreas(params);
  const { zone } = params;
  return (
    <PanelPartForm
      navigation={navigation}
      params={params}
      texts={{
        ...texts,
        add: texts.addNewZone,
        edit: texts.editZoneUpperCase,
        question: texts.editZone,
        added: texts.newZoneAdded,
        saved: texts.zoneInformationSaved,
      }}
      part="zone"
      stored={
        zone && {
          number: zone.zoneKey,
          name: zone.name ?? '',
          hardwareType: zone.hardware_type ?? '',
          partition: zone.partitionKey,
          area: zone.area_id ?? '',
        }
      }
      fields={(config) => [
        { field: 'number', title: texts.zoneKey, choices: numbers('zone', config, zone?.zoneKey) },
        { field: 'name', title: texts.zoneName },
        {
          field: 'hardwareType',
          title: texts.hardwareType,
          choices: Object.entries(zoneHardwareTypes).map(([value, label]) => ({ value, label })),
        },
        {
          field: 'partition',
          title: texts.loacatedPartition,
          choices: choicesOf(
            Object.entries(config.partitions ?? {}).map(([id, partition]) => ({ id, name: partition?.name })),
          ),
        },
        { field: 'area', title: texts.locatedArea, areas, name: zone?.area_name },
      ]}
      change={({ number, partition, name, hardwareType, area }) => {
        // An area that was deleted from the premise keeps the name that is stored with the zone.
        const area_name = areas.data?.find(({ id }) => id === area)?.name ?? zone?.area_name;
        const changed = { area_id: area, area_name, hardware_type: hardwareType, name };
        return changeZone({ number, partition, zone: changed });
      }}
    />
  );
}

type PartitionParams = PanelPartFormParams & { partition?: { key: string; name?: string; areaId?: string } };

export function ScreenDevicePartitionForm({ navigation, route: { params } }: ScreenProps<PartitionParams>) {
  const texts = useTexts((table) => premiseDevices(table).ScreenDevicePartitions.ScreenDevicePartitionForm);
  const areas = useAreas(params);
  const { partition } = params;
  return (
    <PanelPartForm
      navigation={navigation}
      params={params}
      texts={{
        ...texts,
        add: texts.addNewPartition,
        edit: texts.editPartitionUpperCase,
        question: texts.editPartition,
        added: texts.addedNewPartition,
        saved: texts.partitionInformationsSaved,
      }}
      part="partition"
      stored={
        partition && { number: partition.key, name: partition.name ?? '', area: partition.areaId ?? '' }
      }
      fields={() => [
        { field: 'name', title: texts.partitionName },
        { field: 'area', title: texts.partitionArea, areas },
      ]}
      change={({ name, area }) => changePartition({ name, areaId: area })}
    />
  );
}
