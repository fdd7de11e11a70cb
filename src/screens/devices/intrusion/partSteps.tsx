/*
 * Defines the four steps in which the partitions, zones, exits and users of a panel are listed and
 * changed. Each step is one component that hands its texts, its list and any additional fields to
 * `PanelPartStep`. `deviceStep` wraps it twice, once for adding and once for editing, with
 * different texts and a different next screen. The partitions come before the zones because a zone
 * is connected to one of them.
 */
import { AreaField } from '@/components/devices/AreaField';
import { deviceStep, type DeviceStepProps } from '@/components/devices/deviceStep';
import type { Deletion } from '@/components/devices/PartStep';
import { LabelledDropdown } from '@/components/fields/LabelledDropdown';
import { BottomSheetIconKeys } from '@/components/sheets/AlertBottomSheet';
import { destructive } from '@/components/theme/palette';
import type { Place } from '@/core/backend/premises';
import type { Area } from '@/core/backend/records';
import { deviceEdit, deviceForm } from '@/texts/sections';
import type { TextTable } from '@/texts/texts';
import { intrusionParts, type PartitionItem } from './intrusionParts';
import type { PanelData } from './panelConfig';
import { PanelPartStep } from './PanelPartStep';

type Data = PanelData & Place;
type EditTexts = ReturnType<typeof deviceEdit>;

const addForm = (table: TextTable) => deviceForm(table).ScreenDeviceIntrusionForm;

/**
 * Sets the three values together. The area field shows `area`, while `buildConfig` sends `areaId`:
 * changing one without the other would store an area that isn't the one shown.
 */
const inArea = ({ id, name }: Area) => ({ area: id, areaId: id, areaName: name });

type PartitionTexts = EditTexts['ScreenDeviceIntrusionEditPartitions'];
type DeletionTexts = PartitionTexts['bottomSheet']['partition'];

/** The question before a stored partition is deleted. It warns if zones would be deleted with the partition. */
const deletionOf =
  ({ confirm, message }: DeletionTexts) =>
  ({ zones = {} }: PartitionItem): Deletion => {
    // A partition without `zones` counts as empty, so its question carries no warning.
    const hasZones = Object.keys(zones).length > 0;
    // With zones, the question gets its own description, the warning icon and the button colour
    // for destructive actions. Without them, spreading `false` adds nothing and the question stays
    // plain.
    return {
      question: {
        title: confirm.title,
        description: confirm.descriptions[hasZones ? 'withZone' : 'noZone'],
        acceptButtonText: confirm.acceptButtonText,
        cancelButtonText: confirm.cancel,
        ...(hasZones && {
          BottomSheetIconKey: BottomSheetIconKeys.warning,
          acceptButtonStyle: { backgroundColor: destructive.buttonColor },
        }),
      },
      done: { description: message.description, cancelButtonText: message.close },
    };
  };

/**
 * The texts for editing, loosened so that those for adding fit too: the wording for a deletion is
 * optional here.
 */
type AnyPartitionTexts = Omit<PartitionTexts, 'bottomSheet' | 'errorTitle' | 'okay'> & {
  bottomSheet: Omit<PartitionTexts['bottomSheet'], 'partition'> & { partition?: DeletionTexts };
};

function PartitionsStep(step: DeviceStepProps<Data, AnyPartitionTexts>) {
  const { texts } = step;
  const words = texts.bottomSheet;
  // If the texts have no wording for a deletion, `deletion` is undefined and no question is passed
  // on.
  return (
    <PanelPartStep
      {...step}
      progress={35}
      name="partitions"
      part={intrusionParts.partitions}
      word={texts.partition}
      titles={{ number: words.partitionNo, name: words.partitionName }}
      add={texts.addPartition}
      deletion={words.partition && deletionOf(words.partition)}
      more={({ entry, change, areas }) => (
        <AreaField
          title={words.area}
          texts={words}
          areas={areas}
          value={entry.area}
          name={entry.areaName}
          onChoose={(area) => change(inArea(area))}
        />
      )}
    />
  );
}

/**
 * The search and the hint for an empty list are optional, so texts without them fit the same
 * component.
 */
type ZoneTexts = Omit<EditTexts['ScreenDeviceIntrusionEditZones'], 'errorTitle' | 'okay'> & {
  bottomSheet: {
    search?: string;
    dropDownPicker?: Record<'area' | 'partition', { NOTHING_TO_SHOW: string }>;
  };
};

