import * as v from 'valibot';
import { withoutCrumbs } from '../../../src/core/numbers/decimals';
import type { Account } from '../../core/Account';
import type { DemoService } from '../../core/DemoService';
import { errorCodes } from '../../core/errorCodes';
import { fail } from '../../core/fail';
import { Diary, unitOfEntry } from './Diary';
import { type DiaryEntry, type EntryUnit, entryTypes } from './DiaryEntry';
import type { DiaryState } from './DiaryState';
import { typedNumber } from './fields';
import { findLoggable } from './findLoggable';
import { type Product, unitOfProduct } from './Product';

const Change = v.object({
  date: v.pipe(v.string(), v.isoDate()),
  meal_lp: v.pipe(typedNumber, v.integer(), v.minValue(1), v.maxValue(6)),
  id: v.union([v.number(), v.string()]),
  type: v.picklist(entryTypes),
  value: typedNumber,
  variant_id: v.optional(typedNumber, 0),
  mode: v.optional(v.picklist(['add', 'set']), 'add'),
  title: v.optional(v.string()),
  image: v.nullish(v.string()),
  weight: v.nullish(typedNumber),
  macro_energy: v.nullish(typedNumber),
  macro_carbohydrates: v.nullish(typedNumber),
  macro_fats: v.nullish(typedNumber),
  macro_proteins: v.nullish(typedNumber),
});

type ChangeRequest = v.InferOutput<typeof Change>;

/** What a person has eaten, read and changed entry by entry. */
export function registerEntries(
  { api, clock }: DemoService,
  stateOf: (account: Account) => DiaryState,
): void {
  const answer = (state: DiaryState, entries: DiaryEntry[], serviceAddress: string) => ({
    items: entries.map(roundEntry),
    lastAdded: state.lastAdded.flatMap((added): Product[] => {
      const product = findLoggable(state, added, serviceAddress);
      return product
        ? [
            {
              ...product,
              selected_variant_id: added.variant_id,
              selected_variant_value: round(added.value),
            },
          ]
        : [];
    }),
    syncId: state.lastChange,
    syncLastUpdate: state.lastChange,
  });

  api.get('/diet/diary', ({ account, request }) => {
    const state = stateOf(account);
    return answer(state, state.entries, request.url);
  });

  api.put('/diet/diary', async (call) => {
    const change = await call.read(Change);
    if (change.value <= 0) return fail(errorCodes.invalidFields, { value: 'Podaj ilość.' });
    const state = stateOf(call.account);
    const diary = new Diary(state);
    const unit = unitOf(change, state, diary.find(change), call.request.url);
    const { date, meal_lp, type, id, variant_id } = change;
    diary[change.mode]({ date, meal_lp, type, id, variant_id }, unit, change.value);
    state.lastChange = clock.now().toISOString();
    return answer(state, diary.inSlot(date, meal_lp), call.request.url);
  });

  // Amounts to be taken off come negative; 0 stands for the whole entry.
  api.post('/diet/diary', async (call) => {
    const change = await call.read(Change);
    const state = stateOf(call.account);
    const diary = new Diary(state);
    diary.subtract(change, Math.abs(change.value) || Infinity);
    state.lastChange = clock.now().toISOString();
    return answer(state, diary.inSlot(change.date, change.meal_lp), call.request.url);
  });
}

function unitOf(
  change: ChangeRequest,
  state: DiaryState,
  entry: DiaryEntry | undefined,
  serviceAddress: string,
): EntryUnit {
  if (change.type === 'user_meal' || change.type === 'user_diet_meal') {
    if (change.title !== undefined) {
      return {
        title: change.title,
        img: change.image ?? '',
        variant_label: 'porcja',
        weight: change.weight ?? 0,
        calories: change.macro_energy ?? 0,
        proteins: change.macro_proteins ?? 0,
        fats: change.macro_fats ?? 0,
        carbohydrates: change.macro_carbohydrates ?? 0,
      };
    }
    // A change of the amount says nothing about the meal itself.
    if (entry) return unitOfEntry(entry);
    return fail(errorCodes.notFound, 'Nie ma już takiego wpisu w dzienniku.');
  }

  const product = findLoggable(state, change, serviceAddress);
  const variant = product?.variants.find(({ id }) => id === change.variant_id);
  if (!product || !variant) return fail(errorCodes.notFound, 'Nie znaleziono wskazanego produktu.');
  return unitOfProduct(product, variant);
}

/** Whole kcal, cut as the app cuts them while an amount is typed: both show the same figure. */
function roundEntry(entry: DiaryEntry): DiaryEntry {
  return {
    ...entry,
    value: round(entry.value),
    weight: round(entry.weight),
    calories: Math.trunc(withoutCrumbs(entry.calories)),
    proteins: round(entry.proteins),
    fats: round(entry.fats),
    carbohydrates: round(entry.carbohydrates),
  };
}

function round(value: number): number {
  return Math.round(value * 100) / 100;
}
