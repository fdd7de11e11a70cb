import type { Choice } from '@/components/sheets/ChoiceParts';
import type { DeviceType } from '@/core/devices/deviceTypes';

/**
 * Which signals the devices of a type report. Codes are the backend's: "ıp_module" starts with a dotless ı, and
 * "panel_acces" has one s. Labels read the same in every language.
 */
const reported: Partial<Record<DeviceType, Record<string, string>>> = {
  INTRUSION: {
    system_trouble: 'Sistem Hatası',
    power_loss: 'Elektrik Kesintisi',
    battery_low: 'Batarya Zayıf',
    sensor_low_battery: 'Dedektör Pil Zayıf',
    communication_trouble: 'GPRS İletişim Hatası',
    test: 'Test Sinyali',
    sensor_trouble: 'Sensör Hatası',
    sensor_restore: 'Sensör Hatası Düzeldi',
    battery_restore: 'Batarya Hatası Düzeldi',
    ac_fail: 'Elektrik Hatası',
    external_module: 'Modül Hatası',
    ac_restore: 'Elektrik Hatası Düzeldi',
    phone_line: 'Telefon Hattı',
    output_dis: 'Çıktı',
    fault_override: 'Hata İptali',
    clock_fail: 'Saat',
    zone_ext: 'Bölge Uzantısı',
    system_delay: 'Gecikme',
    ıp_module: 'IP Modülü',
    printer: 'Yazıcı',
    rf_receiver: 'RF Alıcısı',
    rf_point: 'RF Noktası',
    rf_repeater: 'RF Tekrarlayıcı',
    rf_keyfob: 'RF Anahtarlığı',
    service_mode: 'Servis Modu',
    zone_error: 'Zone Hatası',
    cross_zone_error: 'Zone çiftleme hatası',
    battery_error: 'Batarya Hatası',
    panel_acces: 'Panel Erişimi',
    abort: 'Event iptal edildi',
  },
  NVR: {
    no_hdd: 'Harddisk',
    motion: 'Hareket Algılama',
    disc_error: 'Disk Hatası',
    disc_full: 'Disk Dolu',
    video_lost: 'Video Kaybı',
    auto_tracking: 'Auto Tracking',
    video_sabotage: 'Video Sabotaj',
    ping: 'Test Sinyali',
  },
  SMART_PANEL: {
    ac_fail: 'Elektrik Hatası',
    ac_restore: 'Elektrik Hatası Düzeldi',
    battery_low: 'Batarya Hatası',
  },
  IPC: {
    communication_trouble: 'İletişim Hatası',
    motion: 'Hareket Algılama',
    clip_ready: 'Klip Alma',
    export_record: 'Dışarı Kayıt Alma',
  },
  KORVANE_BRIDGE: { communication_trouble: 'İletişim hatası' },
  MOBILE_TRACKING: { BATTERY_LOW: 'Düşük pil seviyesi', POWER_RECOVERED: 'Elektrik kesintisi düzeldi' },
};

const deviceNames: Record<DeviceType, string> = {
  ACCESS_CONTROL: 'Geçiş Kontrol Sistemi',
  FIRE: 'Yangın Alarm Sistemi',
  IPC: 'IP Kamera',
  NVR: 'Kayıt Cihazı',
  INTRUSION: 'Hırsız Alarm Paneli',
  DRIO: 'Dravel IO Modülü',
  SMART_PANEL: 'Akıllı Hırsız Alarm Paneli',
  GATEWAY: 'Gateway',
  IOT: 'IOT',
  NETWORK_SWITCH: 'Network Switch',
  KORVANE_BRIDGE: 'Korvane Bridge',
  MOBILE_TRACKING: 'Mobil Takip',
};

/** The device types by their code, each as it is offered in a filter. */
export const deviceTypeLabels: Record<string, Choice> = Object.fromEntries(
  Object.entries(deviceNames).map(([value, label]) => [value, { value, label }]),
);

/** Filters offer these devices' signal types only in the device's own list, not in lists of several devices. */
const ownListOnly: string[] = ['KORVANE_BRIDGE', 'MOBILE_TRACKING'] satisfies DeviceType[];

export const reportingDeviceTypes = Object.values(deviceTypeLabels).filter(
  ({ value }) => !ownListOnly.includes(value),
);

/** One row for each signal type of each device type. The same signal type may have different labels. */
export const deviceSignalTypes = Object.entries(reported).flatMap(([deviceType, types]) =>
  Object.entries(types).map(([value, label]) => ({ deviceType, value, label })),
);

export const premiseSignalTypes = deviceSignalTypes.filter((row) =>
  reportingDeviceTypes.some(({ value }) => value === row.deviceType),
);

export type SignalTypeRow = Choice & { deviceTypes: string[] };

/** One row for each signal type, with every device type that reports it. */
export const signalTypes: SignalTypeRow[] = [...new Set(premiseSignalTypes.map(({ value }) => value))].map(
  (type) => {
    const rows = premiseSignalTypes.filter(({ value }) => value === type);
    return { value: type, label: rows[0].label, deviceTypes: rows.map(({ deviceType }) => deviceType) };
  },
);

/** The signal types that the chosen device types report, or all of them when none is chosen. */
export function signalTypesOf(chosen: string[]) {
  if (chosen.length === 0) return signalTypes;
  return [...new Set(chosen.flatMap((type) => signalTypes.filter((row) => row.deviceTypes.includes(type))))];
}
