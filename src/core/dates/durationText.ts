/** Two digits: "05" */
export const addPad = (n?: number | null): string => String(n || 0).padStart(2, '0');

/** "01:05:09" */
export const durationText = (seconds: number): string =>
  [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60].map(addPad).join(':');
