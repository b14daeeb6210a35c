import { copyText } from './copyText';
import { phoneControls } from './phoneControls.web';
import type * as phone from './shareText';

/** A browser without a share sheet copies the text instead. */
export const shareText: typeof phone.shareText = async (content) => {
  const { title, message, url } = content;
  phoneControls.shared.push(content);
  if (!navigator.share) return copyText([message, url].filter(Boolean).join('\n'));
  try {
    await navigator.share({ title, text: message, url });
  } catch (error) {
    // Closing the sheet without sharing is no failure.
    if ((error as Error).name !== 'AbortError') throw error;
  }
};
