import { asList, asNumber } from '@/core/api/asSent';
import { get, put } from '@/core/api/requests';
import type { MeasurementsAnswer } from './store';

/** `value` is a number, or the text of one that somebody typed. */
export type NewMeasurement = { date: string; type: string; value: number | string };

const wholeAnswer = ({ items, ...sync }: Partial<MeasurementsAnswer>): MeasurementsAnswer => ({
  ...sync,
  items: asList(items, ({ date, value }) => date && asNumber(value) !== undefined).map((item) => ({
    ...item,
    value: asNumber(item.value, 0),
  })),
});

export const getAllAPI = () => get<Partial<MeasurementsAnswer>>('/measurement').then(wholeAnswer);

/** A day has one value of each type: a second one replaces the first. */
export const updateAPI = (items: NewMeasurement[]) =>
  put<Partial<MeasurementsAnswer>>('/measurement', { items }).then(wholeAnswer);
