/**
 * Puts one name into both generated projects, by replacing the returned "main" in Kotlin and
 * adding a property at the top of the Swift delegate's class.
 */
const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

const ANDROID = /getMainComponentName\(\): String = "main"/;
const IOS = /class AppDelegate: .*\{\n/;

/** The generated native projects start "main"; this app's root component has the app's own name. */
module.exports = function withRootComponentName(config, name) {
  const change = ({ modResults }, pattern, replace) => {
    // Without this test `replace` would leave a source that doesn't match as it was, and the build
    // would go on with the wrong name.
    if (!pattern.test(modResults.contents)) {
      throw new Error(`The native project doesn't match ${pattern}`);
    }
    modResults.contents = modResults.contents.replace(pattern, replace);
  };
  config = withMainActivity(config, (activity) => {
    change(activity, ANDROID, (match) => match.replace('"main"', `"${name}"`));
    return activity;
  });
  return withAppDelegate(config, (delegate) => {
    const property = `  let reactNativeFactoryModuleName = "${name}"\n`;
    change(delegate, IOS, (start) => start + property);
    return delegate;
  });
};
