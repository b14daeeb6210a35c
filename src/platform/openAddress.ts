import { Linking } from 'react-native';
import { isOpenableAddress } from './isOpenableAddress';

/**
 * Opens a page in the system browser, or a mail, call or message in its app. For an address that has to
 * be asked for, give the promise: a browser lets a page open only as part of the press.
 */
export async function openAddress(address: string | Promise<string>): Promise<void> {
  const url = await address;
  if (!isOpenableAddress(url)) throw new Error('This kind of address is not opened');
  await Linking.openURL(url);
}
