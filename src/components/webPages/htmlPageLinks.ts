import { uuidv4 } from '@/core/uuidv4';

const LINK = 'pressed link: ';
const DRAWN = 'page is drawn';

export type PageListeners = {
  /**
   * Gets the address of a pressed link as the page has it; the page itself stays. For a relative
   * one `innerTarget` says where it leads, if the page names a base address.
   */
  onLink: (address: string, innerTarget?: string) => void;
};

/**
 * How a page shown by `HtmlPage` speaks to the app. Pages embedded in it can do so too, but only the page's
 * own script knows the word that its messages begin with.
 */
export function createPageLine() {
  const secret = uuidv4();
  return {
    script: linkScript(secret),
    hear(text: string, { onLink, onDrawn }: PageListeners & { onDrawn: () => void }): void {
      if (!text.startsWith(secret)) return;
      const message = text.slice(secret.length);
      if (message === DRAWN) return onDrawn();
      const [address = '', innerTarget] = message.slice(LINK.length).split('\n');
      onLink(address, innerTarget);
    },
  };
}

/**
 * Runs inside the page: a pressed link is told to the app and goes nowhere. It also tells when the page can
 * be read and pressed, which its pictures and films don't hold up.
 * Places in the page itself ("#…") and the page's own scripts work as in any browser, also where a
 * base address would lead a place's link away from the page.
 */
const linkScript = (secret: string) => `
(function () {
  if (window.linksAreTold) return;
  window.linksAreTold = true;
  var hasBase = function () { return /^https?:/i.test(document.baseURI); };
  var addressOf = function (link) {
    return link ? link.getAttribute('href').replace(/[\\r\\n]/g, '').trim() : '';
  };
  addEventListener('click', function (event) {
    var link = event.target.closest('a[href]');
    var address = addressOf(link);
    if (!address || /^(#|javascript:)/i.test(address)) return;
    event.preventDefault();
    var isRelative = !/^([a-z][a-z0-9+.-]*:|\\/\\/)/i.test(address);
    var innerTarget = isRelative && hasBase() ? link.href : '';
    window.ReactNativeWebView.postMessage('${secret}${LINK}' + address + '\\n' + innerTarget);
  }, true);
  addEventListener('click', function (event) {
    var address = addressOf(event.target.closest('a[href]'));
    if (event.defaultPrevented || address[0] !== '#' || !hasBase()) return;
    event.preventDefault();
    location.hash = address;
  });
  addEventListener('DOMContentLoaded', function () {
    window.ReactNativeWebView.postMessage('${secret}${DRAWN}');
  });
})();`;
