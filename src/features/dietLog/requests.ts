import { get, post, put } from '@/core/api/requests';
import type { DietLogAnswer, DietLogEntryRequest, UserMacroAnswer } from './records';

/** Every request about the food diary. */

// Entries

export const getAllAPI = () => get<DietLogAnswer>('/diet/diary');

export const addProductAPI = (request: DietLogEntryRequest) =>
  put<DietLogAnswer>('/diet/diary', request);

export const removeProductAPI = (request: DietLogEntryRequest) =>
  post<DietLogAnswer>('/diet/diary', request);

// Daily intake targets

export const getUserMacroAPI = () => get<UserMacroAnswer>('/user/macro/list');

/** Has the service work the targets out anew. */
export const calculateUserMacroAPI = () => get<UserMacroAnswer>('/user/macro/calc');
