import { execFileSync } from 'node:child_process';
import { dirname, join } from 'node:path';
import { bundleFile } from './native';
import { test } from './phone';

test('the JavaScript engine of phones can compile the bundle', () => {
  const compilers = join(dirname(require.resolve('hermes-compiler/package.json')), 'hermesc');
  const compiler = join(compilers, process.platform === 'darwin' ? 'osx-bin' : 'linux64-bin', 'hermesc');
  execFileSync(compiler, ['-w', '-O0', '-emit-binary', '-out', '/dev/null', bundleFile()]);
});

test('the user stays signed in when a new text size makes Android restart the user interface', async ({
  phone,
}) => {
  await phone.signIn();
  await phone.see('Merhaba,');
  phone.start();
  await phone.see('Merhaba,');
});
