// The demo service and the app, for a look in the browser or on a phone.
import { spawn, spawnSync } from 'node:child_process';
import { networkInterfaces } from 'node:os';
import { installPackages } from './lib/installPackages.mjs';
import { offline } from './lib/run.mjs';

await installPackages();

const SERVICE_PORT = process.env.PORT ?? '4100';
const APP_PORT = process.env.APP_PORT ?? '8081';
const address =
  Object.values(networkInterfaces())
    .flat()
    .find((net) => net?.family === 'IPv4' && !net.internal)?.address ?? 'localhost';

/** Started without `npx`, which passes no signal on to what it runs. */
const start = (program, args, env) =>
  spawn(process.execPath, [program, ...args], {
    stdio: 'inherit',
    env: { ...process.env, ...env },
  });

const children = [
  start('node_modules/tsx/dist/cli.mjs', ['server/main.ts'], { PORT: SERVICE_PORT }),
  start('node_modules/expo/bin/cli', ['start', '--port', APP_PORT], {
    ...offline,
    // Phones in the same network reach the service by this machine's address.
    EXPO_PUBLIC_SERVICE_ORIGIN: `http://${address}:${SERVICE_PORT}`,
  }),
];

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

console.log(`
  In the browser   http://localhost:${APP_PORT}
  On a phone       npx expo run:android (or run:ios), then start the app; it finds this machine
                   at ${address}. It needs a development build, the store's Expo Go lacks push.
`);
