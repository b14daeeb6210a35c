import { Hono, type Context } from 'hono';
import type { Account } from './Account';
import { Accounts } from './Accounts';
import { Call, SignedInCall } from './Call';
import { Clock } from './Clock';
import { errorCodes } from './errorCodes';
import { fail } from './fail';
import { Pictures } from './Pictures';
import { requestPath } from './requestPath';
import { Routes } from './Routes';
import type { ServiceEnv } from './ServiceEnv';
import { Tokens } from './Tokens';
import type { User } from './User';

type UserShare = (user: User, account: Account) => void;
type AnswerHeader = (account: Account, user: User) => string | undefined;

/**
 * The kit every feature is written on: a feature gets it once and registers what it answers.
 *
 *     export function registerIrrigation(service: DemoService): void {
 *       const stateOf = service.keep('water', () => ({ glasses: 0 }));
 *       service.api.post('/water', async (call) => {
 *         const { glasses } = await call.read(v.object({ glasses: v.number() }));
 *         if (glasses < 0) return fail(errorCodes.refused, 'Tyle nie da się wypić.');
 *         stateOf(call.account).glasses += glasses;
 *         return stateOf(call.account);
 *       });
 *     }
 */
export class DemoService {
  readonly app = new Hono<ServiceEnv>({ getPath: requestPath });
  readonly clock: Clock;
  readonly accounts: Accounts;
  readonly tokens: Tokens;
  readonly pictures = new Pictures();

  /** The REST service, for people who are signed in; others get "sign-in expired". */
  readonly api: Routes<SignedInCall>;
  /** The few paths of the REST service that work without a sign-in. */
  readonly openApi: Routes<Call>;
  /** The second content service, with the same sign-in. */
  readonly contentApi: Routes<SignedInCall>;

  private readonly userShares: UserShare[] = [];
  private readonly answerHeaders = new Map<string, AnswerHeader>();
  private readonly keepers = new Map<string, (account: Account) => object>();

  constructor(now?: () => Date) {
    this.clock = new Clock(now);
    this.accounts = new Accounts(this.clock);
    this.tokens = new Tokens(this.clock);
    const signedIn = (context: Context<ServiceEnv>) =>
      new SignedInCall(context, this.requireAccount(context));
    this.api = new Routes(this.app, '/api/v1', signedIn);
    this.openApi = new Routes(this.app, '/api/v1', (context) => new Call(context));
    this.contentApi = new Routes(this.app, '/v1', signedIn);
  }

  /**
   * Keeps a feature's state per person. `create` gives the first state, made when it is first
   * asked for. Use plain records and lists: tests set the state up and read it under `name`.
   */
  keep<State extends object>(
    name: string,
    create: (account: Account) => State,
  ): (account: Account) => State {
    const states = new WeakMap<Account, State>();
    const stateOf = (account: Account): State => {
      let state = states.get(account);
      if (!state) {
        state = { ...create(account), ...structuredClone(account.startingState[name]) };
        states.set(account, state);
      }
      return state;
    };
    this.keepers.set(name, stateOf);
    return stateOf;
  }

  /** What another feature keeps about a person. */
  keptBy<State extends object>(name: string, account: Account): State {
    const stateOf = this.keepers.get(name);
    if (!stateOf) throw new Error(`No feature keeps anything as "${name}".`);
    return stateOf(account) as State;
  }

  /** Everything the features keep about a person, by their names. */
  keptState(account: Account): Record<string, object> {
    return Object.fromEntries([...this.keepers].map(([name, stateOf]) => [name, stateOf(account)]));
  }

  /** Lets a feature work out its part of the profile anew for every answer. */
  shareInUser(share: UserShare): void {
    this.userShares.push(share);
  }

  /** The profile as the app gets it now. */
  userOf(account: Account): User {
    const user = structuredClone(account.user);
    for (const share of this.userShares) share(user, account);
    return user;
  }

  /** A header that stands on every answer to a known person. */
  stampAnswers(name: string, value: AnswerHeader): void {
    this.answerHeaders.set(name, value);
  }

  answerHeadersFor(account: Account): [name: string, value: string][] {
    const user = this.userOf(account);
    return [...this.answerHeaders].flatMap(([name, valueFor]) => {
      const value = valueFor(account, user);
      return value === undefined ? [] : [[name, value]];
    });
  }

  private requireAccount(context: Context<ServiceEnv>): Account {
    const account = this.tokens.accountOf(context.req.header('Authorization'));
    if (!account)
      return fail(errorCodes.signInExpired, 'Sesja wygasła. Zaloguj się ponownie.', 401);
    context.set('account', account);
    return account;
  }
}
