/*
 * Sends the requests for the diary and the daily targets and evens out each answer before the
 * caller gets it. Figures go through `asNumber`, mostly with 0 for a missing one; entries without
 * a day or slot and targets without a day are dropped. What is sent goes out as it was given.
 */
import { asList, asNumber } from '@/core/api/asSent';
import { get, post, put } from '@/core/api/requests';
import { wholeProducts } from '@/features/products/product';
import type {
  DietLogAnswer,
  DietLogEntryRequest,
  DietLogItem,
  UserMacroAnswer,
  UserMacroItem,
} from './records';

/** Every request about the food diary. */

// Entries

/** An entry without its day or its slot belongs nowhere. */
const wholeEntries = (sent: DietLogItem[]): DietLogItem[] =>
  asList(sent, ({ date, meal_lp }) => date && asNumber(meal_lp)).map((entry) => ({
    ...entry,
    meal_lp: asNumber(entry.meal_lp, 0),
    meal_order: asNumber(entry.meal_order, 0),
    title: entry.title ?? '',
    value: asNumber(entry.value, 0),
    variant_id: entry.variant_id ?? 0,
    variant_label: entry.variant_label ?? '',
    weight: asNumber(entry.weight),
    calories: asNumber(entry.calories, 0),
    proteins: asNumber(entry.proteins, 0),
    fats: asNumber(entry.fats, 0),
    carbohydrates: asNumber(entry.carbohydrates, 0),
  }));

/**
 * Keeps "no list" apart from "an empty list": `items` that isn't an array becomes undefined, so a
 * change answered with only a `syncId` doesn't read as an emptied slot, while [] stays []. The
 * sync fields pass unchanged.
 */
const wholeAnswer = ({ items, lastAdded, ...sync }: DietLogAnswer): DietLogAnswer => ({
  ...sync,
  items: Array.isArray(items) ? wholeEntries(items) : undefined,
  lastAdded: wholeProducts(lastAdded),
});

export const getAllAPI = () => get<DietLogAnswer>('/diet/diary').then(wholeAnswer);

/**
 * Shares its path with `removeProductAPI`: the method alone, PUT here and POST there, tells
 * logging from removing.
 */
export const addProductAPI = (request: DietLogEntryRequest) =>
  put<DietLogAnswer>('/diet/diary', request).then(wholeAnswer);

export const removeProductAPI = (request: DietLogEntryRequest) =>
  post<DietLogAnswer>('/diet/diary', request).then(wholeAnswer);

// Daily intake targets

const wholeTargets = ({ items }: Partial<UserMacroAnswer>): UserMacroAnswer => ({
  items: asList<UserMacroItem>(items, ({ date }) => date).map((target) => ({
    ...target,
    energy: asNumber(target.energy, 0),
    protein: asNumber(target.protein, 0),
    fats: asNumber(target.fats, 0),
    carbohydrate: asNumber(target.carbohydrate, 0),
  })),
});

export const getUserMacroAPI = () =>
  get<Partial<UserMacroAnswer>>('/user/macro/list').then(wholeTargets);

/** Has the service work the targets out anew. */
export const calculateUserMacroAPI = () =>
  get<Partial<UserMacroAnswer>>('/user/macro/calc').then(wholeTargets);
