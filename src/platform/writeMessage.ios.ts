import { shareText } from './shareText';

/** iOS takes no text along with a number: the share sheet offers messages among other ways. */
export const writeMessage = (_number: string, text: string): Promise<void> =>
  shareText({ title: 'Tervanta Lite', message: text });
