const { withAppDelegate } = require('expo/config-plugins');
const addAtLaunch = require('./addAtLaunch');

/**
 * An iPhone writes every answer of the service to its disk, where it outlives the sign-out: weights,
 * diaries, photos. Now it keeps them in memory alone. Android writes none.
 */
module.exports = function withAnswersInMemory(config) {
  return withAppDelegate(config, (delegate) => {
    const { modResults } = delegate;
    modResults.contents = addAtLaunch(modResults.contents, 'URLCache.shared.diskCapacity = 0');
    return delegate;
  });
};
