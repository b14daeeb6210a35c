const { writeFileSync } = require('node:fs');
const { IOSConfig, withDangerousMod } = require('expo/config-plugins');
const addAtLaunch = require('./addAtLaunch');

/**
 * Starts Firebase on iPhones: without it the first question for a push token ends the app. Its own plugin
 * looks for a line that the generated project no longer has, and leaves the start out. So this one, which
 * runs before it, puts it in.
 */
module.exports = function withFirebaseStart(config) {
  return withDangerousMod(config, [
    'ios',
    (ios) => {
      const { path, contents } = IOSConfig.Paths.getAppDelegate(ios.modRequest.projectRoot);
      writeFileSync(path, addAtLaunch(contents, 'FirebaseApp.configure()'));
      return ios;
    },
  ]);
};
