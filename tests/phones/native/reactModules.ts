import { INSETS, PIXELS } from '../layout/Screen';
import type { Phone } from '../Phone';
import { domFunctions } from './domFunctions';
import { isAbsent, silent } from './silent';

type Tell = (...answer: any[]) => void;

const withConstants = (constants: object, functions: object = {}) =>
  silent({ getConstants: () => constants, ...functions });

/**
 * The modules of the native half by the names under which React Native and its libraries look for them.
 * Here are those whose answers the app needs; all others take every call and say nothing.
 */
export function reactModules(phone: Phone): Record<string, any> {
  const modules: Record<string, any> = {
    ...facts(phone),
    ...timing(phone),
    ...(phone.layout.screen.os === 'android' ? androidOnly(phone) : iosOnly(phone)),
    ...firebase,
    RNCAsyncStorage: recordStore(phone),
    RNPermissions: silent({
      check: async () => 'granted',
      request: async () => 'granted',
      checkNotifications: async () => ({ status: 'granted', settings: {} }),
    }),
  };
  return new Proxy(modules, {
    get: (_, name: string) => {
      if (isAbsent(name)) return undefined;
      return (modules[name] ??= withConstants({}));
    },
  });
}

/** What the phone says about itself. Each kind of phone reads what it knows of it. */
function facts({ layout: { screen }, views }: Phone) {
  const { width, height, letters: fontScale } = screen;
  const inUnits = { width, height, scale: PIXELS, fontScale, densityDpi: 160 * PIXELS };
  const inPixels = { ...inUnits, width: width * PIXELS, height: height * PIXELS };
  return {
    PlatformConstants: withConstants({
      Version: 36,
      Release: '16',
      uiMode: 'normal',
      osVersion: '26.0',
      systemName: 'iOS',
      interfaceIdiom: 'phone',
      isTesting: false,
      reactNativeVersion: { major: 0, minor: 88, patch: 2 },
    }),
    DeviceInfo: withConstants({
      Dimensions: {
        window: inUnits,
        screen: inUnits,
        windowPhysicalPixels: inPixels,
        screenPhysicalPixels: inPixels,
      },
      isEdgeToEdge: true,
    }),
    RNCSafeAreaContext: withConstants({
      initialWindowMetrics: {
        insets: INSETS,
        frame: { x: 0, y: 0, width, height },
      },
    }),
    SourceCode: withConstants({ scriptURL: 'file:///app/main.jsbundle' }),
    AppState: withConstants({ initialAppState: 'active' }),
    Appearance: silent({ getColorScheme: () => screen.mode }),
    I18nManager: withConstants({ isRTL: false, localeIdentifier: 'pl_PL' }),
    SettingsManager: withConstants({ settings: { AppleLocale: 'pl_PL' } }),
    StatusBarManager: withConstants({ HEIGHT: 24 }),
    NativeReactNativeFeatureFlagsCxx: {}, // each stays as React Native has it
    NativeDOMCxx: silent(domFunctions(views)),
    NativePerformanceCxx: silent({
      now: () => performance.now(),
      timeOrigin: () => performance.timeOrigin,
      getSupportedPerformanceEntryTypes: () => [],
    }),
  };
}

const timing = (phone: Phone) => {
  const animations = {
    /** Nothing moves, but the end comes when it would. */
    startAnimatingNode(_id: number, _node: number, motion: any, tell: Tell) {
      const { frames = [], toValue, iterations } = motion;
      const end = () => tell({ finished: true, value: toValue });
      if (iterations !== -1) phone.setTimeout(end, (frames.length / 60) * 1000);
    },
    queueAndExecuteBatchedOperations: undefined,
  };
  return {
    NativeMicrotasksCxx: { queueMicrotask },
    NativeIdleCallbacksCxx: silent({
      requestIdleCallback: (run: Tell) =>
        setImmediate(run, { didTimeout: false, timeRemaining: () => 10 }),
    }),
    NativeAnimatedModule: silent(animations),
    NativeAnimatedTurboModule: silent(animations),
  };
};

const androidOnly = (phone: Phone) => {
  const keys = { buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 };
  return {
    Networking: silent({
      sendRequest: (method: string, url: string, id: number, headers: any, data: any) =>
        phone.connection.send({ id, method, url, headers, data }),
    }),
    DialogManagerAndroid: withConstants(
      { buttonClicked: 'buttonClicked', dismissed: 'dismissed', ...keys },
      {
        showAlert(dialog: any, _fail: Tell, tell: Tell) {
          const buttons = Object.entries(keys).filter(([name]) => dialog[name]);
          phone.dialogs.push(
            buttons.map(([name, key]) => ({
              text: dialog[name],
              press: () => setImmediate(tell, 'buttonClicked', key),
            })),
          );
        },
      },
    ),
  };
};

const iosOnly = (phone: Phone) => {
  let lastRequest = 0;
  return {
    Networking: silent({
      sendRequest(call: any, tellId: Tell) {
        const id = (lastRequest += 1);
        tellId(id);
        return phone.connection.send({ ...call, id });
      },
    }),
    AlertManager: silent({
      alertWithArgs(dialog: any, tell: Tell) {
        const buttons: [key: string, text: string][] = dialog.buttons.flatMap(Object.entries);
        phone.dialogs.push(
          buttons.map(([key, text]) => ({ text, press: () => setImmediate(tell, key) })),
        );
      },
    }),
  };
};

/** Firebase counts a module's functions instead of asking for them: what the app uses needs a line. */
const firebase = {
  NativeRNFBTurboApp: withConstants({
    NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]' }, options: {} }],
    FIREBASE_RAW_JSON: '{}',
  }),
  NativeRNFBTurboAnalytics: { logEvent: async () => null, setUserId: async () => null },
  NativeRNFBTurboMessaging: {
    signalBackgroundMessageHandlerSet: async () => null,
    getInitialNotification: async () => null,
    hasPermission: async () => 1,
    requestPermission: async () => 1,
    getToken: async () => 'push-id',
    deleteToken: async () => null,
  },
};

function recordStore({ records }: Phone) {
  return silent({
    multiGet: (keys: string[], tell: Tell) =>
      setImmediate(
        tell,
        null,
        keys.map((key) => [key, records.get(key) ?? null]),
      ),
    multiSet(entries: [key: string, text: string][], tell: Tell) {
      for (const [key, text] of entries) records.set(key, text);
      setImmediate(tell, null);
    },
    multiRemove(keys: string[], tell: Tell) {
      for (const key of keys) records.delete(key);
      setImmediate(tell, null);
    },
    getAllKeys: (tell: Tell) => setImmediate(tell, null, [...records.keys()]),
  });
}
