import { isOpenableAddress } from './isOpenableAddress';
import type * as phone from './openAddress';
import { phoneControls } from './phoneControls.web';

export const openAddress: typeof phone.openAddress = async (address) => {
  if (typeof address === 'string') {
    check(address);
    // A mail or phone app takes the address over, and this page stays.
    if (/^http/i.test(address)) openPage(address);
    else window.location.assign(address);
    return;
  }
  const page = openPage();
  page.document.body.textContent = 'Ładowanie…';
  try {
    const url = await address;
    check(url);
    page.location.replace(url);
  } catch (failure) {
    page.close();
    throw failure;
  }
};

function check(url: string): void {
  if (!isOpenableAddress(url)) throw new Error('This kind of address is not opened');
  phoneControls.opened.push(url);
}

function openPage(url = ''): Window {
  const page = window.open(url, '_blank');
  if (!page) throw new Error('The browser has blocked the new page');
  page.opener = null; // the other site gets no hold of the app
  return page;
}
