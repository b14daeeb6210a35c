/*
 * Lets an account invite another, accept, reject or cancel an invitation, and leave a partnership.
 * The handlers check who may do what, Partnership keeps the invitations, and the accounts hold the
 * link itself. Each successful call answers with the caller's new status, which also settles whose
 * invitation the next accept or reject refers to. The other side's plan is marked outdated when a
 * link is made or ended.
 */
import * as v from 'valibot';
import type { Account } from '../../core/Account';
import type { DemoService } from '../../core/DemoService';
import { errorCodes } from '../../core/errorCodes';
import { fail } from '../../core/fail';
import { outdatePlan } from '../../core/outdatePlan';
import { planOf } from '../../core/planOf';
import { newPartnershipState, Partnership } from './Partnership';

const Invitation = v.object({
  email: v.pipe(v.string(), v.trim(), v.email('Niepoprawny adres e-mail')),
});

/** Two people with a running diet link their accounts and see each other's meals. */
export function registerDietPartner(service: DemoService): void {
  const { accounts, api } = service;
  const partnership = new Partnership(accounts, service.keep('partnership', newPartnershipState));

  api.get('/user/partnership/status', ({ account }) => partnership.statusOf(account));

  api.post('/user/partnership/invite', async (call) => {
    const { account } = call;
    const { email } = await call.read(Invitation);
    requireNoPartner(account);
    // The state has room for one invited address, so a second invitation would overwrite the first
    // and leave it in the other person's queue.
    if (partnership.statusOf(account).state === 'pending') {
      return fail(errorCodes.refused, 'Masz już wysłane zaproszenie. Cofnij je, aby wysłać nowe.');
    }
    const target = accounts.find(email);
    if (target === account) return fail(errorCodes.refused, 'To jest adres Twojego konta.');
    if (!hasDiet(account)) {
      return fail(errorCodes.refused, 'Dieta partnerska wymaga aktywnego planu dietetycznego.');
    }
    // An unknown address and an account without a diet get the same answer.
    if (!target || !hasDiet(target)) {
      return fail(
        errorCodes.refused,
        'Nie znaleziono konta z aktywnym planem dietetycznym o podanym adresie e-mail.',
      );
    }
    if (target.partner) {
      return fail(errorCodes.refused, 'Ta osoba korzysta już z diety partnerskiej.');
    }
    partnership.invite(account, target);
    return partnership.statusOf(account);
  });

  api.get('/user/partnership/invitation/accept', ({ account }) => {
    requireNoPartner(account);
    // Has to be read before any status is asked for, since statusOf moves on to the first
    // invitation still waiting.
    const inviter = partnership.inviterOf(account);
    // The inviter may have found another partner since sending the invitation.
    if (!inviter || inviter.partner) {
      return fail(errorCodes.refused, 'To zaproszenie nie jest już aktualne.');
    }
    partnership.accept(account, inviter);
    outdatePlan(inviter);
    return partnership.statusOf(account);
  });

  api.get('/user/partnership/invitation/reject', ({ account }) => {
    // Nothing is left to do for an invitation that was withdrawn in the meantime.
    const inviter = partnership.inviterOf(account);
    if (inviter) partnership.reject(account, inviter);
    return partnership.statusOf(account);
  });

  api.get('/user/partnership/invitation/cancel', ({ account }) => {
    partnership.withdraw(account);
    return partnership.statusOf(account);
  });

  api.get('/user/partnership/leave', ({ account }) => {
    // Must come before unlink, while the account still knows its partner.
    if (account.partner) outdatePlan(account.partner);
    accounts.unlink(account);
    return partnership.statusOf(account);
  });
}

function requireNoPartner({ partner }: Account): void {
  // Callers ignore the result, so this guard relies on fail throwing.
  if (partner) fail(errorCodes.refused, 'Jesteś już w diecie partnerskiej.');
}

function hasDiet({ user }: Account): boolean {
  // An account without a plan gives undefined here, which counts as no diet.
  return planOf(user)?.packages.diet.running === true;
}
