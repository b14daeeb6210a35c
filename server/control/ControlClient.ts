import type { AccountDescription } from '../core/AccountDescription';
import type { AccountReport } from './AccountReport';
import type { CallPattern } from './callPattern';
import type { RuleOrder } from './CallRules';
import type { LoggedRequest } from './LoggedRequest';
import type { Holes } from './withHoles';

export interface ReadyAccount {
  login: string;
  email: string;
  password: string;
  /** Signed in already. */
  token: string;
}

/** Steers a running demo service from a test; the service must have its control entry open. */
export class ControlClient {
  constructor(private readonly serviceUrl: string) {}

  /** Forgets what an earlier test ordered and sent, and every account, the demo's people too. */
  async startAnew(): Promise<void> {
    await this.send('DELETE', 'orders');
  }

  /** Sets up an account; one of the same login or e-mail is replaced and signed out everywhere. */
  account(description: AccountDescription = {}): Promise<ReadyAccount> {
    return this.send('POST', 'account', description);
  }

  /** What the service keeps about somebody, also after the account was closed. */
  state(login: string): Promise<AccountReport> {
    return this.send('GET', `account/${encodeURIComponent(login)}`);
  }

  /** Answers the next call itself, with status 200 unless told otherwise. */
  async refuseNext(
    call: CallPattern,
    body: unknown,
    { status, times }: { status?: number; times?: number } = {},
  ): Promise<void> {
    await this.addRule({ kind: 'refuse', call, body, status, times });
  }

  /** The next call is carried out at once and answered later. */
  async delayNext(
    call: CallPattern,
    ms: number,
    { times }: { times?: number } = {},
  ): Promise<void> {
    await this.addRule({ kind: 'delay', call, ms, times });
  }

  /** The next call is carried out at once and answered after `release()`. */
  async holdNext(call: CallPattern): Promise<{ release: () => Promise<void> }> {
    const id = await this.addRule({ kind: 'hold', call });
    return {
      release: async () => {
        await this.send('POST', `rules/${id}/release`);
      },
    };
  }

  /** The connection breaks before the service hears the next call. */
  async dropNext(call: CallPattern, { times }: { times?: number } = {}): Promise<void> {
    await this.addRule({ kind: 'drop', call, times });
  }

  /**
   * In the next answer null, or another `hole`, takes the place of every empty value, or of `all` values:
   *
   *     holesInNext('GET *', { of: 'all', times: 1000 })
   */
  async holesInNext(
    call: CallPattern,
    { of = 'empty', hole = null, times }: Partial<Holes> & { times?: number } = {},
  ): Promise<void> {
    await this.addRule({ kind: 'holes', call, of, hole, times });
  }

  /** The time runs on from there; null brings the real time back. */
  async setClock(time: Date | string | null): Promise<void> {
    await this.send('PUT', 'clock', { time });
  }

  /** What the app has sent to the REST services, oldest first. */
  requests(call?: CallPattern): Promise<LoggedRequest[]> {
    return this.send('GET', `requests${call ? `?call=${encodeURIComponent(call)}` : ''}`);
  }

  async clearRequests(): Promise<void> {
    await this.send('DELETE', 'requests');
  }

  private async addRule(order: RuleOrder): Promise<string> {
    const { id } = await this.send<{ id: string }>('POST', 'rules', order);
    return id;
  }

  private async send<Answer>(method: string, path: string, body?: unknown): Promise<Answer> {
    const response = await fetch(new URL(`/control/${path}`, this.serviceUrl), {
      method,
      headers: { 'Content-Type': 'application/json' },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    if (!response.ok) {
      throw new Error(`${method} /control/${path}: ${response.status} ${await response.text()}`);
    }
    return response.json() as Promise<Answer>;
  }
}
