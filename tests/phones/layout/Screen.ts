export interface Screen {
  os: 'android' | 'ios';
  /** In the units that styles are written in. */
  width: number;
  height: number;
  /** How many times as large its owner wants letters to be. */
  letters: number;
  mode: 'light' | 'dark';
}

/** What clock, camera and the bar of gestures take of it. */
export const INSETS = { top: 47, bottom: 34, left: 0, right: 0 };

/** So many pixels make one unit; boxes begin and end at whole ones. */
export const PIXELS = 3;
