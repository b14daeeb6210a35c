import type { Account } from '../../core/Account';
import type { Accounts } from '../../core/Accounts';

export interface PartnershipState {
  /** Address of the account this person has invited, "" when none. */
  invited: string;
  /** Addresses of those who wait for this person's answer, oldest first. */
  waiting: string[];
  /** Whose invitation the app was told of last: an answer to an invitation means this one. */
  shown: string;
}

export interface PartnershipStatus {
  state: 'invite' | 'pending' | 'active';
  targetEmail: string;
  sourceEmail: string;
}

export const newPartnershipState = (): PartnershipState => ({
  invited: '',
  waiting: [],
  shown: '',
});

/** Invitations from one account to another, and what becomes of them. */
export class Partnership {
  constructor(
    private readonly accounts: Accounts,
    private readonly stateOf: (account: Account) => PartnershipState,
  ) {}

  statusOf(account: Account): PartnershipStatus {
    const state = this.stateOf(account);
    // Whoever closes an account takes the invitation along.
    state.waiting = state.waiting.filter((email) => this.accounts.find(email));
    state.shown = state.waiting[0] ?? '';
    const { partner } = account;
    return {
      state: partner ? 'active' : state.invited ? 'pending' : 'invite',
      targetEmail: partner ? partner.user.email : state.invited,
      sourceEmail: state.shown,
    };
  }

  invite(account: Account, target: Account): void {
    this.stateOf(account).invited = target.user.email;
    this.stateOf(target).waiting.push(account.user.email);
  }

  withdraw(account: Account): void {
    const state = this.stateOf(account);
    const target = this.accounts.find(state.invited);
    state.invited = '';
    if (target) this.forget(account, target);
  }

  /** Who sent the invitation this person sees; nobody once it is withdrawn. */
  inviterOf(account: Account): Account | undefined {
    const { shown, waiting } = this.stateOf(account);
    const email = shown || waiting[0];
    return email && waiting.includes(email) ? this.accounts.find(email) : undefined;
  }

  accept(account: Account, inviter: Account): void {
    this.withdraw(inviter);
    this.withdraw(account);
    // Tests may set an invitation up on this side alone, where `withdraw` doesn't see it.
    this.forget(inviter, account);
    this.accounts.link(account, inviter);
  }

  reject(account: Account, inviter: Account): void {
    this.forget(inviter, account);
    const state = this.stateOf(inviter);
    if (state.invited === account.user.email) state.invited = '';
  }

  private forget(inviter: Account, target: Account): void {
    const state = this.stateOf(target);
    state.waiting = state.waiting.filter((email) => email !== inviter.user.email);
  }
}
