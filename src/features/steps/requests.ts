/*
 * Reads and sends the days walked, and turns both answers into the same whole shape before the
 * store sees them.
 */
import { asList, asNumber } from '@/core/api/asSent';
import { get, put } from '@/core/api/requests';
import type { StepsAnswer, StepsDay } from './store';

/**
 * Days without a date are dropped, as the store keeps days by date. Missing sync fields stay
 * missing here; the store's reducers fill them in.
 */
const wholeAnswer = ({ items, ...sync }: Partial<StepsAnswer>): StepsAnswer => ({
  ...sync,
  items: asList(items, ({ date }) => date).map(({ date, steps, distance }) => ({
    date,
    steps: asNumber(steps),
    distance: asNumber(distance),
  })),
});

export const getAllAPI = () => get<Partial<StepsAnswer>>('/steps').then(wholeAnswer);

/** What a day lacks stays on the service as it was. */
export const updateAPI = (items: StepsDay[]) =>
  put<Partial<StepsAnswer>>('/steps', { items }).then(wholeAnswer);