function ZonesStep(step: DeviceStepProps<Data, ZoneTexts>) {
  const { texts, data, mode } = step;
  const words = texts.bottomSheet;
  // The choices for the connected partition. Adding shows the name, such as `Alt`, and falls back
  // to the word for a partition with its number if the name is empty. Editing shows word and
  // number even for a named partition. The value is the key as a string, which is what `zonesOf`
  // in the configuration compares with.
  const partitions = Object.entries(data.partitions).map(([value, { partitionName }]) => ({
    value,
    label: (mode === 'add' && partitionName) || `${texts.partition} ${value}`,
  }));
  // A zone of type `UNUSED` is exempt from the naming rule, and its area field is disabled. Its
  // type and partition can still be changed, so it can be put to use again.
  return (
    <PanelPartStep
      {...step}
      progress={45}
      name="zones"
      part={intrusionParts.zones}
      word={texts.zone}
      titles={{ number: words.zoneNo, name: words.zoneName }}
      add={texts.addZone}
      isNamed={({ zoneType }) => zoneType !== 'UNUSED'}
      more={({ entry, change, areas }) => (
        <>
          <LabelledDropdown
            title={words.zoneType}
            placeholder={words.choose}
            choices={Object.entries(texts.zoneTypes).map(([value, label]) => ({ value, label }))}
            value={entry.zoneType}
            onChoose={(zoneType) => change({ zoneType })}
          />
          <AreaField
            title={words.relatedArea}
            texts={words}
            areas={areas}
            value={entry.area}
            name={entry.areaName}
            disabled={entry.zoneType === 'UNUSED'}
            onChoose={(area) => change(inArea(area))}
          />
          <LabelledDropdown
            title={words.connectedPartition}
            placeholder={words.choose}
            choices={partitions}
            value={entry.partition}
            onChoose={(partition) => change({ partition })}
            search={words.search}
            empty={words.dropDownPicker?.partition.NOTHING_TO_SHOW}
          />
        </>
      )}
    />
  );
}

/**
 * Exits have a number and a name but no further fields, and no question for a deletion is passed
 * on. `buildConfig` stores them under `io`.
 */
function ExitsStep(step: DeviceStepProps<Data, EditTexts['ScreenDeviceIntrusionEditExits']>) {
  const { texts } = step;
  const words = texts.bottomSheet;
  return (
    <PanelPartStep
      {...step}
      progress={60}
      name="exits"
      part={intrusionParts.exits}
      word={texts.exit}
      titles={{ number: words.exitNo, name: words.exitName }}
      add={texts.addExit}
    />
  );
}

/**
 * `buildConfig` reduces each user to the name, stored under the user's number in `panel_users`.
 */
function UsersStep(step: DeviceStepProps<Data, EditTexts['ScreenDeviceIntrusionEditUsers']>) {
  const { texts } = step;
  const words = texts.bottomSheet;
  return (
    <PanelPartStep
      {...step}
      progress={70}
      name="users"
      part={intrusionParts.users}
      word={texts.user}
      titles={{ number: words.userNo, name: words.userName }}
      add={texts.addUser}
    />
  );
}

/**
 * `next` names a screen by its key in `screens.ts`, so renaming one there means changing it here
 * as well.
 */
export const ScreenDeviceIntrusionPartitions = deviceStep(PartitionsStep, {
  texts: (table) => addForm(table).ScreenDeviceIntrusionPartitions,
  next: 'ScreenDeviceIntrusionZones',
});
/**
 * Shares its component with the step for adding, so a change to `PartitionsStep` affects both. Its
 * `next` has to stay among the screens for editing.
 */
export const ScreenDeviceIntrusionEditPartitions = deviceStep(PartitionsStep, {
  texts: (table) => deviceEdit(table).ScreenDeviceIntrusionEditPartitions,
  next: 'ScreenDeviceIntrusionEditZones',
});
export const ScreenDeviceIntrusionZones = deviceStep(ZonesStep, {
  texts: (table) => addForm(table).ScreenDeviceIntrusionZones,
  next: 'ScreenDeviceIntrusionExits',
});
export const ScreenDeviceIntrusionEditZones = deviceStep(ZonesStep, {
  texts: (table) => deviceEdit(table).ScreenDeviceIntrusionEditZones,
  next: 'ScreenDeviceIntrusionEditExits',
});
export const ScreenDeviceIntrusionExits = deviceStep(ExitsStep, {
  texts: (table) => addForm(table).ScreenDeviceIntrusionExits,
  next: 'ScreenDeviceIntrusionUsers',
});
export const ScreenDeviceIntrusionEditExits = deviceStep(ExitsStep, {
  texts: (table) => deviceEdit(table).ScreenDeviceIntrusionEditExits,
  next: 'ScreenDeviceIntrusionEditUsers',
});
/**
 * Ends the lists: the packages follow, and then no more parts are gathered here.
 */
export const ScreenDeviceIntrusionUsers = deviceStep(UsersStep, {
  texts: (table) => addForm(table).ScreenDeviceIntrusionUsers,
  next: 'ScreenDeviceIntrusionSubscriptionPackages',
});
export const ScreenDeviceIntrusionEditUsers = deviceStep(UsersStep, {
  texts: (table) => deviceEdit(table).ScreenDeviceIntrusionEditUsers,
  next: 'ScreenDeviceIntrusionEditSubscriptionPackages',
});
