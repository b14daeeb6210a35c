import { BaseNotify } from './BaseNotify';

/** Says that something is done, such as "Zapisano". */
export const notifySuccess = (title: string, duration = 1500): void =>
  BaseNotify({ title, duration, componentProps: { type: 'success' } });
