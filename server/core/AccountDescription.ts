import type { Account } from './Account';
import type { DeepPartial } from './DeepPartial';
import type { PlanService, User } from './User';

/**
 * An account in the words of the demo's tables and of the tests. What is left out stays as the
 * service knows it of a newcomer.
 */
export interface AccountDescription {
  login?: string;
  email?: string;
  password?: string;
  user?: DeepPartial<User>;
  /** What differs from a diet and training plan in full swing; {} is just that plan. */
  plan?: DeepPartial<PlanService>;
  /** Further running services; put those with days of their own into `user.services`. */
  services?: ('play' | 'movara')[];
  /** Login of an account that exists already. */
  partner?: string;
  signInStatus?: Account['signInStatus'];
  /** What single features keep about the person, by the names of `DemoService.keep`. */
  state?: Record<string, object>;
}
