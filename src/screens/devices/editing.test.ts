/*
 * Checks that opening a device for editing and saving it without a change loses nothing. Each
 * seeded device goes through its family's conversion into form data and back into an update
 * payload, and the payload is then laid over the stored device. The outcome must equal the
 * original, apart from the differences that `expected` removes.
 */
import type { Area, Device } from '@/core/backend/records';
import { seed } from '../../../sandbox/seeds/seed';
import { intrusionParts } from './intrusion/intrusionParts';
import { getRoute } from './intrusion/methods';
import * as panel from './intrusion/panelConfig';
import { panelFormOf } from './intrusion/panelForm';
import * as recorder from './recorders/recorder';
import { recorderParts } from './recorders/recorderParts';
import * as networkSwitch from './switches/networkSwitch';

/**
 * The keys are the stored device types. They also decide which seeded devices are tested, so a
 * family added here is covered without a further change.
 */
const families = {
  INTRUSION: {
    parts: intrusionParts,
    formOf: (device: Device) => ({
      ...panelFormOf(device),
      communicationMethod: device.config?.module,
    }),
    updatePayload: panel.updatePayload,
  },
  NVR: {
    parts: recorderParts,
    formOf: recorder.recorderFormOf,
    updatePayload: recorder.updatePayload,
  },
  NETWORK_SWITCH: {
    parts: networkSwitch.switchParts,
    formOf: networkSwitch.switchFormOf,
    updatePayload: networkSwitch.updatePayload,
  },
};

/** Edits the device without changing a field, and gives it as the backend stores it then. */
function edited(device: Device, areas: Area[]) {
  const { parts, formOf, updatePayload } = families[device.type as keyof typeof families];
  const data: Record<string, unknown> = {
    deviceType: device.type,
    deviceName: device.name,
    serialNo: device.serial,
    premiseId: device.premiseId,
    ...formOf(device),
  };
  // `data` is the same object that the loop fills, so each part sees the form's fields and the
  // results of the parts before it.
  for (const [name, part] of Object.entries(parts))
    data[name] = part.fromConfig({ config: device.config, data, areas } as never);
  // The payload names the premise as a relation to connect, but the stored device has a plain
  // `premiseId`, so it is converted back.
  const { premise, config, ...body } = updatePayload(data as never);
  // The payload's configuration is laid over the stored one key by key at the top level. A key
  // that the payload omits keeps its stored value, while one that it contains replaces the whole
  // value.
  return { ...device, ...body, premiseId: premise.connect.id, config: { ...device.config, ...config } };
}

/** An edit leaves out the dates of the states, which the backend sets, and the colons of one brand's MAC addresses. */
const expected = (device: Device) =>
  JSON.parse(JSON.stringify(device), (key, value) => {
    // A reviver that returns undefined removes the key from the result. The stringified copy
    // leaves the seeded device itself untouched.
    if (key.endsWith('_update_date')) return undefined;
    return key === 'module_serial' && device.vendor === 'HIKVISION' ? value.replaceAll(':', '') : value;
  });

const { db, companies } = seed();
/**
 * Panels are tested only if `getRoute` finds a way to edit their module.
 */
const devices = db
  .rows('DEVICE', companies.cinarli.integrator.id)
  .filter(
    ({ type, config }) => type in families && (type !== 'INTRUSION' || getRoute(config.module, 'edit')),
  );

// The map keeps one device for each name, the last one. Its entries are pairs of name and device,
// which serve directly as the arguments of a case.
test.each([...new Map(devices.map((device) => [device.name as string, device]))])(
  '%s stays as it was when it is edited without a change',
  (_, device) => {
    const areas = [...db.table('AREA').values()].filter(({ premiseId }) => premiseId === device.premiseId);
    expect(edited(device, areas as Area[])).toEqual(expected(device));
  },
);
