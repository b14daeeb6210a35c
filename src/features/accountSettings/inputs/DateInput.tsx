/*
 * Lets the user pick a birthday on a wheel, with any error below it. The parent holds the date and
 * gets changes through `onChange`.
 */
import { startOfToday } from 'date-fns/startOfToday';
import { subYears } from 'date-fns/subYears';
import { View } from 'react-native';
import { Error } from './Error';
import { DateWheel } from '@/components/dateWheel/DateWheel';

type Props = {
  value: Date;
  onChange: (date: Date) => void;
  error?: string;
  touched: boolean;
};

/**
 * Both bounds are worked out once, when the module loads, and allow ages from 7 to 99.
 */
const earliest = subYears(startOfToday(), 99);
const latest = subYears(startOfToday(), 7);

/** A birthday. */
export function DateInput({ value, onChange, error, touched }: Props) {
  return (
    <View>
      <DateWheel value={value} earliest={earliest} latest={latest} onChange={onChange} />
      <Error show={touched && error !== undefined} text={error} />
    </View>
  );
}
