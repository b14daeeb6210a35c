import { asList, asNumber } from '@/core/api/asSent';
import { get, put } from '@/core/api/requests';
import type { IrrigationAnswer } from './store';

const wholeAnswer = ({ items, ...sync }: Partial<IrrigationAnswer>): IrrigationAnswer => ({
  ...sync,
  items: asList(items, ({ date }) => date).map(({ date, value }) => ({
    date,
    value: asNumber(value, 0),
  })),
});

export const getAllAPI = () => get<Partial<IrrigationAnswer>>('/irrigation').then(wholeAnswer);

/** Adds `value` millilitres to a day's total, or takes them away; the answer holds the new total. */
export const updateDayAPI = (date: string, value: number) =>
  put<Partial<IrrigationAnswer>>('/irrigation', { date, value }).then(wholeAnswer);
