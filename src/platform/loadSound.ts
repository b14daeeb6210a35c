import { createAudioPlayer, type AudioPlayer } from 'expo-audio';

let heard: AudioPlayer | undefined;

function silence(player?: AudioPlayer): void {
  if (!player || player !== heard) return;
  heard = undefined;
  player.release();
}

/**
 * Gives what plays the sound, from its beginning. Android hands the headphones' "play" to the player that was
 * heard last: none stays behind, or that button would beep instead of going on with the music.
 */
export const loadSound = (file: number) => (): void => {
  silence(heard);
  const player = createAudioPlayer(file);
  heard = player;
  player.addListener('playbackStatusUpdate', ({ didJustFinish }) => {
    if (didJustFinish) silence(player);
  });
  player.play();
};
