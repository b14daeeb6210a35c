export interface ApiAnswer {
  status: number;
  headers: Headers;
  // Tests say themselves what they expect of a body.
  body: any;
}

/** Calls the REST service as the app does: `api('POST /user/login', { login, password })`. */
export function apiOf(serviceUrl: string, token?: string) {
  return async (call: string, body?: unknown): Promise<ApiAnswer> => {
    const [method, path] = call.split(' ');
    const response = await fetch(`${serviceUrl}/api/v1${path}`, {
      method,
      headers: {
        'Content-Type': 'application/json',
        ...(token && { Authorization: `Bearer ${token}` }),
      },
      body: typeof body === 'string' ? body : JSON.stringify(body),
    });
    return { status: response.status, headers: response.headers, body: await response.json() };
  };
}
