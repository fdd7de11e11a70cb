/*
 * Builds, once at import, the signal types that can be chosen for each vendor, by looking up
 * compact lists of type names in the shared `deviceSignalTypes`.
 */
import type { Choice } from '@/components/sheets/ChoiceParts';
import { deviceSignalTypes } from '@/components/signals/signalTypes';

/** The signal types that each vendor's devices report, in the filter's order. `deviceType` selects their labels. */
const reported: Record<string, [deviceType: string, types: string][]> = {
  BOSCH: [
    [
      'INTRUSION',
      'system_trouble power_loss battery_low communication_trouble sensor_low_battery test sensor_trouble ' +
        'sensor_restore battery_restore ac_fail ac_restore external_module phone_line output_dis fault_override ' +
        'clock_fail zone_ext system_delay ıp_module printer rf_receiver rf_point rf_repeater rf_keyfob service_mode',
    ],
  ],
  QUILLO: [['SMART_PANEL', 'ac_fail ac_restore battery_low']],
  TEKNIM: [
    ['INTRUSION', 'zone_error power_loss cross_zone_error battery_low'],
    ['IPC', 'communication_trouble'],
    ['INTRUSION', 'battery_error test system_trouble panel_acces external_module'],
  ],
  PROSEC: [['INTRUSION', 'power_loss abort test']],
  HALDEN: [['NVR', 'no_hdd motion disc_error disc_full']],
  UNV: [['NVR', 'motion video_lost auto_tracking disc_error']],
  DAHUA: [['NVR', 'video_sabotage motion disc_error']],
  IVIDEON: [['IPC', 'communication_trouble motion clip_ready export_record']],
};

/**
 * TEKNIM has three groups of 4, 1 and 5 types, which give 10 choices with the IPC one in fifth
 * place; merging its INTRUSION groups would change that order. A name must equal the row's `value`
 * exactly, or it adds nothing. The rows are the same objects as in `deviceSignalTypes`, not
 * copies, so they mustn't be changed through this table.
 */
export const vendorSignalTypes: Record<string, Choice[]> = Object.fromEntries(
  Object.entries(reported).map(([vendor, groups]) => [
    vendor,
    groups.flatMap(([deviceType, types]) =>
      types
        .split(' ')
        .flatMap((type) =>
          deviceSignalTypes.filter((row) => row.deviceType === deviceType && row.value === type),
        ),
    ),
  ]),
);
