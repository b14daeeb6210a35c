/** From 0 to 1, the same for a seed in every run, so that the demo always tells the same story. */
export const chance = (seed: number): number => {
  const value = Math.sin(seed * 127.1 + 11.7) * 43758.5453;
  return value - Math.floor(value);
};
