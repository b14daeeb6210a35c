import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import { Vibration } from 'react-native';

const ignore = () => undefined;

// Signals are heard on a silenced phone too, and don't stop the music of other apps.
setAudioModeAsync({ playsInSilentMode: true, interruptionMode: 'mixWithOthers' }).catch(ignore);

const options = { keepAudioSessionActive: true };
const players = {
  beep: createAudioPlayer(require('@/assets/sounds/beep.wav'), options),
  dbeep: createAudioPlayer(require('@/assets/sounds/dbeep.wav'), options),
};

/** The short sounds that ship with the app: a beep, and a double one. */
export type Sound = keyof typeof players;

/** What calls somebody who isn't looking. The sounds load with this file. */
export const signals = {
  /** From the beginning, also while it is still heard. */
  play(sound: Sound): void {
    const player = players[sound];
    player.pause();
    player.seekTo(0).then(() => player.play(), ignore);
  },

  /** Milliseconds of rest and of vibration in turn. */
  vibrate: (pattern: number[]): void => Vibration.vibrate(pattern),
};
