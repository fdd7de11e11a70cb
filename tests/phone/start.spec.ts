/*
 * Checks that the Hermes compiler accepts the bundle, and that a user who has signed in is still
 * signed in after the interface starts a second time on the same phone.
 */
import { execFileSync } from 'node:child_process';
import { dirname, join } from 'node:path';
import { bundleFile } from './native';
import { test } from './phone';

test('the JavaScript engine of phones can compile the bundle', () => {
  test.skip(
    process.platform === 'linux' && process.arch !== 'x64',
    'The package has no compiler for this machine.',
  );
  const compilers = join(dirname(require.resolve('hermes-compiler/package.json')), 'hermesc');
  const compiler = join(compilers, process.platform === 'darwin' ? 'osx-bin' : 'linux64-bin', 'hermesc');
  // The compiler replaces the file that it writes to, even a device such as /dev/null.
  const compiled = test.info().outputPath('bundle.hbc');
  // A compiler that exits with an error makes this call throw, which fails the test without any
  // `expect`.
  execFileSync(compiler, ['-w', '-O0', '-emit-binary', '-out', compiled, bundleFile()]);
});

test('the user stays signed in when a new text size makes Android restart the user interface', async ({
  phone,
}) => {
  await phone.signIn();
  await phone.see('Merhaba,');
  phone.start();
  await phone.see('Merhaba,');
});
