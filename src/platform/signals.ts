import { setAudioModeAsync } from 'expo-audio';
import { Vibration } from 'react-native';
import { loadSound } from './loadSound';

const ignore = () => undefined;

// Signals are heard on a silenced phone too, and don't stop the music of other apps.
setAudioModeAsync({ playsInSilentMode: true, interruptionMode: 'mixWithOthers' }).catch(ignore);

const sounds = {
  beep: loadSound(require('@/assets/sounds/beep.wav')),
  dbeep: loadSound(require('@/assets/sounds/dbeep.wav')),
};

/** The short sounds that ship with the app: a beep, and a double one. */
export type Sound = keyof typeof sounds;

/** What calls somebody who isn't looking. */
export const signals = {
  /** From the beginning, also while it is still heard. */
  play: (sound: Sound): void => sounds[sound](),

  /** Milliseconds of rest and of vibration in turn. */
  vibrate: (pattern: number[]): void => Vibration.vibrate(pattern),
};
