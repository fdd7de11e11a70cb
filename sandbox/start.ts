import { accounts, password } from './seeds/accounts';
import { startSandbox } from './server';

async function start() {
  const { url } = await startSandbox({ port: Number(process.env.PORT ?? 4600) });
  const width = Math.max(...accounts.map(({ email }) => email.length));
  console.log(`
${url}

Sign in with one of these accounts and the password ${password}

${accounts.map(({ email, about }) => `  ${email.padEnd(width)}  ${about}`).join('\n')}
`);
}

void start();
