import { get, put } from '@/core/api/requests';
import type { IrrigationAnswer } from './store';

export const getAllAPI = () => get<IrrigationAnswer>('/irrigation');

/** Adds `value` millilitres to a day's total, or takes them away; the answer holds the new total. */
export const updateDayAPI = (date: string, value: number) =>
  put<IrrigationAnswer>('/irrigation', { date, value });
