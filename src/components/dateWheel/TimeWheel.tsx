/*
 * Builds an hour and a minute column for the shared wheel; each choice reports a whole time, with
 * the other part unchanged.
 */
import { addPad } from '@/core/dates/durationText';
import { Wheel } from './Wheel';

export type Time = { hours: number; minutes: number };

type Props = {
  value: Time;
  onChange: (time: Time) => void;
  /** Minutes between two rows. */
  step?: number;
};

const HOURS = Array.from({ length: 24 }, (_, hour) => addPad(hour));

/** Chooses a time of day by hours and minutes. */
export function TimeWheel({ value: { hours, minutes }, onChange, step = 1 }: Props) {
  // A step of 15 gives the rows 0, 15, 30 and 45. Minute 58 rounds to row 4, past the end, so the
  // last row, 45, is shown.
  const rows = Array.from({ length: Math.ceil(60 / step) }, (_, row) => row * step);
  return (
    <Wheel
      columns={[
        {
          label: 'Godzina',
          texts: HOURS,
          index: hours,
          choose: (hour) => onChange({ hours: hour, minutes }),
        },
        {
          label: 'Minuta',
          texts: rows.map(addPad),
          index: Math.min(Math.round(minutes / step), rows.length - 1),
          choose: (row) => onChange({ hours, minutes: rows[row]! }),
        },
      ]}
    />
  );
}
