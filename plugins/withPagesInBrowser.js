/**
 * Writes a `startActivity` for the given host into Android's main activity, which steers views of
 * that host's pages to browsers and passes other intents on unchanged.
 */
const { withMainActivity } = require('expo/config-plugins');
const addToMainActivity = require('./addToMainActivity');

/**
 * The host is put into the Kotlin source as text and compared whole, so a subdomain counts as
 * another.
 */
const method = (host) => `
  /**
   * Links to the maker's site open this app. A page of it that the app itself opens belongs in the
   * browser, so it is offered only to apps that open pages of any site.
   */
  override fun startActivity(intent: Intent, options: Bundle?) {
    if (intent.action == Intent.ACTION_VIEW && intent.data?.host == "${host}") {
      intent.selector = Intent(Intent.ACTION_VIEW, Uri.fromParts("http", "", null))
        .addCategory(Intent.CATEGORY_BROWSABLE)
      intent.addFlags(Intent.FLAG_ACTIVITY_NEW_TASK)
    }
    super.startActivity(intent, options)
  }
`;

/** On Android an app that answers to a site's links would answer to its own as well. */
module.exports = function withPagesInBrowser(config, host) {
  return withMainActivity(config, (activity) => {
    addToMainActivity(activity, method(host), ['android.content.Intent', 'android.net.Uri']);
    return activity;
  });
};
