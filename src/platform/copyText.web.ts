/*
 * Notes a text as copied only once the clipboard has taken it.
 */
import { phoneControls } from './phoneControls.web';

export async function copyText(text: string): Promise<void> {
  await navigator.clipboard.writeText(text);
  phoneControls.copied.push(text);
}
