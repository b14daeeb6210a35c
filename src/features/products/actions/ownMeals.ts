import { isKeptAs, isRounded } from '@/core/api/isKeptAs';
import { sendOnce } from '@/core/api/sendOnce';
import { sendChange } from '@/core/api/sendChange';
import { findById } from '@/core/lists/findById';
import type { RecordId } from '@/core/RecordId';
import type { AppThunk } from '@/core/store/AppThunk';
import type { OwnMeal, OwnMealValues } from '../records';
import { addOwnMealAPI, getOwnAllAPI, removeOwnMealAPI } from '../requests';
import { removeOwnMeal, updateOwnMeals } from '../store';
import { getOwnAll } from './getOwnAll';
import { inTurnOfOwn } from './inTurnOfOwn';
import { knownIds } from './knownIds';

/**
 * Saves one of the user's own meals. One without an id is new: `key`, which its form has made, sees to
 * it that it is made once. The answer tells all meals; when it doesn't, they are read anew.
 */
export const v22addOwnMeal = (
  values: OwnMealValues,
  id: RecordId | undefined,
  key: string,
): AppThunk<Promise<void>> =>
  inTurnOfOwn('meals', async (dispatch) => {
    const meals = id ? await changeMeal(values, id) : (await dispatch(makeMeal(values, key))).meals;
    if (meals.length > 0) dispatch(updateOwnMeals(meals));
    else await dispatch(getOwnAll(true)).catch(() => undefined);
  });

const changeMeal = (values: OwnMealValues, id: RecordId) =>
  sendChange({
    send: () => addOwnMealAPI(values, id),
    find: async () => {
      const { meals } = await getOwnAllAPI();
      const { image: _, ...sent } = values; // no form changes it
      const meal = findById(meals, id);
      const isSaved = Object.entries(sent).every(
        ([name, value]) => value === undefined || isKeptAs(meal?.[name as keyof OwnMeal], value),
      );
      return isSaved ? meals : undefined;
    },
  });

/** `id` is set when the meal was made by a try whose answer got lost. */
type Made = { meals: OwnMeal[]; id?: RecordId };

const makeMeal =
  (values: OwnMealValues, key: string): AppThunk<Promise<Made>> =>
  (dispatch, getState) => {
    const isSame = ({ weight, macro_energy }: OwnMeal) =>
      isRounded(weight, values.weight) && isRounded(macro_energy, values.macro_energy);
    return sendOnce<Made>(key, {
      send: async () => ({ meals: await addOwnMealAPI(values) }),
      held: () => dispatch(knownIds('ownMeals')),
      find: async (isNew) => {
        const { meals } = await getOwnAllAPI();
        const made = meals.find((meal) => isNew(meal) && isSame(meal));
        return made && { meals, id: made.id };
      },
      isShown: (isNew) => getState().products.ownMeals.some((meal) => isNew(meal) && isSame(meal)),
      change: async ({ meals, id }) =>
        id === undefined ? { meals } : { meals: await addOwnMealAPI(values, id), id },
    });
  };

export const v22removeOwnMeal = (id: RecordId): AppThunk<Promise<void>> =>
  inTurnOfOwn('meals', async (dispatch) => {
    await sendChange({
      send: () => removeOwnMealAPI(id),
      find: async () => {
        const { meals } = await getOwnAllAPI();
        return findById(meals, id) ? undefined : true;
      },
    });
    dispatch(removeOwnMeal(id));
  });
