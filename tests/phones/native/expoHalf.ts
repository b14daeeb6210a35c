import { isAbsent, silent } from './silent';

/** Its events never come. */
class EventEmitter {
  addListener = () => ({ remove: () => undefined });
  removeListener = () => undefined;
  removeAllListeners = () => undefined;
  emit = () => undefined;
}

/** Something that lives in the native half, such as a player or a file, and takes every call. */
class SharedObject extends EventEmitter {
  constructor() {
    super();
    return silent(this);
  }
}

const IMAGE_PROPS = { source: true, contentFit: true, tintColor: true };

const isClassName = (name: string | symbol) => /^[A-Z][a-z]/.test(String(name));

/** A module whose classes are all `SharedObject`s. */
const expoModule = (known: object = {}) =>
  new Proxy(silent(Object.assign(new EventEmitter(), known)), {
    get: (module, name) =>
      name in module || !isClassName(name)
        ? module[name]
        : (module[name] = class extends SharedObject {}),
  });

/** What Expo's libraries find under the global name `expo`. */
export function expoHalf() {
  const secrets = new Map<string, string>();
  const modules: Record<string, any> = {
    ExpoSecureStore: expoModule({
      getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
      setValueWithKeyAsync: async (value: string, key: string) => void secrets.set(key, value),
      deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
    }),
    ExpoApplication: expoModule({
      applicationId: 'pl.tervanta.app',
      nativeApplicationVersion: '1.0.0',
      androidId: 'android-id',
      getIosIdForVendorAsync: async () => 'ios-id',
    }),
    ExponentConstants: expoModule({ manifest: '{}' }),
    ExpoFontLoader: expoModule({ getLoadedFonts: () => ['Source Sans Pro', 'ionicons'] }),
  };
  return {
    EventEmitter,
    SharedObject,
    SharedRef: SharedObject,
    NativeModule: EventEmitter,
    // The other props of these views go nowhere.
    getViewConfig: () => ({ validAttributes: IMAGE_PROPS, directEventTypes: {} }),
    modules: new Proxy(modules, {
      get: (_, name: string) => (isAbsent(name) ? undefined : (modules[name] ??= expoModule())),
    }),
  };
}
