/*
 * Plays one sound twice and follows the two mocked players until both are released.
 */
import { createAudioPlayer } from 'expo-audio';
import { loadSound } from './loadSound';

test('no player stays behind once its sound was heard, or for the next one', () => {
  const players = jest.mocked(createAudioPlayer).mock.results;
  const play = loadSound(1);
  expect(players).toHaveLength(0);
  play();
  play();
  const [first, second] = players.map(({ value }) => value);
  expect(first.release).toHaveBeenCalledTimes(1);
  expect(second.release).not.toHaveBeenCalled();

  const [, tell] = second.addListener.mock.lastCall;
  tell({ didJustFinish: false });
  expect(second.release).not.toHaveBeenCalled();
  tell({ didJustFinish: true });
  // An end told twice releases once: after the first, the player is no longer `heard`, and
  // `silence` returns early.
  tell({ didJustFinish: true });
  expect(second.release).toHaveBeenCalledTimes(1);
});
