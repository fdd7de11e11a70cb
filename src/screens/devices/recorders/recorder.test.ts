import {
  buildConfig,
  isRecorderComplete,
  recorderFormFor,
  summaryRows,
  type NVRDeviceInfoForm,
  type RecorderData,
} from './recorder';
import { recorderParts } from './recorderParts';

const { channels, disks } = recorderParts;
const deviceMacAddress = 'AA:BB:CC:DD:EE:FF';
const login = {
  deviceIpAddress: '192.0.2.4',
  devicePortNumber: '80',
  deviceUserName: 'admin',
  devicePassword: 'geheim',
};

const recorder = (brand: string, form: Partial<NVRDeviceInfoForm> = {}): RecorderData => ({
  deviceType: 'NVR',
  deviceName: 'Kayıt',
  serialNo: '',
  premiseId: 'p',
  ...recorderFormFor(brand),
  deviceModel: 'M',
  deviceMacAddress,
  channels: {},
  disks: {},
  ...form,
});

const common = {
  datetime_error: false,
  disk_error: false,
  network_error: false,
  device_date: '',
  hddMax: '1',
  disks: {},
  channels: {},
};

test.each([
  ['HALDEN', { deviceIdNumber: 'Ab 1' }, 'Ab 1', 'Ab 1'],
  ['DAHUA', {}, 'aa:bb:cc:dd:ee:ff', 'aa:bb:cc:dd:ee:ff'],
  ['UNIVIEW', {}, 'aabbccddeeff', 'aabbccddeeff'],
])('a recorder of %s is stored with the kind of serial that its brand has', (brand, form, added, edited) => {
  expect(buildConfig(recorder(brand, form), 'add')).toEqual({ ...common, module_serial: added });
  expect(buildConfig(recorder(brand, form), 'edit')).toEqual({ ...common, module_serial: edited });
});

test('a recorder with a login sends it, and after an edit the MAC address is stored without colons', () => {
  const data = recorder('HIKVISION', login);
  const sent = { host: '192.0.2.4', port: '80', password: 'geheim', username: 'admin' };
  expect(buildConfig(data, 'add')).toEqual({ ...common, module_serial: 'aa:bb:cc:dd:ee:ff', login: sent });
  expect(buildConfig(data, 'edit')).toEqual({ ...common, module_serial: 'aabbccddeeff', login: sent });
});

test('a new recorder has the channels and discs of its model', () => {
  const data = { deviceBrand: 'HALDEN', deviceModel: 'HN-16C2A-LRPU' };
  const list = channels.fromConfig({ data });
  expect(Object.keys(list)).toHaveLength(20);
  expect(list[20]).toMatchObject({ id: 20, channel_name: 'Kanal 20', is_active: false, has_record: 'true' });
  expect(disks.fromConfig({ data })).toMatchObject({ 2: { status: 'nodisk', disk_name: 'Disk 2' } });
});

test('stored channels replace those of the model, and get the current names of their areas', () => {
  const stored = { id: 6, channel_name: 'Kasa', area_id: 'a', area_name: 'Eski', status_update_date: 'x' };
  const config = { channels: { 6: stored, 7: { ...stored, id: 7, area_id: 'gone' } } };
  const data = { deviceBrand: 'UNIVIEW', deviceModel: 'NVR301-04X' };
  const names = (areas?: { id: string; name: string }[], model = data) =>
    Object.values(channels.fromConfig({ config, data: model, areas })).map(
      ({ channel_name, area_name }) => `${channel_name}: ${area_name}`,
    );
  const fresh = [1, 2, 3, 4].map((id) => `Kanal ${id}: `);
  expect(names([{ id: 'a', name: 'Yeni' }])).toEqual([...fresh, 'Kasa: Yeni', 'Kasa: ']);
  expect(names()).toEqual([...fresh, 'Kasa: Eski', 'Kasa: Eski']);
  expect(names([], { ...data, deviceModel: 'from elsewhere' })).toEqual(['Kasa: ', 'Kasa: ']);
});

test('a channel or disc that is stored as null becomes a new one', () => {
  const data = { deviceBrand: 'UNIVIEW', deviceModel: 'NVR301-04X' };
  const config = { channels: { 2: null }, disks: { 1: null } } as never;
  expect(channels.fromConfig({ config, data, areas: [] })).toEqual(channels.fromConfig({ data }));
  expect(disks.fromConfig({ config, data })).toEqual(disks.fromConfig({ data }));
});

test.each([
  ['HALDEN', { deviceIdNumber: '1' }, true, true],
  ['HALDEN', {}, false, false],
  ['DAHUA', {}, true, true],
  ['DAHUA', { deviceMacAddress: 'GG:HH:II:JJ:KK:LL' }, false, false],
  ['HIKVISION', { ...login, deviceUserName: '' }, false, true],
  ['', {}, false, false],
])('the form of %s with %j is complete when added: %s, when edited: %s', (brand, form, added, edited) => {
  expect(isRecorderComplete(recorder(brand, form), 'add')).toBe(added);
  expect(isRecorderComplete(recorder(brand, form), 'edit')).toBe(edited);
});

test('the summary leaves out empty values and masks the password', () => {
  const identity = { deviceMacAddress: 'MAC', deviceIdNumber: 'ID' };
  const captions = ['Type', 'Name', 'Serial', 'Brand', 'Model', identity, 'IP', 'Port', 'User', 'Password'];
  const shown = (data: RecorderData) =>
    summaryRows(data, captions).map(({ label, value }) => `${label}: ${value}`);
  const general = ['Type: Kayıt Cihazı', 'Name: Kayıt'];
  expect(shown(recorder('HIKVISION', login))).toEqual([
    ...general,
    'Brand: HIKVISION',
    'Model: M',
    `MAC: ${deviceMacAddress}`,
    'IP: 192.0.2.4',
    'Port: 80',
    'User: admin',
    'Password: ••••••',
  ]);
  expect(shown(recorder('HALDEN', { deviceIdNumber: '7' }))).toEqual([
    ...general,
    'Brand: HALDEN',
    'Model: M',
    'ID: 7',
  ]);
});
