import type { Context, Hono } from 'hono';
import type { Call } from './Call';
import type { ServiceEnv } from './ServiceEnv';

/** Gives the answer's body, or a whole response where JSON won't do. */
export type Handler<C extends Call> = (call: C) => Answer | Promise<Answer>;
type Answer = object | void;

/**
 * Routes under one base address. Paths are written with or without a leading "/", and may hold
 * named parts (":id"). Where two fit a request, the one registered first answers.
 */
export class Routes<C extends Call> {
  constructor(
    private readonly app: Hono<ServiceEnv>,
    private readonly base: string,
    private readonly newCall: (context: Context<ServiceEnv>) => C,
  ) {}

  get(path: string, handler: Handler<C>): void {
    this.on('GET', path, handler);
  }

  post(path: string, handler: Handler<C>): void {
    this.on('POST', path, handler);
  }

  put(path: string, handler: Handler<C>): void {
    this.on('PUT', path, handler);
  }

  delete(path: string, handler: Handler<C>): void {
    this.on('DELETE', path, handler);
  }

  private on(method: string, path: string, handler: Handler<C>): void {
    this.app.on(method, `${this.base}/${path.replace(/^\//, '')}`, async (context) => {
      const answer = await handler(this.newCall(context));
      return answer instanceof Response ? answer : context.json(answer ?? { status: 'ok' });
    });
  }
}
