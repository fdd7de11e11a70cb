import { buildConfig, switchParts, type SwitchData } from './networkSwitch';

test('a new switch is sent with every port of its model and its address as it was typed', () => {
  const data = { deviceModel: 'HN-SW2016PM-250', deviceMacAddress: 'AA:BB:CC:DD:EE:FF' } as SwitchData;
  const ports = switchParts.ports.fromConfig({ config: { ports: {} }, data });
  expect(Object.keys(ports)).toHaveLength(16);
  expect(buildConfig({ ...data, ports })).toMatchObject({
    ports: { 16: { id: 16, port_name: 'Port 16', is_active: false, port_on: 'open' } },
    module_serial: 'AA:BB:CC:DD:EE:FF',
  });
});
