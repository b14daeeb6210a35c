import { act } from '@testing-library/react-native';
import { sleep } from '@/core/sleep';

const STEP_MS = 20;

/** What is sent may wait for something that is read first, and that for an answer. */
const MOST_TURNS = 3;

/**
 * Until the answers are there and what they set in motion is drawn. It takes real time, in short
 * steps: a busy machine that holds the app's timers up holds this up as long.
 */
export const settle = (ms = 0) =>
  act(async () => {
    for (let left = ms; left > 0; left -= STEP_MS) await sleep(Math.min(left, STEP_MS));
    for (let turn = 0; turn < MOST_TURNS; turn++) await sleep(0);
  });
