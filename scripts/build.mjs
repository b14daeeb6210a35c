// The app for the browser into dist/, as the journeys test it and `server/main.ts` can serve it.
import { buildWeb } from './lib/buildWeb.mjs';
import { installPackages } from './lib/installPackages.mjs';

await installPackages();
await buildWeb();
