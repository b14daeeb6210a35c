const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/**
 * A phone in Arabic or Hebrew would mirror the layout, and pages to swipe would show another day than their
 * heading says. The app is Polish whatever the phone speaks. Libraries allow mirroring, hence `replace`.
 */
module.exports = function withoutMirroring(config) {
  return withAndroidManifest(config, (android) => {
    const manifest = AndroidConfig.Manifest.ensureToolsAvailable(android.modResults);
    const { $: application } = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest);
    const others = application['tools:replace'];
    application['android:supportsRtl'] = 'false';
    application['tools:replace'] = [others, 'android:supportsRtl'].filter(Boolean).join();
    return { ...android, modResults: manifest };
  });
};
