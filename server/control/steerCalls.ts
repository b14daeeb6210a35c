import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import type { MiddlewareHandler } from 'hono';
import type { ServiceEnv } from '../core/ServiceEnv';
import { pathInLog } from './callPattern';
import type { CallRules } from './CallRules';
import { withHoles } from './withHoles';

/**
 * Drops calls unheard, keeps their answers back, or sends these with holes. A delayed or held call is
 * carried out at once: only its answer comes late, and may be outdated by then.
 */
export function steerCalls(rules: CallRules): MiddlewareHandler<ServiceEnv> {
  return async (context, next) => {
    const { method } = context.req;
    const path = pathInLog(context.req.path);

    if (rules.take('drop', method, path)) {
      // A browser silently repeats a call whose connection closes without a word, so say nonsense.
      context.env.incoming?.socket.end('-');
      return RESPONSE_ALREADY_SENT;
    }
    const delay = rules.take('delay', method, path);
    const hold = rules.take('hold', method, path);
    await next();
    if (context.res.ok && context.res.headers.get('Content-Type')?.startsWith('application/json')) {
      const holes = rules.take('holes', method, path);
      if (holes) context.res = Response.json(withHoles(await context.res.json(), holes.order));
    }
    if (delay) await new Promise((resolve) => setTimeout(resolve, delay.order.ms));
    await hold?.released;
  };
}
