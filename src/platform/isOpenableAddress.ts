/**
 * Addresses come from the server and from what people write. Other schemes could start another app
 * with data of its own or, in a browser, run a script.
 */
export const isOpenableAddress = (url: string): boolean =>
  /^(https?:\/\/|mailto:|tel:|sms:)/i.test(url);
