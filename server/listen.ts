import { type ServerType, serve } from '@hono/node-server';
import { ControlClient } from './control/ControlClient';
import { createDemoService, type DemoServiceOptions } from './createDemoService';

export interface RunningDemoService {
  /** "http://localhost:4100", without a closing "/". */
  url: string;
  control: ControlClient;
  close: () => Promise<void>;
}

/**
 * Starts a service of its own; port 0 takes any free port. Phones in the same network reach it, unless it can
 * be steered: then this machine alone does.
 */
export async function startDemoService({
  port = 0,
  ...options
}: DemoServiceOptions & { port?: number } = {}): Promise<RunningDemoService> {
  const app = createDemoService(options);
  const hostname = options.control ? 'localhost' : undefined;
  const server = await new Promise<ServerType>((resolve, reject) => {
    const starting = serve(
      // Whoever calls ends idle connections: ended here, one could be in use again just then.
      { fetch: app.fetch, port, hostname, serverOptions: { keepAliveTimeout: 0 } },
      () => resolve(starting),
    );
    starting.once('error', reject);
  });
  const address = server.address();
  const url = `http://localhost:${typeof address === 'object' ? address?.port : port}`;
  return {
    url,
    control: new ControlClient(url),
    close: () =>
      new Promise((resolve, reject) => {
        server.close((error) => (error ? reject(error) : resolve()));
        // Browsers keep connections open, and a held call would never end.
        if ('closeAllConnections' in server) server.closeAllConnections();
      }),
  };
}
