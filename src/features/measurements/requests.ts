import { get, put } from '@/core/api/requests';
import type { MeasurementsAnswer } from './store';

/** `value` is a number, or the text that somebody typed with its comma turned into a point. */
export type NewMeasurement = { date: string; type: string; value: number | string };

export const getAllAPI = () => get<MeasurementsAnswer>('/measurement');

/** A day has one value of each type: a second one replaces the first. */
export const updateAPI = (items: NewMeasurement[]) =>
  put<MeasurementsAnswer>('/measurement', { items });
