/*
 * Checks how `_checkSubNo` interprets replies from a mocked `fetch`: the error code means "free"
 * with status 200, but not with 500.
 */
import { _checkSubNo } from './intrusion';

jest.mock('@/platform/storage', () => ({ storage: { set: async () => {} } }));

// The replies are wrapped in functions because `reply` is declared below this table and can't be
// called while the table is built.
test.each<[string, () => Response, object]>([
  ['free', () => reply({ success: false, errorCode: 'GET_FILTERED_NOT_FOUND' }), { data: { free: true } }],
  ['taken', () => reply({ success: true, data: { result: [{}] } }), { data: { free: false } }],
  ['unknown after another refusal', () => reply({ success: false }), { status: 'failed' }],
  ['unknown after an error', () => reply({ errorCode: 'GET_FILTERED_NOT_FOUND' }, 500), { status: 'failed' }],
])('a subscriber number is %s', async (_, answer, result) => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  global.fetch = jest.fn(async () => answer());
  expect(await _checkSubNo('c', '410417')).toMatchObject(result);
});

const reply = (body: object, status = 200) => new Response(JSON.stringify(body), { status });
