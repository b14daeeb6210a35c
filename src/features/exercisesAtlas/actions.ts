/*
 * Marks exercises as favourites, and loads and sends the user's ratings of them. The slice holds
 * one `status` text, which `ratingsPart` turns into the flags that `loadPart` works with and
 * `mark` turns back. A rating reaches the store after its sending has succeeded.
 */
import { sendChange } from '@/core/api/sendChange';
import { loadPart } from '@/core/loading/loadPart';
import type { AppThunk } from '@/core/store/AppThunk';
import type { RootState } from '@/core/store/rootReducer';
import { flipFavorite } from '@/features/account/actions/flipFavorite';
import { loadRatingsAPI, rateAPI, toggleFavoriteAPI } from './requests';
import { setRate, setState } from './store';
import { notifySuccess } from '@/components/alerts/notifySuccess';
import type { RecordId } from '@/core/RecordId';

/** Marks the exercise as a favourite, or takes the mark off. */
export const toggleFavorite = (id: RecordId) =>
  flipFavorite('favoriteExercises', Number(id), toggleFavoriteAPI);

export const ratingsPart = ({ exercisesAtlas: { status, failed, ratings } }: RootState) => ({
  loaded: status === 'done',
  pending: status === 'pending',
  failed,
  ratings,
});

export const loadRatingsAction = loadPart({
  part: ratingsPart,
  // Pending wins over loaded: with both flags set the status becomes 'pending', with neither it is
  // ''.
  mark: ({ loaded, pending, failed }) =>
    setState({ status: pending ? 'pending' : loaded ? 'done' : '', failed }),
  request: loadRatingsAPI,
  store: ({ exercise_rates }) => setState({ status: 'done', ratings: exercise_rates ?? {} }),
});

export const rateAction =
  (id: RecordId, rate: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    await sendChange<unknown>({
      send: () => rateAPI(id, rate),
      // Reads the ratings back: true if this one is there, undefined, not false, if it isn't.
      find: async () => Number((await loadRatingsAPI()).exercise_rates?.[id]) === rate || undefined,
      // An empty status makes `ratingsPart` report the ratings as not loaded.
      onUnknown: () => dispatch(setState({ status: '', failed: true })),
    });
    // Added to what is held now: another rating may have been answered meanwhile.
    dispatch(setRate({ ratings: { ...getState().exercisesAtlas.ratings, [id]: rate } }));
    notifySuccess('Dziękujemy za ocenę', 3000);
  };
