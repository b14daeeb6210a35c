type Tell = (event: string, args: unknown[]) => void;

/** What React Native hands on of a request; its answer goes back in three events. */
type Call = {
  id: number;
  method: string;
  url: string;
  headers: [name: string, value: string][] | Record<string, string>;
  data?: { string?: string };
};

/**
 * The phone's way to the demo service. The bundle was built without its address, so it gets every
 * request, wherever it was to go.
 */
export class Connection {
  openRequests = 0;

  constructor(
    private readonly serviceUrl: string,
    private readonly tell: Tell,
    /** Hears of each call that the service refuses. */
    private readonly onRefusal: (call: string) => void,
  ) {}

  async send({ id, method, url, headers, data }: Call): Promise<void> {
    this.openRequests += 1;
    const { origin, pathname, search } = new URL(url);
    try {
      const answer = await fetch(this.serviceUrl + pathname + search, {
        method,
        headers,
        body: data?.string,
      });
      // The app opens only pages of the service that it was built for.
      const body = (await answer.text()).replaceAll(this.serviceUrl, origin);
      if (!answer.ok) this.onRefusal(`${method} ${pathname}${search}: ${answer.status}`);
      const answerHeaders = Object.fromEntries(answer.headers);
      this.tell('didReceiveNetworkResponse', [id, answer.status, answerHeaders, url]);
      if (body) this.tell('didReceiveNetworkData', [id, body]);
      this.tell('didCompleteNetworkResponse', [id, null, false]);
    } catch (failure) {
      this.tell('didCompleteNetworkResponse', [id, String(failure), false]);
    } finally {
      this.openRequests -= 1;
    }
  }
}
