const { withMainActivity } = require('expo/config-plugins');

const IMPORTS = `import android.content.Intent
import android.net.Uri
import android.os.Bundle`;

const METHOD = `
  /**
   * Links to the maker's site open this app. A page that the app itself opens belongs in the
   * browser, so it is offered only to apps that open pages of any site.
   */
  override fun startActivity(intent: Intent, options: Bundle?) {
    if (intent.action == Intent.ACTION_VIEW && (intent.scheme == "https" || intent.scheme == "http")) {
      intent.selector = Intent(Intent.ACTION_VIEW, Uri.fromParts("http", "", null))
        .addCategory(Intent.CATEGORY_BROWSABLE)
      intent.addFlags(Intent.FLAG_ACTIVITY_NEW_TASK)
    }
    super.startActivity(intent, options)
  }
}
`;

/** On Android an app that answers to a site's links would answer to its own as well. */
module.exports = function withPagesInBrowser(config) {
  return withMainActivity(config, (activity) => {
    const put = (pattern, code) => {
      const { contents } = activity.modResults;
      if (!pattern.test(contents)) throw new Error(`The native project doesn't match ${pattern}`);
      activity.modResults.contents = contents.replace(pattern, () => code);
    };
    put(/^import android\.os\.Bundle$/m, IMPORTS);
    put(/\}\s*$/, METHOD);
    return activity;
  });
};
