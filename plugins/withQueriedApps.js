const { withAndroidManifest } = require('expo/config-plugins');

/** Android tells an app only of those other apps that its manifest names. */
module.exports = function withQueriedApps(config, packages) {
  return withAndroidManifest(config, (manifest) => {
    const { manifest: root } = manifest.modResults;
    const queries = (root.queries ??= []);
    queries.push({ package: packages.map((name) => ({ $: { 'android:name': name } })) });
    return manifest;
  });
};
