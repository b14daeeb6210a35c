const LINK = 'pressed link: ';

/**
 * Runs inside a page shown by `HtmlPage`: a pressed link is told to the app and goes nowhere.
 * Places in the page itself ("#…") and the page's own scripts work as in any browser.
 */
export const linkScript = `
window.linksAreTold || addEventListener('click', function (event) {
  var link = event.target.closest('a[href]');
  var address = link && link.getAttribute('href').trim();
  if (!address || /^(#|javascript:)/i.test(address)) return;
  event.preventDefault();
  window.ReactNativeWebView.postMessage('${LINK}' + address);
}, true);
window.linksAreTold = true;`;

type Listeners = {
  onLink: (address: string) => void;
  onMessage?: (text: string) => void;
};

/** Takes a text from the page: a link told by the script, or words of the page's own. */
export function hearPage(text: string, { onLink, onMessage }: Listeners) {
  if (text.startsWith(LINK)) onLink(text.slice(LINK.length));
  else onMessage?.(text);
}
