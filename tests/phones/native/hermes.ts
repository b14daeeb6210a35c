const ARRAY_METHODS = ['toReversed', 'toSorted', 'toSpliced'];
const INTL = ['getCanonicalLocales', 'Collator', 'DateTimeFormat', 'NumberFormat'];

/**
 * Takes away what Node's engine has and the phones' lacks, or may lack: `@react-native/typescript-config`
 * names what React Native counts on, and these aren't among it.
 */
export function takeAwayFromNode(realm: typeof globalThis): void {
  const { Array, Int8Array, Intl, RegExp } = realm;
  for (const name of ARRAY_METHODS) {
    Reflect.deleteProperty(Array.prototype, name);
    Reflect.deleteProperty(Object.getPrototypeOf(Int8Array.prototype), name);
  }
  for (const name of Object.getOwnPropertyNames(Intl)) {
    if (!INTL.includes(name)) Reflect.deleteProperty(Intl, name);
  }
  Reflect.deleteProperty(Array, 'fromAsync');
  Reflect.deleteProperty(RegExp, 'escape');
  Reflect.deleteProperty(realm, 'WebAssembly');
}
