/*
 * Checks what `redact` removes and keeps, and how the reporter turns its options into a tag and a
 * context.
 */
import { redact } from './redact';
import { ErrorReporter } from './reporter';

test('secrets are removed at any depth, also inside a body sent as text; nothing else changes', () => {
  const report = {
    email: 'a@b.example',
    headers: [{ Authorization: 'Bearer abc', source: 'Mobile' }],
    data: '{"email":"a@b.example","password":"geheim","panel":{"panelEngineeringPasword":"1234"}}',
    config: { installer_code: '1111', qr_code: 'x', name: 'Depo' },
    camera: '{"host":"10.0.0.7","user":"kurulumcu"}',
    document: [{ name: 'Plan', content: 'JVBERi0x', user: { username: 'yedek', name: 'Deniz' } }],
  };
  const text = JSON.stringify(redact(report));
  for (const secret of ['abc', 'geheim', '1234', '1111', '"x"', 'kurulumcu', 'JVBERi0x', 'yedek'])
    expect(text).not.toContain(secret);
  // 'Deniz' stays although it lies under `user`: a record there is searched, and only a text is
  // replaced whole.
  for (const kept of ['a@b.example', 'Mobile', 'Depo', '10.0.0.7', 'Plan', 'Deniz'])
    expect(text).toContain(kept);
  // The digit after the bracket keeps this text from being parsed. A failed parse would leave only
  // the mark.
  expect(redact('[200] @GET /users/refresh-token')).toContain('refresh-token');
});

test('an error keeps its message, and a circular reference is cut off', () => {
  const failure: Error & { self?: unknown; token?: string } = new Error('refused');
  failure.self = failure;
  failure.token = 'abc';
  expect(redact(failure)).toMatchObject({ message: 'refused', self: '[circular]', token: '[redacted]' });
});

test.each([
  [undefined, { tags: { logInfo: 'unknown' }, contexts: {} }],
  [
    { tagInfo: 'logout', context: { name: '', value: '' } },
    { tags: { logInfo: 'logout' }, contexts: { '': '' } },
  ],
  [
    { context: { name: 'headers', value: { token: 'abc' } } },
    { tags: {}, contexts: { headers: { token: '[redacted]' } } },
  ],
])('a report carries the tag and the context of its options %j', (options, scope) => {
  // `toMatchObject` ignores further members, so the rows needn't name the user.
  expect(ErrorReporter.createScope(options)).toMatchObject(scope);
});
