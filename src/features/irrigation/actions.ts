import { isAnswerLost } from '@/core/api/client';
import { inTurn } from '@/core/api/inTurn';
import { loadPart, type Force } from '@/core/loading/loadPart';
import type { AppThunk } from '@/core/store/AppThunk';
import { getIrrigationCapacityState, setIrrigationCapacityState } from './glassCapacity';
import { getAllAPI, updateDayAPI } from './requests';
import { getAmountByDate } from './selectors';
import { loadData, setState, updateData } from './store';

const TURN = 'irrigation';

const load = loadPart({
  part: ({ irrigation }) => irrigation,
  mark: setState,
  request: async () => ({
    ...(await getAllAPI()),
    capacity: await getIrrigationCapacityState(),
  }),
  store: loadData,
});

/** Loads the water of all days, unless it is there. */
export const getAll =
  (force?: Force): AppThunk<Promise<void>> =>
  (dispatch) =>
    inTurn(TURN, () => dispatch(load(force)));

/**
 * Changes a day's total to what `reckon` makes of the present one.
 *
 * The service takes only the difference, and would count it twice. So it is reckoned when its turn has
 * come, from a total that is known; after a lost answer the day is read anew, at once or before the
 * next change.
 */
export const updateDay =
  (date: string, reckon: (total: number) => number): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    inTurn(TURN, async () => {
      await dispatch(load());
      const before = getAmountByDate(getState(), date);
      const wanted = reckon(before);
      if (wanted === before) return;
      const readAnew = () =>
        dispatch(load(true)).then(
          () => true,
          () => false,
        );
      try {
        const answer = await updateDayAPI(date, wanted - before);
        if (answer.items.length > 0) dispatch(updateData(answer));
        else await readAnew(); // it is saved, only the new total is missing
      } catch (failure) {
        if (!isAnswerLost(failure)) throw failure;
        if (!(await readAnew()) || getAmountByDate(getState(), date) !== wanted) throw failure;
      }
    });

export const setCapacityAction =
  (capacity: number): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await setIrrigationCapacityState(capacity);
    dispatch(setState({ capacity }));
  };
