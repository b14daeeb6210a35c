import { getAndroidId, getIosIdForVendorAsync, nativeApplicationVersion } from 'expo-application';
import Constants from 'expo-constants';
import { I18nManager, Settings } from 'react-native';
import { platformName } from './platformName';

const readLocale = {
  android: () => I18nManager.getConstants().localeIdentifier,
  ios: () => Settings.get('AppleLocale') || Settings.get('AppleLanguages')?.[0],
};

export const deviceFacts = {
  /** Unique to the device and the same at every start. */
  getDeviceId: async (): Promise<string> =>
    platformName === 'ios' ? ((await getIosIdForVendorAsync()) ?? '') : getAndroidId(),

  /** What a web page opened on this device is told about it. */
  getWebUserAgent: async (): Promise<string> => (await Constants.getWebViewUserAgentAsync()) ?? '',

  /** In the system's own spelling, for example "pl_PL". */
  locale: String(readLocale[platformName]() ?? ''),

  appVersion: nativeApplicationVersion ?? '',
};
