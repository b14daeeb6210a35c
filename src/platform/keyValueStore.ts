import AsyncStorage from '@react-native-async-storage/async-storage';

/** Settings and unfinished work on the device; in a browser they lie in its local storage. */
export const keyValueStore = {
  getText: (key: string): Promise<string | null> => AsyncStorage.getItem(key),

  setText: (key: string, text: string): Promise<void> => AsyncStorage.setItem(key, text),

  remove: (key: string): Promise<void> => AsyncStorage.removeItem(key),

  /** Null when nothing is stored, and also when what is stored can't be read. */
  async getJson<T>(key: string): Promise<T | null> {
    const text = await AsyncStorage.getItem(key);
    try {
      return text === null ? null : (JSON.parse(text) as T);
    } catch {
      return null;
    }
  },

  setJson: (key: string, value: unknown): Promise<void> =>
    AsyncStorage.setItem(key, JSON.stringify(value)),
};
