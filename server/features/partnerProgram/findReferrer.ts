import type { Account } from '../../core/Account';
import type { DemoService } from '../../core/DemoService';
import { type PartnerState, Referrals } from './Referrals';

/** The partner whose link somebody came by. */
export interface Referrer {
  nick: string;
  referrals: Referrals;
}

/** The partner of a link's name. Nobody refers to themselves. */
export function findReferrer(
  service: DemoService,
  nick: string,
  buyer: Account,
): Referrer | undefined {
  const account = service.accounts.find(nick);
  if (!account || account === buyer || account.user.partner_active !== 1) return undefined;
  return {
    nick: account.user.partner_tracking_cookie,
    referrals: new Referrals(service.keptBy<PartnerState>('partner', account), service.clock),
  };
}
