import { copyText } from './copyText';
import { phoneControls } from './phoneControls.web';

/** A browser without a share sheet copies the text instead. */
export async function shareText(content: { message: string; title?: string }): Promise<void> {
  phoneControls.shared.push(content);
  if (!navigator.share) return copyText(content.message);
  try {
    await navigator.share({ title: content.title, text: content.message });
  } catch (error) {
    // Closing the sheet without sharing is no failure.
    if ((error as Error).name !== 'AbortError') throw error;
  }
}
