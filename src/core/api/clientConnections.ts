/** What the client asks of the app. */
export type ClientConnections = {
  /** The login token and the user agent, "" while there is none. */
  getIdentity: () => { token: string; userAgent: string };
  /** Called with every answer's headers and path; the caller gets its data afterwards. */
  checkHeaders: (headers: Record<string, string | undefined>, url: string) => Promise<void>;
};

let connections: ClientConnections | undefined;

/**
 * Set once at start. Store, actions and client need one another; this way none of them imports in a
 * circle, and the client's code need not load before the first request.
 */
export const clientConnections = {
  set: (given: ClientConnections) => {
    connections = given;
  },
  get: (): ClientConnections => {
    if (!connections) throw new Error('A request was made before startServices()');
    return connections;
  },
};
