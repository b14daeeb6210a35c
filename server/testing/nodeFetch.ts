/**
 * The unit tests' preset plays a phone and puts a phone's `fetch` in place, which needs native code.
 * Importing this file brings Node's own back, for tests that talk to a running service.
 */
const globals = globalThis as { originalfetch?: typeof fetch };

if (globals.originalfetch) globalThis.fetch = globals.originalfetch;

export {};
