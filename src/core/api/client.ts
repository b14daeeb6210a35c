import {
  create as createClient,
  isCancel,
  type AxiosResponse,
  type InternalAxiosRequestConfig,
} from 'axios';
import { settings } from '@/core/settings';
import type { ApiErrorBody } from './ApiErrorBody';
import { clientConnections } from './clientConnections';
import { nameDevice } from './nameDevice';
import { signInNumber } from './signInNumber';

export const CONNECTION_MESSAGE = 'Błąd połączenia. Prosimy spróbować później.';

/** Something between app and service answered in its place; shown as any failure without a text. */
const OTHERS_ANSWER: ApiErrorBody = Object.freeze({});

/**
 * Whether nobody knows what became of a request: no connection, no answer in time, or a gateway's
 * words in its place. The service may have done all that was asked. See `sendOnce`.
 */
export const isAnswerLost = (failure: unknown): boolean =>
  failure === CONNECTION_MESSAGE || failure === OTHERS_ANSWER;

const NOT_FOUND = 404;

/** The body may lack its `errno`, or be a text or a page. */
const asNotFound = (body: unknown): ApiErrorBody => {
  const text = typeof body === 'string' && !isWebPage(body) ? body : undefined;
  const told: ApiErrorBody | null = typeof body === 'object' ? body : { error: text };
  return { ...told, errno: told?.errno || NOT_FOUND };
};

/** The service no longer has what was asked for. */
export const isNotFound = (failure: unknown): boolean =>
  Number((failure as ApiErrorBody | undefined)?.errno) === NOT_FOUND;

const TIMEOUT_MS = 30_000;

/** Answers to these carry no sync headers worth a look: the user leaves, or only a push id went out. */
const PATHS_WITHOUT_HEADER_CHECK = ['/user/logout', '/user/profile/firebase'];

const json = { 'Content-Type': 'application/json' };

/**
 * The JSON client. It rejects with the service's error body, with "" for a cancelled request, or with
 * what `isAnswerLost` tells when the service's answer never came.
 */
export const API = createClient({
  baseURL: settings.restBase,
  timeout: TIMEOUT_MS,
  headers: { get: json, post: json },
});

/** The client for uploads; its caller checks the answer's `errno` itself. */
export const API_FILE = createClient({
  baseURL: settings.restBase,
  timeout: TIMEOUT_MS,
  headers: { 'Content-Type': 'multipart/form-data' },
});

type RequestConfig = InternalAxiosRequestConfig & { signIn?: number };

declare module 'axios' {
  interface AxiosRequestConfig {
    /** Its answer reaches the caller also when its user has signed out meanwhile. */
    outlivesSignIn?: boolean;
  }
}

const isFromEarlierSignIn = (config?: RequestConfig) =>
  config?.signIn !== undefined && config.signIn !== signInNumber.current();

const isForNobody = (config?: RequestConfig) =>
  isFromEarlierSignIn(config) && !config?.outlivesSignIn;

const isWebPage = (body: unknown) => typeof body === 'string' && /^\s*</.test(body);

/** A gateway waited for the service in vain, and says so in its own words. The service's come with an `errno`. */
const isFromGateway = ({ status, data }: AxiosResponse<ApiErrorBody | undefined>) =>
  [502, 503, 504].includes(status) && !data?.errno;

const identify = (config: RequestConfig) => {
  const { token, userAgent } = clientConnections.get().getIdentity();
  if (token) config.headers.set('Authorization', `Bearer ${token}`);
  nameDevice(config.headers, userAgent);
  config.signIn = signInNumber.current();
  return config;
};

API.interceptors.request.use(identify);
API_FILE.interceptors.request.use(identify);

// Uploads reach their caller as they come, but never the next user.
API_FILE.interceptors.response.use(
  (response) => {
    if (isFromEarlierSignIn(response.config)) return Promise.reject('');
    return isWebPage(response.data) ? Promise.reject(OTHERS_ANSWER) : response;
  },
  (failure) => {
    if (isFromEarlierSignIn(failure?.config)) return Promise.reject('');
    const isOthers = failure?.response && isFromGateway(failure.response);
    return Promise.reject(isOthers ? OTHERS_ANSWER : failure);
  },
);

API.interceptors.response.use(
  async (response: AxiosResponse<ApiErrorBody | undefined>) => {
    // Some gateways say "200" over their own page.
    if (isWebPage(response.data)) {
      throw isForNobody(response.config) ? '' : OTHERS_ANSWER;
    }
    const url = response.config.url ?? '';
    if (!isFromEarlierSignIn(response.config) && !PATHS_WITHOUT_HEADER_CHECK.includes(url)) {
      const headers = response.headers as Record<string, string | undefined>;
      await clientConnections.get().checkHeaders(headers, url);
    }
    if (isForNobody(response.config)) throw '';
    if (response.data?.errno) throw response.data;
    return response;
  },
  (failure) => {
    if (isCancel(failure) || isForNobody(failure?.config)) return Promise.reject('');
    if (!failure?.response) return Promise.reject(CONNECTION_MESSAGE);
    const { data, status } = failure.response;
    if (status === NOT_FOUND) return Promise.reject(asNotFound(data));
    // An empty body must not read as "", the mark of a cancelled request, nor a gateway's words as a message.
    const isOthers = !data || isWebPage(data) || isFromGateway(failure.response);
    return Promise.reject(isOthers ? OTHERS_ANSWER : data);
  },
);
