// The projects that Android Studio and Xcode build, android/ and ios/, made anew from app.config.ts.
import { installPackages } from './lib/installPackages.mjs';
import { mustRun } from './lib/run.mjs';

await installPackages();

// What fits this version of the toolkit; its own copy is of a later one.
const TEMPLATE = 'expo-template-bare-minimum@56.0.9';

await mustRun('npx', ['expo', 'prebuild', '--clean', '--no-install', '--template', TEMPLATE], {
  env: { CI: '1', EXPO_NO_TELEMETRY: '1' },
});
