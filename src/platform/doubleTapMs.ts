/** From touch to touch: about 400 ms after the finger has left. */
export const DOUBLE_TAP_MS = 450;
