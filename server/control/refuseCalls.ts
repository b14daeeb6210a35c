/*
 * Builds a middleware that asks the rules about a call by its method and log path, then answers
 * from the matching order or passes the call on.
 */
import type { MiddlewareHandler } from 'hono';
import type { ServiceEnv } from '../core/ServiceEnv';
import { pathInLog } from './callPattern';
import type { CallRules } from './CallRules';

/** Answers in place of the route, which never hears of the call. */
export function refuseCalls(rules: CallRules): MiddlewareHandler<ServiceEnv> {
  return async (context, next) => {
    const rule = rules.take('refuse', context.req.method, pathInLog(context.req.path));
    if (!rule) return next();
    // An order without a status answers with 200.
    const { status = 200, body } = rule.order;
    return typeof body === 'string'
      ? new Response(body, { status, headers: { 'Content-Type': 'text/plain; charset=utf-8' } })
      : Response.json(body, { status });
  };
}
