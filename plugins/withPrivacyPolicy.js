const { withMainActivity } = require('expo/config-plugins');
const addToMainActivity = require('./addToMainActivity');

const method = (address) => `
  /** Health Connect and Android's settings link to the privacy policy by opening the app with a wish. */
  override fun onResume() {
    super.onResume()
    if (intent.action == "androidx.health.ACTION_SHOW_PERMISSIONS_RATIONALE" ||
      intent.action == "android.intent.action.VIEW_PERMISSION_USAGE") {
      intent = Intent(Intent.ACTION_MAIN)
      runCatching { startActivity(Intent(Intent.ACTION_VIEW, Uri.parse("${address}"))) }
    }
  }
`;

/** Android: the page at this address for whoever asks the system why the app reads their steps. */
module.exports = function withPrivacyPolicy(config, address) {
  return withMainActivity(config, (activity) => {
    addToMainActivity(activity, method(address), ['android.content.Intent', 'android.net.Uri']);
    return activity;
  });
};
