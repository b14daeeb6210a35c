// The demo service and the app, for a look in the browser or on a phone.
import { spawn, spawnSync } from 'node:child_process';
import { createServer } from 'node:net';
import { networkInterfaces } from 'node:os';
import { installPackages } from './lib/installPackages.mjs';
import { offline } from './lib/run.mjs';

await installPackages();

const SERVICE_PORT = await freePort('PORT', '4100');
const APP_PORT = await freePort('APP_PORT', '8081');
const address =
  Object.values(networkInterfaces())
    .flat()
    .find((net) => net?.family === 'IPv4' && !net.internal)?.address ?? 'localhost';

/** Started without `npx`, which passes no signal on to what it runs. */
const start = (program, args, env, stdio = 'inherit') =>
  spawn('node', [program, ...args], { stdio, env: { ...process.env, ...env } });

const service = start(
  'node_modules/tsx/dist/cli.mjs',
  ['watch', '--clear-screen=false', 'server/main.ts'], // a change in server/ starts it anew
  { PORT: SERVICE_PORT },
  ['ignore', 'pipe', 'inherit'], // the keys are for the app's bundler
);
const bundler = start('node_modules/expo/bin/cli', ['start', '--port', APP_PORT], {
  ...offline,
  // Phones in the same network reach the service by this machine's address.
  EXPO_PUBLIC_SERVICE_ORIGIN: `http://${address}:${SERVICE_PORT}`,
});
const children = [service, bundler];

function stop() {
  clearInterval(watch);
  children.forEach((child) => child.kill());
}
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, stop);
for (const child of children) child.on('exit', stop);

// A signal to `npm start` ends npm, perhaps its shell too, and nobody tells this script.
const shell = process.ppid;
const npm = parentOf(shell);
const watch = setInterval(() => {
  if (process.ppid !== shell || !isRunning(npm)) stop();
}, 500);

/** Undefined where the system has no `ps`. */
function parentOf(pid) {
  const { stdout } = spawnSync('ps', ['-o', 'ppid=', '-p', String(pid)], { encoding: 'utf8' });
  return Number(stdout) || undefined;
}

function isRunning(pid) {
  try {
    return pid === undefined || process.kill(pid, 0);
  } catch (failure) {
    return failure.code === 'EPERM'; // it runs, under another user
  }
}

/** The port that the setting names, if nobody else has it. */
async function freePort(setting, usual) {
  const port = process.env[setting] ?? usual;
  const isFree = await new Promise((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    probe.listen(Number(port), () => probe.close(() => resolve(true)));
  });
  if (isFree) return port;
  console.error(
    `Port ${port} is taken. Choose another one: ${setting}=${Number(port) + 1} npm start`,
  );
  process.exit(1);
}

// What one needs to begin comes last, below all that the bundler says as it starts.
await bundlerAnswers();
console.log(`
  In the browser   http://localhost:${APP_PORT}
  On a phone       npm run native, then npx expo run:android --device --port ${APP_PORT} (or run:ios).
                   The phone must reach this machine at ${address}.

  The demo service is open to your whole network, with passwords that anybody can read.
  Keep it off the internet, and keep nothing real in it.
`);
service.stdout.pipe(process.stdout);

async function bundlerAnswers() {
  while (bundler.exitCode === null) {
    const answer = await fetch(`http://localhost:${APP_PORT}/status`).catch(() => undefined);
    if (answer?.ok) return;
    await new Promise((resolve) => setTimeout(resolve, 300));
  }
}
