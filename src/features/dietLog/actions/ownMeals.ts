import { inTurn } from '@/core/api/inTurn';
import type { AppThunk } from '@/core/store/AppThunk';
import type { AnyId, OwnMealValues } from '../records';
import { addOwnMealAPI, removeOwnMealAPI } from '../requests';
import { ActionRemoveOwnMeal, ActionUpdateOwnAllMeals } from '../store';

/** Saves one of the user's own meals; without an id it is a new one. The answer tells all meals. */
export const v22addOwnMeal =
  (values: OwnMealValues, id: AnyId = ''): AppThunk<Promise<void>> =>
  (dispatch) =>
    inTurn('own meals', async () => {
      dispatch(ActionUpdateOwnAllMeals(await addOwnMealAPI(values, id)));
    });

export const v22removeOwnMeal =
  (id: AnyId): AppThunk<Promise<void>> =>
  (dispatch) =>
    inTurn('own meals', async () => {
      await removeOwnMealAPI(id);
      dispatch(ActionRemoveOwnMeal({ id }));
    });
