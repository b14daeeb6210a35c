export interface LoggedRequest {
  /** The service's time, as an ISO text. */
  at: string;
  method: string;
  /** Without the base of the REST service: "/user/login". */
  path: string;
  query: Record<string, string>;
  /** Only those that say something about the app; names in lower case. */
  headers: Partial<Record<'authorization' | 'content-type' | 'user-agent' | 'x-vendor-id', string>>;
  /** The JSON body, the text when it isn't JSON, null when there is none or it is a form. */
  body: unknown;
}
