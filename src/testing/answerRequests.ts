import { AxiosError, CanceledError, type AxiosAdapter } from 'axios';
import { API, API_FILE } from '@/core/api/client';
import { owner } from '@/core/api/owner';
import { startServices } from '@/app/startServices';

/**
 * Stands in for the service in unit tests: a test tells what a path answers, the app's own client does the
 * rest, with the app's own store. Paths may begin with "/" or not. Each test starts with no answers told.
 */

type Answer = { data?: unknown; status: number; headers: Record<string, string> };

export type SentRequest = {
  method: string;
  /** As the app wrote it. */
  path: string;
  data: unknown;
  headers: Record<string, unknown>;
};

const answers = new Map<string, Answer | 'no connection'>();
const holds = new Map<string, Promise<void>>();
let sent: SentRequest[] = [];

const bare = (path = '') => path.replace(/^\//, '');

/** From now on the path answers this. */
export function answer(
  path: string,
  data?: unknown,
  { status = 200, headers = {} }: Partial<Omit<Answer, 'data'>> = {},
): void {
  answers.set(bare(path), { data, status, headers });
}

/** From now on requests to the path get no answer at all. */
export function loseConnection(path: string): void {
  answers.set(bare(path), 'no connection');
}

/**
 * Requests to the path that begin from now on wait until the returned function is called. What they
 * are answered is settled as they begin.
 */
export function holdAnswers(path: string): () => void {
  let release = () => {};
  const held = new Promise<void>((resolve) => {
    release = resolve;
  });
  holds.set(bare(path), held);
  return () => {
    if (holds.get(bare(path)) === held) holds.delete(bare(path));
    release();
  };
}

/** The requests sent to the path so far, or all of them. */
export const requestsTo = (path?: string): SentRequest[] =>
  path === undefined ? sent : sent.filter((request) => bare(request.path) === bare(path));

const adapter: AxiosAdapter = async (config) => {
  const path = bare(config.url);
  const { method = 'get', url = '', data } = config;
  sent.push({
    method: method.toUpperCase(),
    path: url,
    data: typeof data === 'string' ? JSON.parse(data) : data,
    headers: config.headers.toJSON(),
  });

  const told = answers.get(path);
  const cancelled = new Promise<never>((_, reject) => {
    config.signal?.addEventListener?.('abort', () => reject(new CanceledError()));
  });
  await Promise.race([holds.get(path), cancelled]);

  if (told === 'no connection') {
    throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, config);
  }
  const {
    status,
    headers,
    data: body,
  } = told ?? {
    status: 500,
    headers: {},
    data: { error: `The test tells no answer for "${url}"` },
  };
  const response = {
    data: body === undefined ? '' : JSON.stringify(body),
    status,
    statusText: '',
    headers,
    config,
  };
  if (config.validateStatus && !config.validateStatus(status)) {
    throw new AxiosError(`Status ${status}`, undefined, config, undefined, response);
  }
  return response;
};

startServices();
API.defaults.adapter = adapter;
API_FILE.defaults.adapter = adapter;

beforeEach(() => {
  owner.signOut(); // what a test has left unsettled
  answers.clear();
  holds.clear();
  sent = [];
});
