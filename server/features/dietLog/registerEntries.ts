/*
 * Reads and changes the diary through a list, a PUT that adds or sets an amount, a POST that takes
 * some off, and a lookup of one entry's product. A change is validated first, then applied by a
 * Diary wrapped around the account's state, then stamped with the clock's time. The unit of a
 * change, meaning what one of it weighs and holds, comes from the request or the stored entry for
 * meals and from the product otherwise. Figures are rounded only on their way out in list and
 * change answers.
 */
import * as v from 'valibot';
import { withoutCrumbs } from '../../../src/core/numbers/decimals';
import { mealsSchema } from '../../../src/features/dietLog/tables';
import type { Account } from '../../core/Account';
import type { SignedInCall } from '../../core/Call';
import type { DemoService } from '../../core/DemoService';
import { errorCodes } from '../../core/errorCodes';
import { fail } from '../../core/fail';
import { typedNumber } from '../products/fields';
import type { Product } from '../products/Product';
import type { ProductsState } from '../products/ProductsState';
import { Diary, unitOfEntry, unitOfProduct } from './Diary';
import { type DiaryEntry, type EntryUnit, entryTypes, isMeal } from './DiaryEntry';
import type { DiaryState } from './DiaryState';
import { findLoggable } from './findLoggable';

/**
 * Ids may be numbers or text, and the slot must be one of the app's meals. A request that leaves
 * them out means unit 0 and adding.
 */
const Change = v.object({
  date: v.pipe(v.string(), v.isoDate()),
  meal_lp: v.pipe(typedNumber, v.picklist(mealsSchema.map(({ lp }) => lp))),
  id: v.union([v.number(), v.string()]),
  type: v.picklist(entryTypes),
  value: typedNumber,
  variant_id: v.optional(typedNumber, 0),
  mode: v.optional(v.picklist(['add', 'set']), 'add'),
});

type ChangeRequest = v.InferOutput<typeof Change>;

/** A meal that is logged brings what one portion holds; one of the plan its picture too. */
const NewMeal = v.object({
  title: v.string(),
  image: v.optional(v.string()),
  weight: typedNumber,
  macro_energy: typedNumber,
  macro_carbohydrates: typedNumber,
  macro_fats: typedNumber,
  macro_proteins: typedNumber,
});

/** A change of its amount says nothing about the meal itself. */
const Meal = v.union([NewMeal, v.object({ title: v.optional(v.undefined()) })]);

/** What a person has eaten, read and changed entry by entry. */
export function registerEntries(
  service: DemoService,
  stateOf: (account: Account) => DiaryState,
): void {
  const { api, clock } = service;
  const productsOf = (account: Account) => service.keptBy<ProductsState>('products', account);

  /** Tells what some entries are now, all of them or those of one slot. */
  const answer = ({ account, request }: SignedInCall, entries: DiaryEntry[]) => {
    const state = stateOf(account);
    return {
      items: entries.map(roundEntry),
      lastAdded: state.lastAdded.flatMap((added): Product[] => {
        const product = findLoggable(productsOf(account), added, request.url);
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
    };
  };

  api.get('/diet/diary', (call) => answer(call, stateOf(call.account).entries));

  api.put('/diet/diary', async (call) => {
    const change = await call.read(Change);
    if (change.value <= 0) return fail(errorCodes.invalidFields, { value: 'Podaj ilość.' });
    const state = stateOf(call.account);
    const diary = new Diary(state);
    // A meal's fields are read from the same body in a second pass, so a product's request needn't
    // carry them. The existing entry is looked up before the change because a new amount without a
    // title reuses its nutrients.
    const unit = isMeal(change)
      ? unitOfMeal(await call.read(Meal), diary.find(change))
      : unitOfLogged(change, productsOf(call.account), call.request.url);
    const { date, meal_lp, type, id, variant_id } = change;
    // The mode is itself the name of the Diary method to call, so the values allowed in Change
    // must match methods there.
    diary[change.mode]({ date, meal_lp, type, id, variant_id }, unit, change.value);
    state.lastChange = clock.now().toISOString();
    return answer(call, diary.inSlot(date, meal_lp));
  });

  // Amounts to be taken off come negative; 0 stands for all of a product, but for nothing of a meal.
  api.post('/diet/diary', async (call) => {
    const change = await call.read(Change);
    if (change.value > 0 || (isMeal(change) && change.value === 0))
      return fail(errorCodes.invalidFields, { value: 'Podaj ilość.' });
    const state = stateOf(call.account);
    const diary = new Diary(state);
    // -50 takes off 50, while 0 is falsy and becomes Infinity, which exceeds any amount and so
    // clears the entry.
    diary.subtract(change, Math.abs(change.value) || Infinity);
    state.lastChange = clock.now().toISOString();
    return answer(call, diary.inSlot(change.date, change.meal_lp));
  });

  api.get('/diet/diary/product/:key', (call) => {
    const entry = stateOf(call.account).entries.find(
      ({ key }) => String(key) === call.param('key'),
    );
    const product = entry && findLoggable(productsOf(call.account), entry, call.request.url);
    // An entry that holds a meal ends up here too, not only an unknown key.
    if (!product) return { Product: null };
    return {
      Product: {
        ...product,
        selected_variant_id: entry.variant_id,
        selected_variant_value: entry.value,
      },
    };
  });
}

function unitOfMeal(meal: v.InferOutput<typeof Meal>, entry: DiaryEntry | undefined): EntryUnit {
  // No title means that only the amount changes, which needs an entry to take the nutrients from.
  // With a title, the request's own figures for one portion are used.
  if (meal.title === undefined) {
    if (entry) return unitOfEntry(entry);
    return fail(errorCodes.notFound, 'Nie ma już takiego wpisu w dzienniku.');
  }
  return {
    title: meal.title,
    img: meal.image ?? '',
    variant_label: 'porcja',
    weight: meal.weight,
    calories: meal.macro_energy,
    proteins: meal.macro_proteins,
    fats: meal.macro_fats,
    carbohydrates: meal.macro_carbohydrates,
  };
}

function unitOfLogged(
  change: ChangeRequest,
  products: ProductsState,
  serviceAddress: string,
): EntryUnit {
  const product = findLoggable(products, change, serviceAddress);
  // The unit has to be one of the product's own; a known product with an unknown variant_id is
  // refused like an unknown product.
  const variant = product?.variants.find(({ id }) => id === change.variant_id);
  if (!product || !variant) return fail(errorCodes.notFound, 'Nie znaleziono wskazanego produktu.');
  return unitOfProduct(product, variant);
}

/** Whole kcal, cut as the app cuts them while an amount is typed: both show the same figure. */
function roundEntry(entry: DiaryEntry): DiaryEntry {
  // Works on a copy, so the stored entry keeps its full precision and repeated changes don't pile
  // up rounding errors. Crumbs go before the cut because Math.trunc alone would make 28 of 0.29 *
  // 100, which floating point holds as 28.999999999999996.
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

/**
 * Two decimals: 150.456 becomes 150.46.
 */
function round(value: number): number {
  return Math.round(value * 100) / 100;
}
