import AsyncStorage from '@react-native-async-storage/async-storage';
import { Settings } from 'react-native';

const HAS_STARTED = 'hasStarted';

/**
 * An iPhone's keychain outlives the app. Installed anew, perhaps by the next owner of the phone, it would
 * find its last user there, so the first start of an installation begins with `begin`.
 *
 * The mark goes with the app, and moves to a new phone as the keychain does. Who has used the app since
 * before there was a mark has records in it. They can't be read while the phone is locked since it was
 * switched on: then this fails, and the next start asks again.
 */
export async function onFirstStart(begin: () => Promise<void>): Promise<void> {
  if (Settings.get(HAS_STARTED)) return;
  const records = await AsyncStorage.getAllKeys();
  if (records.length === 0) await begin();
  Settings.set({ [HAS_STARTED]: true });
}
