// The projects that Android Studio and Xcode build, android/ and ios/, made anew from app.config.ts.
import { checkFrameworks } from './lib/checkFrameworks.mjs';
import { checkSettings, isForRelease } from './lib/checkSettings.mjs';
import { installPackages } from './lib/installPackages.mjs';
import { mustRun } from './lib/run.mjs';

const faults = checkSettings();
if (faults.length > 0) {
  const begin = isForRelease
    ? 'A release needs other settings'
    : 'For the demo service. A release needs more';
  console.log([`${begin}, see the README:`, ...faults].join('\n  '));
  if (isForRelease) process.exit(1);
}

await installPackages();
checkFrameworks();

await mustRun('npx', ['expo', 'prebuild', '--clean', '--no-install'], {
  env: { CI: '1', EXPO_NO_TELEMETRY: '1' },
});
