import { inTurn } from '@/core/api/inTurn';
import { sendOnce } from '@/core/api/sendOnce';
import { sendChange } from '@/core/api/sendChange';
import { findById } from '@/core/lists/findById';
import type { RecordId } from '@/core/RecordId';
import type { AppThunk } from '@/core/store/AppThunk';
import type { OwnMeal, OwnMealValues } from '../records';
import { addOwnMealAPI, getOwnAllAPI, removeOwnMealAPI } from '../requests';
import { removeOwnMeal, updateOwnMeals } from '../store';
import { getOwnAll } from './getOwnAll';
import { knownIds } from './knownIds';

/**
 * Saves one of the user's own meals. One without an id is new: `key`, which its form has made, sees to
 * it that it is made once. The answer tells all meals; when it doesn't, they are read anew.
 */
export const v22addOwnMeal =
  (values: OwnMealValues, id: RecordId | undefined, key: string): AppThunk<Promise<void>> =>
  (dispatch) =>
    inTurn('own meals', async () => {
      const meals = id
        ? await addOwnMealAPI(values, id)
        : (await dispatch(makeMeal(values, key))).meals;
      if (meals.length > 0) dispatch(updateOwnMeals(meals));
      else await dispatch(getOwnAll(true)).catch(() => undefined);
    });

type Made = { meals: OwnMeal[]; id?: RecordId };

const makeMeal =
  (values: OwnMealValues, key: string): AppThunk<Promise<Made>> =>
  (dispatch) => {
    const isSame = ({ title }: OwnMeal) => title.trim() === values.title.trim();
    const made = (meals: OwnMeal[]): Made => ({ meals, id: meals.findLast(isSame)?.id });
    return sendOnce(key, {
      send: async () => made(await addOwnMealAPI(values)),
      held: () => dispatch(knownIds('ownMeals')),
      find: async (isNew) => {
        const { meals } = await getOwnAllAPI();
        return meals.some((meal) => isNew(meal) && isSame(meal)) ? made(meals) : undefined;
      },
      change: async (before) => (before.id ? made(await addOwnMealAPI(values, before.id)) : before),
    });
  };

export const v22removeOwnMeal =
  (id: RecordId): AppThunk<Promise<void>> =>
  (dispatch) =>
    inTurn('own meals', async () => {
      await sendChange({
        send: () => removeOwnMealAPI(id),
        find: async () => {
          const { meals } = await getOwnAllAPI();
          return findById(meals, id) ? undefined : true;
        },
      });
      dispatch(removeOwnMeal(id));
    });
