import { View } from 'react-native';
import { addPad } from '@/core/dates/durationText';
import { WheelColumn } from './WheelColumn';

export type Time = { hours: number; minutes: number };

type Props = {
  value: Time;
  onChange: (time: Time) => void;
  /** Minutes between two rows. */
  step?: number;
};

const HOURS = Array.from({ length: 24 }, (_, hour) => addPad(hour));

/** A time of day on two wheels, hours and minutes. */
export function TimeWheel({ value: { hours, minutes }, onChange, step = 1 }: Props) {
  const rows = Array.from({ length: Math.ceil(60 / step) }, (_, row) => row * step);
  return (
    <View style={{ flexDirection: 'row', paddingHorizontal: 60 }}>
      <WheelColumn
        label="Godzina"
        texts={HOURS}
        index={hours}
        choose={(hour) => onChange({ hours: hour, minutes })}
      />
      <WheelColumn
        label="Minuta"
        texts={rows.map(addPad)}
        index={Math.min(Math.round(minutes / step), rows.length - 1)}
        choose={(row) => onChange({ hours, minutes: rows[row]! })}
      />
    </View>
  );
}
