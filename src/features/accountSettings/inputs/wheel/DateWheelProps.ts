export type DateWheelProps = {
  /** Shown even when it lies outside the range; what the user turns to never does. */
  value: Date;
  earliest: Date;
  latest: Date;
  onChange: (date: Date) => void;
};
