// The demo service and the app, for a look in the browser or on a phone.
import { spawn } from 'node:child_process';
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

const children = [
  spawn('npx', ['tsx', 'server/main.ts'], {
    stdio: 'inherit',
    env: { ...process.env, PORT: SERVICE_PORT },
  }),
  spawn('npx', ['expo', 'start', '--port', APP_PORT], {
    stdio: ['inherit', 'inherit', 'inherit'],
    env: {
      ...offline,
      ...process.env,
      // Phones in the same network reach the service by this machine's address.
      EXPO_PUBLIC_SERVICE_ORIGIN: `http://${address}:${SERVICE_PORT}`,
    },
  }),
];
const stop = () => children.forEach((child) => child.kill());
process.on('SIGINT', stop);
process.on('SIGTERM', stop);
for (const child of children) child.on('exit', stop);

console.log(`
  In the browser   http://localhost:${APP_PORT}
  On a phone       npx expo run:android (or run:ios), then start the app; it finds this machine
                   at ${address}. It needs a development build, the store's Expo Go lacks push.
`);
