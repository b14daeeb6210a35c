import { randomBytes } from 'node:crypto';
import type { Account } from './Account';
import type { Clock } from './Clock';

const DAYS_VALID = 365;

/** The record the app signs in with. */
export interface Auth {
  access_token: string;
  token_type: string;
  expires_at: string;
}

export class Tokens {
  private readonly issued = new Map<string, { account: Account; expiresAt: string }>();

  constructor(private readonly clock: Clock) {}

  issue(account: Account): Auth {
    const token = randomBytes(32).toString('hex');
    const expiresAt = this.clock.timestamp(DAYS_VALID);
    this.issued.set(token, { account, expiresAt });
    return { access_token: token, token_type: 'Bearer', expires_at: expiresAt };
  }

  /** Reads the "Authorization" header; nothing for an unknown, ended or expired sign-in. */
  accountOf(authorization: string | undefined): Account | undefined {
    const entry = this.issued.get(bareToken(authorization));
    if (!entry || entry.account.closed || entry.expiresAt < this.clock.timestamp())
      return undefined;
    return entry.account;
  }

  revoke(authorization: string | undefined): void {
    this.issued.delete(bareToken(authorization));
  }

  /** Signs a person out everywhere, but for the sign-in of this "Authorization" header. */
  revokeAll(account: Account, authorization?: string): void {
    const spared = bareToken(authorization);
    for (const [token, entry] of this.issued) {
      if (entry.account === account && token !== spared) this.issued.delete(token);
    }
  }
}

function bareToken(authorization = ''): string {
  return authorization.replace(/^Bearer\s+/i, '');
}
