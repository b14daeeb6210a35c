/*
 * Holds the accounts in one list in memory, from a description to closing. New accounts go to the
 * end and none is ever taken out: closing only sets a flag, which the ordinary searches respect.
 * Searches run from the end, so where two accounts share a login, e-mail or phone, the newer one
 * is found. Partners point at each other, and both sides change together in `link` and `unlink`.
 */
import { randomBytes } from 'node:crypto';
import type { Account } from './Account';
import type { AccountDescription } from './AccountDescription';
import type { Clock } from './Clock';
import { mergeInto } from './mergeInto';
import { newUser } from './newUser';
import { PasswordHash } from './PasswordHash';
import { runningPlan } from './runningPlan';

export class Accounts {
  private readonly all: Account[] = [];

  constructor(private readonly clock: Clock) {}

  /** Adds an account just as described; nothing is filled in. */
  add(description: AccountDescription & { password: string }): Account {
    const user = newUser();
    user.user_display = description.login ?? '';
    user.email = description.email ?? '';
    if (description.plan) {
      const plan = mergeInto(runningPlan(this.clock), description.plan);
      // Read after the merge, so a description that moves the plan's days moves those of the
      // service entry too.
      const { plan_start, plan_end } = plan.order.Plan;
      user.services.push({
        service_key: 'plan',
        service_start: plan_start,
        service_end: plan_end,
        service: plan,
      });
    }
    for (const service_key of description.services ?? []) {
      user.services.push({
        service_key,
        service_start: this.clock.day(-45),
        service_end: this.clock.day(16),
        ...(service_key === 'play' && { price: 20 }),
      });
    }
    // `mergeInto` replaces lists whole, so the services pushed above must be joined in here or the
    // described ones would wipe them out.
    const services = [...user.services, ...(description.user?.services ?? [])];
    mergeInto(user, { ...description.user, services });

    // The length serves as a source of ids because the list never shrinks: with three accounts,
    // closed ones included, the next gets 4.
    const account: Account = {
      id: this.all.length + 1,
      user,
      password: new PasswordHash(description.password),
      partner: null,
      signInStatus: description.signInStatus ?? 'ok',
      closed: false,
      startingState: description.state ?? {},
    };
    this.all.push(account);
    const partner = description.partner && this.find(description.partner);
    if (partner) this.link(account, partner);
    return account;
  }

  open(): Account[] {
    return this.all.filter((account) => !account.closed);
  }

  /** Finds by login or e-mail, in any letter case. */
  find(loginOrEmail: string): Account | undefined {
    return this.findLast((account) => !account.closed && isCalled(account, loginOrEmail));
  }

  findByPhone(phone: string): Account | undefined {
    const wanted = plainPhone(phone);
    // Without this, a text with no digits would match an account whose phone is empty.
    if (!wanted) return undefined;
    return this.findLast(
      (account) => !account.closed && plainPhone(account.user.personal.phone) === wanted,
    );
  }

  /** For looking into what became of an account: closed ones count too. */
  findEvenClosed(loginOrEmail: string): Account | undefined {
    return this.find(loginOrEmail) ?? this.findLast((account) => isCalled(account, loginOrEmail));
  }

  /** Two people share a diet from now on; earlier partners are left. */
  link(one: Account, other: Account): void {
    // Both must be freed first, or a former partner would go on pointing at one of them.
    this.unlink(one);
    this.unlink(other);
    one.partner = other;
    other.partner = one;
  }

  unlink(account: Account): void {
    if (account.partner) account.partner.partner = null;
    account.partner = null;
  }

  close(account: Account): void {
    this.unlink(account);
    account.closed = true;
  }

  closeAll(): void {
    this.all.forEach((account) => this.close(account));
  }

  /** A login for somebody who signed up with an e-mail address only. */
  freeLogin(name: string): string {
    // NFD splits an accented letter into its base and a mark, which the letter filter drops; "ł"
    // doesn't split and needs its own step. "Żółw" becomes "zolw", and four hex digits follow.
    const stem = name
      .normalize('NFD')
      .replace(/ł/gi, 'l')
      .replace(/[^a-z]/gi, '')
      .toLowerCase();
    let login: string;
    do login = `${(stem || 'konto').slice(0, 8)}${randomBytes(2).toString('hex')}`;
    while (this.find(login));
    return login;
  }

  private findLast(test: (account: Account) => boolean): Account | undefined {
    return this.all.findLast(test);
  }
}

function isCalled({ user }: Account, loginOrEmail: string): boolean {
  const wanted = loginOrEmail.trim().toLowerCase();
  return (
    wanted !== '' &&
    (user.user_display.toLowerCase() === wanted || user.email.toLowerCase() === wanted)
  );
}

/** "+48 601 234 567", "0048601234567" and "601234567" are one number. */
export function plainPhone(phone: string): string {
  // The prefix goes only when exactly nine digits follow, so "481 234 567" keeps its leading 48.
  return phone.replace(/\D/g, '').replace(/^(00)?48(?=\d{9}$)/, '');
}
