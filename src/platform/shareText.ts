import { Share } from 'react-native';
import { platformName } from './platformName';

type Shared = { message: string; title?: string; url?: string };

/** Opens the system's share sheet; closing it without sharing is no failure. */
export async function shareText({ url, message, ...content }: Shared): Promise<void> {
  // Android's sheet knows no address beside the text.
  const isApart = platformName === 'ios' || !url;
  await Share.share({
    ...content,
    ...(isApart ? { message, url } : { message: `${message}\n${url}` }),
  });
}
