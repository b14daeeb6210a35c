import { Share } from 'react-native';

/** Opens the system's share sheet; closing it without sharing is no failure. */
export async function shareText(content: { message: string; title?: string }): Promise<void> {
  await Share.share(content);
}
