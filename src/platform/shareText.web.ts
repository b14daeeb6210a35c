import { copyText } from './copyText';
import { phoneControls } from './phoneControls.web';
import type * as phone from './shareText';
import { showAlert } from './showAlert';

/** A browser without a share sheet copies the text instead, and says so, or the press would seem lost. */
export const shareText: typeof phone.shareText = async (content) => {
  const { title, message, url } = content;
  phoneControls.shared.push(content);
  if (!navigator.share) {
    await copyText([message, url].filter(Boolean).join('\n'));
    return showAlert('', 'Tekst jest skopiowany. Możesz go wkleić w wiadomości.');
  }
  try {
    await navigator.share({ title, text: message, url });
  } catch (error) {
    // Closing the sheet without sharing is no failure.
    if ((error as Error).name !== 'AbortError') throw error;
  }
};
