import { act } from '@testing-library/react-native';

const STEP_MS = 100;

/**
 * Lets fake time pass in short steps, and what each of them sets in motion be drawn: in a single step a
 * busy machine would run timers ahead of what stands on screen by then.
 */
export async function passTime(ms: number): Promise<void> {
  for (let left = ms; left > 0; left -= STEP_MS) {
    await act(() => jest.advanceTimersByTimeAsync(Math.min(left, STEP_MS)));
  }
}
