export type DateWheelProps = {
  /** Shown even when it lies outside the range; what the user turns to never does. */
  value: Date;
  /** Without a range the wheel reaches from a century ago to ten years ahead. */
  earliest?: Date;
  latest?: Date;
  onChange: (date: Date) => void;
};

const thisYear = new Date().getFullYear();

export const anyDay = {
  earliest: new Date(thisYear - 100, 0, 1),
  latest: new Date(thisYear + 10, 11, 31),
};
