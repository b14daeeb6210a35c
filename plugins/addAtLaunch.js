const START = /didFinishLaunchingWithOptions launchOptions[^{]*\{\n/;

/** Adds what the iPhone's generated app is to do first to the source of its delegate. */
module.exports = function addAtLaunch(delegate, statement) {
  if (!START.test(delegate)) throw new Error(`The native project doesn't match ${START}`);
  return delegate.replace(START, (start) => `${start}    ${statement}\n`);
};
