import type { User } from '../core/User';

/** All the service keeps about a person, secrets excepted. */
export interface AccountReport {
  closed: boolean;
  /** The profile as the app gets it now. */
  user: User;
  /** What each feature keeps, by its name; a test knows itself what it looks for. */
  state: Record<string, any>;
}
