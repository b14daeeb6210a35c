import { attempt } from '@/core/attempt';
import { settings } from '@/core/settings';
import { shareText } from '@/platform/shareText';

export const INVITATION = `Hej, sprawdź aplikację Tervanta! ${settings.appPage}`;

/** Whoever closes the share sheet has changed their mind. */
export const inviteToApp = (): Promise<void> =>
  attempt(() => shareText({ title: 'Tervanta Lite', message: INVITATION }));
