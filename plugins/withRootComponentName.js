const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

/** The generated native projects start "main"; this app's root component has the app's own name. */
module.exports = function withRootComponentName(config, name) {
  const rename = (contents, pattern) => {
    if (!pattern.test(contents)) throw new Error(`The native project doesn't match ${pattern}`);
    return contents.replace(pattern, (match) => match.replace('"main"', `"${name}"`));
  };
  config = withMainActivity(config, (activity) => {
    const { modResults } = activity;
    modResults.contents = rename(modResults.contents, /getMainComponentName\(\): String = "main"/);
    return activity;
  });
  return withAppDelegate(config, (delegate) => {
    const { modResults } = delegate;
    modResults.contents = rename(modResults.contents, /withModuleName: "main"/);
    return delegate;
  });
};
