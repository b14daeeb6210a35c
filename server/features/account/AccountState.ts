import type { Account } from '../../core/Account';

/** What the service keeps about a person beside the profile. */
export interface AccountState {
  /** Where push messages go; null without permission or sign-in. */
  pushId: string | null;
  deviceId: string;
  os: string;
  /** The last code sent to reset the password, and how often another one was typed in its place. */
  recoveryCode: {
    number: number;
    code: string;
    sentAt: string;
    used: boolean;
    misses: number;
  } | null;
  /** When mails with a way to a new password went out. */
  recoveryMails: string[];
  /** What the person said on closing the account. */
  closing: { reasons: string[]; description: string; at: string } | null;
  events: { name: string; data: unknown; at: string }[];
  /** One-time sign-ins to the web shop, by the page they were asked for. */
  shopTokens: { url: string; token: string }[];
}

export function newAccountState(): AccountState {
  return {
    pushId: null,
    deviceId: '',
    os: '',
    recoveryCode: null,
    recoveryMails: [],
    closing: null,
    events: [],
    shopTokens: [],
  };
}

export type AccountStateOf = (account: Account) => AccountState;
