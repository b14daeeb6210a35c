import type { AxiosRequestConfig } from 'axios';
import { settings } from '@/core/settings';
import { API } from './client';

/**
 * How a feature's `requests.ts` asks the service: each call gives the answer's data and rejects as
 * `API` says. `options` carries a search's `signal`, for instance.
 */
type Options = Pick<
  AxiosRequestConfig,
  'signal' | 'headers' | 'params' | 'timeout' | 'outlivesSignIn'
>;

export const get = async <Answer>(path: string, options?: Options): Promise<Answer> =>
  (await API.get<Answer>(path, options)).data;

/** The same of the second content service: article categories and motivators. */
export const getContent = async <Answer>(path: string, options?: Options): Promise<Answer> =>
  (await API.get<Answer>(path, { ...options, baseURL: settings.contentBase })).data;

export const post = async <Answer>(
  path: string,
  body?: object,
  options?: Options,
): Promise<Answer> => (await API.post<Answer>(path, body, options)).data;

export const put = async <Answer>(path: string, body?: object): Promise<Answer> =>
  (await API.put<Answer>(path, body)).data;

/** Sends DELETE, which is no name for a function. */
export const remove = async <Answer>(path: string): Promise<Answer> =>
  (await API.delete<Answer>(path)).data;

/** An id or a scanned code as one part of a path; it may hold anything, "/" and "?" too. */
export const segment = (id: string | number): string => encodeURIComponent(id);
