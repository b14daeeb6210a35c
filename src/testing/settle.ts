import { act } from '@testing-library/react-native';

/** Until the answers are there and what they set in motion is drawn. It takes real time. */
export const settle = (ms = 0) =>
  act(async () => void (await new Promise((resolve) => setTimeout(resolve, ms))));
