/*
 * Makes one player when the sound is loaded and rewinds it before each play; if rewinding fails,
 * nothing is played.
 */
import { createAudioPlayer } from 'expo-audio';
import type * as phone from './loadSound';

const ignore = () => undefined;

export const loadSound: typeof phone.loadSound = (file) => {
  const player = createAudioPlayer(file, { keepAudioSessionActive: true });
  return () => {
    player.pause();
    player.seekTo(0).then(() => player.play(), ignore);
  };
};
