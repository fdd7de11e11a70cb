import { accounts, password } from './seeds/accounts';
import { startSandbox } from './server';

const port = Number(process.env.PORT ?? 4600);

async function start() {
  const { url } = await startSandbox({ port });
  const width = Math.max(...accounts.map(({ email }) => email.length));
  console.log(`
${url}

Sign in with one of these accounts and the password ${password}

${accounts.map(({ email, about }) => `  ${email.padEnd(width)}  ${about}`).join('\n')}
`);
}

start().catch((error) => {
  const taken = error.code === 'EADDRINUSE';
  console.error(taken ? `Port ${port} is taken. Name another one: PORT=${port + 1} npm start` : error);
  process.exit(1);
});
