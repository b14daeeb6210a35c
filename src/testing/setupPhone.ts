/**
 * Unit tests run the phones' code without a phone: here every native module gets a small double
 * in memory, so that a test may import any file of the app.
 *
 * To play an event or an answer of the phone, a test spies on the object of `src/platform` that the
 * app calls, for example `jest.spyOn(push, 'getToken').mockResolvedValue('…')`.
 */

import 'react-native-gesture-handler/jestSetup';
import { cleanupAsync, configure } from '@testing-library/react-native/pure';

configure({ asyncUtilTimeout: Number(process.env.LONGEST_WAIT_MS) }); // see jest.config.js

const mockSecureEntries = new Map<string, string>();

jest.mock('expo-secure-store', () => ({
  getItemAsync: jest.fn(
    async (key: string, { keychainService = '' } = {}) =>
      mockSecureEntries.get(`${keychainService} ${key}`) ?? null,
  ),
  setItemAsync: jest.fn(async (key: string, value: string, { keychainService = '' } = {}) => {
    mockSecureEntries.set(`${keychainService} ${key}`, value);
  }),
  deleteItemAsync: jest.fn(async (key: string, { keychainService = '' } = {}) => {
    mockSecureEntries.delete(`${keychainService} ${key}`);
  }),
}));

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

jest.mock('@react-native-firebase/messaging', () => ({
  AuthorizationStatus: { NOT_DETERMINED: -1, DENIED: 0, AUTHORIZED: 1, PROVISIONAL: 2 },
  getMessaging: jest.fn(() => ({})),
  hasPermission: jest.fn(async () => 1),
  requestPermission: jest.fn(async () => 1),
  getToken: jest.fn(async () => 'push-token'),
  deleteToken: jest.fn(async () => undefined),
  onMessage: jest.fn(() => () => undefined),
  onNotificationOpenedApp: jest.fn(() => () => undefined),
  getInitialNotification: jest.fn(async () => null),
  setBackgroundMessageHandler: jest.fn(),
}));

jest.mock('@react-native-firebase/analytics', () => ({
  getAnalytics: jest.fn(() => ({})),
  logEvent: jest.fn(),
  logScreenView: jest.fn(async () => undefined),
  setUserId: jest.fn(async () => undefined),
}));

jest.mock('react-native-notify-kit', () => ({
  __esModule: true,
  ...jest.requireActual('react-native-notify-kit/dist/types/Notification'),
  ...jest.requireActual('react-native-notify-kit/dist/types/NotificationAndroid'),
  ...jest.requireActual('react-native-notify-kit/dist/types/Trigger'),
  default: {
    createChannel: jest.fn(async () => ''),
    displayNotification: jest.fn(async () => ''),
    createTriggerNotification: jest.fn(async () => ''),
    getNotificationSettings: jest.fn(async () => ({
      authorizationStatus: 1,
      android: { alarm: 1 },
    })),
    openAlarmPermissionSettings: jest.fn(async () => undefined),
    onForegroundEvent: jest.fn(() => () => undefined),
    onBackgroundEvent: jest.fn(),
    cancelNotification: jest.fn(async () => undefined),
    cancelAllNotifications: jest.fn(async () => undefined),
    requestPermission: jest.fn(async () => ({ authorizationStatus: 1 })),
    setBadgeCount: jest.fn(async () => undefined),
  },
}));

jest.mock('react-native-permissions', () => ({
  check: jest.fn(async () => 'granted'),
  request: jest.fn(async () => 'granted'),
  openSettings: jest.fn(async () => undefined),
}));

jest.mock('@sentry/react-native', () => ({
  init: jest.fn(),
  wrap: jest.fn((component: unknown) => component),
}));

// Nobody walks, unless a test spies on `healthData`.
jest.mock('expo-sensors', () => ({
  Pedometer: {
    getPermissionsAsync: jest.fn(async () => ({ status: 'denied', granted: false })),
    requestPermissionsAsync: jest.fn(),
    watchStepCount: jest.fn(),
  },
}));

jest.mock('expo-camera', () => ({ CameraView: () => null }));

// Nobody takes or chooses a photo, unless a test spies on `photos`.
jest.mock('expo-image-picker', () => ({
  CameraType: { back: 'back', front: 'front' },
  launchCameraAsync: jest.fn(async () => ({ canceled: true, assets: null })),
  launchImageLibraryAsync: jest.fn(async () => ({ canceled: true, assets: null })),
  UIImagePickerControllerQualityType: { Medium: 1 },
}));

