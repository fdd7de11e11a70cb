/*
 * Checks that `_changePanel` reads a panel before it writes, with `fetch` mocked to give the
 * queued replies in order. The first reply is the device, the second answers the write.
 */
import { changeOutput } from '@/core/devices/panelChanges';
import { _changePanel } from './devices';

jest.mock('@/platform/storage', () => ({ storage: { set: async () => {} } }));

const answer = jest.fn();
beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  global.fetch = answer.mockReset();
});

const reply = (body: object) => new Response(JSON.stringify(body));
/**
 * Without a record the list is empty, which `_getDeviceDetails` counts as a failure although
 * `success` is true.
 */
const read = (record?: object) => reply({ success: true, data: { result: record ? [record] : [] } });
const change = changeOutput({ number: '2', name: 'Zil' });

test('a change is applied to the panel’s current configuration', async () => {
  answer.mockResolvedValueOnce(read({ id: 'd', config: { module: 'PSTN', io: { 1: 'Siren' } } }));
  answer.mockResolvedValueOnce(reply({ success: true }));
  expect(await _changePanel('d', change)).toMatchObject({ status: 'succeed' });
  // The last call is the write. It must carry the whole configuration, including the module and
  // output 1.
  expect(JSON.parse(answer.mock.lastCall[1].body)).toEqual({
    config: { module: 'PSTN', io: { 1: 'Siren', 2: 'Zil' } },
  });
});

test.each([
  ['to a number that is taken meanwhile', read({ id: 'd', config: { io: { 2: 'Işık' } } }), 'invalid'],
  ['to a device that can’t be read', read(), 'failed'],
])('a change %s writes nothing', async (_, found, status) => {
  answer.mockResolvedValueOnce(found);
  expect(await _changePanel('d', change)).toMatchObject({ status });
  // The single call is the read.
  expect(answer).toHaveBeenCalledTimes(1);
});
