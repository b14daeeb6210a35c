const { withMainActivity } = require('expo/config-plugins');
const addToMainActivity = require('./addToMainActivity');

const CREATION = /override fun onCreate\(savedInstanceState: Bundle\?\) \{\n/;

const FORGET_OLD = `    // Opened anew after the phone had ended it, or from the list of recent apps, the activity still has
    // what opened it first: a link or a message that was followed then. Only the bundler's is needed again.
    val isReopened = savedInstanceState != null ||
      intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (isReopened && !intent.scheme.orEmpty().startsWith("exp+")) {
      intent = Intent(Intent.ACTION_MAIN)
    }
`;

const METHOD = `
  /**
   * What opens an app that the phone has ended comes here, before anybody listens: the script asks for it
   * later, and is given the activity's intent.
   */
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;

/**
 * Android keeps the intent of an activity's first start. A link or message that is pressed once the phone
 * has ended the app would be lost, and the first one followed again instead.
 */
module.exports = function withNewestIntent(config) {
  return withMainActivity(config, (activity) => {
    const { modResults } = activity;
    if (!CREATION.test(modResults.contents)) {
      throw new Error(`The native project doesn't match ${CREATION}`);
    }
    modResults.contents = modResults.contents.replace(CREATION, (start) => start + FORGET_OLD);
    addToMainActivity(activity, METHOD, ['android.content.Intent']);
    return activity;
  });
};
