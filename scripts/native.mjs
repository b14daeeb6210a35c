// The projects that Android Studio and Xcode build, android/ and ios/, made anew from app.config.ts.
import { checkFrameworks } from './lib/checkFrameworks.mjs';
import { installPackages } from './lib/installPackages.mjs';
import { mustRun } from './lib/run.mjs';

await installPackages();
checkFrameworks();

await mustRun('npx', ['expo', 'prebuild', '--clean', '--no-install'], {
  env: { CI: '1', EXPO_NO_TELEMETRY: '1' },
});
