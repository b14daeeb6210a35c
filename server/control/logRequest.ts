/*
 * Turns an incoming request into an entry for the log that tests read. The caller gives the time,
 * a short list of headers is kept where present, and the body is read last, as its type allows.
 */
import type { HonoRequest } from 'hono';
import { pathInLog } from './callPattern';
import type { LoggedRequest } from './LoggedRequest';

const HEADERS = ['authorization', 'content-type', 'user-agent', 'x-vendor-id'] as const;

export async function logRequest(request: HonoRequest, now: Date): Promise<LoggedRequest> {
  const headers: LoggedRequest['headers'] = {};
  for (const name of HEADERS) {
    const value = request.header(name);
    if (value !== undefined) headers[name] = value;
  }
  return {
    at: now.toISOString(),
    method: request.method,
    path: pathInLog(request.path),
    query: request.query(),
    headers,
    body: await readBody(request),
  };
}

async function readBody(request: HonoRequest): Promise<unknown> {
  // Reading an upload as text would spoil it for its route.
  if (request.header('content-type')?.startsWith('multipart/')) return null;
  const text = await request.text();
  if (text === '') return null;
  try {
    // A body of the JSON word null gives null too, just like an empty one.
    return JSON.parse(text);
  } catch {
    return text;
  }
}
