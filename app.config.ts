import type { ExpoConfig } from 'expo/config';
import { version } from './src/platform/appVersion.json';

const fonts = ['Regular', 'SemiBold', 'Black'].map(
  (cut) => `./src/assets/fonts/SourceSansPro-${cut}.ttf`,
);

const notificationIcon = './src/assets/app/notification-icon.png';

/** Pages of the maker's site whose links open the app; on iOS the site itself says so too. */
const site = process.env.EXPO_PUBLIC_SITE_ORIGIN || 'https://tervanta.example';
const siteHost = new URL(site).hostname;
const openedPages = ['/kobieta', '/plany_treningowe', '/ocen-uslugi'];
const siteLinks = [
  { scheme: 'https', host: siteHost },
  ...openedPages.flatMap((path) => [{ path }, { pathPrefix: `${path}/` }]),
  { pathPrefix: '/us/' },
];

/** Both plugins write it, and either would take the other's text away. */
const microphonePermission = 'Mikrofon nagrywa dźwięk filmów, które dodajesz do wpisów.';

/** A release build sends its symbols along, and fails where nobody takes them: see the README's settings. */
const crashReportUploads = process.env.EXPO_PUBLIC_SENTRY_DSN ? ['@sentry/react-native/expo'] : [];

const config: ExpoConfig = {
  name: 'Tervanta',
  slug: 'tervanta',
  version,
  icon: './src/assets/app/icon.png',
  userInterfaceStyle: 'automatic',
  android: {
    package: 'pl.tervanta.app',
    versionCode: 1, // each upload needs a higher one, and iOS a higher `buildNumber`
    adaptiveIcon: {
      foregroundImage: './src/assets/app/adaptive-icon.png',
      backgroundColor: '#0057ba',
    },
    permissions: [
      'android.permission.CAMERA',
      'android.permission.POST_NOTIFICATIONS',
      'android.permission.health.READ_STEPS',
      'android.permission.health.READ_DISTANCE',
      'android.permission.health.READ_HEALTH_DATA_HISTORY',
      'android.permission.READ_CONTACTS',
    ],
    // Libraries bring them, and nothing here needs them: contacts are only read, the camera's own app
    // records the sound, and photos are chosen in the system's picker and saved without leave.
    blockedPermissions: [
      'android.permission.WRITE_CONTACTS',
      'android.permission.RECORD_AUDIO',
      'android.permission.READ_MEDIA_IMAGES',
      'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'com.google.android.gms.permission.AD_ID',
      'android.permission.ACCESS_ADSERVICES_AD_ID',
      'android.permission.ACCESS_ADSERVICES_ATTRIBUTION',
    ],
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: siteLinks,
      },
      // A development build is opened by `npm start`; it gets no filter of its own beside another.
      { action: 'VIEW', category: ['BROWSABLE', 'DEFAULT'], data: { scheme: 'exp+tervanta' } },
    ],
    // A release is built with the maker's own push project.
    googleServicesFile: process.env.GOOGLE_SERVICES_JSON || './config/demo/google-services.json',
  },
  ios: {
    bundleIdentifier: 'pl.tervanta.app',
    buildNumber: '1',
    associatedDomains: [`applinks:${siteHost}`],
    config: { usesNonExemptEncryption: false }, // or the App Store asks at each upload
    googleServicesFile:
      process.env.GOOGLE_SERVICE_PLIST || './config/demo/GoogleService-Info.plist',
    // The App Store wants a text for all that a library could ask for, and refuses an app without it.
    // Nobody sees those for motion, Face ID and writing to Apple Health: the app never asks for them.
    infoPlist: {
      CFBundleDevelopmentRegion: 'pl',
      NSCameraUsageDescription: 'Aparat służy do robienia zdjęć i skanowania kodów.',
      NSMotionUsageDescription:
        'Aparat wyczuwa, jak trzymasz telefon, żeby zdjęcie nie było obrócone.',
      NSPhotoLibraryUsageDescription: 'Dostęp do zdjęć pozwala dodać je w aplikacji.',
      UIBackgroundModes: ['remote-notification'],
    },
    // Xcode itself makes it "production" in what is distributed.
    entitlements: { 'aps-environment': 'development' },
  },
  web: { bundler: 'metro', output: 'single', favicon: './src/assets/app/favicon.png' },
  experiments: { reactCompiler: true },
  plugins: [
    ['./plugins/withRootComponentName', 'tervanta'],
    ['./plugins/withPagesInBrowser', siteHost],
    './plugins/withNewestIntent',
    './plugins/withOneWindow',
    './plugins/withoutMirroring',
    ['./plugins/withPrivacyPolicy', `${site}/polityka-prywatnosci`],
    './plugins/withAnswersInMemory',
    [
      'expo-build-properties',
      {
        ios: { useFrameworks: 'static' },
        android: {
          minSdkVersion: 26, // what Health Connect needs
          buildArchs: ['armeabi-v7a', 'arm64-v8a'], // what the library that shrinks films is made for
          // It may take away what only other code names, which nobody would see before a release starts.
          enableMinifyInReleaseBuilds: false,
          // Android tells an app only of those other apps that its manifest names.
          manifestQueries: { package: ['com.google.android.apps.fitness'] },
        },
      },
    ],
    [
      'expo-font',
      {
        fonts,
        android: {
          fonts: [
            {
              fontFamily: 'Source Sans Pro',
              fontDefinitions: [400, 600, 900].map((weight, i) => ({ path: fonts[i]!, weight })),
            },
          ],
        },
      },
    ],
    [
      'expo-splash-screen',
      {
        image: './src/assets/app/splash.png',
        backgroundColor: '#ffffff',
        dark: { backgroundColor: '#17171b' },
      },
    ],
    // From CocoaPods: as Swift packages its libraries can't be linked statically.
    ['@react-native-firebase/app', { ios: { disableSPM: true } }],
    './plugins/withFirebaseStart',
    // Children use the app too: neither here nor in firebase.json may analytics learn what adverts know.
    ['@react-native-firebase/analytics', { ios: { withoutAdIdSupport: true } }],
    ['@react-native-firebase/messaging', { android: { notificationIcon } }],
    // The plugin before it only names the icon in the manifest; this one makes it.
    [
      'react-native-notify-kit',
      {
        android: { icons: [{ name: 'notification_icon', path: notificationIcon, type: 'small' }] },
      },
    ],
    ['./plugins/withSounds', 'src/assets/sounds'],
    [
      'expo-secure-store',
      { faceIDPermission: 'Dane logowania zapisane w telefonie są tylko dla jego właściciela.' },
    ],
    ['expo-navigation-bar', { enforceContrast: false }],
    ['expo-camera', { microphonePermission, recordAudioAndroid: false }],
    ['expo-image-picker', { microphonePermission }],
    [
      'expo-contacts',
      {
        contactsPermission:
          'Wśród kontaktów możesz znaleźć znajomych ze społeczności. W tym celu numery telefonów wysyłamy do Tervanty.',
      },
    ],
    [
      'expo-media-library',
      {
        savePhotosPermission: 'Udostępniane karty można zapisać wśród zdjęć.',
        granularPermissions: [],
      },
    ],
    'react-native-health-connect',
    // It only reads, and only while the app is open. The library stays at 15.1.0: later ones hold a call for
    // clinical records, and Apple refuses an app that has it without needing them.
    [
      '@kingstinct/react-native-healthkit',
      {
        NSHealthShareUsageDescription:
          'Kroki i pokonany dystans wysyłamy do Tervanty, pokazujemy na ekranie startowym i porównujemy z dziennym celem.',
        NSHealthUpdateUsageDescription:
          'Aplikacja niczego nie zapisuje w Zdrowiu, tylko odczytuje kroki i dystans.',
        background: false,
      },
    ],
    // All that `platform/permissions` asks about, or iPhones refuse the question.
    [
      'react-native-permissions',
      { iosPermissions: ['Camera', 'PhotoLibrary', 'Contacts', 'Notifications'] },
    ],
    ...crashReportUploads,
  ],
};

export default config;
