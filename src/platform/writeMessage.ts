import { openAddress } from './openAddress';

/** Begins a text message to this number; whether it is sent is the user's affair. */
export const writeMessage = (number: string, text: string): Promise<void> =>
  openAddress(`sms:${number.replace(/[^\d+]/g, '')}?body=${encodeURIComponent(text)}`);
