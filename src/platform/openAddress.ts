import { Linking } from 'react-native';
import { isOpenableAddress } from './isOpenableAddress';

/** Opens a page in the system browser, or a mail, call or message in its app. */
export async function openAddress(url: string): Promise<void> {
  if (!isOpenableAddress(url)) throw new Error('This kind of address is not opened');
  await Linking.openURL(url);
}