jest.mock('react-native-video-trim', () => {
  const make = (outputPath: string) =>
    jest.fn(async () => {
      const { File } = jest.requireActual('expo-file-system');
      new File(`file://${outputPath}`).create({ intermediates: true, overwrite: true });
      return { outputPath };
    });
  return { compress: make('/cache/smaller.mp4'), trim: make('/cache/shorter.mp4') };
});

jest.mock('expo-contacts', () => ({
  Contact: { getAllDetails: jest.fn(async () => []) },
  ContactField: {
    FULL_NAME: 'fullName',
    GIVEN_NAME: 'givenName',
    FAMILY_NAME: 'familyName',
    PHONES: 'phones',
  },
}));

jest.mock('expo-image-manipulator', () => {
  const picture = {
    width: 1024,
    height: 768,
    saveAsync: async () => ({ uri: 'file:///edited', base64: 'AAAA' }),
    release: () => undefined,
  };
  const editing = {
    crop: () => editing,
    resize: () => editing,
    renderAsync: async () => picture,
    release: () => undefined,
  };
  return {
    ImageManipulator: { manipulate: jest.fn(() => editing) },
    SaveFormat: { JPEG: 'jpeg', PNG: 'png' },
  };
});

jest.mock('react-native-view-shot', () => ({ captureRef: jest.fn(async () => '/tmp/view.jpg') }));

jest.mock('expo-sharing', () => ({ shareAsync: jest.fn(async () => undefined) }));

jest.mock('expo-media-library', () => ({
  Asset: { create: jest.fn(async () => ({})) },
  requestPermissionsAsync: jest.fn(async () => ({ granted: true })),
}));

jest.mock('expo-application', () => ({
  getAndroidId: jest.fn(() => 'test-phone'),
  nativeApplicationVersion: '1.0.0',
}));

// Fonts are there at once, so icons don't redraw after a test has ended.
jest.mock('expo-font', () => ({
  isLoaded: () => true,
  loadAsync: async () => undefined,
}));

jest.mock('expo-audio', () => ({
  setAudioModeAsync: jest.fn(async () => undefined),
  createAudioPlayer: jest.fn(() => ({
    addListener: jest.fn(),
    release: jest.fn(),
    play: jest.fn(),
    pause: jest.fn(),
    seekTo: jest.fn(async () => undefined),
  })),
}));

jest.mock('expo-keep-awake', () => ({ useKeepAwake: jest.fn() }));

jest.mock('expo-navigation-bar', () => ({ NavigationBar: { setStyle: jest.fn() } }));

jest.mock('expo-splash-screen', () => ({ setOptions: jest.fn(), hide: jest.fn() }));

jest.mock('expo-video', () => {
  const { View } = jest.requireActual('react-native');
  const player = {
    play: jest.fn(),
    pause: jest.fn(),
    replay: jest.fn(),
    addListener: () => ({ remove: () => undefined }),
  };
  return {
    VideoView: View,
    useVideoPlayer: () => player,
    setVideoCacheSizeAsync: jest.fn(async () => undefined),
  };
});

jest.mock('react-native-webview', () => {
  const { View } = jest.requireActual('react-native');
  return { __esModule: true, default: View, WebView: View };
});

jest.mock('react-native-safe-area-context', () => {
  const double = jest.requireActual('react-native-safe-area-context/jest/mock').default;
  return { __esModule: true, ...double, default: double };
});

// Its entry for phones is an untranslated module that jest can't read; this is the same library.
jest.mock('react-redux', () =>
  jest.requireActual('../../node_modules/react-redux/dist/cjs/index.js'),
);

// A wait ends with what it waits for, while React may still be drawing the rest: on a busy machine a
// test would press what isn't there yet. So each wait goes on until React has nothing left to do.
jest.mock('@testing-library/react-native/build/flush-micro-tasks', () => {
  const { unstable_scheduleCallback, unstable_LowPriority } = jest.requireActual('scheduler');
  const flushMicroTasks = () =>
    new Promise<void>((resolve) => {
      unstable_scheduleCallback(unstable_LowPriority, () => resolve());
    });
  return { flushMicroTasks };
});

// What a test has drawn goes at its very end. The library's own clean-up comes after a pause, in which
// timers would go on drawing and React complain about each.
afterEach(cleanupAsync);

// These two routes hold a stack whose only screen has their name, and the navigation kit warns of that.
const KNOWN_WARNING = /Dashboard > Dashboard|CompleteProfile > CompleteProfile/;
const { warn } = console;
console.warn = (message, ...more) => {
  if (!KNOWN_WARNING.test(String(message))) warn(message, ...more);
};

// Each test starts on a fresh phone.
beforeEach(async () => {
  mockSecureEntries.clear();
  await jest.requireMock('@react-native-async-storage/async-storage').clear();
  jest.clearAllMocks();
});
