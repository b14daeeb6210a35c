import { toDay } from '@/core/dates/day';
import type { FieldKind } from './ProfileFieldDescriptor';

/** A form's value as the service takes it: dates as the local day, all else as typed. */
export const formatValue = (kind: FieldKind, value: string | Date): string =>
  kind === 'date' ? toDay(value as Date) : (value as string);
