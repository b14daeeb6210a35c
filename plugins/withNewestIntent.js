const { AndroidConfig, withMainActivity } = require('expo/config-plugins');

const CREATION = /override fun onCreate\(savedInstanceState: Bundle\?\) \{\n/;

const FORGET_OLD = `    // Opened anew after the phone had ended it, or from the list of recent apps, the activity still has
    // the link or message that opened it first. That was followed then.
    val isReopened = savedInstanceState != null ||
      intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (isReopened && (intent.scheme == "https" || intent.hasExtra("google.message_id"))) {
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
}
`;

/**
 * Android keeps the intent of an activity's first start. A link or message that is pressed once the phone
 * has ended the app would be lost, and the first one followed again instead.
 */
module.exports = function withNewestIntent(config) {
  return withMainActivity(config, (activity) => {
    const { modResults } = activity;
    const put = (pattern, code) => {
      if (!pattern.test(modResults.contents)) {
        throw new Error(`The native project doesn't match ${pattern}`);
      }
      modResults.contents = modResults.contents.replace(pattern, code);
    };
    put(CREATION, (start) => start + FORGET_OLD);
    put(/\}\s*$/, () => METHOD);
    modResults.contents = AndroidConfig.CodeMod.addImports(modResults.contents, [
      'android.content.Intent',
    ]);
    return activity;
  });
};
