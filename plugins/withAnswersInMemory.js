const { withAppDelegate } = require('expo/config-plugins');

const START = /didFinishLaunchingWithOptions launchOptions[^{]*\{\n/;

/**
 * An iPhone writes every answer of the service to its disk, where it outlives the sign-out: weights,
 * diaries, photos. Now it keeps them in memory alone. Android writes none.
 */
module.exports = function withAnswersInMemory(config) {
  return withAppDelegate(config, (delegate) => {
    const { modResults } = delegate;
    if (!START.test(modResults.contents)) {
      throw new Error(`The native project doesn't match ${START}`);
    }
    modResults.contents = modResults.contents.replace(
      START,
      (start) => `${start}    URLCache.shared.diskCapacity = 0\n\n`,
    );
    return delegate;
  });
};
