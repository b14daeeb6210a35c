const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const CHANGES = [
  'fontScale',
  'fontWeightAdjustment',
  'density',
  'locale',
  'layoutDirection',
  'grammaticalGender',
  'colorMode',
  'navigation',
  'touchscreen',
];

/**
 * Larger or bolder letters, another display size or language, a keyboard that connects: Android would make
 * the app's window anew, and what was typed in it would be gone. The app follows such changes by itself, as
 * it does when the phone turns.
 */
module.exports = function withOneWindow(config) {
  return withAndroidManifest(config, (manifest) => {
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(manifest.modResults);
    activity['android:configChanges'] += `|${CHANGES.join('|')}`;
    return manifest;
  });
};
