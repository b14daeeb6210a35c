import type { Context, HonoRequest } from 'hono';
import * as v from 'valibot';
import type { Account } from './Account';
import { errorCodes } from './errorCodes';
import { fail } from './fail';
import type { ServiceEnv } from './ServiceEnv';

/** One request, as a route sees it. */
export class Call {
  constructor(readonly context: Context<ServiceEnv>) {}

  get request(): HonoRequest {
    return this.context.req;
  }

  /** A part of the path, "" when the route has no part of that name. */
  param(name: string): string {
    return this.request.param(name) ?? '';
  }

  /** The JSON body, checked and typed; whatever doesn't fit ends the request with an error answer. */
  async read<Schema extends v.GenericSchema>(schema: Schema): Promise<v.InferOutput<Schema>> {
    const result = v.safeParse(schema, await this.json(), { message: 'Błędnie wypełnione pole.' });
    if (result.success) return result.output;
    const { nested, root } = v.flatten(result.issues);
    if (!nested) return fail(errorCodes.invalidFields, root?.[0] ?? 'Błędne dane.');
    const fields = Object.entries(nested as Record<string, string[]>);
    return fail(
      errorCodes.invalidFields,
      Object.fromEntries(fields.map(([field, messages]) => [field, messages[0] ?? ''])),
    );
  }

  private async json(): Promise<unknown> {
    const text = await this.request.text();
    if (text.trim() === '') return {};
    try {
      return JSON.parse(text);
    } catch {
      return fail(errorCodes.unreadableRequest, 'Niepoprawne zapytanie.', 400);
    }
  }
}

/** A request of somebody who is signed in. */
export class SignedInCall extends Call {
  constructor(
    context: Context<ServiceEnv>,
    readonly account: Account,
  ) {
    super(context);
  }
}
