import { findNoFigures } from '../findNoFigures';

/** Parts that the app's native projects lack, or a release. */
export const isAbsent = (name: string) =>
  /Updates|ExpoGo|Dev(Launcher|Menu|Settings|tools)|HMR|LogBox|RedBox|(Intersection|Mutation)Observer|PlatformLocalStorage|AsyncSQLite/.test(
    name,
  );

/** A function that takes every call and has nothing to tell. */
const listen = (name: string) =>
  async function hear(...args: unknown[]): Promise<undefined> {
    const [fault] = findNoFigures(args);
    if (fault) throw new Error(`${name} was called with a figure that is none: ${fault}`);
  };

/** JavaScript asks every object for these and would take a function for the answer. Constants are no functions. */
const isNoFunction = (name: string | symbol): name is symbol =>
  typeof name === 'symbol' || name === 'then' || name === 'toJSON' || /^[A-Z_]+$/.test(name);

/**
 * A part of the phone that takes every call and has nothing to tell, but for what is `known`. It does for
 * all whose answers no screen waits for, so most libraries need no line of their own here.
 */
export const silent = (known: object = {}): any =>
  new Proxy(known, {
    get: (part, name) =>
      name in part || isNoFunction(name) ? Reflect.get(part, name) : listen(name),
  });
