/*
 * Starts the sandbox, prints its address and the accounts, and then runs the command from the
 * arguments, if there is one. The sandbox listens before the command starts, so a taken port ends
 * the program without leaving a child behind.
 */
import { spawn } from 'node:child_process';
import { accounts, password } from './seeds/accounts';
import { startSandbox } from './server';

const port = Number(process.env.PORT ?? 4600);

/** `npm run dev` names a development server. It serves the application, and the stand-in ends with it. */
const [command, ...options] = process.argv.slice(2);

async function start() {
  const { url } = await startSandbox({ port });
  const width = Math.max(...accounts.map(({ email }) => email.length));
  console.log(`
${command ? `The stand-in for the backend runs at ${url}` : url}

Sign in with one of these accounts and the password ${password}

${accounts.map(({ email, about }) => `  ${email.padEnd(width)}  ${about}`).join('\n')}
`);
  if (!command) return;
  const server = spawn(command, options, { stdio: 'inherit' });
  // A child that was ended by a signal has the code null, which is passed on as 1.
  server.on('exit', (code) => process.exit(code ?? 1));
  process.on('SIGTERM', () => server.kill());
}

start().catch((error) => {
  const taken = error.code === 'EADDRINUSE';
  const advice = command ? 'End the program that uses it.' : `Name another one: PORT=${port + 1} npm start`;
  console.error(taken ? `Port ${port} is taken. ${advice}` : error);
  process.exit(1);
});
