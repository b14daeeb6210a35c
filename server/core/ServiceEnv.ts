import type { HttpBindings } from '@hono/node-server';
import type { Account } from './Account';

/** What travels with one request inside the service. */
export interface ServiceEnv {
  /** Absent when a test calls the app without a socket. */
  Bindings: Partial<HttpBindings>;
  Variables: {
    /** Whom the answer is about, once known. */
    account?: Account;
  };
}
