import { isOpenableAddress } from './isOpenableAddress';
import { phoneControls } from './phoneControls.web';

export async function openAddress(url: string): Promise<void> {
  if (!isOpenableAddress(url)) throw new Error('This kind of address is not opened');
  phoneControls.opened.push(url);

  if (!/^http/i.test(url)) {
    window.location.assign(url); // hands over to the mail or phone app, the page stays
    return;
  }
  const page = window.open(url, '_blank');
  if (!page) throw new Error('The browser has blocked the new page');
  page.opener = null; // the other site gets no hold of the app
}
