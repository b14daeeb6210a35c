import { dateColumns } from './dateColumns';
import type { DateWheelProps } from './DateWheelProps';
import { Wheel } from './Wheel';

/** Chooses a date by day, month and year. */
export const DateWheel = (props: DateWheelProps) => <Wheel columns={dateColumns(props)} />;
