import type { AxiosRequestConfig, AxiosResponse } from 'axios';
import { settings } from '@/core/settings';
import { API } from './client';
import { inTurn } from './inTurn';
import { withoutNulls } from './withoutNulls';

/**
 * How a feature's `requests.ts` asks the service: each call gives the answer's data, in which null
 * counts as left out, and rejects as `API` says. `options` carries a search's `signal`, for instance.
 */
type Options = Pick<
  AxiosRequestConfig,
  'signal' | 'headers' | 'params' | 'timeout' | 'outlivesSignIn'
> & {
  /** For records that the app sends back whole: null stays null. */
  keepsNulls?: boolean;
};

const dataOf = async <Answer>(
  response: Promise<AxiosResponse<Answer>>,
  { keepsNulls = false }: Options = {},
): Promise<Answer> => {
  const { data } = await response;
  return keepsNulls ? data : withoutNulls(data);
};

/** Of two changes of one thing the later one must arrive last, so changes of one path take turns. */
const change = <Answer>(
  path: string,
  send: () => Promise<AxiosResponse<Answer>>,
  options?: Options,
) => inTurn(`change of ${path}`, () => dataOf(send(), options));

export const get = <Answer>(path: string, options?: Options): Promise<Answer> =>
  dataOf(API.get<Answer>(path, options), options);

/** The same of the second content service: article categories and motivators. */
export const getContent = <Answer>(path: string, options?: Options): Promise<Answer> =>
  dataOf(API.get<Answer>(path, { ...options, baseURL: settings.contentBase }));

/** A POST that only reads, such as a search: it changes nothing and waits for nothing. */
export const ask = <Answer>(path: string, body?: object, options?: Options): Promise<Answer> =>
  dataOf(API.post<Answer>(path, body, options));

export const post = <Answer>(path: string, body?: object, options?: Options): Promise<Answer> =>
  change(path, () => API.post<Answer>(path, body, options), options);

export const put = <Answer>(path: string, body?: object): Promise<Answer> =>
  change(path, () => API.put<Answer>(path, body));

/** Sends DELETE, which is no name for a function. */
export const remove = <Answer>(path: string, options?: Options): Promise<Answer> =>
  change(path, () => API.delete<Answer>(path, options), options);

/** An id or a scanned code as one part of a path; it may hold anything, "/" and "?" too. */
export const segment = (id: string | number): string => encodeURIComponent(id);
